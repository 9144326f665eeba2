namespace Velvetine;

public enum AdCarouselFinalItemType { None, ForNonVip, ForVip }

/// <summary>Class and field names are keys in the save file.</summary>
public sealed class AdCarouselData
{
    public int introductoryPopupViewedCount;

    /// <summary>The local midnight at which the day is wiped.</summary>
    public DateTime nextResetDate;

    /// <summary>From the first to the selected one; empty before the day's first claim.</summary>
    public List<AdCarouselItemData> adCarouselItems = [];

    public DayLog<List<AdCarouselItemData>> itemsOfOtherDays = [];
}

public sealed class AdCarouselItemData
{
    public bool isFree;
    public bool isClaimed;
    public bool isSelected;
    public Reward reward;

    /// <summary>Local time. An item that costs a video can't be taken before it.</summary>
    public DateTime availabilityDate;

    public AdCarouselFinalItemType finalItemType;

    [Newtonsoft.Json.JsonIgnore]
    public bool IsFinal => finalItemType != AdCarouselFinalItemType.None;

    /// <summary>Empty for the final item.</summary>
    [Newtonsoft.Json.JsonIgnore]
    public Payout Goods => new(reward, BoosterUnits.Minutes);
}
