using System.Diagnostics.CodeAnalysis;

namespace Velvetine;

/// <summary>The stack of screens: decides which are awake, which sleep in sight and which are hidden.</summary>
public sealed partial class ScreenManager
{
    const string LogChannel = nameof(ScreenManager);

    readonly List<BaseScreen> _screens = [];
    readonly UILayers _layers;
    readonly UiBlocker _blocker;
    readonly DelayedScreensQueueManager _delayed;
    Alarm? _change;
    int _latestWalk;
    long _storyEndedIn;

    public ScreenManager(UILayers layers, UiBlocker blocker)
    {
        _layers = layers;
        _blocker = blocker;
        _delayed = new DelayedScreensQueueManager(this);
    }

    public event Action? OnScreensStackChanged;
    public event Action? OnForceClosedScreensExceptMain;
    public event Action<string>? OnScreenClosed;

    /// <summary>From the bottom to the top.</summary>
    public IReadOnlyList<BaseScreen> Screens => _screens;

    public ScreenLockDependencyController Locks { get; set; } = ScreenLockDependencyController.Shipped();

    /// <summary>The least disturbable of all screens, covered or not. A payment or an advert under way is one as well.</summary>
    public Moment Moment =>
        _blocker.IsBlockerActive ? Moment.Bound : _screens.Select(screen => screen.Moment).DefaultIfEmpty().Max();

    /// <summary>Whoever closes one screen to open another has done so by the next frame: nothing comes in between.</summary>
    bool IsChanging => _change is { IsPending: true };

    /// <summary>Opens a screen that fills itself. Null when the top screen forbids it: then it opens once it may.</summary>
    public T? CreateScreen<T>() where T : BaseScreen, new()
    {
        ScreenRequest request = new(typeof(T), () => new T(), IsUnasked: false);
        return (T?)ShowOrDefer(request, Locks.IsPossibleToShowAnotherScreen(GetTopScreen()?.Id, request.ScreenId));
    }

    /// <summary>
    /// Opens a screen that the player didn't ask for: the only way for a manager to do so.
    /// Null when the moment makes it wait its turn.
    /// </summary>
    /// <param name="create">
    /// Runs only when the screen really opens, and notes that the player has seen it. That is saved at once, because the whole
    /// game may be closed over the screen.
    /// </param>
    /// <param name="isStillWanted">Asked when its turn comes after a wait; a no drops the screen.</param>
    public T? ShowUnasked<T>(Func<T> create, Func<bool>? isStillWanted = null) where T : BaseScreen
    {
        ScreenRequest request = new(
            typeof(T), () => create().With(PrepareUnasked), IsUnasked: true, isStillWanted)
        {
            FollowsStory = _storyEndedIn == Time.FrameCount || _screens.Exists(screen => screen.IsReturnedTo),
        };
        return (T?)ShowOrDefer(request, !IsChanging && MayOpen(request));
    }

    /// <summary>Ends when whatever takes a closed screen's place stands: at once, unless one has closed in this frame.</summary>
    public Task Settled() => Time.Until(() => !IsChanging);

    /// <summary>Opens a screen that its caller has built. It is never deferred: see <see cref="ShowUnasked"/>.</summary>
    public T Show<T>(T screen) where T : BaseScreen
    {
        if (_screens.Contains(screen))
        {
            Tessel.LogError($"Trying to register a screen, but it's already registered: {screen}", LogChannel);
            return screen;
        }

        if (screen is not UniversalPopUpView) // all messages share that class
            _delayed.Drop(screen);

        var top = GetTopScreen();
        _screens.Add(screen);
        (screen is PopupScreen ? _layers.Popups : _layers.Screens).Add(screen);
        if (top is { StaysOnTop: true })
            Raise(top);
        else
            Log.Guard(() => top?.OnScreenFocusLeave());
        FullscreenOpaqueChanged();
        return screen;
    }

    /// <summary>Empties the stack without saving and without its events; whoever waits for a screen still hears of it.</summary>
    public T CreateScreenAndDestroyOthers<T>() where T : BaseScreen, new()
    {
        var others = _screens.ToArray();
        _screens.Clear();
        foreach (var other in others)
        {
            Log.Guard(other.OnScreenFocusLeave);
            other.Destroy();
        }

        var screen = Show(new T());
        foreach (var other in others)
        {
            other.AnnounceClose();
            other.ReleaseWaiters();
        }
        return screen;
    }

