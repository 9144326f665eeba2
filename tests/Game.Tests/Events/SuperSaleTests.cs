namespace Velvetine.Tests;

public class SuperSaleTests
{
    const string EventId = GameEventIds.SuperSaleLiveOps, Grand = StoreAndShowcaseItemNames.SuperSaleGrand;

    static SuperSaleManager Sale => Game.SuperSaleManager;

    static string Gems => Game.CountersManager.GetCounterManager(CurrencyType.Gems).DisplayValue;

    [Test]
    public void One_purchase_gets_the_bonus_and_ends_the_sale_for_its_window_in_every_window()
    {
        using var game = TestGame.Start(TestEvents.Of(TestEvents.Event(EventId, (-1, 1), (2, 3), (4, 5))));
        Game.Platform.Store.Outcome = PurchaseOutcome.Succeed;
        StoreScreen.OpenStore(StoreTabId.Gems);
        foreach (var gems in new[] { 1500, 3000 })
        {
            game.Click(Grand);
            game.Click("yes");
            game.Click("reward_collect");
            game.Expect(gems.Grouped());
            Assert.That((Game.Player.Gems, game.All<SuperSalePurchaseItem>().Count), Is.EqualTo((gems, 0)));
            if (gems == 1500)
                game.Pass(TimeSpan.FromHours(2));
        }

        game.Kill();
        Assert.That(Game.EventManager.CreateEventPopup(EventId), Is.Null);
        game.Buy(Sale.Config.offers[1].Sku);
        Assert.That(Game.Player.Gems, Is.EqualTo(3000 + 6250));
        game.Pass(TimeSpan.FromHours(2));
        Assert.That(Sale.IsEventAvailable);
    }

    [Test]
    public void Every_open_store_gets_its_own_packs_back()
    {
        using var game = TestGame.Start(TestEvents.Running(EventId));
        Game.Platform.Store.Outcome = PurchaseOutcome.Succeed;
        StoreScreen.OpenStore(StoreTabId.Gems);
        game.Settle();
        Game.ScreenManager.CreateScreen<ShowcaseScreen>();
        StoreScreen.OpenStore(StoreTabId.Gems);
        game.Click("Huge");
        game.Click("yes");
        game.Click("AnimatedRewardPopup/reward_collect");
        game.Click("booster_tutorial_ok");
        Assert.That(game.Expect("Huge"), Is.InstanceOf<StorePurchaseItem>());

        do
            game.CloseTopScreen();
        while (game.TopScreen is not StoreScreen);
        Assert.That(game.Expect("Huge"), Is.InstanceOf<StorePurchaseItem>());
    }

    [Test]
    public void The_bonus_reaches_its_counter_even_if_a_route_closes_its_popup()
    {
        using var game = TestGame.Start(TestEvents.Running(EventId));
        Game.Platform.Store.Outcome = PurchaseOutcome.Succeed;
        StoreScreen.OpenStore(StoreTabId.Gems);
        game.Click(Grand);
        game.Click("yes");
        game.Expect<AnimatedRewardPopup>();

        ActivitiesScreen.FindOrOpen().OpenQuests();
        game.Settle();
        Assert.That(Gems, Is.EqualTo("1500"));
        game.Click("LikeProfiles");
        game.Settle();
        Assert.That((game.TopScreen, Gems), Is.EqualTo((game.Expect<MainScreenVN>(), "1500")));
    }

    [Test]
    public void A_payment_that_is_confirmed_late_keeps_its_bonus_and_leaves_the_next_window_open([Values(1.5, 2.5)] double hours)
    {
        using var game = TestGame.Start(TestEvents.Of(TestEvents.Event(EventId, (-1, 1), (2, 3))));
        Game.EventManager.CreateEventPopup(EventId);
        game.Click(Grand);
        game.Expect("store_dialog_pay");
        game.Pass(TimeSpan.FromHours(hours));
        game.Click("store_dialog_pay");

        game.WaitUntil(() => Game.Player.Gems > 0);
        Assert.That((Game.Player.Gems, Sale.IsEventAvailable), Is.EqualTo((1500, hours > 2)));
    }

    [Test]
    public void The_bonus_is_cut_to_whole_amounts_and_each_shipped_offer_is_the_pack_that_the_store_gives()
    {
        var bonus = SuperSaleManager.BonusOf(new StoreData { Discount = 30, Rewards = [new(CurrencyType.Booster, 15)] }.WithBonus());
        Assert.That((bonus.AmountOf(CurrencyType.Booster), bonus.BoosterUnits), Is.EqualTo((4, BoosterUnits.Hours)));

        var packs = ConfigToolHelper.ReadDefault<StoreItemsConfig>().Items;
        foreach (var offer in ConfigToolHelper.ReadDefault<SuperSaleConfig>().offers)
            Assert.That(offer.Rewards, Is.EqualTo(packs.Single(pack => pack.Sku == offer.Sku).Rewards));
    }
}
