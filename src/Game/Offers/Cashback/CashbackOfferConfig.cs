namespace Velvetine;

/// <summary>When the window opens and for how long. Its products are the cohorts'.</summary>
[BalanceConfig(FirebaseNames.CashbackOfferConfig)]
public sealed class CashbackOfferConfig : ConfigBase
{
    public bool isEnabled;
    public float cashbackOfferTimeInHours = 1;

    /// <summary>The wait after a window, and after any purchase.</summary>
    public float anyPurchasePeriodInHours = 60;
}
