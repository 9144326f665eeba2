namespace Velvetine;

/// <summary>
/// What a phone would bring, and all else that outlives a reload. One for each process; a test makes its own.
/// The game knows each service by its interface only: the classes stand here for their switches.
/// </summary>
public sealed class PlatformServices
{
    /// <summary>The platform whose prices, goods and content apply here.</summary>
    public const TargetPlatform Target = TargetPlatform.Android;

    public PlatformServices(string dataFolder)
    {
        DataFolder = Directory.CreateDirectory(dataFolder).FullName;
        Device = Device.FromFile(PathOf("device-id"));
        Preferences = new(PathOf("preferences.json"));
        RemoteConfig = new(DataFolder) { InstallationId = Device.UniqueId };
        Analytics = new(PathOf("analytics.log"));
        PrivacyAgreement = new(Preferences);
        ConsentService = new(Preferences);
        Notifications = new(Preferences);
        ShareSheet = new(PathOf("shared.jpg"));
        Store = new(PathOf("store-orders.json"));
        Offerwall = new(PathOf("offerwall.json"));
        SocialAppEvents = new(Analytics);
        PublisherKit = new(Analytics);
        KORBController = new(PublisherKit);
    }

    /// <summary>Where saves, preferences, cached content and logs lie.</summary>
    public string DataFolder { get; }

    /// <summary>The config server to ask in place of those in the settings.</summary>
    public string? ServerUrl { get; set; }

    /// <summary>Set when neither the settings nor the command line name a server.</summary>
    public OwnServer? OwnServer { get; set; }

    public DebugSwitches Debug { get; set; }
    public Device Device { get; set; }
    public PreferenceStore Preferences { get; }
    public FolderRemoteConfig RemoteConfig { get; }
    public AnalyticsFile Analytics { get; }
    public DesktopSignIn GoogleSignIn { get; } = new(SsaSNType.G);
    public DesktopSignIn FacebookSignIn { get; } = new(SsaSNType.F);
    public DesktopPrivacyAgreement PrivacyAgreement { get; }
    public DesktopConsentService ConsentService { get; }
    public DidomiController? DidomiController { get; set; }
    public DesktopNotifications Notifications { get; }
    public DesktopShareSheet ShareSheet { get; }
    public DesktopStore Store { get; }
    public DesktopAdMediation Adverts { get; } = new();
    public DesktopOfferwall Offerwall { get; }
    public DesktopSocialAppEvents SocialAppEvents { get; }
    public DesktopPublisherKit PublisherKit { get; }
    public KORBController KORBController { get; }
    public DesktopLinks Links { get; } = new();

    public string PathOf(string name) => Path.Combine(DataFolder, name);
}
