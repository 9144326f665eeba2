namespace Velvetine;

/// <summary>Class and field names are keys in the save file.</summary>
public sealed class SilverVipMembershipData
{
    public bool isActive;
    public DateTime endDate;

    /// <summary>Empty for a membership that an older version has started.</summary>
    public DateTime startDate;

    /// <summary>Bought or granted since the membership last started.</summary>
    public int totalActiveDays;

    /// <summary>It has ended, and the notice still waits for a free moment.</summary>
    public bool isEndUnannounced;

    // Saves spell it this way.
    public bool hasSeenTimeRunnungOutReminder;

    /// <summary>0 for a membership that was a gift.</summary>
    public int lastPurchasePrice;
}
