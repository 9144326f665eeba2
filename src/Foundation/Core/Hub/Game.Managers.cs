namespace Velvetine;

// What the hub publishes of the foundation. The features' managers stand in FeatureManagers.
public abstract partial class Game
{
    // Platform
    public static ILinks Links => Platform.Links;
    public static IShareSheet ShareSheet => Platform.ShareSheet;
    public static IAnalyticsService CrashReporting => Platform.Analytics;

    // Core
    public static GameStateHandler GameStateHandler => Get<GameStateHandler>();
    public static ServiceInitializeAnnouncer ServiceInitializeAnnouncer => Get<ServiceInitializeAnnouncer>();
    public static TimeManager TimeManager => Get<TimeManager>();
    public static TimersManager TimersManager => Get<TimersManager>();
    public static AudioManager AudioManager => Get<AudioManager>();
    public static StartGameVideoController VideoController => Get<StartGameVideoController>();
    public static SessionTimeHandler SessionTimeHandler => Get<SessionTimeHandler>();
    public static InactivityTracker InactivityTracker => Get<InactivityTracker>();
    public static FacebookController FbController => Get<FacebookController>();
    public static KORBController KORBController => Platform.KORBController;
    public static DidomiController DidomiController => Get<DidomiController>();

    // Data
    public static RemoteConfigController RemoteConfig => Get<RemoteConfigController>();
    public static GameBalance GameBalance => Get<GameBalance>();
    public static Storage Storage => Get<Storage>();
    public static LocalStorage LocalStorage => Get<LocalStorage>();
    public static MetadataStorage MetadataStorage => Get<MetadataStorage>();
    public static Player Player => Get<Player>();
    public static LocalizationManager LocalizationManager => Get<LocalizationManager>();
    public static AnalyticsController AnalyticsController => Get<AnalyticsController>();
    public static TimeMarkerManager TimeMarkerManager => Get<TimeMarkerManager>();

    // Server
    public static Client Client => Get<Client>();
    public static InternetConnectionCheckManager Connection => Get<InternetConnectionCheckManager>();
    public static SynchronizationWrapper Synchronization => Get<SynchronizationWrapper>();

    // Content
    public static BundlesManager BundlesManager => Get<BundlesManager>();
    public static ContentStyleController StyleController => Get<ContentStyleController>();

    // Interface
    public static UILayers UILayers => Get<UILayers>();
    public static BlurredSpritesManager BlurredSpritesManager => Get<BlurredSpritesManager>();
    public static UiBlocker UIBlocker => Get<UiBlocker>();
    public static ScreenManager ScreenManager => Get<ScreenManager>();
}
