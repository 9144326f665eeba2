namespace Velvetine;

public enum SubscriptionDurationType { Days, Weeks, Months }

/// <summary>The store's subscriptions, and which of them are on sale.</summary>
[BalanceConfig(FirebaseNames.SubscriptionsConfigV2)]
public sealed class SubscriptionsConfig : ConfigBase
{
    const string LogChannel = nameof(SubscriptionsConfig);

    /// <summary>In the order in which they are shown.</summary>
    public string[] Availables = [];

    public List<SubscriptionData> Subscriptions = [];
    public string? SelectedByDefaultSku;

    public SubscriptionData? GetSubscription(string sku)
    {
        var found = Subscriptions.Find(subscription => subscription.Sku == sku);
        if (found is null)
            Tessel.LogError($"Subscription not found, sku = {sku}", LogChannel);
        return found;
    }
}

/// <summary>What one subscription gives, and for how long.</summary>
public sealed class SubscriptionData
{
    public string Sku = "";
    public SubscriptionDurationType DurationType;
    public SubscriptionBenefits Benefits;
    public int Duration;
    public string? TitleKey;
    public string? ShortTitleKey;

    /// <summary>The key of what follows a price, such as "/month".</summary>
    public string? PerTimeKey;

    /// <summary>Null for an unknown kind of duration.</summary>
    public double? GetMonths(int daysInMonth) => DurationType switch
    {
        SubscriptionDurationType.Days => (double)Duration / daysInMonth,
        SubscriptionDurationType.Weeks => Duration * 7.0 / daysInMonth,
        SubscriptionDurationType.Months => Duration,
        _ => null,
    };

    public DateTime Extend(DateTime date) => DurationType switch
    {
        SubscriptionDurationType.Days => date.AddDays(Duration),
        SubscriptionDurationType.Weeks => date.AddDays(Duration * 7),
        SubscriptionDurationType.Months => date.AddMonths(Duration),
        _ => throw new InvalidDataException($"{Sku} lasts {Duration} {DurationType}, which is no known unit"),
    };
}