    /// <summary>Takes a screen off the stack at once. A screen's own CloseScreen ends here.</summary>
    public void CloseScreen(BaseScreen screen)
    {
        if (!_screens.Contains(screen))
            return;

        Log.Guard(screen.OnScreenFocusLeave);
        if (!_screens.Remove(screen)) // it has closed itself meanwhile
            return;

        if (screen.IsReturnedTo)
        {
            _storyEndedIn = Time.FrameCount;
            _delayed.NoteEndOfStory(isFollowed: Moment != Moment.Free);
        }
        if (!IsChanging)
            _change = Time.After(0, _delayed.TryShowScreensInQueue);
        Game.Find<Storage>()?.Save();
        if (screen is not PopupScreen)
            Game.Find<SynchronizationWrapper>()?.RequireSynchronization(important: true);

        UpdateStackVisibility();
        screen.AnnounceClose();
        OnScreenClosed.RaiseGuarded(screen.Id);
        OnScreensStackChanged.RaiseGuarded();
        screen.Destroy();
        screen.ReleaseWaiters();
    }

    /// <summary>
    /// Goes back to the screen of that class, if there is one: whatever lies above it closes. Null, too, if that would cost the
    /// player a screen to which they return.
    /// </summary>
    public T? Uncover<T>() where T : BaseScreen
    {
        if (!TryFindLastScreen<T>(out var found))
            return null;

        var above = _screens[(_screens.IndexOf(found) + 1)..];
        if (above.Exists(screen => screen.IsReturnedTo))
            return null;

        above.ForEach(screen => screen.CloseScreen());
        return found;
    }

    public void CloseScreenIfExists<T>() where T : BaseScreen => FindScreen<T>()?.CloseScreen();

    /// <summary>Closes every screen but the main one, which may be missing.</summary>
    public void ForceCloseScreens()
    {
        foreach (var screen in _screens.Where(screen => !screen.IsMain).ToArray())
            screen.CloseScreen();
        OnForceClosedScreensExceptMain.RaiseGuarded();
    }

    /// <summary>Whether every screen on the stack allows that one above it.</summary>
    public bool CanOpenScreen(string screenId) =>
        _screens.All(screen => Locks.IsPossibleToShowAnotherScreen(screen.Id, screenId));

    public bool MayOpen(ScreenRequest request) =>
        (!request.IsUnasked || Moment == Moment.Free) && CanOpenScreen(request.ScreenId);

    /// <summary>Once a second: not every moment ends with a screen.</summary>
    public void SlowUpdate()
    {
        if (!IsChanging)
            _delayed.TryShowScreensInQueue();
    }

    public void FullscreenOpaqueChanged()
    {
        UpdateStackVisibility();
        OnScreensStackChanged.RaiseGuarded();
    }

    public BaseScreen? GetTopScreen() => GetScreenByIndexFromTop(0);

    public BaseScreen? GetScreenByIndexFromTop(int index) => _screens.ElementAtOrDefault(_screens.Count - 1 - index);

    public bool HasScreen(BaseScreen screen) => _screens.Contains(screen);

    public bool HasScreen<T>() where T : BaseScreen => FindScreen<T>() != null;

    public bool HasActivePopups() => _screens.Any(screen => screen is PopupScreen { IsSleeping: false });

    /// <summary>The lowest one.</summary>
    public T? FindScreen<T>(Func<T, bool>? matches = null) where T : BaseScreen =>
        _screens.OfType<T>().FirstOrDefault(matches ?? (_ => true));

    public bool TryFindLastScreen<T>([NotNullWhen(true)] out T? screen) where T : BaseScreen =>
        (screen = _screens.OfType<T>().LastOrDefault()) != null;

    void Raise(BaseScreen screen)
    {
        _screens.Remove(screen);
        _screens.Add(screen);
        var layer = screen.Parent;
        screen.RemoveFromParent(); // its scrim stands beside it, and goes and comes with it
        layer?.Add(screen);
    }

    static void PrepareUnasked(BaseScreen screen)
    {
        screen.IsUnasked = screen.IsClickedThrough = true;
        screen.Attach(new FirstFrame(() => Game.Find<Storage>()?.Save()));
    }

    BaseScreen? ShowOrDefer(ScreenRequest request, bool mayOpen)
    {
        if (mayOpen)
            return Show(request.Create());

        _delayed.TryAddToQueue(request);
        return null;
    }

    /// <summary>A screen may open or close others as it wakes or falls asleep; the newer walk then takes over.</summary>
    void UpdateStackVisibility()
    {
        var walk = ++_latestWalk;
        var (isAwake, isOpaqueAbove, isFullScreenAbove) = (true, false, false);
        for (var i = _screens.Count - 1; i >= 0 && walk == _latestWalk; i--)
        {
            var screen = _screens[i];
            var staysVisible = !isOpaqueAbove && !(isFullScreenAbove && screen is PopupScreen);
            if (isAwake && screen.IsSleeping)
            {
                screen.WakeUp();
                if (walk == _latestWalk)
                    Log.Guard(screen.OnScreenFocusEnter);
            }
            else if (!isAwake && (!screen.IsSleeping || screen.IsVisible != staysVisible))
            {
                screen.Sleep(staysVisible);
            }

            isOpaqueAbove |= screen.IsFullscreenOpaque;
            isFullScreenAbove |= screen is not PopupScreen;
            isAwake &= screen.KeepScreenBelowInteractable;
        }
    }
}
