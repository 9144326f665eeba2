namespace Velvetine.Tests;

public class AchievementTests
{
    const int Pay = 10;
    const string Swipes = "MakeSwipesAchievement", Kisses = "SendBlowKissAchievement", Dates = "GoOnDatesAchievement";
    const string Days = "PlayGameForDaysAchievement", BlindDates = "StartBlindDateChatAchievement";
    const string Hours = "ChatForHoursAchievement", Voices = "UnlockVoiceMessagesAchievement";
    const string Pimbrook = "PimbrookDownloadAchievement", Gift = "TopUpWelcomeBonusAchievement";

    static AchievementsManager Manager => Game.AchievementsManager;

    public static AchievementsConfig Levels(params (string Id, float[] Targets)[] achievements) => new()
    {
        Achievements = [.. achievements.Select(achievement => new AchievementConfig
        {
            Id = achievement.Id,
            Levels = [.. achievement.Targets.Select(target => new AchievementLevelConfig
            {
                TargetCount = target,
                Reward = new(CurrencyType.Gems, Pay),
            })],
        })],
    };

    [Test]
    public void A_level_waits_on_top_for_its_claim_and_the_next_starts_at_nothing()
    {
        using var game = TestGame.Start(Levels((Kisses, [2, 9]), (Dates, [5, 9]), (Swipes, [2, 1]), (Pimbrook, [1])));
        Do(Kisses, 1);
        Do(Dates, 4);
        Do(Swipes, 5);
        game.Click("nav_activities");
        game.Click("activities_tab_achievements");
        Assert.That(Rows(game), Is.EqualTo([Pimbrook, Swipes, Dates, Kisses]));

        game.Click($"{Swipes}/claim");
        Manager.Claim(Get(Swipes));
        Assert.That((Game.Player.Gems, Get(Swipes).Level, Get(Swipes).CurrentProgress), Is.EqualTo((Pay, 1, 0)));
        Assert.That(Rows(game), Is.EqualTo([Pimbrook, Dates, Kisses, Swipes]));

        game.Click(Pimbrook);
        game.Click($"{Pimbrook}/claim");
        Assert.That(Rows(game), Is.EqualTo([Dates, Kisses, Swipes, Pimbrook]));
        Assert.That(Sent.Named(EventNames.AchievementClaimed).Select(sent => sent["new_phase_number"]),
            Is.EqualTo(["1", "Totally Completed"]));

        game.Kill();
        Manager.Claim(Get(Pimbrook));
        Assert.That((Game.Player.Gems, Get(Pimbrook).IsTotallyCompleted), Is.EqualTo((2 * Pay, true)));
    }

    [Test]
    public void Two_hours_are_exactly_120_minutes()
    {
        using var game = TestGame.Start(Levels((Hours, [2])));
        Do(Hours, 119);
        Assert.That(Get(Hours).IsCompleted, Is.False);
        Do(Hours, 1);
        Assert.That(Get(Hours).IsCompleted);
    }

    [Test]
    public void Saved_progress_is_fitted_to_changed_settings()
    {
        using var game = TestGame.Start(Levels((Kisses, [1, 1, 9]), (Dates, [2]), (Swipes, [9]), (Pimbrook, [1])));
        foreach (var id in new[] { Kisses, Kisses, Pimbrook })
        {
            Do(id, 1);
            Manager.Claim(Get(id));
        }
        Do(Dates, 2);
        Do(Swipes, 3);

        game.ExpectError("Levels for achievement");
        game.Restart(meanwhile: () => Game.Platform.RemoteConfig.Publish(
            Levels((Kisses, [4]), (Dates, [3]), (Swipes, [2]), (Pimbrook, [1, 5]), (Hours, []), ("Unknown", [1]))));

        Assert.That(Manager.Achievements.Select(it => (it.Id, it.TargetCount, it.IsCompleted)),
            Is.EqualTo([(Kisses, 4f, false), (Dates, 3, false), (Swipes, 2, true), (Pimbrook, 5, false)]));
    }

    [Test]
    public void What_cannot_be_earned_is_left_out_and_what_was_there_once_is_kept()
    {
        using var game = TestGame.Start(Levels((Voices, [5]), (Pimbrook, [1])), new CrossPromoConfig { isEnabled = false });
        Assert.That(Manager.Achievements, Is.Empty);

        TestChat.Open(game).Close();
        game.Restart();
        var mei = Cast.Character("mei");
        foreach (var voice in Game.ChatsManager.GetCharAudioMessages(mei).ToList())
            Game.ChatsManager.BuyAudioMessage(mei, voice.id);
        game.Restart();
        Assert.That(Game.ChatsManager.HasNotBoughtAudioMessages(mei), Is.False);
        Assert.That(Manager.Achievements.Select(it => it.Id), Is.EqualTo([Voices]));
    }

