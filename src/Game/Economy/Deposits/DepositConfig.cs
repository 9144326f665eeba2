namespace Velvetine;

public enum DepositType { None, Day, Week, HalfMonth, Month }

/// <summary>The kinds of deposit, and who may start them.</summary>
[BalanceConfig(FirebaseNames.DepositConfig)]
public sealed class DepositConfig : ConfigBase
{
    /// <summary>How many may run at once; 0 switches deposits off.</summary>
    public int maxDepositCountAvailable;

    public int newUserTimeOutMinutes;
    public List<DepositElementConfig>? deposits;

    public DepositElementConfig? GetDepositElementConfig(DepositType type) => deposits?.Find(terms => terms.type == type);
}

/// <summary>The terms of one kind of deposit.</summary>
public sealed class DepositElementConfig
{
    public DepositType type;
    public int depositPeriodDays;
    public int minDeposit;
    public int maxDeposit;
    public int requiredAdViewsCountToReceive = 2;

    /// <summary>The interest as a fraction: 0.1 is 10 %.</summary>
    public float percent;

    public bool Accepts(int gems) => gems > 0 && gems >= minDeposit && gems <= maxDeposit;

    // In single precision on purpose: as a double, 0.7f would pay a gem less than 70 %.
    public int ReturnOn(int gems) => (int)(gems * percent + gems);
}
