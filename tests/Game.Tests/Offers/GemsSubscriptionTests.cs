namespace Velvetine.Tests;

public class GemsSubscriptionTests
{
    internal const string Basket = "com.dunmarch.velvetine.daily_gems_basket";
    internal const int Monthly = 600, Daily = 60;

    static readonly TestSetup OnOffer = new() { Shipped = [FirebaseNames.GemsSubscriptionConfig] };

    static GemsSubscriptionManager Manager => Game.GemsSubscriptionManager;

    [TestCase(26, 0)]
    [TestCase(30, 1)]
    [TestCase(59, 2)]
    [TestCase(90, 3)]
    public void A_moved_end_counts_in_whole_periods(int days, int periods) =>
        Assert.That(GemsSubscriptionManager.GetSubscriptionPeriodsAmount(TimeSpan.FromDays(days)), Is.EqualTo(periods));

    [Test]
    public void A_subscriber_gets_the_month_at_once_and_the_day_again_after_midnight()
    {
        using var game = TestGame.Start(OnOffer);
        StoreScreen.OpenStore(StoreTabId.Deals);
        game.Click("gems_sub_title");
        game.Click("subscribe");
        game.Click("store_dialog_pay");
        game.Click("claim_btn");
        game.Kill();
        Assert.That((Game.Player.Gems, Manager.ClaimDailyBonus().IsEmpty), Is.EqualTo((Monthly + Daily, true)));

        game.Pass(Manager.TimeToNextDailyReward() - TimeSpan.FromMinutes(1));
        Assert.That(Manager.CanClaimDailyBonus(), Is.False);
        game.Pass(TimeSpan.FromMinutes(2));
        Assert.That(Game.ItemFactory.IsWaiting(StoreAndShowcaseItemNames.GemsSubscription));
        Assert.That(Game.RewardController.CountAvailableRewards(), Is.EqualTo(1));
    }

    [Test]
    public void Every_renewed_period_is_paid_once_until_the_player_cancels([Values] bool isClosed)
    {
        using var game = TestGame.Start();
        game.Buy(Basket);
        Assert.That(Manager.Enabled, "a subscriber keeps the tile while the offer is off");
        Spend(days: 100);
        game.Kill();
        Assert.That(Game.Player.Gems, Is.EqualTo(4 * Monthly));

        game.Open<GemsSubscriptionScreen>();
        game.Click("vip_manage");
        game.Click("store_dialog_unsubscribe");
        game.Click("popup_OK_button");
        Assert.That(Manager.CanClaimDailyBonus());
        Spend(days: 40);
        Assert.That((Game.Player.Gems, Manager.Enabled), Is.EqualTo((4 * Monthly, false)));

        game.Buy(Basket);
        Assert.That(Game.Player.Gems, Is.EqualTo(5 * Monthly));

        void Spend(int days)
        {
            if (isClosed)
                game.Restart(after: TimeSpan.FromDays(days));
            else
                game.Pass(TimeSpan.FromDays(days));
            game.Wait(5);
        }
    }

    [Test]
    public void A_new_profile_is_paid_only_for_the_periods_that_begin_with_it()
    {
        using var game = TestGame.Start();
        game.Buy(Basket);
        game.WaitUntil(() => Game.Platform.Store.Orders.Single().IsAcknowledged);
        game.MoveToNewDevice();
        Assert.That((Game.Player.Gems, Manager.CanClaimDailyBonus()), Is.EqualTo((0, true)));

        game.Restart(after: TimeSpan.FromDays(40));
        Assert.That(Game.Player.Gems, Is.EqualTo(Monthly));
    }

    [Test]
    public void A_claim_that_finds_no_plan_leaves_the_day_open()
    {
        using var game = TestGame.Start();
        game.ExpectError("config for sku is missing");
        game.Buy(Basket);
        Manager.Config.subscriptionPlans = [];
        Game.Storage.GetOrNew<GemsSubscriptionData>().plan = null; // withdrawn before an update that would have kept it
        Assert.That(Manager.ClaimDailyBonus().IsEmpty && Manager.CanClaimDailyBonus());
    }

    [Test]
    public void A_plan_that_is_withdrawn_goes_on_paying_its_subscribers()
    {
        using var game = TestGame.Start();
        game.Buy(Basket);
        Game.Storage.GetOrNew<GemsSubscriptionData>().plan = null; // as subscribers of older versions have it
        game.Restart();
        game.Restart(
            after: TimeSpan.FromDays(40), meanwhile: () => Game.Platform.RemoteConfig.Publish(new GemsSubscriptionConfig()));
        Manager.ClaimDailyBonus();
        Assert.That(Game.Player.Gems, Is.EqualTo(2 * Monthly + Daily));
    }

    [Test]
    public void A_plan_that_the_store_lacks_is_not_offered()
    {
        using var game = TestGame.Start(OnOffer with { Before = _ => Game.Platform.Store.UnknownSkus.Add(Basket) });
        game.ExpectError(Basket);
        game.Open<GemsSubscriptionScreen>();
        Assert.That(game.All<GemsSubscriptionPlanItem>(), Has.Count.EqualTo(2));
    }

    [Test]
    public void The_introduction_comes_once_and_not_in_the_first_session()
    {
        using var game = TestGame.Start(OnOffer);
        Assert.That(Manager.ShowInfoPopupIfNeeded(), Is.Null);
        game.Restart();
        Assert.That(Manager.ShowInfoPopupIfNeeded(), Is.Not.Null);
        game.Restart();
        Assert.That(Manager.ShowInfoPopupIfNeeded(), Is.Null);
    }
}