    [Test]
    public void A_level_that_was_won_is_paid_although_it_can_no_longer_be_earned()
    {
        using var game = TestGame.Start(Levels((Pimbrook, [1])));
        Do(Pimbrook, 1);
        game.Restart(meanwhile: () => Game.Platform.RemoteConfig.Publish(new CrossPromoConfig { isEnabled = false }));
        game.Click("nav_activities");
        game.Click("activities_tab_achievements");
        game.Click($"{Pimbrook}/claim");
        game.Click(Pimbrook);
        Assert.That((Game.Player.Gems, Game.Platform.Links.Opened), Is.EqualTo((Pay, Array.Empty<string>())));
    }

    [Test]
    public void Each_calendar_day_counts_once_however_early_the_player_comes()
    {
        using var game = TestGame.Start(Levels((Days, [9])));
        foreach (var hours in new[] { 23.5, 0.1, 23.5 })
            game.Restart(after: TimeSpan.FromHours(hours));
        Assert.That(Get(Days).CurrentProgress, Is.EqualTo(3));
    }

    [Test]
    public void The_blind_date_trophy_goes_with_the_last_person_to_meet_unless_its_level_is_won([Values] bool isWon)
    {
        using var game = TestGame.Start(Levels((BlindDates, [1, 1])));
        if (isWon)
            Do(BlindDates, 1);
        DeckSteps.MeetEverybody();
        game.Restart();
        Assert.That(Manager.Achievements.Any(), Is.EqualTo(isWon));
        if (!isWon)
            return;

        Manager.Claim(Get(BlindDates));
        game.Restart();
        Assert.That(Manager.Achievements, Is.Empty);
    }

    [Test]
    public void A_web_shop_gift_that_came_while_the_game_was_closed_counts()
    {
        using var game = TestGame.Start(Levels((Gift, [1])));
        game.Restart(meanwhile: () =>
            game.Server.AddPayment(Shopping.Payload(gems: 50, bonusId: TopUpsManager.FreeTopUpBonusId)));
        Assert.That(Get(Gift).CanBeClaimed);
    }

    [Test]
    public void The_reminder_pays_only_the_level_that_it_shows()
    {
        using var game = TestGame.Start(Levels((Kisses, [1, 1, 1])), new RemindersConfig());
        Do(Kisses, 1);
        game.Click("AchievementCompletedReminderPlate/claim");
        game.ExpectGone(nameof(AchievementCompletedReminderPlate));

        Do(Kisses, 1);
        var plate = game.Expect<AchievementCompletedReminderPlate>(timeout: 30);
        Manager.Claim(Get(Kisses));
        Do(Kisses, 1);
        Assert.That((Game.Player.Gems, game.Sees("claim")), Is.EqualTo((2 * Pay, false)));

        game.Click(plate);
        game.Expect<AchievementsTab>();
        Assert.That(Game.ReminderManager.Waiting, Is.Empty);
    }

    [Test]
    public void A_reminder_that_is_interrupted_comes_again_only_while_its_level_waits([Values] bool isClaimed)
    {
        using var game = TestGame.Start(new TestSetup
        {
            Sections = [Levels((Kisses, [1, 5]))],
            Shipped = [FirebaseNames.RemindersConfig],
        });
        Do(Kisses, 1);
        game.Expect<AchievementCompletedReminderPlate>();
        if (isClaimed)
            game.Click("AchievementCompletedReminderPlate/claim");
        Game.BankController.PurchaseProduct(Shopping.SmallPack, new("test"));
        game.ExpectGone(nameof(AchievementCompletedReminderPlate));
        game.Click("cancel_button");
        game.Wait(2);
        Assert.That(game.Sees(nameof(AchievementCompletedReminderPlate)), Is.EqualTo(!isClaimed));
    }

    [TestCase("one", 1)]
    [TestCase("low", 3, 23, 104)]
    [TestCase("high", 5, 17)]
    [TestCase("many", 11, 21, 100)]
    public void The_label_follows_the_last_digit(string key, params int[] targets)
    {
        var settings = new AchievementSettingsData("", "", "many", "one", "low", "high");
        Assert.That(targets.Select(target => settings.SelectLabelKey(target)), Has.All.EqualTo(key));
    }

    static Achievement Get(string id) => Manager.Find(id)!;

    static void Do(string id, int times)
    {
        for (var i = 0; i < times; i++)
            Manager.IncreaseCounter(Get(id));
    }

    static IEnumerable<string> Rows(TestGame game)
    {
        game.Settle();
        return game.All<AchievementUIElement>().OrderByDescending(row => row.Center.Y).Select(row => row.Achievement.Id);
    }
}
