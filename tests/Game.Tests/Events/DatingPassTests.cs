using static Velvetine.DatingPassManager;

namespace Velvetine.Tests;

public class DatingPassTests
{
    internal const string CrushSku = "com.dunmarch.velvetine.crush_pass";
    internal const PassType Crush = PassType.CrushPass, Love = PassType.LovePass;

    internal static readonly DatingPassReward Epic = new(1, DatingPassRewardType.EpicCharacter, default);

    static readonly DatingPassReward Ultimate = new(1, DatingPassRewardType.UltimateCharacter, default);

    static DatingPassManager Manager => Game.DatingPassManager;

    static IEnumerable<TestCaseData> Faults =>
    [
        Fault("replacementGems must be positive", config => config.epicCharacterReplacementGems = 0),
        Fault("The pass is missing", config => config.lovePass = null),
        Fault("must be 0", config => config.crushPass!.pointsRequirements[0] = 5),
        Fault("element [1] must be positive", config => config.crushPass!.pointsRequirements[1] = 0),
        Fault("equal amount", config => config.crushPass!.rewards = null!),
        Fault("must have gems", config => config.crushPass!.rewards[0] = new(1, default, new(CurrencyType.Swipes, 5))),
        Fault("Unsupported currency", config => config.crushPass!.rewards[0] = new(0, default, new(CurrencyType.Booster, 5))),
    ];

    [TestCase(0, 0, 0, 5, 40)]
    [TestCase(7, 1, 2, 5, 428)]
    [TestCase(10, 2, 0, 10, 640)]
    [TestCase(25, 3, 10, 10, 940)]
    public void Each_level_takes_its_points_on_top_of_the_last(int points, int index, int progress, int needed, int fill)
    {
        var level = PassLevel.For(points, [0, 5, 5, 10]);
        Assert.That(level, Is.EqualTo(new PassLevel(index, progress, needed, IsLast: index == 3)));
        Assert.That(new DatingPassVerticalProgressIndicator(levelsGap: 220).GetFillSize(level), Is.EqualTo(fill));
    }

    [TestCaseSource(nameof(Faults))]
    public void A_faulty_section_says_why(string message, Action<DatingPassConfig> spoil)
    {
        using var log = new ScratchFolder();
        var config = With(Gems(10), Gems(20));
        spoil(config);
        Assert.That(config.IsValid(), Is.False);
        Assert.That(log.Errors[0], Does.Contain(message).IgnoreCase);
    }

    [Test]
    public void Quests_open_levels_whose_rewards_are_claimed_once_the_pass_is_bought_and_the_last_starts_it_over()
    {
        using var game = TestGame.Start(With(Gems(10), Gems(20), Gems(30)));
        StreakEventTests.DoQuests(1);
        Assert.That(Sent.Named(EventNames.DatingPassSectorCompleted), Has.Count.EqualTo(2));
        game.Await(Manager.ClaimReward(Crush, 0));
        Assert.That(Game.Player.Gems, Is.Zero, "not bought");

        Game.ScreenManager.CreateScreen<DatingPassScreen>();
        game.Click("level_2/pass_needed");
        game.Click("buy_btn");
        game.Click("store_dialog_pay");
        game.ClickOk();
        game.Expect("pass_active");
        game.Click("level_2/get_button");
        game.Await(Task.WhenAll(Manager.ClaimReward(Crush, 1), Manager.ClaimReward(Crush, 2)));
        Assert.That((Game.Player.Gems, Manager.GetUpdater()), Is.EqualTo((20, 1)), "neither twice nor what is locked");

        StreakEventTests.DoQuests(1);
        game.Click("level_1/get_button");
        game.Click("level_3/get_button");
        game.Expect("pass_activate");
        Assert.That((Game.Player.Gems, Manager.GetLevel(Crush).Index, Manager.GetLevel(Love).Index), Is.EqualTo((60, 0, 1)));
    }

