namespace Velvetine.Tests;

public class SegmentOfferTests
{
    static StarterOfferManager Starter => Game.SegmentOfferManagers.StarterOfferManager;
    static ConversionOfferManager Conversion => Game.SegmentOfferManagers.ConversionOfferManager;
    static TargetOfferManager Target => Game.SegmentOfferManagers.TargetOfferManager;
    static ReconversionOfferManager Ladder => Game.SegmentOfferManagers.ReconversionOfferManager;

    static IEnumerable<string> Funnel => Game.Platform.Analytics.Events.Where(sent => sent.Name.StartsWith("offer_"))
        .Select(sent => $"{sent.Name} {sent[ParameterNames.Id]} {sent[ParameterNames.Source]}");

    /// <summary>Brings a player who has paid so much past the target offer, which is off but still takes its turn.</summary>
    public static void ReachTheLadder(TestGame game, float payment = 0.99f)
    {
        Game.Player.CommitTopupPurchase(payment);
        game.Restart();
        game.Restart(TimeSpan.FromDays(10));
    }

    [Test]
    public void The_starter_offer_is_bought_once_from_its_popup_and_the_target_offer_follows_at_the_next_start()
    {
        using var game = TestGame.Start(new TestSetup
        {
            Shipped = [FirebaseNames.StarterOfferConfig, FirebaseNames.TargetOfferConfig],
        });
        game.Restart();
        var popup = Starter.ShowPromoIfNeed()!;
        Assert.That(Starter.GetTimer().TotalHours, Is.EqualTo(48).Within(0.1));
        Assert.That(Starter.ShowPromoIfNeed(), Is.Null, "the popup has just been shown");

        game.Click("buy");
        game.Click("store_dialog_pay");
        game.ExpectPopup(UniversalPopUpView.SuccessfulPurchasePopup);
        game.Wait(1);
        Assert.That(popup.ClosedAsync.IsCompleted, Is.False, "the start queue would go on over the thanks");
        game.ClickOk();
        game.Await(popup.ClosedAsync);
        Assert.That(Funnel, Is.EqualTo(new[]
        {
            "offer_shown starter autolaunch", "offer_selected starter autolaunch", "offer_verification starter autolaunch",
        }));
        Assert.That((Game.Player.Gems, Starter.IsActive, Target.IsActive), Is.EqualTo((1000, false, false)));

        game.Kill();
        Assert.That((Starter.IsActive, Target.IsActive), Is.EqualTo((false, true)));
    }

    [Test]
    public void Time_ends_an_offer_only_when_its_popup_has_closed_and_the_conversion_packs_follow_with_their_pauses()
    {
        using var game = TestGame.Start(new StarterOfferConfig(), new ConversionOfferConfig());
        game.Restart();
        foreach (var hours in new[] { 60, -60 })
            game.Restart(meanwhile: () => game.Server.MoveTime(TimeSpan.FromHours(hours)));
        Starter.ShowPromoIfNeed();
        game.Pass(TimeSpan.FromHours(49));
        game.Wait(2);
        Assert.That(Starter.IsActive);
        game.Click("StarterOfferPopup/close");
        game.WaitUntil(() => !Starter.IsActive);

        game.Restart(TimeSpan.FromHours(22));
        Assert.That(Conversion.NotActiveReason, Is.EqualTo("starter offer cooldown is in progress"));
        game.Pass(TimeSpan.FromHours(2));
        Assert.That(Conversion.IsActive, Is.False, "nothing begins in the middle of a run");

        List<string> offered = [];
        foreach (var hours in new[] { 0, 23, 2, 10, 2, 37, 37, 37, 37 })
        {
            game.Restart(TimeSpan.FromHours(hours));
            offered.Add(Conversion.IsActive ? Conversion.AnalyticsId : "-");
        }
        Assert.That(string.Concat(offered), Is.EqualTo("00--12344"));
    }

    [Test]
    public void The_target_pack_follows_the_largest_payment_and_is_sold_on_its_plate()
    {
        using var game = TestGame.Start(new TargetOfferConfig());
        foreach (var (payment, pack) in new[] { (3.99f, "professional"), (9.5f, "superior"), (19, "diamond") })
        {
            Game.Player.CommitTopupPurchase(payment);
            game.Restart();
            Assert.That((Target.IsActive, Target.AnalyticsId), Is.EqualTo((true, pack)));
        }

        Game.ScreenManager.CreateScreen<ShowcaseScreen>();
        game.Click("showcase_tab_offers");
        game.Click("TargetOfferShowcasePlate/buy");
        game.Click("store_dialog_pay");
        game.ClickOk();
        game.ExpectGone("TargetOfferShowcasePlate");
        Assert.That(Game.Player.Gems, Is.EqualTo(7300));
        Assert.That(Funnel.Last(), Is.EqualTo("offer_verification diamond TargetOfferShowcasePlate"));
    }

