using System.Globalization;

namespace Velvetine;

/// <summary>
/// The hub, on the root of the scene: builds the foundation, publishes every manager, ticks them and saves. The whole game
/// derives from it and adds the features.
/// </summary>
public abstract partial class Game : Component
{
    public const string MainSceneName = "MainScene";
    const string LogChannel = nameof(Game);

    static Game? _current;

    readonly Dictionary<Type, object> _managers = [];
    readonly DisposablesContainer _disposables = new();
    readonly CancellationTokenSource _cancellation = new();
    readonly TaskCompletionSource<bool> _startUp = new();

    public event Action? ApplicationWillSave;
    public event Action<bool>? OnApplicationFocusChanged;

    /// <summary>Once a second from the end of start-up, after the managers' own tick.</summary>
    public event Action? OnSlowUpdate;

    /// <summary>Every manager that start-up has built so far.</summary>
    public static IReadOnlyCollection<object> Managers => Instance._managers.Values;

    public static Game Instance => _current ?? throw new InvalidOperationException("No game is running");

    /// <summary>Set before the first hub is made, and kept across reloads.</summary>
    public static PlatformServices Platform
    {
        get => field ?? throw new InvalidOperationException("The game has no platform yet");
        set;
    }

    public static Node CreateScene(Game hub)
    {
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.DefaultThreadCurrentUICulture = CultureInfo.GetCultureInfo("en-US");
        var scene = new Node { Name = MainSceneName };
        _current = scene.Attach(hub);
        return scene;
    }

    /// <summary>A manager, or null while start-up has not built it yet.</summary>
    public static T? Find<T>() where T : class => (T?)_current?._managers.GetValueOrDefault(typeof(T));

    /// <summary>Stands behind the managers' properties, which are what the game reads.</summary>
    public static T Get<T>() where T : class =>
        Find<T>() ?? throw new InvalidOperationException($"{typeof(T).Name} is used before start-up has built it");

    /// <summary>Drops this game with all its managers, screens and sounds, and starts a new one in the same process.</summary>
    public static void Reload()
    {
        Instance.CancelAllTasks();
        Stage.Reload();
    }

    /// <summary>True once start-up has finished; fails with whatever ended it.</summary>
    public Task<bool> LoadIfNeed() => _startUp.Task;

    /// <summary>For flows that must stop when the game is reloaded.</summary>
    public CancellationToken GetCancellationToken() => _cancellation.Token;

    public void CancelAllTasks() => _cancellation.Cancel();

    /// <summary>Which of two saves survives.</summary>
    public abstract Task<ConflictResolutionResult> ResolveConflictAsync(
        SsaRestLongUserState local, SsaRestLongUserState server, bool bindConflict);

    /// <summary>Before the first frame, once screens and analytics are there.</summary>
    protected abstract void ShowLoading();

    /// <summary>On the first frame, before anything is loaded.</summary>
    protected abstract Task Prepare();

    /// <summary>The last step of start-up, which has the player's save and the content.</summary>
    protected abstract Task InitOnFirebaseLoaded(AppConfigLoader content);

    /// <summary>Once a second from the end of start-up.</summary>
    protected abstract void Tick();

    protected override void OnCreate() => InitOnAwake();

    protected override void OnStart() => StartUp().Forget();

    protected override void OnDisable() => AnalyticsController.SendEvent(EventNames.UserEngagement);

    protected override void OnDestroy()
    {
        Log.Guard(CancelAllTasks);
        _disposables.Dispose();
    }

    /// <summary>Publishes a manager. A disposable one is disposed with the hub, in the order of building.</summary>
    protected T Add<T>(T manager) where T : class
    {
        if (manager is IDisposable disposable)
            _disposables.Register(disposable);
        _managers.Add(typeof(T), manager);
        return manager;
    }
}
