namespace Velvetine;

/// <summary>The foyer: a tab of plates each for what is on tonight and for offers.</summary>
public sealed class ShowcaseScreen : BaseScreen
{
    static readonly Dictionary<string, Sprite> TabIcons = new()
    {
        ["events"] = Icons.Star,
        ["offers"] = Icons.Ticket,
    };

    readonly List<(ShowcaseTabConfig Config, TabToggle Toggle)> _tabs = [];
    readonly TabBarController _tabBar;
    readonly Node _pages;

    public ShowcaseScreen()
    {
        Children = [
            Ui.Header("showcase_title", CloseScreen),
            _pages = new Node().Fill(new Insets(Top: Look.ContentTop - ShowcaseTab.HeadRoom)),
            _tabBar = Ui.Tabs([]).DockTop(Look.TabsTop, Look.Margin),
        ];
        this.ShowCounters(CurrencyType.Gems);
    }

    static ShowcaseManager Showcase => Game.ShowcaseManager;

    protected override void OnCreate()
    {
        foreach (var tab in Showcase.Tabs)
            AddTab(tab);
        if (_tabs is [])
            _pages.Add(ShowcaseTab.NoContentNotice());
        else
            OpenFirstTabWithPlates();
    }

    protected override void OnUpdate()
    {
        foreach (var (tab, toggle) in _tabs)
            toggle.Badge.Count = Showcase.GetUpdaterForBadgeByShowcaseTabId(tab.id);
    }

    void OpenFirstTabWithPlates()
    {
        var first = _tabs.FirstOrDefault(tab => Showcase.GetItemsOnShow(tab.Config).Any(), _tabs[0]);
        first.Toggle.IsOn = true;
    }

    void AddTab(ShowcaseTabConfig tab)
    {
        if (!TabIcons.TryGetValue(tab.id, out var icon))
        {
            Tessel.LogError($"Unexpected showcase tab id: {tab.id}! It has no icon, so it is left out.", nameof(ShowcaseScreen));
            return;
        }

        var toggle = _tabBar.CreateItem(Ui.Tab(tab.localizationKey ?? "", icon, () => Showcase.MarkShowcaseTabAsViewed(tab.id)));
        toggle.Target = _pages.Add(new ShowcaseTab(tab).Hidden());
        _tabs.Add((tab, toggle));
    }
}
