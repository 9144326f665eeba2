namespace Velvetine;

/// <summary>Class and field names are keys in the save file.</summary>
public sealed class DailyCalendarData
{
    /// <summary>By month, such as "3.2025"; the first of the month is bit 0.</summary>
    public Dictionary<string, uint> completedDaysBitMasks = [];

    public Dictionary<string, uint> completedWithPassBitMasks = [];
    public int swipeableCardsShownToday;
    public DateTime swipeableCardsShowDay;
    public bool hasSeenStreakInfo;

    /// <summary>When the player first opened the calendar.</summary>
    public DateTime? firstVisitDay;

    /// <summary>The Sunday of the week that last earned the discounted pass.</summary>
    public DateTime lastStreakDiscountOfferDay;
}
