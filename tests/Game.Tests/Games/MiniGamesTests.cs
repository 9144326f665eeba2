using static Velvetine.Tests.MiniGameSteps;

namespace Velvetine.Tests;

/// <summary>The ladders, the hatbox and the hub's tab.</summary>
public class MiniGamesTests
{
    static IEnumerable<TestCaseData> Faults =>
    [
        Faulty<MatchingPairsConfig>("size is odd", it => it.vipPlayersGameConfig.levelConfigs[1].gameFieldHeight = 3),
        Faulty<MatchingPairsConfig>("no time", it => it.vipPlayersGameConfig.levelConfigs[0].secondsToPass = 0),
        Faulty<MatchingPairsConfig>("null or empty", it => it.nonVipPlayerGameConfig.levelConfigs.Clear()),
        Faulty<MatchingPairsConfig>("type Gems", it => it.vipPlayersGameConfig.streakReward.Add(new(CurrencyType.Gems, 1))),
        Faulty<SlidePuzzleConfig>("more than 7", it => it.vipPlayerGameConfig.levels.AddRange(it.nonVipPlayerGameConfig.levels)),
        Faulty<SlidePuzzleConfig>("width must", it => it.nonVipPlayerGameConfig.levels[0].fieldWidth = 1),
        Faulty<SlidePuzzleConfig>("time must", it => it.nonVipPlayerGameConfig.levels[2].timeSeconds = 0),
        Faulty<SlidePuzzleConfig>("0 or less", it => it.vipPlayerGameConfig.streakRewards.Add(new(CurrencyType.Swipes, 0))),
    ];

    [TestCaseSource(nameof(Faults))]
    public void A_faulty_ladder_is_refused_with_its_reason(Func<GameTypeConfig> config, string fault)
    {
        Assert.That(config().IsValid(out var reason), Is.False);
        Assert.That(reason, Does.Contain(fault));
    }

    [Test]
    public void A_level_pays_what_it_showed_though_the_VIP_runs_out_in_the_middle_of_it()
    {
        using var game = TestGame.Start();
        Game.SilverVipMembershipManager.AddOrRefresh(hours: 1, false);
        game.Pass(TimeSpan.FromSeconds(3590));
        var last = Manager.GetLevelsCount(Pairs) - 1;
        var promised = Game.Player.Gems + Manager.GetProcessedLevelReward(Pairs, last).AmountOf(CurrencyType.Gems);
        Launch(game, Pairs, last);
        game.WaitUntil(() => !MiniGamesManager.HasVipSubscription);
        PairsOn(game).ForEach(pair => Turn(game, pair));
        game.Expect("minigames_won");
        Assert.That(Game.Player.Gems, Is.EqualTo(promised));
    }

    [Test]
    public void Without_games_the_hub_opens_on_the_quests()
    {
        var pairs = ConfigToolHelper.ReadDefault<MatchingPairsConfig>();
        pairs.isEnabled = false;
        using var game = TestGame.Start(pairs, new SlidePuzzleConfig { isEnabled = false });
        game.Click("nav_activities");
        game.Expect<DailyQuestsTab>();
        Assert.That(game.Sees("activities_tab_mini_games"), Is.False);
        Assert.That(Game.QuestsManager.FindQuest(QuestIds.WinAnyMiniGame), Is.Null);
    }

    [Test]
    public void Each_ladder_has_its_own_hatbox_once_a_day_and_the_open_page_clears_itself_at_midnight()
    {
        using var game = TestGame.Start();
        WinLadder(Pairs);
        var gems = Game.Player.Gems;
        game.Click("nav_activities");
        game.Expect("matching_pairs/minigames_all_done");
        game.Click("matching_pairs/daily_claim");
        Assert.That(Manager.ClaimMiniGameStreak(Pairs).IsEmpty);
        Assert.That(Game.Player.Gems - gems, Is.EqualTo(10));

        Game.SilverVipMembershipManager.AddOrRefresh(hours: 48, false);
        game.Expect("matching_pairs/level_6_none");
        Assert.That(Manager.GetMiniGameStreakState(Pairs), Is.EqualTo(StreakState.Default));
        Report(Pairs, level: 4);
        Report(Pairs, level: 5);
        game.Click("matching_pairs/minigames_hatbox");
        game.Click("MiniGameGiftStreakPopup/daily_claim");
        game.Click("MiniGameGiftStreakPopup/close");
        Assert.That(Game.Player.Gems - gems, Is.EqualTo(10 + 15 + 20 + 20));
        game.Expect("matching_pairs/level_6_completed");

        game.Pass(Manager.GetTimeToReset(Pairs));
        game.Expect("matching_pairs/level_1_none");
        game.Expect("matching_pairs/minigames_streak");
    }

