namespace Velvetine.Tests;

public sealed class BindRewardTests
{
    [Test]
    public void The_reminder_leads_to_the_account_page_and_linking_pays_once()
    {
        var noDailyBonus = new DailyBonusConfig { shouldBeShownPopupAtStartup = false };
        using var game = TestGame.Start(new TestSetup { ShowsStartPopups = true, Sections = [noDailyBonus] });
        Assert.That(Game.BindRewardManager.HasReachedInfoPopupCondition(), Is.False);
        Game.Storage.GetOrNew<PlayerData>().HasBoughtSomething = true;
        var gems = Game.Player.Gems;

        game.Restart();
        game.Click("bind_reward_link");
        game.Click("Facebook");
        game.ExpectReload(() => game.Click(DesktopSignIn.Accounts[0]));
        game.Click("bind_reward_collect");
        Game.BindRewardManager.ClaimReward();

        game.Kill();
        Assert.That((Game.Synchronization.IsLoggedIn(), Game.Player.Gems), Is.EqualTo((true, gems + 200)));
        Assert.That(Game.BindRewardManager.ShowInfoPopupIfNeed(), Is.Null);
    }

    [TestCase(new[] { 7f, 14f }, new[] { 0, 7, 21, 35 })]
    [TestCase(new float[0], new[] { 0 })]
    public void Reminders_come_at_growing_intervals(float[] delays, int[] expectedDays)
    {
        using var game = TestGame.Start(new BindRewardConfig { PopupDelayDays = delays });
        var days = new List<int>();
        for (var day = 0; day < 40; day++, game.Pass(TimeSpan.FromDays(1)))
        {
            if (!Game.BindRewardManager.EnoughTimePassedForInfoPopup())
                continue;
            days.Add(day);
            Game.BindRewardManager.SetInfoPopupSeen();
        }
        Assert.That(days, Is.EqualTo(expectedDays));
    }
}
