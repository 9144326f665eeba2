namespace Velvetine;

[BalanceConfig(FirebaseNames.DoubleOfferConfig)]
public sealed class DoubleOfferConfig : ConfigBase
{
    public bool isEnabled;

    /// <summary>The wait after the very first start of the game.</summary>
    public int firstPurchasePeriodMinutes = 30;

    public int offerTimeMinutes = 120;

    /// <summary>The wait after a period, and after any purchase.</summary>
    public int anyPurchasePeriodHours = 168;

    /// <summary>For cohorts that list no packs of their own. Without any the offer never starts.</summary>
    public List<string>? promotionItemsSku;
}