    [Test]
    public void A_VIPs_hatbox_that_was_won_waits_though_the_VIP_runs_out()
    {
        using var game = TestGame.Start();
        Game.SilverVipMembershipManager.AddOrRefresh(hours: 1, false);
        WinLadder(Pairs);
        game.Pass(TimeSpan.FromHours(1));
        game.WaitUntil(() => !MiniGamesManager.HasVipSubscription);
        var gems = Game.Player.Gems;
        game.Click("nav_activities");
        game.Click("matching_pairs/daily_claim");
        Assert.That(Game.Player.Gems - gems, Is.EqualTo(20));
        game.Click("matching_pairs/daily_claim");
        Assert.That(Game.Player.Gems - gems, Is.EqualTo(20 + 10), "the shorter ladder's is there at once");
    }

    [Test]
    public void A_level_won_after_midnight_pays_and_leaves_the_new_day_untouched()
    {
        using var game = TestGame.Start();
        var gems = Game.Player.Gems;
        Launch(game, Pairs, level: 0);
        game.Pass(Manager.GetTimeToReset(Pairs));
        PairsOn(game).ForEach(pair => Turn(game, pair));
        Assert.That((StateOf(Pairs, 0), Game.Player.Gems - gems), Is.EqualTo((LevelState.None, 5)));
    }

    [Test]
    public void A_round_repeated_for_a_video_that_runs_past_midnight_pays_and_leaves_the_new_day_untouched()
    {
        using var game = TestGame.Start(new TestSetup { Adverts = AdvertMode.Emulator });
        Manager.GetMiniGameData(Pairs).isTutorialViewed = true;
        Report(Pairs, level: 0, MiniGameState.Started);
        var gems = Game.Player.Gems;
        game.Click("nav_activities");
        game.Pass(Manager.GetTimeToReset(Pairs) - TimeSpan.FromSeconds(1));
        game.Click("minigames_repeat");
        game.Expect<MatchingPairsScreen>();
        game.Wait(2);
        PairsOn(game).ForEach(pair => Turn(game, pair));
        game.Expect("minigames_won");
        Assert.That((StateOf(Pairs, 0), Game.Player.Gems - gems), Is.EqualTo((LevelState.None, 5)));
    }

    [TestCase(AdvertMode.NoFill, true)]
    [TestCase(AdvertMode.Emulator, true)]
    [TestCase(AdvertMode.NoReward, false)]
    public void A_failed_level_is_played_again_unless_its_video_is_broken_off(AdvertMode adverts, bool isPlayed)
    {
        using var game = TestGame.Start(new TestSetup { Adverts = adverts });
        Manager.GetMiniGameData(Pairs).isTutorialViewed = true;
        Report(Pairs, level: 0, MiniGameState.Started);
        game.Click("nav_activities");
        game.Wait(5);
        Assert.That(game.Expect("minigames_repeat").GetInParents<PlateButton>()!.Tone == Tone.Mint,
            Is.EqualTo(adverts != AdvertMode.NoFill));

        game.Click("minigames_repeat");
        if (!isPlayed)
            game.Click("close");
        game.Wait(5);
        Assert.That(game.TopScreen, isPlayed ? Is.InstanceOf<MatchingPairsScreen>() : Is.InstanceOf<ActivitiesScreen>());
    }

    [Test]
    public void One_game_runs_at_a_time_and_neither_a_failed_load_nor_a_forced_close_blocks_the_next()
    {
        using var game = TestGame.Start();
        game.ExpectError("Can't launch");
        game.ExpectError("BundlesLoader");
        game.ExpectError("Request Finished with Error");
        Manager.GetMiniGameData(Pairs).isTutorialViewed = true;
        game.Server.Refuses("cdn");
        var launch = Manager.LaunchMiniGame(Pairs, 3);
        game.WaitUntil(() => game.TopScreen is UniversalPopUpView, timeout: 120);
        game.CloseTopScreen();
        game.Await(launch);
        game.Server.Heal();

        Launch(game, Pairs, level: 0);
        Turn(game, PairsOn(game)[0]);
        Launch(game, Puzzle, level: 0);
        Assert.That(game.TopScreen, Is.InstanceOf<MatchingPairsScreen>());

        Game.ScreenManager.ForceCloseScreens();
        Assert.That(game.TopScreen, Is.InstanceOf<MainScreenVN>());
        Assert.That(StateOf(Pairs, 0), Is.EqualTo(LevelState.Failed));
        Launch(game, Puzzle, level: 0);
        Assert.That(game.TopScreen, Is.InstanceOf<SlidePuzzleScreen>());
    }

    [Test]
    public void A_pool_that_runs_short_still_gives_one_game_distinct_faces()
    {
        var pool = new GenderPreferenceCharactersStorage(Enumerable.Range(0, 10).Select(_ => new CharacterInfoVO()));
        foreach (var amount in new[] { 5, 8, 8, 3, 10 })
        {
            pool.EnsureNextUniqueAmount(amount);
            Assert.That(Enumerable.Range(0, amount).Select(_ => pool.GetRandomCharacter()).ToList(), Is.Unique);
        }
    }

    static TestCaseData Faulty<T>(string fault, Action<T> spoil) where T : GameTypeConfig, new()
    {
        return new TestCaseData(new Func<GameTypeConfig>(Spoiled), fault).SetArgDisplayNames(fault);

        T Spoiled()
        {
            var config = ConfigToolHelper.ReadDefault<T>();
            spoil(config);
            return config;
        }
    }
}
