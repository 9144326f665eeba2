namespace Velvetine;

/// <summary>Its available rewards are only what the lobby shows; the cards come from the levels.</summary>
[BalanceConfig(FirebaseNames.RiskFreeLuckyHandConfig)]
public sealed class RiskFreeLuckyHandConfig : MetaGameConfig
{
    public int freeResetLimit;
    public int paidResetPrice;
    public List<RiskFreeLuckyHandLevelConfig> levels = [];

    public override IReadOnlyList<MetaGameLevelConfig> Ladder => levels;

    protected override bool CanBeDealt() => levels.All(level => level.CanBeDealt());
}

public sealed class RiskFreeLuckyHandLevelConfig : MetaGameLevelConfig
{
    public int levelStartPrice;

    /// <summary>The first round with a multiplier card, counted from 1.</summary>
    public int multiplierAllowedRound;

    public List<RiskFreeLuckyHandReward> rewards = [];

    /// <summary>From the allowed round on exactly one card is a multiplier: the last, if no earlier one is.</summary>
    public List<RiskFreeLuckyHandReward> Deal(int round, bool includeSwipes)
    {
        List<RiskFreeLuckyHandReward> cards = [];
        while (cards.Count < MetaGame.CardsInRound)
        {
            var lacksMultiplier = round >= multiplierAllowedRound && !cards.Exists(card => card.isMultiplier);
            cards.Add(lacksMultiplier && cards.Count == MetaGame.CardsInRound - 1
                ? rewards.Where(card => card.isMultiplier).GetRandomElement()
                : GetRandomReward(lacksMultiplier, includeSwipes));
        }
        return cards;
    }

    internal bool CanBeDealt() =>
        rewards.Exists(card => !card.isMultiplier && card.reward.currency != CurrencyType.Swipes)
        && (multiplierAllowedRound > roundsCount || rewards.Exists(card => card.isMultiplier));

    RiskFreeLuckyHandReward GetRandomReward(bool includeMultiplier, bool includeSwipes)
    {
        var cards = rewards.FindAll(card =>
            (includeMultiplier || !card.isMultiplier) && (includeSwipes || card.reward.currency != CurrencyType.Swipes));
        var weights = cards.ConvertAll(card => new RewardWithProbability(card.probability, card.reward));
        return weights.Exists(card => card.probability > 0) ? cards[weights.GetRandomRewardIndex()] : cards[0];
    }
}

/// <summary>An entry of a level's table: a prize, or a factor on the whole pile.</summary>
public readonly record struct RiskFreeLuckyHandReward(float probability, bool isMultiplier, int multiplier, Reward reward);
