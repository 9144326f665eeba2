using static Velvetine.QuestIds;
using static Velvetine.Tests.DeckSteps;

namespace Velvetine.Tests;

/// <summary>The shipped quests, done by real clicks by somebody who pays nothing and has nobody new left to meet.</summary>
public class QuestWeekTests
{
    static QuestsManager Quests => Game.QuestsManager;

    static int StreakTarget => ConfigToolHelper.ReadDefault<EpicRetentionEventConfig>().questTargetCount;

    [Test]
    public void Replaying_stories_is_enough_for_the_streak_on_every_day_and_for_the_card_on_five()
    {
        using var game = TestGame.Start(new TestSetup
        {
            Likes = Gender.Female,
            Adverts = AdvertMode.Emulator,
            Shipped = [FirebaseNames.AdCarouselConfig, FirebaseNames.WheelOfFortuneConfig],
        });
        FinishEveryStory(game);
        string[] outOfReach = [OpenBlindDate, GetMatch, SendBlowKiss, ReduceBlowKissTime];
        var cards = 0;
        for (var day = 0; day < 7; day++)
        {
            game.Restart(after: Game.TimeManager.Now.Date.AddDays(1).AddHours(9) - Game.TimeManager.Now);
            Game.Player.Gems = 0;
            if (game.Sees("card_hint_ok"))
                game.Click("card_hint_ok");
            Assert.That(outOfReach.Select(Quests.FindQuest), Has.All.Null);
            Do(game, SendMessage, Chat);
            Do(game, SendEmoji, Chat);
            Do(game, WinAnyMiniGame, WinPairs);
            Do(game, UseWheelOfFortune, Spin);
            Assert.That(Quests.GetQuestsCount().Completed, Is.AtLeast(StreakTarget));

            Do(game, LikeProfiles, Like);
            Do(game, CollectFreeGemsReward, WatchInStore);
            Do(game, CollectAdCarouselReward, WatchMatinee);
            cards += Quests.CanClaimFinalReward ? 1 : 0;
        }
        Assert.That(cards, Is.EqualTo(5));
    }

    static void FinishEveryStory(TestGame game)
    {
        Game.Player.Gems = 10_000;
        Deck.CompleteMatch(Cast.Character("mei"));
        var chat = TestChat.Open(game);
        new Talker(game).TalkUntil("story_end_restart");
        chat.Close();
        DislikeAll();
        foreach (var character in Deck.GetCharactersOnOffer().Where(it => it.IsCommon).ToList())
        {
            Deck.CompleteMatch(character);
            Game.ChatsManager.SetNewChatStatus(character, ChatState.Completed);
        }
    }

    /// <summary>Follows the quest's row, and goes on there until it is completed.</summary>
    static void Do(TestGame game, string id, Action<TestGame> step)
    {
        if (Quests.FindQuest(id) is not { IsCompleted: false } quest)
            return;

        game.Click("nav_activities");
        game.Click("activities_tab_quests");
        if (Quests.GetQuestsCount().Completed > 2) // they stand above it
            game.Wheel("QuestsProgressBanner", -3);
        game.Settle();
        game.Click(id);
        game.Settle();
        for (var steps = 0; !quest.IsCompleted; steps++)
        {
            Assert.That(steps, Is.LessThan(2000), () => $"{id} can't be completed:\n{game.Tree()}");
            step(game);
        }
        game.Settle();
        Game.ScreenManager.CloseScreensExceptMain();
        Game.MainNavigationBar.ToSwipes();
        game.Settle();
        Game.ScreenManager.CloseScreenIfExists<BoosterInfoPopup>(); // it has waited for the wheel to go
    }

    static void Chat(TestGame game)
    {
        if (game.TopScreen is MainScreenVN)
        {
            game.Expect<ChatsTab>();
            TestChat.Open(game);
        }
        else if (game.Sees("story_end_restart"))
        {
            game.Click("story_end_restart");
            game.Click("reset_story_confirm");
        }
        else if (game.Sees("blow_kiss_for_gems"))
        {
            game.Pass(TimeSpan.FromMinutes(30));
        }
        else if (Talker.NextTouch() is { } node)
        {
            game.ClickAt(node.Center);
        }
        game.Hurry(1);
    }

    static void WinPairs(TestGame game)
    {
        Game.MiniGamesManager.GetMiniGameData(MiniGameSteps.Pairs).isTutorialViewed = true;
        game.Click(game.Sees("matching_pairs/minigames_play") ? "matching_pairs/minigames_play" : "matching_pairs/btn_continue");
        game.Expect<MatchingPairsScreen>();
        game.Wait(2);
        MiniGameSteps.PairsOn(game).ForEach(pair => MiniGameSteps.Turn(game, pair));
        game.WaitUntil(() => game.TopScreen is ActivitiesScreen);
    }

    static void Spin(TestGame game)
    {
        game.Click("wheel_video_spin");
        game.Click("reward_collect");
    }

    static void Like(TestGame game)
    {
        if (game.TopScreen is not MainScreenVN)
            game.CloseTopScreen();
        else if (game.Sees("card_hint_ok"))
            game.Click("card_hint_ok");
        else if (Queue is [])
            game.Pass(TimeSpan.FromMinutes(30));
        else
            game.Swipe(Deck.GetCurrentCharacter() is CharacterInfo { IsSpecial: true } ? -700 : 700);
        game.Settle();
    }

    static void WatchInStore(TestGame game)
    {
        game.Click("FreeGems");
        game.Wait(10);
    }

    static void WatchMatinee(TestGame game)
    {
        game.Click(game.Sees("reward_collect") ? "reward_collect" : "ads_watch_and_collect");
        game.Wait(10);
    }
}
