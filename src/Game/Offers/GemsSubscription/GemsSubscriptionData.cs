namespace Velvetine;

/// <summary>Class and field names are keys in the save file.</summary>
public sealed class GemsSubscriptionData
{
    public bool hasSeenInfoWindow;
    public bool hasActiveSubscription;
    public string? sku;

    /// <summary>As it was bought, for the case that it is withdrawn.</summary>
    public GemsSubscriptionConfig.SubscriptionPlan? plan;

    /// <summary>The end of the last period whose gems were paid.</summary>
    public DateTime expirationDate;

    /// <summary>A day of the player's own calendar.</summary>
    public DateTime lastDailyRewardDate;

    public PaidDays earlierDailyRewards = [];
}
