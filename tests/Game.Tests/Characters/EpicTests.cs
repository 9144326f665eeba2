using static Velvetine.Tests.DeckSteps;
using static Velvetine.Tests.Shopping;

namespace Velvetine.Tests;

public class EpicTests
{
    const string Shop = "com.orvelle.mirevale.";

    [TestCase(true, "exclusive_character_and_diamonds", 500)]
    [TestCase(false, "exclusive_character", 0)]
    public void An_epic_card_is_bought_with_or_without_gems_and_leads_to_its_chat(bool withGems, string sku, int gems)
    {
        using var game = TestGame.Start();
        Deck.AddCharacterToTopQueue(Character("chloe"), isSaveBlindDate: false);

        game.Click("card_like");
        if (withGems)
            game.Click("epic_offer_gems");
        game.Expect<EpicPriceLabel>();
        Assert.That(game.All<EpicPriceLabel>().Select(price => price.HasLine), Is.EqualTo([withGems, !withGems]));
        game.Click("epic_offer_buy");
        game.Click("store_dialog_pay");
        game.ClickOk();
        game.Click("match_start_chat");
        game.Expect<ChatScreen>();

        var match = Sent.Named("match_character").Single();
        Assert.That((match["sku"], match["match_type"], Game.Player.Gems), Is.EqualTo((Shop + sku, "paid", gems)));
    }

    [Test]
    public void A_pending_payment_gives_nothing_away()
    {
        using var game = TestGame.Start();
        Game.Platform.Store.Outcome = PurchaseOutcome.Pending;
        Deck.AddCharacterToQueue(Character("vera"));
        Game.MainNavigationBar.ToProfile(); // the deck would close the offer
        game.Settle();

        var offer = Game.ScreenManager.Show(EpicCharacterOfferScreen.For(Character("vera")));
        game.Click("epic_offer_buy");
        game.ClickOk();
        game.Settle();

        Assert.That((game.TopScreen == offer, offer.IsOpened), Is.EqualTo((true, false)));
        Assert.That(StateOf("vera"), Is.Not.EqualTo(CharacterState.Matched));

        game.Restart();
        Deck.Dealer.FillUp(1000);
        Deck.AddCharacterToTopQueue(Character("vera"), isSaveBlindDate: false);
        Assert.That(Deck.IsCharacterInQueue(Character("vera")), Is.False);
        Game.Platform.Store.Orders.Clear();
        Deck.Dealer.FillUp(1000);
        Assert.That(Deck.IsCharacterInQueue(Character("vera")), "the payment has failed");
    }

    [Test]
    public void An_open_offer_follows_vip_and_a_purchase_behind_another_screen()
    {
        using var game = TestGame.Start();
        Game.ScreenManager.Show(EpicCharacterOfferScreen.For(Character("vera")));
        game.Settle();
        game.Buy(VipDay);
        game.CloseTopScreen();
        game.Expect(Game.BankController.GetProduct(Shop + "ultimate_character_and_diamonds_for_vip")!.Price);

        game.Open<SubscriptionScreen>();
        Game.EpicCharactersManager.SetCharacterPurchased("vera", isSkuWithDiamonds: false);
        game.CloseTopScreen();
        game.Expect("match_start_chat");
    }

    [Test]
    public void Several_characters_share_one_ceremony_and_the_shown_one_gets_the_chat()
    {
        using var game = TestGame.Start();
        string[] ids = ["vera", "finn"];
        Array.ForEach(ids, id => Game.EpicCharactersManager.SetCharacterPurchased(id, isSkuWithDiamonds: false));

        Game.ScreenManager.Show(new MultipleMatchScreen([.. ids.Select(Character)]));
        game.Click("previous");
        game.Click("match_start_chat");

        Assert.That(game.Expect<ChatScreen>().CharacterInfo.Id, Is.EqualTo("finn"));
    }

    [Test]
    public void A_product_that_the_store_does_not_know_is_neither_sold_nor_logged_again_and_again()
    {
        string[] unknown = [
            Shop + "exclusive_character", Shop + "exclusive_character_and_diamonds",
            "com.dunmarch.velvetine.unlimited_swipes_offer",
        ];
        using var game = TestGame.Start(new TestSetup
        {
            Sections = [new BankControllerConfig { initWithInvalidProductsEnabled = true, invalidProductsThreshold = 0.5f }],
            Before = _ => Game.Platform.Store.UnknownSkus.UnionWith(unknown),
        });
        game.ExpectError("Invalid product identifier");
        while (!game.Sees(nameof(MoreCardHandler)))
        {
            game.Click("card_dislike");
            game.Settle();
        }
        game.Wait(2);

        Game.ScreenManager.Show(new EpicCharacterOfferScreen(Character("chloe")));
        Assert.That(game.Expect<EpicCharacterOfferPanel>().GetAll<PlateButton>().Single().Interactable, Is.False);
    }

    [Test]
    public void In_a_pack_whoever_is_not_owned_is_offered_and_not_matched()
    {
        using var game = TestGame.Start();
        Game.Platform.Store.Outcome = PurchaseOutcome.Succeed;
        Game.ScreenManager.Show(new MultipleMatchScreen([Character("vera")]));
        game.Settle();
        Assert.That((game.Sees("match_start_chat"), Game.ChatsManager.HasCharacterState("vera")), Is.EqualTo((false, false)));

        game.Click("epic_offer_buy");
        game.Expect("match_start_chat");
    }

    [TestCase(null, true, true, true, "exclusive_character_for_sale", 30)]
    [TestCase(null, true, true, false, "exclusive_character_for_vip", 20)]
    [TestCase("price_9", true, false, true, "ultimate_character_for_sale", 30)]
    [TestCase("price_2", true, true, false, "second_for_vip", 20)]
    [TestCase("price_1", false, false, true, "exclusive_character", 0)]
    public void The_product_follows_tier_sale_and_vip(
        string? tier, bool hasTiers, bool isVip, bool isSale, string sku, int discount)
    {
        var character = new CharacterInfo(new() { id = "x", characterType = CharacterType.Epic, epicPriceTier = tier }, "x");
        var config = new EpicCharactersConfig();
        UltimateCharacterPriceTier second =
            new() { tier = "price_2", characterForVipSku = Shop + "second_for_vip", discountForVip = 15 };
        config.ultimateCharacterPriceTiers = hasTiers ? [second, .. config.ultimateCharacterPriceTiers!] : [];

        Assert.That(config.SelectSku(character, withDiamonds: false, isVip, isSale), Is.EqualTo(Shop + sku));
        Assert.That(config.SelectDiscount(character, isVip, isSale), Is.EqualTo(discount));
    }
}
