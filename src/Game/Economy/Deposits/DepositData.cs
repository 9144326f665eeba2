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
}
