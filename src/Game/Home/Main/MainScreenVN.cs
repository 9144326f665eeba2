using SkiaSharp;

namespace Velvetine;

/// <summary>Home: holds exactly one tab above the navigation bar, and swaps it when the bar says so.</summary>
public sealed class MainScreenVN : BaseScreen
{
    readonly Node _tabHolder = new();
    NavigationState? _page;

    public MainScreenVN() => Children = [_tabHolder];

    /// <summary>After a tab has gone, and again when the next is in place.</summary>
    public event Action? OnTabChanged;

    public override bool IsMain => true;

    public BaseTab? CurrentTab
    {
        get;
        private set
        {
            field = value;
            OnTabChanged?.Invoke();
        }
    }

    public bool WantsNavigation => CurrentTab is not ProfileTab { IsPageOpen: true };

    public override bool DisableGameObjectOnSleep => false;

    protected override bool SlidesIn => false;

    static MainNavigationBar Bar => Game.MainNavigationBar;

    public override void OnScreenFocusEnter()
    {
        base.OnScreenFocusEnter();
        CurrentTab?.GoToFocusEnter();
        Bar.Refresh();
        Game.Player.NoteVisit();
    }

    public override void OnScreenFocusLeave() => CurrentTab?.OnTabFocusLeave();

    protected override void OnEnable()
    {
        Bar.OnStateChanged += ShowPage;
        Bar.OnActiveChanged += MakeRoomForBar;
        MakeRoomForBar(true);
    }

    protected override void OnDisable()
    {
        Bar.OnStateChanged -= ShowPage;
        Bar.OnActiveChanged -= MakeRoomForBar;
    }

    protected override void OnStart()
    {
        ShowPage(Bar.CurrentState);
        if (!Game.Player.OnboardingCompleted)
        {
            Game.Player.FinishTutorial();
            Game.Storage.Save();
        }
        Game.StartScreensQueueManager.StartShowingQueue();
        Game.QuestsManager.CanShowNotifications = true;

        var now = Game.TimeManager.UtcNow;
        if (now - Game.Player.LastEntryToGameDate > TimeSpan.FromDays(1))
            Game.Player.LastEntryToGameDate = now;
    }

    // The room is already behind it, and so is the navigation bar while a hint dims that.
    protected override void Draw(SKCanvas canvas) { }

    static BaseTab? CreateTab(NavigationState page) => page switch
    {
        NavigationState.Swipes => new CharactersTab(),
        NavigationState.Profile => new ProfileTab(),
        NavigationState.Chats => new ChatsTab(),
        _ => null,
    };

    void MakeRoomForBar(bool _) => _tabHolder.Fill(new Insets(Bottom: WantsNavigation ? Look.NavigationHeight : 0));

    void ShowPage(NavigationState page)
    {
        if (page == _page || CreateTab(page) is not { } tab)
            return;

        if (CurrentTab is { } old)
        {
            old.LeaveTab();
            CurrentTab = null;
            tab.SlideIn();
        }
        _page = page;
        CurrentTab = _tabHolder.Add(tab);
        Bar.FollowStack();
    }
}