    [TestCase(0.99f, true)]
    [TestCase(9.5f, false)]
    public void Only_a_short_offer_follows_a_payment_at_a_start_that_is_quiet(float payment, bool isShort)
    {
        var general = new BalanceGeneralVars { AmountStartScreensToShow = 1, IsQuietAfterPopup = true };
        using var game = TestGame.Start(new TestSetup { Sections = [general, new TargetOfferConfig()], ShowsStartPopups = true });
        Game.Player.CommitTopupPurchase(payment);
        Game.Storage.GetOrNew<StartScreensData>().hadPopup = true;
        Assert.That(ComesAtNextStart(), Is.EqualTo(isShort));
        Assert.That(isShort || ComesAtNextStart());

        bool ComesAtNextStart()
        {
            game.Restart();
            game.WaitUntil(() => Game.StartScreensQueueManager.IsQueueEnded || game.TopScreen is TargetOfferPopup);
            return game.TopScreen is TargetOfferPopup;
        }
    }

    [Test]
    public void A_payment_that_is_confirmed_during_a_later_start_is_granted_and_ends_its_offer([Values(1, 100)] int hoursAway)
    {
        using var game = TestGame.Start(new TestSetup { Shipped = [FirebaseNames.StarterOfferConfig] });
        game.Restart();
        game.Buy(Starter.Sku, "store_dialog_pending");
        game.ClickOk();
        Starter.PurchaseOffer(new("test"));
        game.ExpectPopup(UniversalPopUpView.PurchaseNotAvailablePopup);

        game.Kill(TimeSpan.FromHours(hoursAway));
        game.WaitUntil(() => Game.Player.Gems > 0);
        Assert.That((Game.Player.Gems, Starter.IsActive), Is.EqualTo((1000, false)));
    }

    [Test]
    public void An_offer_that_waits_for_its_turn_does_not_come_after_the_player_has_opened_it()
    {
        using var game = TestGame.Start(new ReconversionOfferConfig());
        ReachTheLadder(game);
        Game.UIBlocker.Block(this);
        Assert.That(Ladder.ShowPromoIfNeed(), Is.Null);
        Game.ScreenManager.Show(Ladder.CreatePopup(SegmentOfferPopupBase.AnalyticsSource.button_swipe_list_screen)!);
        game.CloseTopScreen();

        Game.UIBlocker.Unblock(this);
        game.Wait(2);
        Assert.That(game.TopScreen, Is.InstanceOf<MainScreenVN>());
    }

    [Test]
    public void The_ladder_is_climbed_in_turn_and_its_popup_closes_when_the_gift_has_landed()
    {
        using var game = TestGame.Start(new ReconversionOfferConfig());
        ReachTheLadder(game);
        var popup = Ladder.ShowPromoIfNeed()!;
        var coupons = game.All<Coupon>();
        game.Click(coupons[0]);
        game.Expect("1/3");
        Assert.That(coupons.Select(it => it.State),
            Is.EqualTo(new[] { CouponState.Taken, CouponState.Open, CouponState.Locked }));
        Assert.That((Ladder.ClaimFreePack().IsEmpty, Ladder.ClaimSpecialGift().IsEmpty), Is.EqualTo((true, true)));

        Game.Platform.Store.Outcome = PurchaseOutcome.Succeed;
        foreach (var coupon in coupons.Skip(1))
        {
            game.Click(coupon);
            game.ClickOk();
        }
        game.Click("reward_collect");
        game.Wait(0.5);
        Assert.That((game.TopScreen, popup.Interactable), Is.EqualTo((popup, false)));
        game.Await(popup.ClosedAsync);

        Assert.That((Game.Player.Gems, Ladder.IsActive), Is.EqualTo((5 + 350 + 720 + 720, false)));
        Assert.That(Funnel.Where(line => line.StartsWith("offer_verification")),
            Is.EqualTo(new[] { "offer_verification 0-1 autolaunch", "offer_verification 0-2 autolaunch" }));
    }

    [Test]
    public void The_gift_for_all_packs_waits_although_the_last_payment_has_outlasted_the_offer()
    {
        using var game = TestGame.Start(new ReconversionOfferConfig());
        ReachTheLadder(game);
        Game.Storage.GetOrNew<ReconversionOfferManagerData>().AvailablePackIndex = 2;
        game.Buy(Ladder.Sku, "store_dialog_pending");
        game.Restart(after: TimeSpan.FromHours(49));
        game.Restart(after: TimeSpan.FromDays(20));

        game.Show<ShowcaseScreen>();
        game.Click("showcase_tab_offers");
        game.Click("ReconversionOfferShowcasePlate/buy");
        game.Click("reward_collect");
        game.ExpectGone("ReconversionOfferShowcasePlate");
        Assert.That(Game.Player.Gems, Is.EqualTo(720 + 720));
    }

    [Test]
    public void Without_a_fitting_pack_nothing_is_activated()
    {
        var ladder = new ReconversionOfferConfig();
        ladder.contents[0].packs = ladder.contents[0].packs[..2];
        using var game = TestGame.Start(new ConversionOfferConfig { packs = [] }, ladder);
        game.ExpectError("2 packs in place of 3");
        game.Restart();
        game.Restart(TimeSpan.FromDays(4));
        Assert.That(Conversion.OfferHasNeverStarted);
        ReachTheLadder(game);
        Assert.That(Ladder.OfferHasNeverStarted);

        var target = new TargetOfferManager(new(), new() { packs = new TargetOfferConfig().packs[1..] });
        target.RefreshActivation();
        Assert.That(target.OfferHasNeverStarted);
    }
}
