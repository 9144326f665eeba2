namespace Velvetine;

public enum NavigationState { Profile, Swipes, Chats, Store, Activities }

public enum MainNavigationBarLayer { Back, Front }

/// <summary>
/// The five tabs at the bottom. The first three are pages of the main screen; the others open a screen above it.
/// The bar shows over the main screen and over screens that ask for it; under a popup it follows the screen beneath.
/// </summary>
public sealed class MainNavigationBar : Plate
{
    readonly TabBarController _tabs = new([]) { Spacing = 4 };
    readonly HashSet<BaseScreen> _screensWithBar = [];
    NavigationState _page;
    BaseScreen? _screenAbove;

    public MainNavigationBar() : base(Tone.Night, 0)
    {
        Alpha = 0;
        BlocksTouches = false;
        IsCached = true;
        Children = [_tabs.Fill((24, 16, 24, 20))];
        _tabs.Stretches = true;
        this.DockBottom().Sized(height: Look.NavigationHeight);
        Game.ScreenManager.OnScreensStackChanged += FollowStack;
    }

    public event Action<bool>? OnActiveChanged;
    public event Action<NavigationState>? OnStateChanged;

    public NavigationBadges Badges => field ??= new(this);

    public bool IsShown { get; private set; }

    public NavigationState CurrentState { get; private set; }

    public PurchaseSourceInfo SourceInfo { get; } = new("main_navigation_bar");

    public TabToggle this[NavigationState state] => _tabs.TabInstances[(int)state];

    public void ToProfile() => SetMenuState(NavigationState.Profile);

    public void ToSwipes() => SetMenuState(NavigationState.Swipes);

    public void ToChats()
    {
        if (Game.SwipesManager.IsAnyActiveMatches())
            SetMenuState(NavigationState.Chats);
        else
            Game.ScreenManager.CreateScreen<NoMatchesYetPopup>()?.OnPopupClose += Refresh;
    }

    public void ToStore(StoreTabId storeTabId) =>
        OpenAbove(NavigationState.Store, () => Game.ScreenManager.Show(new StoreScreen(storeTabId, SourceInfo)));

    public void ToActivities()
    {
        OpenAbove(NavigationState.Activities, Game.ScreenManager.CreateScreen<ActivitiesScreen>);
        Game.StartScreensQueueManager.Introduce().Forget();
    }

    public void SetMenuState(NavigationState state)
    {
        if (state == CurrentState)
            return;

        CurrentState = state;
        if (state < NavigationState.Store)
            _page = state;
        OnStateChanged.RaiseGuarded(state);
        _screenAbove?.CloseScreen();
        Refresh();
    }

    public void Refresh() => _tabs.TabInstances.ElementAtOrDefault((int)CurrentState)?.SetWithoutNotify(true);

    /// <summary>A screen for which the bar is switched on keeps it until that screen closes.</summary>
    public void SetActive(bool isActive, BaseScreen screen, float duration = 0, float delay = 0, Action? onComplete = null)
    {
        if (IsShown == isActive)
            return;

        IsShown = isActive;
        SetInteractable(isActive);
        SetAlpha(isActive ? 1 : 0, duration, delay, onComplete);
        if (isActive && _screensWithBar.Add(screen))
            screen.OnClose += () => _screensWithBar.Remove(screen);
        OnActiveChanged.RaiseGuarded(isActive);
    }

    /// <summary>At the back, a hint of the main screen can dim the bar.</summary>
    public void SetLayer(MainNavigationBarLayer layer) =>
        Game.UILayers.Navigation.SiblingIndex = layer == MainNavigationBarLayer.Back ? 1 : 2;

    public void SetInteractable(bool value) => BlocksTouches = value;

    public void SetAlpha(float value, float duration = 0, float delay = 0, Action? onComplete = null)
    {
        this.KillTweens();
        if (duration > 0 || delay > 0)
        {
            this.Fade(value, duration).Delay(delay).OnComplete(() => onComplete?.Invoke());
            return;
        }
        Alpha = value;
        onComplete?.Invoke();
    }

    /// <summary>Shows or hides the bar as the topmost full screen wants it.</summary>
    public void FollowStack()
    {
        if (Game.ScreenManager.Screens.LastOrDefault(screen => screen is not PopupScreen) is not { } host)
            return;

        if (host is MainScreenVN && _tabs.Children.Count == 0)
            SetUpTabs();
        SetActive(host is MainScreenVN main ? main.WantsNavigation : _screensWithBar.Contains(host), host);
    }

    /// <summary>The screen closes when another tab is chosen; closed in any other way, it leads back to the page.</summary>
    void OpenAbove(NavigationState state, Func<BaseScreen?> open)
    {
        if (state == CurrentState)
            return;

        SetMenuState(state);
        _screenAbove = open();
        if (_screenAbove is not { } screen)
            return;

        SetActive(true, screen);
        screen.OnClose += () =>
        {
            if (_screenAbove == screen)
                _screenAbove = null;
            if (CurrentState == state)
                SetMenuState(_page);
        };
    }

    void SetUpTabs()
    {
        _tabs.CreateItem(new AvatarTabToggle("nav_profile", ToProfile));
        _tabs.CreateItem(new NavigationToggle("nav_swipes", Icons.Cards, ToSwipes));
        _tabs.CreateItem(new NavigationToggle("nav_chats", Icons.ChatsCircle, ToChats));
        _tabs.CreateItem(new NavigationToggle("nav_store", Icons.Storefront, () => ToStore(StoreTabId.Gems)));
        _tabs.CreateItem(new NavigationToggle("nav_activities", Icons.Confetti, ToActivities));
        Attach(Badges);
        ToSwipes();
    }
}
