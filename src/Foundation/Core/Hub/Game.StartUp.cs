namespace Velvetine;

// The steps of start-up. Each ends in a state, which moves the loading bar.
public abstract partial class Game
{
    /// <summary>What must work before the first frame: enough to show the loading screen and a popup.</summary>
    void InitOnAwake()
    {
        Add(new ServiceInitializeAnnouncer());
        Add(new GameStateHandler());
        Add(new CrashReporter(Platform.Analytics));
        Add(new AudioManager());

        // Interface
        Markup.FindSprite = Art.FindInline;
        Stage.Backdrop = Art.Named("backdrop.webp");
        Node.Children = [Add(new UILayers()), Add(new UiBlocker()), Add(new StartGameVideoController())];
        Add(new BlurredSpritesManager());
        Add(new ScreenManager(UILayers, UIBlocker));
        ScreenManager.OnScreensStackChanged += () => AudioManager.FollowScreens(ScreenManager.Screens);

        // Analytics and texts
        Add(new AnalyticsController(Platform.Analytics));
        Add(new LocalizationManager());
        Add(new TimeMarkerManager(AnalyticsController)).WatchBundleRequests(ServiceInitializeAnnouncer);

        ShowLoading();
    }

    async Task StartUp()
    {
        try
        {
            await Prepare();
            await new GdprController(Platform.PrivacyAgreement).ShowGdprIfNeed();
            await Time.NextFrame(); // the loading screen is drawn before the work begins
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
            await Bundles.ShowBundlesErrorPopup(BundlesLoadingError.Unknown, retry: true);
            Reload();
        }
    }

    async Task InitOnStart()
    {
        Add(new RemoteConfigController(Platform.RemoteConfig) { IsDebugModeOn = Platform.Debug.HasCheats });
        Add(new GameBalance(RemoteConfig));

        await RunStateFuncAsync(GameState.OnFirebaseInited, InitFirebase);
        await RunStateFuncAsync(GameState.OnRemoteConfigLoaded, RemoteConfig.LoadRemoteConfig);
        await RunStateFuncAsync(GameState.OnAppConfigLoaderPrepared, PrepareAppConfigLoader);
        await RunStateFuncAsync(GameState.OnFirebaseLoaded, () => InitOnFirebaseLoaded(Get<AppConfigLoader>()));

        Add(new SaveFailureWarning(Storage));
        Every(1, SlowUpdate);
        AnalyticsController.SendEvent(EventNames.SessionStart);
        GameStateHandler.SetGameState(GameState.OnStartSession);
    }

    async Task RunStateFuncAsync(GameState state, Func<Task> step)
    {
        var marker = TimeMarkerManager.StartMarkerForState(state);
        try
        {
            await step();
        }
        catch (Exception e) when (!_cancellation.IsCancellationRequested)
        {
            marker.Cancel();
            Tessel.LogError($"Unexpecting exception during state func invokation, exception = {e}", LogChannel);
            throw;
        }
        marker.Finish();
        GameStateHandler.SetGameState(state);
    }

    static async Task InitFirebase()
    {
        var status = await Platform.Analytics.CheckAndFixDependencies();
        if (status == DependencyStatus.Available)
            return;

        var message = $"Could not resolve all Firebase dependencies: {status}";
        Tessel.LogError(message, LogChannel);
        throw new InvalidOperationException(message);
    }

    async Task PrepareAppConfigLoader()
    {
        Get<CrashReporter>().StartReporting();
        Add(new FacebookController(Platform.SocialAppEvents)).InitOnStart();
        KORBController.InitOnStart();

        // Server
        Add(new Client(await MirevaleNetworkConfiguration.FromSettings()));
        Add(new InternetConnectionCheckManager(Client));

        // Clock
        await Add(new TimeManager()).InitOnLoad(Client);
        Add(new TimersManager(TimeManager));
        OnApplicationFocusChanged += Add(new SessionDurationManager(TimeManager, AnalyticsController)).OnFocus;

        // Saves
        Add(new Storage(Platform.DataFolder));
        Add(new LocalStorage(Platform.DataFolder));
        Add(new MetadataStorage(Platform.DataFolder, TimeManager, Platform.Device.UniqueId)).DisownLostSave(Storage);

        // First synchronization
        Add(new SynchronizationWrapper(Client, Storage, MetadataStorage, RemoteConfig));
        while (!await Synchronization.SynchronizeAsync())
        {
            var trouble = MetadataStorage.HasLastWriteFailed ? BundlesLoadingError.DiskStorage : BundlesLoadingError.Network;
            await Bundles.ShowBundlesErrorPopup(trouble, retry: false);
        }
        CrashReporting.SetCustomKey("BackendId", MetadataStorage.userId ?? "");
        Storage.GetOrNew<ClockData>(); // compares the clock with the last run's, and is saved from now on

        // Bundles
        var bundleFiles = new BundleFiles(Platform.PathOf("_bundlesCache"), LocalStorage);
        Add(new BundlesManager(new BundlesLoader(Client, bundleFiles, _cancellation.Token), _cancellation.Token));

        // Player
        Add(new Player(Storage, TimeManager)).OnGemsChanged += SaveAllToStorage;
        AudioManager.InitOnStart(Player.IsBGMusicOn, Player.IsSFXOn);
        Add(new SessionTimeHandler(Player));
        KORBController.SetUserId(Player.UserId);
        CrashReporting.SetUserId(Player.UserId);
        AnalyticsController.UpdateUserProperties(Player);

        // Content
        await new InternetTrafficPopupManager(Player, GameBalance).ShowPopupIfNeeded();
        Add(new ContentStyleController(BundlesManager, Storage));
        await Add(new AppConfigLoader(BundlesManager, StyleController)).InitOnStart();
    }
}
