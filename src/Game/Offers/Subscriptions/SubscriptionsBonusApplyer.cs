namespace Velvetine;

/// <summary>Hands out the gift that comes with the first purchase of a subscription or the perpetual pass.</summary>
public static class SubscriptionsBonusApplyer
{
    public static bool HasRewardReceived(ProductType type, string sku) => type switch
    {
        ProductType.NonConsumable => Game.PerpetualSubscriptionManager.HasSubscription(),
        ProductType.Subscription => Game.SubscriptionManager.GetPurchasedSubscriptionsWithRewards().Contains(sku),
        _ => false,
    };

    public static bool TryProcessSubscriptionBonus(string? sku)
    {
        if (sku.IsNullOrEmpty() || !Game.GameBalance.SubscriptionsBonusConfig.TryGetRewardBySky(sku, out var reward))
            return false;

        var gift = new Payout(reward, BoosterUnits.Minutes).Grant("store");
        Game.LoyaltySystemManager.SaveLoyaltyBonusIfNeed(gift.Rewards);
        if (Game.GameStateHandler.HasSessionStarted)
            gift.Fly(darken: false);
        return true;
    }
}
