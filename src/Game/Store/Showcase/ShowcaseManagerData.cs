namespace Velvetine;

/// <summary>What the player knows of each tab, by its id. Class and field names are keys in the save file.</summary>
public sealed class ShowcaseManagerData
{
    public Dictionary<string, ShowcaseTabsData>? tabsData;
}

public sealed class ShowcaseTabsData
{
    public DateTime tabLastViewedDate;

    /// <summary>The names that have been announced; null while the tab has nothing to show.</summary>
    public List<string>? lastHandledItems;
}
