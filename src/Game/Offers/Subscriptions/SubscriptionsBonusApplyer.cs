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

        Game.CurrenciesManager.AddCurrency(reward, "store", BoosterUnits.Minutes);
        if (Game.GameStateHandler.State == GameState.OnStartSession)
            Game.CountersManager.AnimateTrail(reward.currency, reward.amount, boosterUnits: BoosterUnits.Minutes, darken: false);
        return true;
    }
}
