namespace Velvetine;

/// <summary>The personal discount on paid answers, for a player who has bought nothing for a while.</summary>
[BalanceConfig(FirebaseNames.DynamicDiscountPaidInteractives)]
public sealed class DynamicDiscountPaidInteractivesConfig : ConfigBase
{
    public bool isEnabled = true;

    /// <summary>A fraction: 0.3 is 30 percent.</summary>
    public float discount = 0.3f;

    public float discountDurationInMinutes = 60;

    /// <summary>The time without a purchase that earns it; also the least time between two discounts.</summary>
    public float anyPurchasePeriodInHours = 60;
}

/// <summary>Local times, empty while unset. Class and field names are keys in the save file.</summary>
public sealed class DynamicDiscountPaidInteractivesManagerData
{
    public DateTime anyPurchasePeriodEndDate;
    public DateTime discountStartDate;
    public DateTime discountEndDate;
    public DateTime lastViewedDate;
    public bool isNeedNotifyToday;
}
