using System.Diagnostics.CodeAnalysis;

namespace Velvetine;

/// <summary>Inspects, merges and converts lists of rewards.</summary>
public static partial class RewardExtensions
{
    /// <summary>Only the first entry of that currency counts.</summary>
    public static bool TryGetRewardAmount(this IEnumerable<Reward>? rewards, CurrencyType currency, out int amount)
    {
        amount = Math.Max(0, rewards?.FirstOrDefault(reward => reward.currency == currency).amount ?? 0);
        return amount > 0;
    }

    public static bool HasReward(this IEnumerable<Reward>? rewards, CurrencyType currency) =>
        rewards.TryGetRewardAmount(currency, out _);

    /// <summary>One entry for each currency, in the order of first appearance.</summary>
    [return: NotNullIfNotNull(nameof(rewards))]
    public static List<Reward>? Sum(this IEnumerable<Reward>? rewards) =>
        rewards?.GroupBy(reward => reward.currency, (currency, all) => new Reward(currency, all.Sum(one => one.amount))).ToList();

    /// <summary>Turns swipes into gems for a player with unlimited swipes. Changes the list itself.</summary>
    [return: NotNullIfNotNull(nameof(rewards))]
    public static List<Reward>? ProcessConversion(this List<Reward>? rewards)
    {
        if (rewards is null || !Reward.AreSwipesUnlimited)
            return rewards;

        var (swipes, gems) = (rewards.LastIndexOf(CurrencyType.Swipes), rewards.LastIndexOf(CurrencyType.Gems));
        if (swipes < 0 || rewards[swipes].amount <= 0)
            return rewards;

        rewards[swipes] = rewards[swipes].ConvertIfNeeded();
        if (gems >= 0)
        {
            rewards[gems] = new(CurrencyType.Gems, rewards[gems].amount + rewards[swipes].amount);
            rewards.RemoveAt(swipes);
        }
        return rewards;
    }

    /// <summary>Drops the last swipes for a player with unlimited swipes. Changes the list itself.</summary>
    [return: NotNullIfNotNull(nameof(rewards))]
    public static List<Reward>? RemoveSwipesIfNeed(this List<Reward>? rewards)
    {
        if (Reward.AreSwipesUnlimited && rewards?.LastIndexOf(CurrencyType.Swipes) is >= 0 and var swipes)
            rewards.RemoveAt(swipes);
        return rewards;
    }

    public static List<Reward> ConvertToRewardList(this IEnumerable<ShortenedReward>? rewards) => [.. rewards ?? []];

    static int LastIndexOf(this List<Reward> rewards, CurrencyType currency) =>
        rewards.FindLastIndex(reward => reward.currency == currency);
}
