namespace Velvetine;

/// <summary>Class and field names are keys in the save file.</summary>
public sealed class LoyaltySystemData
{
    public int loyaltyLevel;
    public int gemsTotalReceived;
    public int gemsInCurrentLevelReceived;

    /// <summary>In spite of its name: earned, and not yet paid.</summary>
    public List<Reward>? payedLoyaltyBonus;
}
