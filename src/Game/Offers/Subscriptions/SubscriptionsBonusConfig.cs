namespace Velvetine;

/// <summary>What a VIP gets each day, and the gift that comes with the first purchase of each product.</summary>
[BalanceConfig(FirebaseNames.SubscriptionsBonusConfig)]
public sealed class SubscriptionsBonusConfig : ConfigBase
{
    public int DailyBonusCoefficient;
    public int EverydayBoostHours;
    public Reward DefaultReward;
    public List<SubscriptionReward> RewardsBySku = [];

    public bool TryGetRewardBySky(string sku, out Reward reward)
    {
        reward = RewardsBySku.Find(entry => entry.sku == sku)?.reward ?? DefaultReward;
        return reward.amount > 0;
    }
}

public sealed record SubscriptionReward(string sku, Reward reward);
