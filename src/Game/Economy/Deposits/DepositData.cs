namespace Velvetine;

/// <summary>Class and field names are keys in the save file.</summary>
public sealed class DepositData
{
    /// <summary>Part of the format; nobody reads it.</summary>
    public bool isActive;

    public int startedDepositsCount;

    /// <summary>Running, or matured and not yet claimed.</summary>
    public Dictionary<DepositType, DepositElementData>? activeDeposits;
}

public sealed class DepositElementData
{
    public DateTime startDateUTC;
    public DateTime endDateDateUTC;
    public int depositValue;
    public int adViewsCount;
    public int serialNumber;

    /// <summary>As it was promised at the start; 0 in older saves.</summary>
    public float percent;

    /// <summary>For when the settings have dropped its kind: it is paid, and no other can be started.</summary>
    public DepositElementConfig TermsAs(DepositType type) =>
        new() { type = type, depositPeriodDays = (endDateDateUTC - startDateUTC).Days, percent = percent };
}