    [Test]
    public void A_period_keeps_its_settings_and_at_its_end_only_a_bought_pass_pays_what_was_reached([Values] bool isClosed)
    {
        using var game = TestGame.Start(With(Gems(10), Gems(20), Gems(30)));
        StreakEventTests.DoQuests(1);
        game.Buy(CrushSku);
        game.ClickOk();
        game.Restart(meanwhile: () => Game.Platform.RemoteConfig.Publish(With(Gems(1))));
        Assert.That(Manager.GetRewardsCount(Crush), Is.EqualTo(3));

        if (isClosed)
            game.Restart(after: TimeSpan.FromDays(8));
        else
            game.Pass(TimeSpan.FromDays(8));
        game.Kill();
        Assert.That((Game.Player.Gems, Manager.IsPurchased(Crush), Manager.GetRewardsCount(Crush)), Is.EqualTo((30, false, 1)));
        Assert.That(Manager.GetLevel(Love).Index, Is.Zero);
    }

    [Test]
    public void A_payment_that_outlasts_its_period_pays_what_that_had_reached_and_buys_the_next()
    {
        using var game = TestGame.Start(With(Gems(10), Gems(20), Gems(30)));
        StreakEventTests.DoQuests(1);
        game.Wait(1.1);
        Manager.PurchaseDatingPass(Crush);
        game.Expect("store_dialog_pay");
        game.Pass(TimeSpan.FromDays(8));
        game.Click("store_dialog_pay");
        game.ClickOk();
        Assert.That((Game.Player.Gems, Manager.IsPurchased(Crush), Manager.GetLevel(Crush).Index), Is.EqualTo((30, true, 0)));
    }

    [TestCase(new int[0], new[] { 30, 335, -366, 1 })]
    [TestCase(new[] { 20, -18 }, new[] { 18 })]
    public void A_bought_pass_comes_back_however_many_starts_had_a_wrong_clock(int[] before, int[] after)
    {
        using var game = TestGame.Start(With(Gems(10), Gems(20), Gems(30)));
        StreakEventTests.DoQuests(1);
        Array.ForEach(before, MoveClock);
        game.Buy(CrushSku);
        Array.ForEach(after, MoveClock);
        Assert.That(Manager.IsPurchased(Crush));

        void MoveClock(int days) => game.Restart(meanwhile: () => game.Server.MoveTime(TimeSpan.FromDays(days)));
    }

    [Test]
    public void Only_ordinary_rewards_change_places()
    {
        using var game = TestGame.Start(With([.. Enumerable.Range(1, 12).Select(gems => Gems(gems, isFeatured: gems % 4 == 0))]));
        var amounts = Enumerable.Range(0, 12).Select(index => Manager.GetRewardOrReplacement(Crush, index).currencyReward.amount);
        Assert.That(amounts, Is.EquivalentTo(Enumerable.Range(1, 12)).And.Not.Ordered);
        Assert.That(amounts.Where((_, index) => index % 4 == 3), Is.EqualTo([4, 8, 12]));
    }

    [Test]
    public void Characters_follow_the_players_taste_and_those_of_a_bought_pass_come_back()
    {
        using var game = TestGame.Start(With([Epic, .. Enumerable.Repeat(Ultimate, 8)]));
        var promised = Manager.GetCharacterInfo(Crush, 0)!;
        Assert.That(Manager.GetRewardOrReplacement(Crush, 8).currencyReward.amount, Is.EqualTo(900), "nobody is left");
        game.Buy(CrushSku);

        Game.Player.SetPreferredGender(promised.SexTag == SexTags.Female ? Gender.Male : Gender.Female);
        Assert.That(Manager.GetCharacterInfo(Crush, 0)!.SexTag, Is.Not.EqualTo(promised.SexTag));
        Assert.That(Manager.GetCharacterInfo(Crush, 0), Is.Not.EqualTo(Manager.GetCharacterInfo(Love, 0)));
        Game.Player.SetPreferredGender(Gender.Everyone);
        Assert.That(Manager.GetCharacterInfo(Crush, 0), Is.EqualTo(promised));

        Game.EpicCharactersManager.SetCharacterPurchased(promised.Id, isSkuWithDiamonds: false);
        Assert.That(Manager.GetCharacterInfo(Crush, 0), Is.Not.Null.And.Not.EqualTo(promised));
    }

