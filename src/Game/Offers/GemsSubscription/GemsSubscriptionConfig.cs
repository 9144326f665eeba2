namespace Velvetine;

/// <summary>The plans of the gems subscription. Their products must also stand among the store's subscriptions.</summary>
[BalanceConfig(FirebaseNames.GemsSubscriptionConfig)]
public sealed class GemsSubscriptionConfig : ConfigBase
{
    public bool enabled;
    public List<SubscriptionPlan> subscriptionPlans = [];
    public int selectedByDefaultIndex;

    /// <param name="labelDisplayValue">How many times the gems of a pack of the same price it gives.</param>
    /// <param name="badgeType">Chooses the look of its badge, from 0 upwards.</param>
    public sealed record SubscriptionPlan(string sku, int gemsPerMonth, int gemsPerDay, string? labelDisplayValue, int badgeType);
}
