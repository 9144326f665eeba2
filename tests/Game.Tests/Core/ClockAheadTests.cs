namespace Velvetine.Tests;

public sealed class ClockAheadTests
{
    /// <summary>What each day gives: how much of it is left today, and how a player takes it all.</summary>
    static readonly Dictionary<string, (Func<int> Left, Action Take)> DailyGoods = new()
    {
        ["wheel"] = (() => 1 - Game.WheelOfFortuneManager.SpinsCompletedToday, () => Game.WheelOfFortuneManager.TrySpin(SpinType.Free)),
        ["slot machine"] = (() => Game.SlotMachineManager.GetPaidSpinsLeft(), SpinAll),
        ["gift"] = (() => Count(!Game.RewardController.IsRewardCollectedToday(BonusType.Daily)),
            () => Game.RewardController.ClaimBonus(BonusType.Daily)),
        ["gems plan"] = (() => Count(Game.GemsSubscriptionManager.CanClaimDailyBonus()),
            () => Game.GemsSubscriptionManager.ClaimDailyBonus()),
        ["video"] = (() => Count(Game.AdManager.GetPlacement(AdPlacements.Store)!.ViewsToday == 0),
            () => Game.AdManager.GetPlacement(AdPlacements.Store)!.SetViewed()),
        ["matinee"] = (() => Game.AdCarouselManager.GetCarouselItems().Count(item => !item.isClaimed), TakeMatinee),
        ["calendar"] = (() => Count(!Game.DailyCalendarManager.IsDayRewardClaimed(Game.DailyCalendarManager.Today)),
            () => Game.DailyCalendarManager.ClaimReward(Game.DailyCalendarManager.Today, withAds: false)),
        ["cards"] = (() => Count(!Game.SwipesManager.RestoreTimer.IsSwipeRestoreLimit),
            () => Game.Storage.GetOrNew<CharactersStoreData>().addedFreeSwipesTodayCounter = 1000),
        ["mini game"] = (CountLevels, () => MiniGameSteps.WinLadder(MiniGameSteps.Pairs)),
        ["mini game's prize"] = (
            () => Count(MiniGameSteps.Manager.GetMiniGameStreakState(MiniGameSteps.Pairs) != StreakState.Claimed),
            () => MiniGameSteps.Manager.ClaimMiniGameStreak(MiniGameSteps.Pairs)),
        ["quests"] = (() => Game.QuestsManager.RegularQuests.Count(quest => !quest.IsClaimed), DoQuests),
        ["all quests"] = (() => Count(!Game.QuestsManager.FinalRewardData.isClaimed), () => Game.QuestsManager.ClaimFinalReward()),
    };

    static int Count(bool isLeft) => isLeft ? 1 : 0;

    static int CountLevels()
    {
        MiniGameSteps.Manager.ProcessMiniGameLevelsStates(MiniGameSteps.Pairs);
        return Enumerable.Range(0, MiniGameSteps.Manager.GetLevelsCount(MiniGameSteps.Pairs))
            .Count(level => MiniGameSteps.StateOf(MiniGameSteps.Pairs, level) != LevelState.Completed);
    }

    static void SpinAll()
    {
        ChanceSteps.HoldGems(1000);
        SlotMachineTests.Rig(SlotMachineConfig.LossIndex);
        while (Game.SlotMachineManager.TrySpin(5) != null) { }
    }

    static void TakeMatinee()
    {
        Game.AdCarouselManager.Config.delayBetweenAdViewsInSeconds = 0;
        while (!Game.AdCarouselManager.ClaimSelectedItem().IsEmpty) { }
    }

    static void DoQuests()
    {
        foreach (var quest in Game.QuestsManager.RegularQuests)
        {
            while (!quest.IsCompleted)
                Game.QuestsManager.IncreaseCounter(quest.Id);
            Game.QuestsManager.ClaimQuestReward(quest);
        }
    }

    static string Left() => string.Join(", ", DailyGoods.Select(goods => $"{goods.Key} {goods.Value.Left()}"));

    static string TakeAll()
    {
        foreach (var (left, take) in DailyGoods.Values)
        {
            if (left() > 0)
                take();
        }
        return Left();
    }

    /// <param name="name">Null for the one that the system is set to.</param>
    static void UseTimeZone(string? name)
    {
        Environment.SetEnvironmentVariable("TZ", name);
        TimeZoneInfo.ClearCachedData();
    }