    [Test]
    public void The_popup_stops_selling_a_pass_whose_payment_arrives_while_it_is_open()
    {
        using var game = TestGame.Start(With(Gems(1)));
        game.Buy(CrushSku, "store_dialog_pending");
        game.ClickOk();
        Game.ScreenManager.Show(new DatingPassPurchasePopup(Crush));
        game.Expect("DatingPassPurchasePopup/buy_btn");
        game.Pass(DesktopStore.PendingTime);
        game.ClickOk();
        game.Click("DatingPassPurchasePopup/popup_OK_button");
        game.ExpectGone(nameof(DatingPassPurchasePopup));
    }

    [Test]
    public void Whoever_the_streak_has_won_leaves_the_pass()
    {
        var streak = StreakEventTests.Running();
        using var game = TestGame.Start(streak with { Sections = [.. streak.Sections, With(Epic)] });
        var won = Game.EpicRetentionEventManager.Character;
        Assert.That(Passes.Select(pass => Manager.GetCharacterInfo(pass, 0)), Has.Member(won));

        Game.EpicRetentionEventManager.Data.streak = Game.EpicRetentionEventManager.Config.streakTargetCount - 1;
        StreakEventTests.WinDays(game, 1);
        Assert.That(Passes.Select(pass => Manager.GetCharacterInfo(pass, 0)), Has.No.Member(won));
    }

    [Test]
    public void A_character_is_lost_neither_by_a_no_nor_by_a_kill_nor_by_the_periods_end([Values] bool endsBehindQuestion)
    {
        using var game = TestGame.Start(With(Epic, Gems(20)),
            new AdultContentPopupConfig { adultContentPopupShowingType = AdultContentPopupShowingType.Always });
        var character = Manager.GetCharacterInfo(Crush, 0)!.Id;
        game.Buy(CrushSku);
        game.ClickOk();
        Game.ScreenManager.CreateScreen<DatingPassScreen>();
        game.Click("get_button");
        game.Click("no");
        game.Click("get_button");
        game.Expect("yes");
        game.Kill();
        Assert.That(Manager.GetRewardState(Crush, 0), Is.EqualTo(RewardState.Available));

        if (endsBehindQuestion)
        {
            Manager.ClaimReward(Crush, 0).Forget();
            game.Pass(TimeSpan.FromDays(8));
        }
        else
        {
            game.Pass(TimeSpan.FromDays(8));
            game.Click("no");
            game.Kill();
        }
        Assert.That(Manager.GetCharacterInfo(Crush, 0)?.Id, Is.Not.EqualTo(character));
        game.Click("yes");
        game.Settle();
        Assert.That(Sent.Named(EventNames.MatchCharacter).Single()[ParameterNames.CharacterName], Is.Not.EqualTo(""));
        game.Kill();
        Assert.That(Game.EpicCharactersManager.ContainsInPurchasedCharacters(character));
        Assert.That((Game.ChatsManager.ChatsCount(), Game.Player.Gems), Is.EqualTo((1, 0)));
    }

    [Test]
    public void A_payment_counts_while_the_passes_are_switched_off()
    {
        using var game = TestGame.Start();
        game.Buy(CrushSku);
        Assert.That((Manager.IsPurchased(Crush), Manager.GetLevel(Crush), Manager.GetTimer()),
            Is.EqualTo((false, PassLevel.None, TimeSpan.Zero)));
        game.Restart(meanwhile: () => Game.Platform.RemoteConfig.Publish(With(Gems(1))));
        Assert.That(Manager.IsPurchased(Crush));
    }

