using State = Velvetine.EpicRetentionEventStateId;

namespace Velvetine.Tests;

public class StreakEventTests
{
    static EpicRetentionEventManager Streak => Game.EpicRetentionEventManager;

    static (State, int Days, int Quests) Standing => (Streak.StateId, Streak.Data.streak, Streak.Data.questCompleteCount);

    /// <summary>The event with the shipped targets, running from the first second.</summary>
    public static TestSetup Running(Gender likes = Gender.Female, string language = "en") => new()
    {
        Sections = [new EpicRetentionEventConfig { questTargetCount = 4 }, .. TestEvents.Of()],
        Shipped = [FirebaseNames.NotificationsConfig],
        Likes = likes,
        Language = language,
    };

    public static void DoQuests(int count)
    {
        foreach (var quest in Game.QuestsManager.RegularQuests.Where(quest => !quest.IsCompleted).Take(count).ToList())
        {
            while (!quest.IsCompleted)
                Game.QuestsManager.IncreaseCounter(quest.Id);
        }
    }

    public static void PassDays(TestGame game, int days = 1)
    {
        game.Pass(TimeSpan.FromDays(days));
        game.Wait(1.1);
    }

    /// <summary>As a player who knows of the event.</summary>
    public static void MissDay(TestGame game)
    {
        Streak.TrackPopupViewed();
        PassDays(game);
    }

    public static void OpenEpicWall(TestGame game)
    {
        game.Click("nav_swipes");
        game.Expect<CharactersTab>().SelectTab(CharactersTabId.Epic);
        game.Settle();
    }

    public static void WinDays(TestGame game, int days)
    {
        for (var day = 0; day < days; day++)
        {
            DoQuests(4);
            PassDays(game);
        }
    }

    /// <summary>Buys the epic characters whom this player could meet, save those who are named.</summary>
    public static void OwnAllBut(params string[] ids)
    {
        foreach (var character in Game.EpicCharactersManager.GetCharacters().Where(character => !ids.Contains(character.Id)).ToList())
            Game.EpicCharactersManager.SetCharacterPurchased(character.Id, isSkuWithDiamonds: false);
    }

    [Test]
    public void The_last_quest_of_the_last_day_wins_a_character_who_is_sold_nowhere_and_given_once()
    {
        using var game = TestGame.Start(Running());
        game.Wait(1.1);
        WinDays(game, 3);
        Assert.That(Streak.DaysLeft, Is.EqualTo(2));
        DoQuests(4);
        Assert.That(Streak.DaysLeft, Is.EqualTo(1), "the card has its fourth hole");
        game.Restart(after: TimeSpan.FromDays(3));
        DoQuests(3);
        Assert.That(Standing, Is.EqualTo((State.Running, 4, 3)), "days away after a finished day cost nothing");
        OpenEpicWall(game);

        DoQuests(1);
        var prize = Streak.Character!;
        Assert.That(Standing, Is.EqualTo((State.WaitForMatch, 5, 4)));
        Assert.That(Game.EpicCharactersManager.GetCharacters(), Has.No.Member(prize));
        game.Settle();

        game.Click("WallEpicRetentionEventWidget/open");
        game.Settle();
        game.Click("epic_retention_chat");
        game.Expect("match_start_chat");
        game.Kill();
        Assert.That(Game.SwipesManager.IsMatchCompleted(prize));
        PassDays(game, 6);
        Assert.That(Streak.StateId, Is.EqualTo(State.Stopped));
        PassDays(game);
        Assert.That(Standing, Is.EqualTo((State.Running, 0, 0)));
        Assert.That(Streak.Data.characterId, Is.Not.EqualTo(prize.Id));
        PassDays(game);
        Assert.That(Standing, Is.EqualTo((State.Running, 0, 0)), "the player hasn't seen the second card");
    }

    [TestCase(true, "epic_retention_congrats")]
    [TestCase(false, "epic_retention_lost")]
    public void A_start_tells_that_the_card_is_full_or_in_danger_though_it_has_greeted_the_player_lately(
        bool isFull, string news)
    {
        var general = new BalanceGeneralVars { AmountStartScreensToShow = 1, DaysBetweenReminders = 30, IsQuietAfterPopup = true };
        var rules = Running();
        using var game = TestGame.Start(rules with { Sections = [.. rules.Sections, general], ShowsStartPopups = true });
        game.Restart();
        game.Expect<EpicRetentionEventPopup>().CloseScreen();
        WinDays(game, 4);
        Assert.That(Streak.ShowInfoPopupIfNeeded(), Is.Null);

        if (isFull)
            DoQuests(4);
        else
            MissDay(game);
        Game.Storage.GetOrNew<StartScreensData>().hadPopup = true;
        game.Restart(after: TimeSpan.FromDays(isFull ? 3 : 0));
        game.Expect(news);
    }

