namespace Velvetine.Tests;

public class BoosterAndBonusTests
{
    static BoosterManager Booster => Game.BoosterManager;

    [Test]
    public void A_booster_is_extended_by_grants_doubles_progress_and_ends_once()
    {
        using var game = TestGame.Start();
        var mei = Character("mei");
        Game.ChatsManager.AddNewChat(mei);
        var (starts, ends) = (0, 0);
        Booster.OnActivateBooster += () => starts++;
        Booster.OnBoosterEnds += () => ends++;

        Booster.AddBoosterTime(2, false, "test");
        game.Pass(TimeSpan.FromHours(1));
        Booster.AddBoosterTime(3, false, "test");
        mei.CharacterProgressController.AddProgressValue(1, "test");
        Assert.That(Booster.TimeLeft().TotalHours, Is.EqualTo(4).Within(0.01));

        game.Pass(TimeSpan.FromHours(4));
        game.Wait(3);
        mei.CharacterProgressController.AddProgressValue(1, "test");
        Assert.That((starts, ends, Sent.Named("booster_ended").Count), Is.EqualTo((1, 1, 1)));
        Assert.That(mei.CharacterProgressController.ProgressValue, Is.EqualTo(3));
    }

    [Test]
    public void A_run_that_ended_offline_is_closed_without_an_event()
    {
        using var game = TestGame.Start();
        Booster.AddBoosterTime(1, false, "test");
        game.Restart(after: TimeSpan.FromHours(2));
        game.Wait(2);
        Assert.That(Booster.BoosterEndedOffline(), Is.False);
        Assert.That(Sent.Named("booster_ended"), Is.Empty);
    }

    [TestCase(47, null)]
    [TestCase(48, null)]
    [TestCase(50, 40)]
    [TestCase(96, 80)]
    [TestCase(400, 300)]
    public void A_longer_absence_earns_more(int hours, int? gems) =>
        Assert.That(ConfigToolHelper.ReadDefault<RetentionBonusSettings>()!.LevelFor(TimeSpan.FromHours(hours))?.Gems,
            Is.EqualTo(gems));

    [Test]
    public void A_returning_players_bonus_waits_through_a_kill_is_claimed_once_and_has_the_first_booster_explained()
    {
        using var game = TestGame.Start(new TestSetup { ShowsStartPopups = true });
        var before = Game.Player.Gems;
        game.Restart(after: TimeSpan.FromHours(50));
        game.Expect<RetentionBonusPopup>();
        Game.Instance.SaveAllToStorage();
        game.Kill();
        var popup = game.Expect<RetentionBonusPopup>();
        game.Click("reward_collect");
        game.Await(popup.ClosedAsync);
        game.Click("booster_tutorial_ok");
        game.ExpectGone(nameof(BoosterInfoPopup));

        game.Kill();
        Assert.That(Game.RetentionBonusManager.Claim().IsEmpty);
        Assert.That((Game.Player.Gems - before, Booster.FirstBoosterCollected), Is.EqualTo((40, true)));
        Assert.That(Booster.TimeLeft().TotalHours, Is.EqualTo(4).Within(0.05));
    }

    [Test]
    public void The_daily_popup_offers_the_pass_and_then_the_special_pack_and_its_plus_leads_to_the_gems()
    {
        using var game = TestGame.Start();
        Game.SilverVipMembershipManager.AddOrRefresh(72, isAllowedToShowReceivedPopup: false);
        game.Open<DailyBonusPopup>();
        game.Click<StoreVipPopupItem>();
        game.Click("subscribe");
        game.Click("store_dialog_pay");
        game.Click("BoosterInfoPopup/reward_collect");
        game.Click("back");

        Assert.That(game.Expect<StorePurchaseItem>().GetInParents<DailyBonusPopup>(), Is.Not.Null);
        game.Click(Game.CountersManager.GetCounterManager(CurrencyType.Gems).MainCounter.RewardAnimationTarget);
        Assert.That(game.Expect<StoreScreen>().GetActualTab(), Is.EqualTo(StoreTabId.Gems));
    }

    [Test]
    public void Each_bonus_is_ready_once_a_day_within_its_hours()
    {
        using var game = TestGame.Start();
        var rewards = Game.RewardController;

        Assert.That(ReadyAtNext(7), Is.EqualTo((false, false)));
        Assert.That(ReadyAtNext(8), Is.EqualTo((true, false)));
        Game.Player.SetDailyBonusCollected(Game.TimeManager.Now, BonusType.Daily);
        Assert.That(ReadyAtNext(19), Is.EqualTo((false, false)));
        Assert.That(ReadyAtNext(20), Is.EqualTo((false, true)));
        Assert.That(ReadyAtNext(8), Is.EqualTo((true, false)));

        (bool Daily, bool Night) ReadyAtNext(int hour)
        {
            var (now, today) = (Game.TimeManager.Now, Game.TimeManager.Now.Date.AddHours(hour));
            game.Pass((today > now ? today : today.AddDays(1)) - now);
            game.Wait(1.1);
            return (rewards.IsDailyRewardReady, rewards.IsNightyRewardReady);
        }
    }
}
