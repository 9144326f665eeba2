using static Velvetine.GameEventIds;

namespace Velvetine.Tests;

public class SalesTests
{
    static readonly TimeSpan PastTheEnd = TimeSpan.FromMinutes(61);

    static string LastOrder => Game.Platform.Store.Orders[^1].Product.Sku;

    [TestCase(EpicCharactersLiveOpsSale, "chloe", "$5.59", "$7.99")]
    [TestCase(UltimateCharactersLiveOpsSale, "vera", "$9.09", "$12.99")]
    public void Card_wall_and_offer_show_a_sale_until_it_ends_under_the_players_eyes(
        string sale, string id, string salePrice, string price)
    {
        using var game = TestGame.Start([.. TestEvents.Running(sale, forHours: 1), DeckSteps.StartingWith(id)]);
        game.Click($"{id}/LiveOpsSaleBadge");
        game.Click("epic_sale_awesome");
        game.Click("characters_tab_epic");
        game.Expect<WallSaleRow>();
        game.Expect($"{id}/-30%");
        game.Click(id);
        game.Expect("EpicCharacterOfferPanel/LiveOpsSaleBadge");
        game.Expect(salePrice);

        game.Pass(PastTheEnd);
        game.Expect(price);
        Assert.That(game.Sees(nameof(LiveOpsSaleBadge)) || game.Sees(salePrice), Is.False);
        game.CloseTopScreen();
        game.Expect(id);
        Assert.That(game.Sees(nameof(WallSaleRow)) || game.Sees("-30%"), Is.False);
        game.Click("characters_tab_swipes");
        game.Expect<CardSwiper>();
        Assert.That(game.Sees(nameof(LiveOpsSaleBadge)), Is.False);
    }

    [Test]
    public void The_poster_shows_somebody_whom_the_player_can_still_buy()
    {
        using var game = TestGame.Start(TestEvents.Running(EpicCharactersLiveOpsSale));
        Assert.That(CharacterSale.Epic.Casting.Host, Is.EqualTo("chloe"));
        Game.EpicCharactersManager.SetCharacterPurchased("chloe", isSkuWithDiamonds: false);
        Assert.That(CharacterSale.Epic.Casting.Host, Is.EqualTo("yuna"));
        Game.Player.SetPreferredGender(Gender.Male);
        Assert.That(CharacterSale.Epic.Casting.Host, Is.EqualTo("omar"));
    }

    [Test]
    public void The_deck_deals_epic_characters_by_the_sales_own_chances([Values] bool isOnSale)
    {
        var chances = new SwipesConfig
        {
            EpicCharacterFirstLaunchDropChance = 0,
            EpicCharacterDropChances = [0],
            LiveOpsEpicCharacterDropChances = [1],
        };
        using var game = TestGame.Start([.. TestEvents.Running(isOnSale ? EpicCharactersLiveOpsSale : CashbackLiveOps), chances]);
        List<ISwipeableObject> dealt = [];
        for (var stack = 0; stack < 4; stack++)
        {
            DeckSteps.DislikeAll();
            game.Pass(TimeSpan.FromHours(5));
            dealt.AddRange(DeckSteps.Deck.GetCharsInQueue());
        }
        Assert.That(dealt.Exists(card => card.IsEpic || card.IsUltimate), Is.EqualTo(isOnSale));
    }

    [Test]
    public void A_character_ordered_in_the_last_second_is_had_at_the_sales_price()
    {
        using var game = TestGame.Start(TestEvents.Running(EpicCharactersLiveOpsSale, forHours: 1));
        game.Show<ShowcaseScreen>();
        game.Click("EpicCharactersLiveOpsPlate/open");
        game.Click("epic_sale_button");
        game.Click("chloe");
        game.Click("epic_offer_buy");
        game.Expect("store_dialog_pay");
        game.Pass(PastTheEnd);
        game.Click("store_dialog_pay");

        game.WaitUntil(() => Game.EpicCharactersManager.ContainsInPurchasedCharacters("chloe"));
        Assert.That(LastOrder, Does.EndWith("_for_sale"));
    }

    [Test]
    public void Unlimited_swipes_change_their_price_on_the_shelf_and_are_bought_from_the_popup()
    {
        using var game = TestGame.Start(TestEvents.Of(TestEvents.Event(UnlimitedSwipesLiveOpsSale, (-1, 1), (2, 3))));
        StoreScreen.OpenStore(StoreTabId.Deals);
        var tile = game.Expect<StorePurchaseItemUnlimitedSwipes>();
        Assert.That(Words(tile), Is.SupersetOf(["-25%", "$14.99", "$19.99"]));
        game.Pass(PastTheEnd);
        Assert.That(Words(tile), Has.Member("$19.99").And.No.Member("$14.99").And.No.Member("-25%"));

        game.Pass(PastTheEnd);
        var popup = Game.EventManager.CreateEventPopup(UnlimitedSwipesLiveOpsSale)!;
        game.Click("swipes_sale_button");
        game.Click("store_dialog_pay");
        game.Await(popup.ClosedAsync);
        Assert.That(LastOrder, Is.EqualTo(UnlimitedSwipesManager.UnlimitedSwipesDiscount1Sku));
        Assert.That(Game.EventManager.CreateEventPopup(UnlimitedSwipesLiveOpsSale), Is.Null);
    }

    [TestCase(false, 50)]
    [TestCase(true, 69)]
    public void A_paid_answer_takes_what_its_stub_shows(bool hasEnded, int price)
    {
        var sale = TestEvents.Running(PaidInteractivesLiveOpsSale, forHours: 1);
        using var chat = TestChat.Open("short", gems: 100, new() { Sections = sale });
        var answer = chat.Answer("Hey!").Answers.Single(button => button.IsPaid);
        Assert.That(Words(answer), Is.SupersetOf(["-30%", "50"]));
        if (hasEnded)
            chat.Device.Pass(PastTheEnd);
        Assert.That(Words(answer), Has.Member($"{price}"));

        chat.Device.Click(answer);
        Assert.That(Game.Player.Gems, Is.EqualTo(100 - price));
    }

    [Test]
    public void A_kiss_is_free_during_its_event()
    {
        using var game = TestGame.Start(new TestSetup
        {
            Sections = TestEvents.Running(FreeBlowKissLiveOps),
            ExtraContent = TestChat.Content,
        });
        Game.Player.FreeBlowAKissUsed = true;
        var chat = TestChat.Open(game, "short").PlayUntil();
        var gems = Game.Player.Gems;

        chat.BlowKiss();
        Assert.That((chat.Screen.ChatState, Game.Player.Gems), Is.EqualTo((ChatState.Online, gems)));
        Assert.That(Sent.Named("Blow_kiss_used").Single()["type"], Is.EqualTo(FreeBlowKissLiveOps));
    }

    static List<string> Words(Node view) => [.. view.GetAll<Text>().Select(text => text.PlainText)];
}
