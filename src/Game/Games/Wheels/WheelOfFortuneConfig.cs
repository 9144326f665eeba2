namespace Velvetine;

[BalanceConfig(FirebaseNames.WheelOfFortuneConfig)]
public sealed class WheelOfFortuneConfig : ConfigBase
{
    public bool isWheelOfFortuneEnabled;

    /// <summary>Only the deck's card waits so long after the install.</summary>
    public int hoursBeforeFirstShown;

    public int swipeableCardDailyShownLimit = 4;
    public int swipeableCardSessionShownLimit = 2;
    public int freeSpinGeneralDailyLimit = 1;
    public int freeSpinSubscriptionDailyLimit = 2;
    public int spinPrice = 30;

    /// <summary>Free and paid spins together.</summary>
    public int spinDailyLimit = 20;

    public int swipesToGemsConversionRate = 3;

    /// <summary>The eight fields, in their order round the wheel.</summary>
    public List<WheelOfFortuneRewardConfig> rewards = [];
}

/// <summary>One field of the wheel. A booster's amount is in minutes; each column of chances adds up to 1.</summary>
public sealed record WheelOfFortuneRewardConfig(
    CurrencyType type, int amount, float freeSpinDropChance, float paidSpinDropChance);
