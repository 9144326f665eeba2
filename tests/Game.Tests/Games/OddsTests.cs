namespace Velvetine.Tests;

public class OddsTests
{
    const int Draws = 100_000;

    static WheelOfFortuneConfig DailyWheel => ConfigToolHelper.ReadDefault<WheelOfFortuneConfig>();

    static IEnumerable<LiveOpsWheelOfFortuneConfig> LiveWheels =>
        new[] { FirebaseNames.LiveOpsWheelOfFortunePhotoConfig, FirebaseNames.LiveOpsWheelOfFortuneVoiceConfig }
            .Select(ConfigToolHelper.ReadDefault<LiveOpsWheelOfFortuneConfig>);

    [Test]
    public void Every_outcome_comes_as_often_as_the_settings_say()
    {
        using var game = TestGame.Start();
        var wheel = Game.WheelOfFortuneManager;
        ExpectShares(() => wheel.GetRewardIndex(isFree: true), DailyWheel.rewards.Select(field => field.freeSpinDropChance));
        ExpectShares(() => wheel.GetRewardIndex(isFree: false), DailyWheel.rewards.Select(field => field.paidSpinDropChance));

        var slots = Game.SlotMachineManager.Config;
        float[] wins = [slots.freeSpinProbability, .. slots.rewards.Select(reward => reward.probability)];
        ExpectShares(() => slots.GetRandomResult() + 1, [1 - wins.Sum(), .. wins]);

        var (eventWheel, drum) = (LiveWheels.First().spinsForSolvency[0].paidSpins, Game.LuckyChanceManager.GetActiveSpinGroup());
        foreach (var table in new[] { eventWheel.rewards, drum.spinRewards })
        {
            var total = table.Sum(entry => entry.probability);
            ExpectShares(() => table.GetRandomRewardIndex(), table.Select(entry => entry.probability / total));
        }

        var losingRows = Enumerable.Range(0, Draws).Select(_ => SlotMachineCabinet.RowFor(SlotMachineConfig.LossIndex));
        Assert.That(losingRows.Any(row => row[0] == row[2]), Is.False);
    }

    [Test]
    public void The_shipped_games_are_valid_serve_every_cohort_and_return_less_than_they_take()
    {
        using var game = TestGame.Start();
        Assert.That(LiveWheels.Append<IValidation>(Game.SlotMachineManager.Config)
            .Append(ConfigToolHelper.ReadDefault<LuckyChanceConfig>()).All(config => config.IsValid()));
        Assert.That(Worth(Game.WheelOfFortuneManager.Fields), Is.LessThan(DailyWheel.spinPrice));

        foreach (var wheel in LiveWheels)
        {
            Assert.That(wheel.spinsForSolvency.Select(group => group.solvencyCohortId),
                Is.EquivalentTo(Game.GameBalance.SolvencyCohortConfig.solvencyCohorts.Select(cohort => cohort.solvencyRateId)));
            foreach (var group in wheel.spinsForSolvency)
            {
                Assert.That(Worth(group.paidSpins.rewards) * wheel.multipleSpinsAmount, Is.LessThan(group.paidSpinMultiplePrice));
                Assert.That(group.adsSpins.spinsLimit, Is.Positive, "without a video they run free, so they must end");
            }
        }
    }

    [Test]
    public void Wherever_the_player_stops_the_shipped_lucky_hand_returns_less_than_its_tokens_cost()
    {
        using var game = TestGame.Start();
        var config = ConfigToolHelper.ReadDefault<LuckyHandConfig>();
        Assert.That(config.IsValid());

        var (worth, tokens) = (0f, (float)config.sessionStartPrice);
        foreach (var level in config.levels)
        {
            for (var round = 1; round <= level.roundsCount; round++)
            {
                worth += level.levelNumber * MeanWorth(config.availableRewards);
                tokens += round >= level.firstUnsafeRound ? level.failurePrice / (float)MetaGame.CardsInRound : 0;
                Assert.That(worth, Is.LessThan(tokens * GemsPerToken(config)));
            }
        }
        Assert.That(worth + config.lootBoxesCount * MeanWorth(config.lootBoxRewards), Is.LessThan(tokens * GemsPerToken(config)));
    }

    [Test]
    public void The_shipped_risk_free_hand_returns_less_than_its_tokens_cost()
    {
        using var game = TestGame.Start();
        var config = ConfigToolHelper.ReadDefault<RiskFreeLuckyHandConfig>();
        Assert.That(config.IsValid());

        var worth = 0f;
        foreach (var level in config.levels)
        {
            for (var round = 1; round <= level.roundsCount; round++)
            {
                var cards = level.rewards.FindAll(card => !card.isMultiplier || round >= level.multiplierAllowedRound);
                worth = cards.Sum(card => card.probability * PileAfter(card, worth)) / cards.Sum(card => card.probability);
            }
        }
        Assert.That(worth, Is.LessThan(config.levels.Sum(level => level.levelStartPrice) * GemsPerToken(config)));

        static float PileAfter(RiskFreeLuckyHandReward card, float pile) =>
            card.isMultiplier ? pile * card.multiplier : pile + MeanWorth([card.reward]);
    }

    /// <summary>What the money for the cheapest token would buy in the smallest pack of gems.</summary>
    static double GemsPerToken(MetaGameConfig config)
    {
        Assert.That(Game.StoreConfig.TryGetItem(StoreAndShowcaseItemNames.Tiny, out var gems));
        return config.offers.Min(UnitPrice) / UnitPrice(gems!);

        static double UnitPrice(StoreData pack) =>
            (double)Game.BankController.GetProduct(pack.Sku)!.PriceMicros / pack.Rewards[0].amount;
    }

    static float MeanWorth(List<Reward> prizes) =>
        Worth([.. prizes.Select(prize => new RewardWithProbability(1, prize))]) / prizes.Count;

    /// <summary>In gems, with tickets at the price of the store's smallest pack.</summary>
    static float Worth(List<RewardWithProbability> prizes) => prizes.Sum(prize => prize.probability * prize.reward.amount *
        prize.reward.currency switch
        {
            CurrencyType.Gems => 1,
            CurrencyType.Swipes => Game.GameBalance.GeneralSettings.SwipesToGemsConversionCoeff,
            CurrencyType.Booster => 0.2f,
            var tickets => GemsPerTicket(tickets),
        });

    static float GemsPerTicket(CurrencyType tickets)
    {
        var name = $"{tickets}".Replace("Tickets", "SmallPack");
        Assert.That(Game.GameBalance.StoreTicketItemsConfig.TryGetItem(name, out var pack));
        return pack!.gemsPrice / (float)pack.rewards[0].amount;
    }

    static void ExpectShares(Func<int> draw, IEnumerable<float> chances)
    {
        var counts = Enumerable.Range(0, Draws).Select(_ => draw()).CountBy(outcome => outcome).ToDictionary();
        foreach (var (outcome, chance) in chances.Index())
        {
            var deviation = Math.Sqrt(Draws * chance * (1 - chance));
            Assert.That(counts.GetValueOrDefault(outcome), Is.EqualTo(Draws * chance).Within(5 * deviation), $"#{outcome}");
        }
    }
}
