namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public static partial class RewardExtensions
{
    /// <summary>Adds the amounts up by currency, after converting swipes.</summary>
    public static Dictionary<CurrencyType, int> CombineIntoDictionaryByType(
        this IEnumerable<Reward>? rewards, Dictionary<CurrencyType, int>? combinedRewards = null)
    {
        combinedRewards ??= [];
        foreach (var (currency, amount) in (rewards ?? []).Select(reward => reward.ConvertIfNeeded()))
            combinedRewards.AddOrIncrease(currency, amount);
        return combinedRewards;
    }

    public static Dictionary<CurrencyType, int> CombineIntoDictionaryByType(
        this IEnumerable<ShortenedReward>? rewards, Dictionary<CurrencyType, int>? combinedRewards = null) =>
        rewards.ConvertToRewardList().CombineIntoDictionaryByType(combinedRewards);
}
