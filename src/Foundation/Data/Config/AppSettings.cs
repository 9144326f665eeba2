using Newtonsoft.Json;

namespace Velvetine;

/// <summary>The ids and addresses of the outside services, fixed when the game is built.</summary>
public static class AppSettings
{
    public const string FilePath = "Settings/AppSettingsVN";

    static readonly Lazy<AppSettingsVO> Loaded = new(Load, LazyThreadSafetyMode.PublicationOnly);

    public static AppSettingsVO Instance => Loaded.Value;

    static AppSettingsVO Load() => Resources.Exists(FilePath + ".json")
        ? Resources.Load<AppSettingsVO>(FilePath)
        : throw new FileNotFoundException($"Can't load app settings on path {FilePath}");
}

/// <summary>The content of the settings file. Of values that differ by platform the game reads Android's.</summary>
public sealed record AppSettingsVO(
    KorbSettingsVO KorbSettings,
    IronSourceSettings IronSourceSettings,
    TapjoySettings TapjoySetting,
    AppExternalSettings ExternalsSettings,
    DidomiTcfCreds DidomiTcfCreds,
    ConfigServerSettings ConfigServerSettings);

/// <summary>The publisher's services kit.</summary>
public sealed record KorbSettingsVO(
    string FacebookAppId,
    AppsflyerSettings AppsflyerSettings,
    [property: JsonProperty("androidCreds")] KorbCreds KorbCreds,
    string GooglePlayGamesClientId)
{
    public int BankVersionAtFirstRun { get; init; } = 1;
    public KorbPlatformAndroid KorbPlatformAndroid { get; init; } = KorbPlatformAndroid.Android;
    public bool AndroidDeferredPushStart { get; init; } = true;
}

public enum KorbPlatformAndroid { Amazon, Android, Huawei, Samsung, FacebookCloud, RStore, Onestore }

/// <summary>What identifies the game to the publisher's kit.</summary>
public sealed class KorbCreds
{
    public int AppServiceIdInt { get; init; }
    public string AppSecret { get; init; } = "";
    public bool CrashReportEnabled { get; init; } = true;

    public string AppServiceId => $"{AppServiceIdInt}";
}

/// <summary>The attribution service.</summary>
public sealed class AppsflyerSettings
{
    public string DevKey { get; init; } = "";
    public bool ForwardMetrics { get; init; } = true;
    public int WaitForTcf { get; init; } = 60;
    public string AppInviteOneLinkID { get; init; } = "";
}

/// <summary>The advert mediation.</summary>
public sealed record IronSourceSettings(
    [property: JsonProperty("appKeyAndroid")] string AppKey,
    [property: JsonProperty("interstitialAdUnitIdAndroid")] string InterstitialAdUnitId);

/// <summary>The offerwall.</summary>
public sealed record TapjoySettings(
    [property: JsonProperty("sdkKeyAndroid")] string SdkKey,
    [property: JsonProperty("currencyIdAndroid")] string CurrencyId);

/// <summary>The game's page in the platform's store, which is filled in by <see cref="Client.FillInAddress"/>.</summary>
public sealed record AppExternalSettings([property: JsonProperty("androidPlayMarketLink")] string AppStoreLink);

/// <summary>The consent service.</summary>
public sealed record DidomiTcfCreds(string APIKey, string NoticeId);

/// <summary>Where to look the game's servers up. Without an address the game runs the studio server itself.</summary>
public sealed record ConfigServerSettings(string Project, string[] BaseConfigServerUrls);