    [TestCase(1)]
    [TestCase(365)]
    [TestCase(-1)]
    [TestCase(0, "Pacific/Kiritimati")]
    [TestCase(0, "Pacific/Pago_Pago")]
    public void Each_day_pays_once_in_whatever_order_the_clock_visits_them(int days, string? zone = null)
    {
        var ownZone = Environment.GetEnvironmentVariable("TZ");
        using var game = TestGame.Start(new TestSetup
        {
            Shipped = [FirebaseNames.GemsSubscriptionConfig],
            Sections = [WheelTests.Paying(1), SlotMachineTests.Machine(spinsPerDay: 2), AdCarouselTests.Config(2)],
        });
        game.Buy(GemsSubscriptionTests.Basket);
        try
        {
            var full = Left();
            Travel();
            Return();
            Assert.That(Left(), Is.EqualTo(full), "nothing is lost");

            var empty = TakeAll();
            Travel();
            Left();
            Return();
            Assert.That(Left(), Is.EqualTo(empty), "nothing is gained");

            Travel();
            TakeAll();
            Return();
            Assert.That(Left(), Is.EqualTo(empty));
            game.Restart(after: TimeSpan.FromDays(7));
            Assert.That(Left(), Is.EqualTo(full), "next week");
        }
        finally
        {
            UseTimeZone(ownZone);
        }

        void Travel() => game.Restart(meanwhile: () => Move(days, zone ?? ownZone));

        void Return() => game.Restart(meanwhile: () => Move(-days, ownZone));

        void Move(int by, string? to)
        {
            game.Server.MoveTime(TimeSpan.FromDays(by));
            UseTimeZone(to);
        }
    }

    [TestCase("Asia/Tokyo")]
    [TestCase("Pacific/Pago_Pago")]
    public void A_journey_to_another_time_zone_changes_no_wait_though_the_game_stays_open(string zone)
    {
        var ownZone = Environment.GetEnvironmentVariable("TZ");
        using var game = TestGame.Start();
        Game.BoosterManager.AddBoosterTime(6, showTutorialOnFirstBoosterCollected: false, "test");
        try
        {
            game.Host.SetFocus(false);
            Environment.SetEnvironmentVariable("TZ", zone);
            game.Host.SetFocus(true);
            game.Wait(2);
            Assert.That(Game.BoosterManager.TimeLeft().TotalHours, Is.EqualTo(6).Within(0.1));

            game.Restart();
            Assert.That(Game.BoosterManager.TimeLeft().TotalHours, Is.EqualTo(6).Within(0.1));
        }
        finally
        {
            UseTimeZone(ownZone);
        }
    }

    [TestCase("2027-03-13T22:00:00-08:00")]
    [TestCase("2027-11-06T22:00:00-07:00")]
    public void A_booster_lasts_as_long_in_a_night_of_23_or_25_hours(string evening)
    {
        var ownZone = Environment.GetEnvironmentVariable("TZ");
        using var game = TestGame.Start();
        try
        {
            game.Restart(
                after: DateTimeOffset.Parse(evening).UtcDateTime - Game.TimeManager.UtcNow,
                meanwhile: () => UseTimeZone("America/Los_Angeles"));
            Game.BoosterManager.AddBoosterTime(6, showTutorialOnFirstBoosterCollected: false, "test");
            Assert.That(Game.BoosterManager.TimeLeft().TotalHours, Is.EqualTo(6).Within(0.1));

            game.Restart(after: TimeSpan.FromHours(5.5));
            Assert.That(Game.BoosterManager.TimeLeft().TotalHours, Is.EqualTo(0.5).Within(0.1));
        }
        finally
        {
            UseTimeZone(ownZone);
        }
    }

