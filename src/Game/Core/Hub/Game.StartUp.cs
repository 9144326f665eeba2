namespace Velvetine;

// The steps of start-up. Each ends in a state, which moves the loading bar.
public sealed partial class Game
{
    /// <summary>What must work before the first frame: enough to show the loading screen and a popup.</summary>
    void InitOnAwake()
    {
        Add(new ServiceInitializeAnnouncer());
        Add(new GameStateHandler());

        // Interface
        // PENDING(ScreenManager): the scene's layers and blocker, Add(new ScreenManager(…));

        // Counters
        // PENDING(CountersManager): Add(new CountersManager(…));

        // Analytics and texts
        // PENDING(AnalyticsController): Add(new AnalyticsController(…));
        // PENDING(LocalizationManager): Add(new LocalizationManager(…));
        // PENDING(TimeMarkerManager): Add(new TimeMarkerManager(AnalyticsController));
    }

    async Task StartUp()
    {
        try
        {
            await InitOnStart();
            _startUp.SetResult(true);
        }
        catch (Exception) when (_cancellation.IsCancellationRequested)
        {
            _startUp.SetCanceled();
        }
        catch (Exception e)
        {
            Tessel.LogError($"Exception on init: {e.Message}; stacktrace: {e.StackTrace}", LogChannel);
            _startUp.SetException(e);
        }
    }

    async Task InitOnStart()
    {
        Add(new RemoteConfigController(Platform.RemoteConfig));
        Add(new GameBalance(RemoteConfig));

        await RunStateFuncAsync(GameState.OnFirebaseInited, InitFirebase);
        await RunStateFuncAsync(GameState.OnRemoteConfigLoaded, RemoteConfig.LoadRemoteConfig);
        await RunStateFuncAsync(GameState.OnAppConfigLoaderPrepared, PrepareAppConfigLoader);
        await RunStateFuncAsync(GameState.OnFirebaseLoaded, InitOnFirebaseLoaded);

        StartTicking();
        // PENDING(AnalyticsController): AnalyticsController.SendEvent("session_start");
        // PENDING(AnalyticsForUaController): Add(new AnalyticsForUaController(…));
        GameStateHandler.SetGameState(GameState.OnStartSession);
    }

    async Task RunStateFuncAsync(GameState state, Func<Task> step)
    {
        // PENDING(TimeMarkerManager): var marker = TimeMarkerManager.StartMarkerForState(state); Finish() and Cancel() below
        try
        {
            await step();
            _cancellation.Token.ThrowIfCancellationRequested();
        }
        catch (Exception e) when (!_cancellation.IsCancellationRequested)
        {
            Tessel.LogError($"Unexpecting exception during state func invokation, exception = {e}", LogChannel);
            throw;
        }
        GameStateHandler.SetGameState(state);
    }

    async Task InitFirebase()
    {
        // PENDING(AnalyticsController): the dependency check; any status but available is logged and thrown
    }

    async Task PrepareAppConfigLoader()
    {
        // Server
        // PENDING(Client): Add(new Client(…)); Add(new InternetConnectionCheckManager(Client));

        // Clock
        await Add(new TimeManager()).InitOnLoad();
        Add(new TimersManager(TimeManager));

        // Saves
        // PENDING(SessionDurationManager): Add(new SessionDurationManager(TimeManager));
        // PENDING(Storage): Add(new Storage(…)); Add(new LocalStorage(…)); Add(new MetadataStorage(…));

        // First synchronization
        // PENDING(SynchronizationWrapper): Add it; SynchronizeAsync until true, with the network popup between; "BackendId" key

        // Bundles
        // PENDING(BundlesManager): Add(new BundlesManager(…, GetCancellationToken()));

        // Player
        // PENDING(Player): Add(new Player(…)).OnGemsChanged += SaveAllToStorage; crash user id; UpdateUserProperties

        // Content
        // PENDING(AppConfigLoader): traffic popup, ContentStyleController, await Add(new AppConfigLoader(…)).InitOnStart();
    }
}
