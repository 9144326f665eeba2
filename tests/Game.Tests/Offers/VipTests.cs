using static Velvetine.Tests.Shopping;

namespace Velvetine.Tests;

public class VipTests
{
    [Test]
    public void A_day_of_vip_lasts_until_the_first_start_after_its_end()
    {
        using var game = TestGame.Start();
        var screen = game.Open<SubscriptionScreen>();
        game.Expect("Buy for $4.99 · 1 month");
        game.Expect("$3.33/month");
        game.Expect("-34%");

        game.Click("vip_short_day");
        game.Click("Buy for $0.99 · 1 day");
        game.Click("store_dialog_pay");
        game.Expect<GoldVipStatusReceivedPopup>();
        game.ExpectGone(nameof(GoldVipStatusReceivedPopup));
        Assert.That(IsVip && screen.IsSubscribed);

        game.Pass(TimeSpan.FromDays(2));
        Game.SubscriptionManager.NotifyStatusChanged();
        Assert.That(IsVip);
        game.Restart();
        Assert.That(IsVip, Is.False);
    }

    [Test]
    public void A_new_profile_gets_its_pass_back_but_no_gift_and_no_second_sale(
        [Values(PerpetualSubscriptionManager.SubscriptionSku, VipMonth)] string sku)
    {
        using var game = TestGame.Start();
        game.Buy(sku);
        game.WaitUntil(() => Game.Platform.Store.Orders.Single().IsAcknowledged);

        game.MoveToNewDevice();
        Assert.That((IsVip, Game.Player.Gems, Game.Player.HasBoughtSomething, Game.Player.HasPaidTimes), Is.EqualTo((true, 0, true, 0)));
        Assert.That(Sent.Named("purchase_ok").Concat(Sent.Named("analytics_threshold_is_achieved")), Is.Empty);
    }

    [Test]
    public void Two_months_bought_in_a_row_both_come_back_on_a_new_profile()
    {
        using var game = TestGame.Start();
        game.Buy(VipMonth);
        game.Restart();
        game.Buy(VipMonth);
        game.WaitUntil(() => Game.Platform.Store.Orders is [_, { IsAcknowledged: true }]);
        var end = Game.SubscriptionManager.GetSubscription(VipMonth)!.ExpirationDate;

        game.Restart(after: TimeSpan.FromDays(45));
        game.MoveToNewDevice();
        Assert.That(Game.SubscriptionManager.GetSubscription(VipMonth)?.ExpirationDate, Is.EqualTo(end));
    }

    [Test]
    public void A_pending_subscription_gives_nothing_until_it_is_paid_and_its_gift_comes_once()
    {
        using var game = TestGame.Start();
        game.Buy(VipMonth, "store_dialog_pending");
        game.Restart();
        Assert.That((IsVip, Game.Player.Gems), Is.EqualTo((false, 0)));
        Assert.That(Sent.Named("subscription_check").Single()["status"], Is.EqualTo("pending"));

        game.Pass(DesktopStore.PendingTime);
        Assert.That((IsVip, Game.Player.Gems), Is.EqualTo((true, 100)));

        game.Restart(after: TimeSpan.FromDays(40));
        game.Buy(VipMonth);
        Assert.That((IsVip, Game.Player.Gems), Is.EqualTo((true, 100)));
    }

    [Test]
    public void A_day_of_vip_begins_when_its_payment_is_confirmed_and_comes_once()
    {
        using var game = TestGame.Start();
        game.Buy(VipDay, "store_dialog_pending");
        game.Kill(after: TimeSpan.FromHours(26));
        Assert.That(IsVip);
        game.WaitUntil(() => Game.Platform.Store.Orders.Single().IsAcknowledged);
        var end = Game.SubscriptionManager.GetSubscription(VipDay)!.ExpirationDate;
        game.MoveToNewDevice();
        Assert.That(Game.SubscriptionManager.GetSubscription(VipDay)?.ExpirationDate, Is.EqualTo(end).Within(1).Minutes);
    }

    [Test]
    public void A_renewal_on_the_stores_page_moves_the_end()
    {
        using var game = TestGame.Start();
        game.Buy(VipDay);
        game.Click("reward_collect");
        game.Open<SubscriptionScreen>();
        game.Click("vip_manage");
        game.Click("store_dialog_renew");

        game.Kill(after: TimeSpan.FromHours(36));
        Assert.That(IsVip);
    }

    [Test]
    public void The_perpetual_pass_outlasts_a_subscription_without_a_second_announcement()
    {
        using var game = TestGame.Start();
        var changes = 0;
        Game.BenefitsManager.OnBenefitsChanged += () => changes++;
        game.Open<SubscriptionScreen>();
        game.Click("vip_short_forever");
        game.Click("Buy $39.99");
        game.Click("store_dialog_pay");
        game.Expect("subscription_nonexp");
        game.Buy(VipDay);
        Assert.That(changes, Is.EqualTo(1));

        game.Restart(after: TimeSpan.FromDays(400));
        Assert.That((IsVip, Game.PerpetualSubscriptionManager.IsProductAvailableForPurchase()), Is.EqualTo((true, false)));
    }

    [Test]
    public void Coming_back_from_the_vip_screen_without_the_pass_counts_as_declining([Values] bool buys)
    {
        using var game = TestGame.Start();
        var declined = 0;
        game.Open<DailyVipOfferPopup>().OnBackButtonPressed += () => declined++;
        game.Click("vip_more_info");
        if (buys)
        {
            game.Click("subscribe");
            game.Click("store_dialog_pay");
            game.Click("reward_collect");
        }
        game.Click("back");
        Assert.That(declined, Is.EqualTo(buys ? 0 : 1));
    }

    [Test]
    public void The_benefits_take_as_many_pages_as_their_lines_need()
    {
        using var game = TestGame.Start();
        game.Open<VipWithBenefitsPopup>();
        foreach (var (height, pages) in new[] { (900, 1), (300, 2), (50, 5) })
        {
            var carousel = game.Expect<BenefitsWidget>().Sized(height: height).GetAll<Carousel>().Single();
            game.Settle();
            Assert.That(carousel.Panels, Has.Count.EqualTo(pages));
        }
    }
}