    [TestCase(365)]
    [TestCase(1)]
    [TestCase(-1)]
    [TestCase(-30)]
    public void What_was_bought_for_a_time_lasts_as_long_and_comes_back_with_the_clock(int days)
    {
        var events = TestEvents.Of(
            TestEvents.Event(GameEventIds.LuckyHandLiveOps, (-1, 22)),
            TestEvents.Event(GameEventIds.RiskFreeLuckyHandLiveOps, (-1, 22), (365 * 24 - 1, 365 * 24 + 22)));
        using var game = TestGame.Start([
            .. events, CardSteps.LuckyLadder(), CardSteps.SafeLadder(), new EpicRetentionEventConfig { questTargetCount = 4 },
            DatingPassTests.With([.. Enumerable.Repeat(DatingPassTests.Gems(10), 6)]),
        ]);
        ChanceSteps.HoldGems(2000);
        Game.Platform.Store.Outcome = PurchaseOutcome.Succeed;
        Game.SilverVipMembershipManager.TryActivating(new(price: 900, days: 3), sourceScreen: null);
        Game.DepositManager.TryStartDeposit(Game.DepositManager.Config.deposits![0], 200, sourceScreen: null);
        Game.BoosterManager.AddBoosterTime(5, showTutorialOnFirstBoosterCollected: false, "test");
        CardSteps.Safe.StartGame();
        CardSteps.Safe.PlayRound();
        foreach (var sku in new[] { DatingPassTests.CrushSku, CardSteps.LuckyPack, CardSteps.SafePack })
            Game.BankController.PurchaseProduct(sku, new("test"));
        game.WaitUntil(() => CardSteps.SafeTokens > 0);

        for (var trip = 0; trip < 2; trip++)
        {
            StreakEventTests.DoQuests(2);
            var held = Held();
            game.Restart(meanwhile: () => game.Server.MoveTime(TimeSpan.FromDays(days)));
            game.Wait(5);
            if (days < 0)
                Assert.That(Held(), Is.EqualTo(held));
            game.Restart(meanwhile: () => game.Server.MoveTime(TimeSpan.FromDays(-days)));
            game.Wait(5);
            Assert.That(Held(), Is.EqualTo(held));
            Assert.That(Game.RetentionBonusManager.Claim().IsEmpty || (days > 0 && trip == 0), "nobody was away");
        }

        static string Held() => $"pass {Game.DatingPassManager.IsPurchased(DatingPassTests.Crush)}"
            + $" for {Game.DatingPassManager.GetTimeLeft(DatingPassTests.Crush).TotalHours:0} h"
            + $", silver {Game.SilverVipMembershipManager.GetTimeLeft().TotalHours:0} h"
            + $", booster {Game.BoosterManager.TimeLeft().TotalHours:0} h, deposit {Game.DepositManager.GetTimer().TotalHours:0} h"
            + $", tokens {CardSteps.LuckyTokens} and {CardSteps.SafeTokens}"
            + $", streak {Game.EpicRetentionEventManager.StateId} {Game.EpicRetentionEventManager.Data.streak}"
            + $" and {Game.EpicRetentionEventManager.Data.questCompleteCount} quests"
            + $", game {CardSteps.Safe.GetProgress()} with {CardSteps.Safe.Pile.AmountOf(CurrencyType.Gems)}";
    }

    [Test]
    public void One_evening_a_year_ahead_or_behind_changes_no_wait()
    {
        var year = TimeSpan.FromDays(365);
        using var chat = TestChat.Open("short", setup: new() { Before = game => game.Server.MoveTime(year) }).PlayUntil();
        var wait = WaitLeft();
        var ads = Game.AdManager.GetPlacement(AdPlacements.Store)!;
        ads.SetViewed();
        Game.BoosterManager.AddBoosterTime(2, showTutorialOnFirstBoosterCollected: false, "test");

        foreach (var move in new[] { -year, -year, year })
        {
            chat.Device.Restart(meanwhile: () => chat.Device.Server.MoveTime(move));
            Assert.That(WaitLeft().TotalMinutes, Is.EqualTo(wait.TotalMinutes).Within(1));
        }
        Assert.That(Game.BoosterManager.TimeLeft().TotalHours, Is.EqualTo(2).Within(0.1));
        Assert.That(Game.AdManager.GetCooldownTimeLeft(AdPlacements.Store), Is.AtMost(ads.Config.GetCooldown()));
        Assert.That(Game.Player.GetTimeSinceInstall(), Is.AtLeast(TimeSpan.Zero));

        TimeSpan WaitLeft() => Game.ChatsManager.GetCharacterOnlineTime(chat.Character) - Game.TimeManager.Now;
    }