    [Test]
    public void A_resting_list_points_at_the_next_big_reward_and_lets_its_characters_go()
    {
        using var game = TestGame.Start(new TestSetup { Shipped = [FirebaseNames.DatingPassConfig] });
        Game.ScreenManager.CreateScreen<DatingPassScreen>();
        game.Click("LovePass");
        game.Expect("Level 10: Epic story");
        game.Drag("level_3", new(0, 60));
        Assert.That(game.Sees(nameof(DatingPassBottomReward)), Is.False);
        game.Click<DatingPassBottomReward>();
        game.Click("level_10/eye");
        game.Click("CharacterPreviewPopup/close");
        game.Expect("Level 15: 400 gems");

        game.Click("back");
        game.Pass(TimeSpan.FromMinutes(5));
        Assert.That(Manager.GetCharacterInfo(Love, 9)!.Avatar, Is.Null);
    }

    [Test]
    public void A_reward_can_be_claimed_while_the_pointer_to_the_next_big_one_rises_over_it()
    {
        using var game = TestGame.Start(With([.. Enumerable.Range(1, 30).Select(level => Gems(level, isFeatured: level == 30))]));
        game.Buy(CrushSku);
        game.ClickOk();
        StreakEventTests.DoQuests(4);
        Game.ScreenManager.CreateScreen<DatingPassScreen>();
        var reward = game.Expect("level_5/get_button");
        game.Expect<DatingPassBottomReward>();
        game.ClickAt(reward.Center);
        Assert.That(Game.Player.Gems, Is.Not.Zero);
    }

    [Test]
    public void The_reminder_claims_from_a_bought_pass_and_leads_to_the_other()
    {
        using var game = TestGame.Start(With(Gems(10), Gems(20), Gems(30)), new RemindersConfig());
        game.Buy(CrushSku);
        game.ClickOk();
        StreakEventTests.DoQuests(1);
        game.Click("DatingPassRewardReminderPlate/get");
        game.Click("DatingPassRewardReminderPlate/liveops_learnmore");
        game.Expect("pass_love_joke");
        Assert.That(Game.Player.Gems, Is.EqualTo(20));
    }

    [TestCase(3, "5")]
    [TestCase(5, "6")]
    public void The_plate_names_the_next_level_but_none_beyond_the_last(int points, string level)
    {
        var config = With([.. Enumerable.Repeat(Gems(10), 6)]);
        config.lovePass!.rewards = [Gems(30), Gems(40)];
        using var game = TestGame.Start(config);
        game.Buy(CrushSku);
        game.ClickOk();
        Game.Storage.GetOrNew<DatingPassData>().crushPassData!.passProgress = points;
        foreach (var index in Manager.GetAvailableRewards(Crush))
            game.Await(Manager.ClaimReward(Crush, index));

        game.Show<ShowcaseScreen>();
        Assert.That(game.Sees($"DatingPassShowcasePlate/{level}"));
    }

    internal static DatingPassReward Gems(int amount, bool isFeatured = true) =>
        new(isFeatured ? 1 : 0, DatingPassRewardType.Currency, new(CurrencyType.Gems, amount));

    /// <summary>Passes of a week, with a level for each quest. The love pass has an epic character and gems.</summary>
    internal static DatingPassConfig With(params DatingPassReward[] crushRewards) => new()
    {
        epicCharacterReplacementGems = 500,
        ultimateCharacterReplacementGems = 900,
        crushPass = Pass(CrushSku, crushRewards),
        lovePass = Pass("com.dunmarch.velvetine.love_pass", Epic, Gems(5)),
    };

    static DatingPassConfig.Pass Pass(string sku, params DatingPassReward[] rewards) => new()
    {
        sku = sku,
        durationDays = 7,
        pointsRequirements = [.. rewards.Select((_, level) => Math.Min(level, 1))],
        rewards = [.. rewards],
    };

    static TestCaseData Fault(string message, Action<DatingPassConfig> spoil) =>
        new(message, spoil) { TestName = $"{{m}}({message})" };
}
