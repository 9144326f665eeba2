using static Velvetine.Tests.Shopping;

namespace Velvetine.Tests;

public class PerpetualOfferTests
{
    static TestSetup Setup => new() { Shipped = [FirebaseNames.PerpetualSubscriptionOfferConfig] };

    static PerpetualSubscriptionOfferManager Offer => Game.PerpetualSubscriptionOfferManager;

    [Test]
    public void It_comes_after_five_days_can_be_silenced_for_one_and_ends_with_its_purchase()
    {
        using var game = TestGame.Start(Setup with { Sections = [new BalanceGeneralVars { DaysBetweenReminders = 0 }] });
        game.Restart(TimeSpan.FromDays(4));
        Assert.That(Offer.ShowOfferPopupOnStartIfNeeded(), Is.Null);
        game.Restart(TimeSpan.FromDays(2));
        Offer.ShowOfferPopupOnStartIfNeeded();
        game.Click<Switch>();
        game.Click("PerpetualSubscriptionOfferPopup/close");
        game.Restart();
        Assert.That((Offer.IsActive, Offer.ShowOfferPopupOnStartIfNeeded()), Is.EqualTo((true, (BaseScreen?)null)));

        game.Restart(Game.TimeManager.Now.Date.AddDays(1) - Game.TimeManager.Now);
        var popup = Offer.ShowOfferPopupOnStartIfNeeded()!;
        game.Click("buy_btn");
        game.Click("store_dialog_pay");
        game.Expect<GoldVipStatusReceivedPopup>().CloseScreen();
        game.Await(popup.ClosedAsync);
        Assert.That((IsVip, Offer.IsActive, Game.Player.Gems), Is.EqualTo((true, false, 1000)));
    }

    [Test]
    public void It_greets_at_one_start_and_then_waits_in_the_showcase()
    {
        using var game = TestGame.Start(Setup);
        game.Restart(TimeSpan.FromDays(6));
        Assert.That(Offer.ShowOfferPopupOnStartIfNeeded(), Is.Not.Null);
        game.Restart();
        Assert.That((Offer.IsActive, Offer.ShowOfferPopupOnStartIfNeeded()), Is.EqualTo((true, (BaseScreen?)null)));
    }

    [Test]
    public void The_vip_screens_card_goes_back_to_the_full_price_when_the_time_is_up()
    {
        using var game = TestGame.Start(Setup);
        game.Restart(TimeSpan.FromDays(6));
        Game.ScreenManager.Show(new SubscriptionScreen());
        game.Click("vip_pass_unlimited_with_discount");
        game.Expect("Buy $19.99");
        var timer = game.Expect<TimerTag>();
        Assert.That(timer.Width, Is.LessThan(timer.Parent!.Width));
        game.Pass(TimeSpan.FromDays(8));
        game.Expect("Buy $39.99");
        game.Click("subscribe");
        game.Click("store_dialog_pay");
        game.WaitUntil(() => IsVip);
        Assert.That(Game.Platform.Store.Orders.Single().Product.Sku, Is.EqualTo(PerpetualSubscriptionManager.SubscriptionSku));
    }

    [Test]
    public void A_trigger_that_finds_the_wrong_cohort_delays_the_next()
    {
        using var game = TestGame.Start(Setup);
        game.Pass(TimeSpan.FromDays(6));
        Game.SolvencyCohortManager.AddTopUpPurchase(20);
        foreach (var (days, isActive) in new[] { (0, false), (29, false), (2, true) })
        {
            game.Restart(TimeSpan.FromDays(days));
            Assert.That(Offer.IsActive, Is.EqualTo(isActive));
        }
    }

    [Test]
    public void The_end_of_silver_vip_brings_the_offer_before_its_own_popup()
    {
        using var game = TestGame.Start(Setup);
        game.Restart(TimeSpan.FromDays(2));
        game.BuySilver(days: 4);
        game.Pass(TimeSpan.FromHours(97));
        game.Click("PerpetualSubscriptionOfferPopup/close");
        game.Expect<SilverVipEndPopup>();
    }

    [Test]
    public void A_silver_vip_that_ended_while_the_game_was_closed_brings_the_offer_at_the_next_start()
    {
        using var game = TestGame.Start(Setup);
        game.Restart(TimeSpan.FromDays(6));
        game.Restart(TimeSpan.FromDays(17));
        game.BuySilver(days: 1);
        Assert.That(Offer.IsActive, Is.False);
        game.Restart(TimeSpan.FromHours(25));
        Assert.That(Offer.IsActive);
    }
}
