namespace Velvetine;

/// <summary>A screen that knows which character or feature a purchase on it is for.</summary>
public interface IPurchaseSourceInfoScreen
{
    PurchaseSourceInfo SourceInfo { get; }
}

/// <summary>The store with its four tabs. Above the navigation bar it needs no way back of its own.</summary>
public sealed class StoreScreen : BaseScreen
{
    public const string DefaultSource = "main_screen_store_tab";

    readonly PurchaseSourceInfo _source;
    readonly Dictionary<StoreTabId, (TabToggle Toggle, StoreTab Page)> _tabs;
    readonly Node _back, _pages;
    bool _isSuperSaleOn = Game.SuperSaleManager.IsEventAvailable;
    bool _hasBroughtPopup;

    public StoreScreen(StoreTabId tab, PurchaseSourceInfo source)
    {
        _source = source;
        _tabs = Enum.GetValues<StoreTabId>().ToDictionary(id => id, CreateTab);
        Children = [
            Ui.Header("store_title", CloseScreen),
            _pages = Ui.Stack([.. _tabs.Values.Select(entry => entry.Page), Ui.ListFade()]),
            Ui.Tabs([.. _tabs.Values.Select(entry => entry.Toggle)]).DockTop(Look.TabsTop, Look.Margin),
        ];
        _back = Children[0].Children[0];
        SelectTab(tab);
        this.ShowCounters(CurrencyType.Gems);
        this.LimitCounters(CounterInteractivity.BlockScreenChanges);
    }

    /// <summary>A store that is on top already keeps its tab.</summary>
    public static void OpenStore(StoreTabId tab)
    {
        var top = Game.ScreenManager.GetTopScreen();
        if (top is not StoreScreen)
            Game.ScreenManager.Show(new StoreScreen(tab, (top as IPurchaseSourceInfoScreen)?.SourceInfo ?? new(DefaultSource)));
    }

    /// <summary>For a popup that may lie over the store or anywhere else.</summary>
    public static void OpenOrSelect(StoreTabId tab)
    {
        OpenStore(tab);
        (Game.ScreenManager.GetTopScreen() as StoreScreen)?.SelectTab(tab);
    }

    public StoreTabId GetActualTab() => _tabs.FirstOrDefault(entry => entry.Value.Toggle.IsOn).Key;

    public void SelectTab(StoreTabId tab) => _tabs.GetValueOrDefault(tab, _tabs[StoreTabId.Deals]).Toggle.IsOn = true;

    public override void CloseScreen()
    {
        if (IsDestroyed)
            return;
        base.CloseScreen();
        // Not at once: the popups belong above whatever the player is leaving for.
        if (!_hasBroughtPopup)
            Game.Instance.After(0, ShowPartingPopups);
    }

    /// <summary>One popup that nobody has asked for is enough in a visit.</summary>
    public override void OnScreenFocusLeave() =>
        _hasBroughtPopup |= Game.ScreenManager.GetTopScreen() is PopupScreen { IsUnasked: true };

    protected override void OnStart()
    {
        Game.DoubleOfferManager.StartIfReady();
        Game.TopUpNotificationManager.TryShowNotificationPopup(TopUpNotificationShowPoint.StoreEnter);
        Game.TopUpsManager.ShowTopUpReminderPopupIfNeed();
        Game.AnalyticsController.SendEvent(EventNames.ShopOpened,
            (ParameterNames.CharacterName, _source.CharName), (ParameterNames.CharacterId, _source.CharId),
            (ParameterNames.Source, _source.Source));
    }

    protected override void OnUpdate()
    {
        if (_isSuperSaleOn != Game.SuperSaleManager.IsEventAvailable)
            Restock();
        foreach (var (toggle, page) in _tabs.Values.Where(entry => entry.Toggle.Badge.Count != entry.Page.WaitingCount))
            toggle.Badge.Count = page.WaitingCount;
    }

    protected override void OnEnable()
    {
        Game.MainNavigationBar.OnActiveChanged += MakeRoomForBar;
        MakeRoomForBar(Game.MainNavigationBar.IsShown);
    }

    protected override void OnDisable() => Game.MainNavigationBar.OnActiveChanged -= MakeRoomForBar;

    static void ShowPartingPopups()
    {
        // One is enough on the way out: the cashback takes the turn of the other, whose pause begins anew.
        if (Game.CashbackOfferManager.ShowGuaranteedCashbackPopupIfNeed() != null)
            Game.Player.SetLastViewedExitStorePopupDate(Game.TimeManager.UtcNow);
        else
            DontMissOutPopup.ShowIfDue();
    }

    /// <summary>The sale's packs stand in the place of the plain ones.</summary>
    void Restock()
    {
        _isSuperSaleOn = Game.SuperSaleManager.IsEventAvailable;
        foreach (var (_, page) in _tabs.Values)
            page.CreateItems();
    }

    (TabToggle, StoreTab) CreateTab(StoreTabId id)
    {
        var page = new StoreTab(id, _source);
        var toggle = Ui.Tab($"store_tab_{id}".ToLowerInvariant(), () => page.SlideIn());
        toggle.Target = page;
        return (toggle, page);
    }

    void MakeRoomForBar(bool isBarShown)
    {
        _back.IsActive = !isBarShown;
        _pages.Fill(new Insets(Top: Look.ContentTop - StoreRows.RibbonRoom, Bottom: isBarShown ? Look.NavigationHeight : 0));
    }
}
