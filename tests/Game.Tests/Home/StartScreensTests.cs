namespace Velvetine.Tests;

public class StartScreensTests
{
    [TestCase(0, false, 0)]
    [TestCase(1, false, 1)]
    [TestCase(-1, false, 2)]
    [TestCase(-1, true, 1)]
    public void Start_popups_come_one_by_one_until_the_limit_or_the_player_leaves_the_deck(int limit, bool leaves, int shown)
    {
        var general = new BalanceGeneralVars { AmountStartScreensToShow = limit };
        using var game = TestGame.Start(new TestSetup { ShowsStartPopups = true, Sections = [general, new DailyBonusConfig()] });
        (Game.Player.PreferredGender, Game.Player.CurrentAvatarId) = (Gender.None, null);
        game.Restart();

        var seen = new List<Type>();
        for (game.Settle(); game.TopScreen is SetGenderPopup or NewAvatarsPopup; game.Wait(1))
        {
            seen.Add(game.TopScreen.GetType());
            game.Click(leaves ? "profile_let_me_pick" : seen.Count == 1 ? "gender_everyone" : "close");
        }
        Assert.That(seen, Is.EqualTo(new[] { typeof(SetGenderPopup), typeof(NewAvatarsPopup) }[..shown]));
        Assert.That(Game.StartScreensQueueManager.IsQueueEnded, Is.True);
    }

    [Test]
    public void A_reward_is_shown_even_when_the_limit_allows_no_start_screen()
    {
        using var game = TestGame.Start(new BalanceGeneralVars { AmountStartScreensToShow = 0 });
        game.Restart(waitsForStart: false);
        game.WaitUntil(() => Game.Find<WaitForLaunchManager>() != null);
        var shown = 0;
        Game.WaitForLaunchManager.ShowInstantlyOrInLaunchQueue(Show);
        game.WaitForStart();
        game.WaitUntil(() => Game.StartScreensQueueManager.IsQueueEnded);
        Game.WaitForLaunchManager.ShowInstantlyOrInLaunchQueue(Show);
        Assert.That(shown, Is.EqualTo(2));

        void Show(Action<bool>? onCompleted)
        {
            shown++;
            onCompleted?.Invoke(true);
        }
    }

    [Test]
    public void A_welcome_that_fails_holds_back_no_reward()
    {
        var rewards = new[] { new Reward((CurrencyType)99, 5) }.ToList();
        var broken = new WelcomeBonusConfig { isEnabled = true, bonusElements = [new(Gender.Everyone, rewards)] };
        using var game = TestGame.Start(broken);
        game.ExpectError("A start screen can't be shown");
        (Game.Player.PreferredGender, Game.Player.WelcomeBonusCollected) = (Gender.Everyone, false);
        game.Restart();
        game.WaitUntil(() => Game.StartScreensQueueManager.IsQueueEnded);

        var isShown = false;
        Game.WaitForLaunchManager.ShowInstantlyOrInLaunchQueue(_ => isShown = true);
        Assert.That(isShown);
    }

    [Test]
    public void A_vip_gets_the_booster_with_the_pass_and_then_on_the_first_start_of_a_day_whatever_it_may_show(
        [Values(0, 2)] int limit)
    {
        var general = new BalanceGeneralVars { AmountStartScreensToShow = limit };
        using var game = TestGame.Start(new TestSetup { ShowsStartPopups = true, Sections = [general, new DailyBonusConfig()] });
        Game.Platform.Store.Outcome = PurchaseOutcome.Succeed;
        Game.BankController.PurchaseProduct(PerpetualSubscriptionManager.SubscriptionSku, new("test"));
        game.WaitUntil(() => PlayerAvatars.MayUsePremium);

        List<double> hours = [Game.BoosterManager.TimeLeft().TotalHours];
        foreach (var days in new[] { 0, 1, 0 })
        {
            game.Kill(after: TimeSpan.FromDays(days));
            game.Settle();
            hours.Add(Game.BoosterManager.TimeLeft().TotalHours);
        }

        Game.Storage.GetOrNew<PlayerData>().hadVipBooster = null; // as older versions leave a day that they have paid
        game.Restart();
        game.Settle();
        hours.Add(Game.BoosterManager.TimeLeft().TotalHours);
        Assert.That(hours, Has.All.EqualTo(12).Within(0.1));
    }

    [Test]
    public void A_player_who_was_away_for_long_is_welcomed_back_also_when_a_month_of_gems_comes_in()
    {
        var passes = DatingPassTests.With(DatingPassTests.Gems(10), DatingPassTests.Gems(20));
        var general = new BalanceGeneralVars { AmountStartScreensToShow = 1 };
        using var game = TestGame.Start(new TestSetup { ShowsStartPopups = true, Sections = [passes, general] });
        game.Buy(passes.crushPass!.sku);
        game.ClickOk();
        game.Await(Game.DatingPassManager.ClaimReward(DatingPassManager.PassType.CrushPass, 0));
        game.Buy(GemsSubscriptionTests.Basket);
        game.Restart(after: TimeSpan.FromDays(40));
        game.Expect<RetentionBonusPopup>();
    }

    [Test]
    public void The_daily_bonus_comes_before_the_news_of_a_booster_that_ran_out_meanwhile_which_is_told_once()
    {
        var daily = ConfigToolHelper.ReadDefault<DailyBonusConfig>();
        var booster = ConfigToolHelper.ReadDefault<BoosterSettings>();
        daily.shouldBeShownPopupAtStartup = booster.shouldBeShownPopupAtStartup = true;
        var general = new BalanceGeneralVars { AmountStartScreensToShow = 2 };
        using var game = TestGame.Start(new TestSetup { ShowsStartPopups = true, Sections = [daily, booster, general] });
        Game.BoosterManager.AddBoosterTime(0.5, showTutorialOnFirstBoosterCollected: false, "test");
        game.Restart(after: TimeSpan.FromHours(1));

        var seen = new List<Type>();
        for (game.Settle(); game.TopScreen is PopupScreen popup; game.Wait(2))
        {
            seen.Add(popup.GetType());
            game.CloseTopScreen();
        }
        Assert.That(seen, Is.EqualTo([typeof(DailyBonusPopup), typeof(BoosterExpiredPopup)]));

        game.Restart();
        for (game.Wait(2); game.TopScreen is PopupScreen popup; game.Wait(2))
        {
            Assert.That(popup, Is.Not.InstanceOf<BoosterExpiredPopup>());
            game.CloseTopScreen();
        }
    }
}
