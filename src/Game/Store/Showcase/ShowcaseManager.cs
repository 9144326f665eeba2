namespace Velvetine;

/// <summary>Knows which offers, events and games have a plate now, and on which tabs the player hasn't seen them yet.</summary>
public sealed class ShowcaseManager(Storage storage, GameBalance balance, ITimeManager clock)
{
    readonly ShowcaseConfig _config = balance.ShowcaseConfig;
    readonly ShowcaseManagerData _data = storage.GetOrNew<ShowcaseManagerData>();
    readonly Dictionary<string, ShowcaseItem> _items = [];
    readonly HashSet<string> _tabsWithNewContent = [];
    bool _isInitialized;

    public IReadOnlyList<ShowcaseTabConfig> Tabs => _config.tabsList ?? [];

    static bool IsShowcaseOpen => Game.ScreenManager.HasScreen<ShowcaseScreen>();

    public void Register(ShowcaseItem item) => _items.Add(item.Name, item);

    public ShowcaseItem? FindItem(string name) => _items.GetValueOrDefault(name);

    /// <summary>After every feature has registered.</summary>
    public void Init()
    {
        _isInitialized = true;
        RequestReviewForShowcaseNewContent();
    }

    /// <summary>Notices what has come and gone, so that no feature has to report it.</summary>
    public void SlowUpdate()
    {
        if (!IsShowcaseOpen)
            RequestReviewForShowcaseNewContent();
    }

    /// <summary>Does nothing before <see cref="Init"/>: a feature that isn't built yet would seem to have ended.</summary>
    public void RequestReviewForShowcaseNewContent()
    {
        foreach (var tab in _isInitialized ? Tabs : [])
            Review(tab);
    }

    public void MarkShowcaseTabAsViewed(string tabId)
    {
        DataOf(tabId).tabLastViewedDate = clock.Now;
        _tabsWithNewContent.Remove(tabId);
    }

    /// <summary>One for news, and all that waits on the tab's plates.</summary>
    public int GetUpdaterForBadgeByShowcaseTabId(string tabId)
    {
        var items = _config.TryFindTabConfig(tabId, out var tab) ? ItemsOf(tab) : [];
        return (HasNews(tabId) ? 1 : 0) + items.Sum(item => item.Updater?.GetUpdater() ?? 0);
    }

    public bool IsShowcaseAvailable() => Tabs.SelectMany(GetItemsOnShow).Any();

    /// <summary>The largest span when nothing on show counts down.</summary>
    public TimeSpan GetSmallestTimer() => Tabs.SelectMany(GetItemsOnShow)
        .Select(item => item.GetTimer()).Where(left => left.IsPositive()).Append(TimeSpan.MaxValue).Min();

    public IEnumerable<ShowcaseItem> GetItemsOnShow(ShowcaseTabConfig tab) => ItemsOf(tab).Where(item => item.HasPlate);

    IEnumerable<ShowcaseItem> ItemsOf(ShowcaseTabConfig tab) => (tab.items ?? []).Select(FindItem).OfType<ShowcaseItem>();

    bool HasNews(string tabId) => _tabsWithNewContent.Contains(tabId)
        || (DataOf(tabId) is { lastHandledItems.Count: > 0 } data && data.tabLastViewedDate == default);

    void Review(ShowcaseTabConfig tab)
    {
        var data = DataOf(tab.id);
        var onShow = GetItemsOnShow(tab).Select(item => item.Name).ToList();
        var announced = data.lastHandledItems ?? [];
        if (announced.RemoveAll(name => !onShow.Contains(name)) > 0)
            _tabsWithNewContent.Remove(tab.id);

        var fresh = onShow.Except(announced).ToList();
        if (fresh.Count > 0 && !IsShowcaseOpen)
        {
            announced.AddRange(fresh);
            _tabsWithNewContent.Add(tab.id);
        }
        data.lastHandledItems = onShow.Count > 0 ? announced : null;
    }

    ShowcaseTabsData DataOf(string tabId)
    {
        _data.tabsData ??= [];
        _data.tabsData.TryAdd(tabId, new());
        return _data.tabsData[tabId];
    }
}
