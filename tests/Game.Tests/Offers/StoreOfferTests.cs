using static Velvetine.Tests.Shopping;

namespace Velvetine.Tests;

/// <summary>The instant and the prolonged offer, and the carousel.</summary>
public class StoreOfferTests
{
    public const string SmallDays = "com.dunmarch.velvetine.prolonged_small";

    static ProlongedOfferManager Prolonged => Game.ProlongedOfferManager;

    [Test]
    public void The_instant_offer_answers_the_gems_tab_once_in_a_scoring_period_and_asks_before_it_goes()
    {
        using var game = TestGame.Start(new TestSetup { Shipped = [FirebaseNames.InstantOfferConfig] });
        Assert.That(IsOfferedAfterBuying(game, StoreTabId.Gems), Is.False, "on the first evening");
        game.Restart(TimeSpan.FromDays(1));
        Assert.That(IsOfferedAfterBuying(game, StoreTabId.Tickets), Is.False);
        Assert.That(IsOfferedAfterBuying(game, StoreTabId.Gems));
        Assert.That(Sent.Named(EventNames.OfferShown).Single()[ParameterNames.Source], Is.EqualTo("test"));

        game.Click("InstantOfferPopup/close");
        game.Wait(1);
        game.Press(Key.Escape);
        game.Click("InstantOfferPopup/close");
        game.Click("no");
        game.ExpectGone("InstantOfferPopup");

        game.Pass(TimeSpan.FromDays(4));
        Assert.That(IsOfferedAfterBuying(game, StoreTabId.Gems), Is.False);
        game.Pass(TimeSpan.FromDays(2));
        Assert.That(IsOfferedAfterBuying(game, StoreTabId.Gems));
        var before = Game.Player.Gems;
        game.Click("instant_offer_buy");
        game.Click("store_dialog_pay");
        game.ClickOk();
        game.ExpectGone("InstantOfferPopup");
        Assert.That(Game.Player.Gems - before, Is.AtLeast(700));
    }

    [Test]
    public void An_instant_offer_that_is_not_listed_is_logged_and_not_shown()
    {
        using var game = TestGame.Start(new InstantOfferConfig());
        game.ExpectError("no instant offer");
        Assert.That(IsOfferedAfterBuying(game, StoreTabId.Gems), Is.False);
    }

    [Test]
    public void A_prolonged_pack_pays_by_local_midnights_and_is_for_sale_again_after_its_last_day()
    {
        using var game = TestGame.Start(new TestSetup { Shipped = [FirebaseNames.ProlongedOfferConfig] });
        game.Pass(Game.TimeManager.Now.Date.AddDays(1).AddMinutes(-1) - Game.TimeManager.Now);
        StoreScreen.OpenStore(StoreTabId.Deals);
        game.Click("ProlongedOffer/buy");
        game.Click("prolonged_offer_buy");
        game.Click("store_dialog_pay");
        game.ClickOk();
        game.Click("reward_collect");
        game.Expect("prolonged_offer_next");
        Assert.That((Game.Player.Gems, Prolonged.ClaimReward().IsEmpty), Is.EqualTo((200, true)));

        game.Pass(TimeSpan.FromMinutes(1));
        game.Expect("reward_collect");
        Assert.That(Game.ItemFactory.IsWaiting(StoreAndShowcaseItemNames.ProlongedOffer));

        game.Kill(TimeSpan.FromDays(3));
        Assert.That(Prolonged.ClaimReward().AmountOf(CurrencyType.Gems), Is.EqualTo(200 + 300));
        Assert.That((Prolonged.IsOfferBought, Prolonged.IsProductAvailableForPurchase(SmallDays)), Is.EqualTo((false, true)));
    }

    [Test]
    public void A_second_prolonged_pack_brings_its_own_days_and_drops_none_of_the_first()
    {
        using var game = TestGame.Start(new TestSetup { Shipped = [FirebaseNames.ProlongedOfferConfig] });
        game.Buy(SmallDays);
        game.Buy("com.dunmarch.velvetine.prolonged_medium");
        game.Kill(TimeSpan.FromDays(3));
        Assert.That(Prolonged.Claimable.AmountOf(CurrencyType.Gems), Is.EqualTo(700 + 2200));
    }

    [Test]
    public void Days_that_were_paid_for_outlast_the_offer()
    {
        using var game = TestGame.Start(new TestSetup { Shipped = [FirebaseNames.ProlongedOfferConfig] });
        game.Buy(SmallDays);
        game.ClickOk();
        Game.GameBalance.ProlongedOfferConfig.isEnabled = false;
        game.Pass(TimeSpan.FromDays(3));
        StoreScreen.OpenStore(StoreTabId.Deals);
        game.Click("ProlongedOffer/buy");
        game.Click("reward_collect");
        game.ExpectGone("ProlongedOffer");
        Assert.That(Game.Player.Gems, Is.EqualTo(700));
    }

    [Test]
    public void The_carousel_shows_its_records_from_the_last_and_loses_what_is_sold_out([Values] bool isAlone)
    {
        var shelf = ConfigToolHelper.ReadDefault<StoreItemsConfig>().Items;
        string[] names = isAlone ? ["UltraLavishPack"] : ["Small", "UltraLavishPack", "Mega"];
        var records = names.Select(name => shelf.Single(item => item.Name == name));
        using var game = TestGame.Start(new StoreCarouselConfig { Items = [.. records] });
        StoreScreen.OpenStore(StoreTabId.Deals);
        var widget = game.Expect<StoreWidget>();
        var row = widget.Parent;
        Assert.That(widget.GetAll<StoreItem>().Select(tile => tile.Name), Is.EqualTo(Enumerable.Reverse(names)));

        game.Buy(UnlimitedSwipesManager.UnlimitedSwipesSku);
        game.ClickOk();
        game.Wait(1);
        Assert.That(row.Exists(), Is.EqualTo(!isAlone));
        if (!isAlone)
            Assert.That(widget.GetAll<StoreItem>().Select(tile => tile.Name), Is.EqualTo(new[] { "Mega", "Small" }));
    }

    static bool IsOfferedAfterBuying(TestGame game, StoreTabId tab)
    {
        StoreScreen.OpenOrSelect(tab);
        game.Buy(SmallPack);
        game.ClickOk();
        game.Settle(atMost: 8);
        return game.TopScreen is InstantOfferPopup;
    }
}
