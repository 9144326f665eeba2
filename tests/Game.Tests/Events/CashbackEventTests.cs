namespace Velvetine.Tests;

public class CashbackEventTests
{
    const string EventId = GameEventIds.CashbackLiveOps;

    static CashbackLiveOpsManager Cashback => Game.EventManager.CashbackLiveOpsManager;

    public static void Spend(int gems, GemsSpentReason reason = GemsSpentReason.ChatOption)
    {
        Game.Player.Gems += gems;
        Game.Player.TryPurchaseWithGems(gems, reason, new("test"));
    }

    [Test]
    public void Two_spends_bring_two_plates_and_the_reward_waits_when_the_event_has_ended_behind_a_closed_game()
    {
        using var game = TestGame.Start(new TestSetup
        {
            Sections = [.. TestEvents.Running(EventId), new RemindersConfig()],
            ShowsStartPopups = true,
        });
        game.Expect("Spend 400 gems to get this back");
        game.Settle();
        game.Click("popup_OK_button");
        game.Settle();
        Assert.That(Sent.Named("cashback_offered"), Has.Count.EqualTo(1));

        Spend(900, GemsSpentReason.Deposit);
        Spend(250);
        game.Expect("Spend 150 more for your cashback");
        Spend(200);
        game.Expect<CashbackLiveOpsCompletedReminderPlate>();
        Assert.That((Cashback.GemsSpent, Cashback.HasUnclaimedReward()), Is.EqualTo((450, false)));

        game.Kill(after: TimeSpan.FromHours(25));
        Game.ScreenManager.CloseScreensExceptMain();
        game.Settle();
        var before = Game.Player.Gems;
        game.Show<ShowcaseScreen>();
        game.Click("CashbackLiveOpsPlate/daily_claim");
        game.Click("CashbackLiveOpsPopup/close");
        game.ExpectGone("CashbackLiveOpsPlate");
        game.Kill();
        Assert.That((Game.Player.Gems - before, Cashback.ShouldDisplayPlate()), Is.EqualTo((80, false)));
    }

    [Test]
    public void A_window_that_ends_and_restarts_in_one_pass_keeps_its_reward_and_counts_anew()
    {
        using var game = TestGame.Start(TestEvents.Of(TestEvents.Event(EventId, (-1, 1), (2, 3), (4, 5), (6, 7))));
        Spend(400);
        game.Pass(TimeSpan.FromHours(2.5));
        Assert.That((Cashback.GemsSpent, Cashback.GetRewardsForUI().Gems), Is.EqualTo((0, 80)));

        Spend(399);
        game.Pass(TimeSpan.FromHours(2));
        Spend(400);
        game.Pass(TimeSpan.FromHours(2));
        Assert.That(Cashback.ClaimReward().AmountOf(CurrencyType.Gems), Is.EqualTo(160));
        Assert.That(Cashback.ClaimReward().IsEmpty);
    }

    [Test]
    public void The_end_closes_the_popup_unless_there_is_a_reward_to_claim([Values(399, 400)] int spent)
    {
        using var game = TestGame.Start(TestEvents.Running(EventId, forHours: 1));
        Spend(spent);
        Cashback.OpenPopup();
        game.Settle();
        Assert.That(game.Sees("popup_OK_button"), Is.EqualTo(spent < 400));

        game.Pass(TimeSpan.FromMinutes(61));
        if (spent == 400)
            game.Click("daily_claim");
        game.ExpectGone(nameof(CashbackLiveOpsPopup));
        Assert.That(Game.Player.Gems, Is.EqualTo(spent == 400 ? 80 : 0));
    }

    [Test]
    public void The_terms_are_those_of_the_cohort_at_the_start_and_a_gift_of_booster_is_in_hours()
    {
        using var game = TestGame.Start(TestEvents.Upcoming(EventId));
        game.Buy(Shopping.SmallPack);
        game.Restart(after: TimeSpan.FromHours(3));
        game.Buy("com.orvelle.mirevale.mega_pack");
        game.Restart();
        Assert.That((Game.SolvencyCohortManager.CurrentSolvencyRateId, Cashback.GetGemsGoal()), Is.EqualTo(("High", 600)));

        Cashback.OpenPopup();
        game.Click("gift");
        game.Expect("CashbackLiveOpsRewardsPopup/2 h");
    }
}
