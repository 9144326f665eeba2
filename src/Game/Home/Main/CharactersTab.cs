namespace Velvetine;

public enum CharactersTabId { Swipes, Premium, Epic }

/// <summary>How often each wall has been opened. Class and field names are keys in the save file.</summary>
public sealed class CharactersTabData
{
    public int PremiumCharactersWallTabVisits;
    public int EpicCharactersWallTabVisits;
}

/// <summary>Hosts the deck and the two walls. Each is made when first chosen, and then kept.</summary>
public sealed class CharactersTab : BaseTab
{
    readonly Dictionary<CharactersTabId, BaseTab> _tabs = [];
    readonly Node _tabContainer = new();
    readonly TabBarController _toggles;
    readonly TextLocalizer _title = Ui.Title().OneLine();

    public CharactersTab() => Children = [
        _title.InLeftCorner().Sized(640, CurrencyCounter.PlateHeight),
        _toggles = Ui.Tabs([
            Ui.Tab("characters_tab_swipes", () => Show(CharactersTabId.Swipes)),
            Ui.Tab("characters_tab_premium", () => Show(CharactersTabId.Premium)),
            Ui.Tab("characters_tab_epic", () => Show(CharactersTabId.Epic)),
        ]).Pin(Align.TopLeft, Look.Margin, Look.TabsTop).Sized(Look.PageWidth),
        Ui.GemCounter(),
        _tabContainer, // in front, so that a dragged card passes over the toggles
    ];

    public event Action? OnWallVisited;

    public CharactersTabId SelectedTabId { get; private set; }

    public BaseTab? SelectedTab => _tabs.GetValueOrDefault(SelectedTabId);

    static CharactersTabData Data => Game.Storage.GetOrNew<CharactersTabData>();

    public static int VisitsOf(CharactersTabId wall) =>
        wall == CharactersTabId.Premium ? Data.PremiumCharactersWallTabVisits : Data.EpicCharactersWallTabVisits;

    public void SelectTab(CharactersTabId tabId)
    {
        SelectedTabId = tabId;
        if (IsEnabled)
            ToggleOf(tabId).IsOn = true;
    }

    public override void OnTabFocusEnter()
    {
        base.OnTabFocusEnter();
        SelectedTab?.SetFocus(true);
    }

    public override void OnTabFocusLeave()
    {
        base.OnTabFocusLeave();
        SelectedTab?.SetFocus(false);
    }

    protected override void OnCreate()
    {
        var (premium, epic) = (Game.PremiumCharactersManager, Game.EpicCharactersManager);
        CountNews(CharactersTabId.Premium, premium.ViewedCharactersManager, premium.GetCharacters);
        CountNews(CharactersTabId.Epic, epic.ViewedCharactersManager, epic.GetCharacters);
    }

    protected override void OnEnable() => SelectTab(SelectedTabId);

    static BaseTab CreateTab(CharactersTabId id) => id == CharactersTabId.Swipes ? new CharacterChooserTab() : new WallTab(id);

    TabToggle ToggleOf(CharactersTabId id) => _toggles.TabInstances[(int)id];

    void CountNews(CharactersTabId wall, ViewedCharactersManager viewed, Func<IEnumerable<CharacterInfo>> characters) =>
        ToggleOf(wall).Attach(new ViewedCharacterBadgeNotifier(this, wall, viewed, characters));

    void Show(CharactersTabId id)
    {
        SelectedTabId = id;
        _title.Localize($"characters_title_{id.ToString().ToLowerInvariant()}");
        CountVisit(id);
        foreach (var other in _tabs.Values.Where(tab => tab.IsActive))
            other.Hidden().SetFocus(false);

        var tab = _tabs[id] = SelectedTab ?? CreateTab(id);
        _tabContainer.Add(tab).IsActive = true;
        tab.SetFocus(true);
    }

    void CountVisit(CharactersTabId id)
    {
        if (id == CharactersTabId.Swipes)
            return;
        if (id == CharactersTabId.Premium)
            Data.PremiumCharactersWallTabVisits++;
        else
            Data.EpicCharactersWallTabVisits++;
        OnWallVisited?.Invoke();
    }
}
