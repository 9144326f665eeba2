namespace Velvetine;

[BalanceConfig(FirebaseNames.LuckyHandConfig)]
public sealed class LuckyHandConfig : MetaGameConfig
{
    /// <summary>Once in each run of the event.</summary>
    public StoreData freeOffer = new();

    /// <summary>How many different entries of <see cref="lootBoxRewards"/> a won game brings.</summary>
    public int lootBoxesCount;

    public List<Reward> lootBoxRewards = [];
    public List<LuckyHandLevelConfig> levels = [];

    public override IReadOnlyList<MetaGameLevelConfig> Ladder => levels;

    protected override bool CanBeDealt() => availableRewards.All(reward => reward.amount > 0)
        && availableRewards.Any(reward => reward.currency != CurrencyType.Swipes);
}

/// <summary>Its number is also the factor on its cards.</summary>
public sealed class LuckyHandLevelConfig : MetaGameLevelConfig
{
    /// <summary>Tokens for another pick after the empty card.</summary>
    public int failurePrice;

    /// <summary>The first round with an empty card, counted from 1.</summary>
    public int firstUnsafeRound;
}
