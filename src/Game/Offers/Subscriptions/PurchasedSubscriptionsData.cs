namespace Velvetine;

/// <summary>The player's subscriptions. Class and field names are keys in the save file.</summary>
public sealed class PurchasedSubscriptionsData
{
    public List<PurchasedSubscription> Subscriptions = [];

    /// <summary>The products whose gift has been handed out.</summary>
    public List<string> SubscriptionsWithRewards = [];
}

public sealed class PurchasedSubscription
{
    public string Sku = "";
    public bool IsPending;

    /// <summary>Empty if the store keeps the end itself, or an older version has written the record.</summary>
    public DateTime StartDate;

    public DateTime ExpirationDate;
    public string? PurchaseToken;

    /// <summary>The running period was paid for with another profile, which had all that comes with a payment.</summary>
    public bool IsRestored;

    /// <summary>When it ends by the clock as it is now, which may have been ahead when it was bought.</summary>
    public DateTime EndAt(DateTime utcNow) => Stamps.End(ExpirationDate, utcNow, length: ExpirationDate - StartDate);

    public bool IsUsableAt(DateTime utcNow) => !IsPending && EndAt(utcNow) >= utcNow;
}
