namespace Velvetine;

/// <summary>The amounts, costs and durations that belong to no single feature.</summary>
[BalanceConfig(FirebaseNames.GeneralBalanceConfig)]
public sealed class BalanceGeneralVars : ConfigBase
{
    public int NumberOfPlayerInterests = 5;

    /// <summary>Popups of one start, besides the welcome; negative for no bound, and 0 for neither.</summary>
    public int AmountStartScreensToShow = 14;

    /// <summary>After a start with a popup, the next one has only what can't wait for another.</summary>
    public bool IsQuietAfterPopup;

    /// <summary>
    /// For so long after a live event, the streak or an offer has greeted the player at a start, it leaves the starts to others.
    /// With 0 it comes at each, until the player says "not again today".
    /// </summary>
    public int DaysBetweenReminders;

    /// <summary>0 means never.</summary>
    public int HoursTillMatchReset;

    public int BlindDateCost = 150;
    public int ProfilesForPurchase = 7;
    public int PurchaseProfilesCost = 200;
    public int PurchaseOneProfileCost = 30;

    /// <summary>Given when the welcome bonus section has no rewards.</summary>
    public int WelcomeBonusGems = 300;

    public int DialogRewardGems = 10;
    public int PushFreeMinsAfterLogOff = 60;
    public int DaysForPushPlanning = 7;
    public int MaxChattableCharactersInMatchView = 3;
    public float GemsTrailFlyDurationSecs = 0.75f;
    public float WalletPlateAnimDurationSecs = 0.75f;
    public int SwipesToGemsConversionCoeff = 5;

    public bool IsTooSoonToRemind(DateTime lastPopup, DateTime now) =>
        Stamps.Since(lastPopup, now).TotalDays < DaysBetweenReminders;
}
