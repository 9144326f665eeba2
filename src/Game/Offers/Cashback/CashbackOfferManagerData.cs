namespace Velvetine;

/// <summary>The window and the plans, in local time. Class and field names are keys in the save file.</summary>
public sealed class CashbackOfferManagerData
{
    public DateTime? anyPurchasePeriodEndDate;

    /// <summary>Null while no window is open.</summary>
    public DateTime? cashbackOfferTimeEndDate;

    public List<PaidCashbackItem> paidCashbackItems = [];

    /// <summary>The cohort in which the window opened.</summary>
    public string? cachedSolvencyRateId;
}

/// <summary>The plan by which one purchase is paid back, a part for each day.</summary>
public sealed record PaidCashbackItem(string sku, List<DailyCashbackData> dailyCashbackDataList);

public sealed class DailyCashbackData
{
    public bool isClaimed;
    public DateTime availabilityDate;
    public Reward reward;
}