    [Test]
    public void A_missed_day_is_held_for_a_day_from_noticing_and_can_be_bought_back()
    {
        using var game = TestGame.Start(Running(language: "de"));
        game.Wait(1.1);
        PassDays(game);
        Assert.That(Standing, Is.EqualTo((State.Running, 0, 0)), "the player hasn't heard of the event");
        Streak.TrackPopupViewed();
        WinDays(game, 2);
        DoQuests(3);
        game.Restart(after: TimeSpan.FromDays(4));
        DoQuests(1);
        Assert.That(Standing, Is.EqualTo((State.OnHold, 2, 3)));
        Assert.That(Streak.HoldTimeLeft.TotalHours, Is.EqualTo(24).Within(0.1));

        OpenEpicWall(game);
        game.Click("WallEpicRetentionEventWidget/open");
        game.Settle();
        FastClicksTests.ClickOnAt(game, game.Expect("epic_retention_lost"));
        Assert.That(Streak.StateId, Is.EqualTo(State.OnHold), "nobody gives the streak up by clicking on");
        game.Click("epic_retention_restore_btn");
        game.Click("store_dialog_pay");
        game.WaitUntil(() => Streak.StateId == State.Restored);
        DoQuests(1);
        Assert.That(Standing, Is.EqualTo((State.Restored, 3, 0)));
        PassDays(game);
        Assert.That(Standing, Is.EqualTo((State.Running, 3, 0)));

        PassDays(game);
        PassDays(game);
        Assert.That(Standing, Is.EqualTo((State.Running, 0, 0)), "the hold has run out");
    }

    [Test]
    public void A_restore_that_is_confirmed_late_waits_out_a_pause_and_never_lowers_the_streak()
    {
        using var game = TestGame.Start(Running());
        game.Wait(1.1);
        OwnAllBut("yuna");
        WinDays(game, 1);
        MissDay(game);
        DoQuests(2);
        Streak.Reset();
        Assert.That(Standing, Is.EqualTo((State.Running, 0, 2)), "today's quests can't be done again, so they count");
        WinDays(game, 2);

        Game.EpicCharactersManager.SetCharacterPurchased("yuna", isSkuWithDiamonds: false);
        Assert.That(Streak.StateId, Is.EqualTo(State.Paused));
        game.Buy(Streak.Config.sku);
        game.Kill(after: TimeSpan.FromDays(3));
        Game.Player.SetPreferredGender(Gender.Male);
        game.Wait(1.1);
        Assert.That(Standing, Is.EqualTo((State.Restored, 3, 0)));
        Assert.That(Streak.Character!.SexTag, Is.EqualTo(SexTags.Male));
    }

    [Test]
    public void The_shipped_target_can_be_reached_on_every_weekday_without_paying()
    {
        string[] free = [
            QuestIds.LikeProfiles, QuestIds.SendMessage, QuestIds.SendEmoji, QuestIds.UseWheelOfFortune, QuestIds.WinAnyMiniGame,
        ];
        using var game = TestGame.Start();
        for (var day = 0; day < 7; day++)
        {
            Assert.That(free.Count(id => Game.QuestsManager.FindQuest(id) != null), Is.AtLeast(Streak.Config.questTargetCount));
            PassDays(game);
        }
    }

    [Test]
    public void An_unfinished_day_is_told_of_at_four_and_at_each_start_until_the_player_declines()
    {
        var rules = Running();
        using var game = TestGame.Start(rules with { Sections = [.. rules.Sections, new BalanceGeneralVars()] });
        game.Pass(Game.TimeManager.Now.Date.AddHours(34) - Game.TimeManager.Now);
        game.Restart();
        Streak.Reset();
        Assert.That(Notifications(), Is.EqualTo([Game.TimeManager.Now.Date.AddHours(16)]));
        DoQuests(4);
        Assert.That(Notifications(), Is.Empty);

        Assert.That(Streak.ShowInfoPopupIfNeeded(), Is.Not.Null);
        game.Click("not_again");
        game.Click("popup_OK_button");
        game.ExpectGone(nameof(EpicRetentionEventPopup));
        game.Restart();
        Assert.That(Streak.ShowInfoPopupIfNeeded(), Is.Null);
        game.Restart(after: TimeSpan.FromDays(1));
        Assert.That(Streak.ShowInfoPopupIfNeeded(), Is.Not.Null);

        static IEnumerable<DateTime> Notifications() =>
            new NotificationScheduler(Game.GameBalance.NotificationsConfig, Game.GameBalance.GeneralSettings)
                .ScheduleNotifications().Where(it => it.Type == NotificationEventType.EpicRetentionEvent)
                .Select(it => it.FireTime);
    }
}