    [TestCase(-2)]
    [TestCase(-400)]
    public void What_is_bought_while_the_clock_is_behind_lasts_as_long_once_it_is_right(int days)
    {
        using var game = TestGame.Start(new TestSetup
        {
            Shipped = [FirebaseNames.AdBonusConfig],
            Sections = [new SubscriptionsBonusConfig()], // each new day would bring a VIP more of the booster
        });
        game.Restart(after: TimeSpan.FromDays(5));
        foreach (var move in new[] { 40, -40, days })
            game.Restart(meanwhile: () => game.Server.MoveTime(TimeSpan.FromDays(move)));
        game.BuySilver(days: 1);
        game.Buy(Shopping.VipDay);
        game.Buy(Game.AdBonusManager.OfferSku);
        Game.BoosterManager.AddBoosterTime(5, showTutorialOnFirstBoosterCollected: false, "test");
        var held = Held();

        game.Restart(meanwhile: () => game.Server.MoveTime(TimeSpan.FromDays(-days)));
        Assert.That(Held(), Is.EqualTo(held));
        game.Restart();
        Assert.That(Held(), Is.EqualTo(held));
        game.Restart(after: TimeSpan.FromDays(8));
        Assert.That(Held(), Is.EqualTo("silver 0 h, booster 0 h, ad bonus 0 h, VIP False for 0 h"));

        static string Held() => $"silver {Game.SilverVipMembershipManager.GetTimeLeft().TotalHours:0} h"
            + $", booster {Game.BoosterManager.TimeLeft().GetPositiveOrZero().TotalHours:0} h"
            + $", ad bonus {Game.AdBonusManager.GetTimer().TotalHours:0} h"
            + $", VIP {Shopping.IsVip} for {VipLeft().TotalHours:0} h";

        static TimeSpan VipLeft() => Game.SubscriptionManager.GetSubscription(Shopping.VipDay) is { } pass
            ? pass.ExpirationDate - Game.TimeManager.UtcNow : TimeSpan.Zero;
    }

    [TestCase(400, -400)]
    [TestCase(-3, 43, -40)]
    public void A_day_of_VIP_lasts_a_day_wherever_the_clock_has_been_since(int boughtAt, params int[] moves)
    {
        using var game = TestGame.Start();
        game.Restart(after: TimeSpan.FromDays(5));
        game.Restart(meanwhile: () => game.Server.MoveTime(TimeSpan.FromDays(boughtAt)));
        game.Buy(Shopping.VipDay);
        foreach (var move in moves)
            game.Restart(meanwhile: () => game.Server.MoveTime(TimeSpan.FromDays(move)));
        Assert.That(Shopping.IsVip);
        game.Restart(after: TimeSpan.FromHours(25));
        Assert.That(Shopping.IsVip, Is.False);
    }

    [Test]
    public void A_payer_and_an_event_for_payers_are_still_there_after_a_start_with_a_clock_that_is_far_ahead()
    {
        const string Sale = GameEventIds.PaidInteractivesLiveOpsSale;
        var cohorts = ConfigToolHelper.ReadDefault<SolvencyCohortConfig>();
        cohorts.solvencyCohorts.Find(cohort => cohort.solvencyRateId == "Free")!.availableGameEventIds = [];
        using var game = TestGame.Start(cohorts, new EventsConfig { Events = [TestEvents.Event(Sale, (1, 99))] });
        Game.SolvencyCohortManager.AddTopUpPurchase(20);
        game.Restart();
        game.Pass(TimeSpan.FromHours(2));

        List<(string?, bool)> states = [State()];
        foreach (var days in new[] { 40, -40 })
        {
            game.Restart(meanwhile: () => game.Server.MoveTime(TimeSpan.FromDays(days)));
            states.Add(State());
        }
        Assert.That(states, Is.EqualTo([("Medium", true), ("Free", false), ("Medium", true)]));

        static (string?, bool) State() =>
            (Game.SolvencyCohortManager.CurrentSolvencyRateId, Game.EventManager.IsEventActualNow(Sale));
    }

    [Test]
    public void Events_go_on_and_begin_after_a_start_with_a_clock_that_is_back_on_the_first_day()
    {
        var (hand, kisses) = (GameEventIds.LuckyHandLiveOps, GameEventIds.FreeBlowKissLiveOps);
        using var game = TestGame.Start(CardSteps.LuckyLadder(),
            new EventsConfig { Events = [TestEvents.Event(hand, (26, 99)), TestEvents.Event(kisses, (28, 99))] });
        game.Restart(after: TimeSpan.FromHours(25));
        game.Pass(TimeSpan.FromHours(2));
        CardSteps.Hold(CurrencyType.LuckyToken, 30);
        List<string> running = [];
        foreach (var hours in new[] { -20, 22 })
        {
            game.Restart(meanwhile: () => game.Server.MoveTime(TimeSpan.FromHours(hours)));
            running.AddRange(Game.EventManager.GetAllActiveEvents().Select(config => config.EventName));
        }
        Assert.That(running, Is.EqualTo([hand, kisses]));
        Assert.That(CardSteps.LuckyTokens, Is.EqualTo(30));
    }
}
