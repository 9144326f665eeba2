namespace Velvetine;

/// <summary>Fetches the operators' values once per run, and chooses between them and the shipped defaults.</summary>
public sealed class RemoteConfigController(IRemoteConfigService service, IReadOnlyDictionary<string, string>? defaults = null)
{
    const string LogChannel = "Firebase RemoteConfigController";
    const string LastFechedAppVersionKey = "remote_config_controller_app_version";
    const string UsedLocalConfigsPrefsKey = "UsedLocalConfigs";

    static readonly TimeSpan FetchTimeout = TimeSpan.FromSeconds(5);
    static readonly TimeSpan CacheExpiration = TimeSpan.FromHours(6);
    static readonly TimeSpan DebugCacheExpiration = TimeSpan.FromSeconds(10);

    readonly IReadOnlyDictionary<string, string> _defaults = defaults ?? ConfigToolHelper.Defaults;

    /// <summary>For testers: fetched values are stale after seconds, and the installation is identified.</summary>
    public bool IsDebugModeOn { get; init; }

    public string InstallationID { get; private set; } = "";
    public string InstallationToken { get; private set; } = "";

    /// <summary>A tester's notes in the preferences; no section is chosen by them.</summary>
    public IReadOnlySet<string> UsedLocalConfigsKeys { get; private set; } = new HashSet<string>();

    static string AppVersion => Game.Platform.Device.AppVersion;

    TimeSpan UsualExpiration => IsDebugModeOn ? DebugCacheExpiration : CacheExpiration;

    /// <summary>Never fails: without fresh values the game runs on those of the last fetch, or on the shipped ones.</summary>
    public async Task LoadRemoteConfig()
    {
        if (IsDebugModeOn)
            await ActivateDebugSetting();

        FetchStatus status;
        try
        {
            var isNewAppVersion = AppPlayerPrefs.GetString(LastFechedAppVersionKey, "") != AppVersion;
            status = await service.Fetch(isNewAppVersion ? TimeSpan.Zero : UsualExpiration, FetchTimeout);
        }
        catch (Exception e)
        {
            Tessel.LogError($"Error fetching remote config = {e.Message}", LogChannel);
            return;
        }

        if (status == FetchStatus.Success)
            Activate();
        else if (status != FetchStatus.Pending)
            Tessel.LogError(Describe(status), LogChannel);
    }

    /// <summary>A fresh, initialised copy of a key's section; null for a key without a shipped default.</summary>
    public T? GetObject<T>(string key) where T : ConfigBase
    {
        if (!_defaults.TryGetValue(key, out var text))
            return null;

        var shipped = Json.Read<T>(text);
        if (ReadRemote<T>(key) is { } remote && TryAdopt(remote, shipped, key))
            return remote;

        (shipped as IInitializable)?.Initialize();
        return shipped;
    }

    async Task ActivateDebugSetting()
    {
        LoadUsedLocalConfigsFromPrefs();
        try
        {
            InstallationToken = await service.GetInstallationToken() ?? "error";
            InstallationID = await service.GetInstallationId() ?? "error";
        }
        catch (Exception e)
        {
            Log.Warning($"The installation can't be identified ({e.Message}), going on without");
        }
    }

    void LoadUsedLocalConfigsFromPrefs()
    {
        try
        {
            UsedLocalConfigsKeys = Json.Read<HashSet<string>>(AppPlayerPrefs.GetString(UsedLocalConfigsPrefsKey, null) ?? "[]");
        }
        catch (Exception e)
        {
            Tessel.LogError($"Couldn't load UsedLocalConfigs: {e}", LogChannel);
        }
    }

    void Activate()
    {
        try
        {
            service.Activate();
            AppPlayerPrefs.SetString(LastFechedAppVersionKey, AppVersion);
        }
        catch (Exception e)
        {
            Tessel.LogError($"Error activating remote config = {e.Message} ", LogChannel);
        }
    }

    static string Describe(FetchStatus failure) => failure switch
    {
        FetchStatus.Throttled => "Fetch trottled!",
        FetchStatus.Error => "Fetch failed with error!",
        _ => "Fetch failed for unknown reason!",
    };

    T? ReadRemote<T>(string key) where T : ConfigBase
    {
        var text = service.GetValue(key);
        try
        {
            return Json.ReadOrNull<T>(text);
        }
        catch (Exception)
        {
            Tessel.LogError($"Cannot deserialize value of key {key} to type: {typeof(T).Name} json:\n{text}", LogChannel);
            return null;
        }
    }

    static bool TryAdopt<T>(T remote, T shipped, string key) where T : ConfigBase
    {
        try
        {
            if (SectionFaults.In(remote).FirstOrDefault() is { } fault)
                return Reject(shipped, key, $"is invalid: {fault}.");
            if (remote is IValidation validation && !validation.IsValid())
                return Reject(shipped, key, "is invalid.");
            if (remote.version < shipped.version)
                return false;

            (remote as IInitializable)?.Initialize();
            return true;
        }
        catch (Exception e)
        {
            // An operator's slip must not stop every player.
            return Reject(shipped, key, $"is invalid. {e.GetType().Name}: {e.Message}");
        }
    }

    static bool Reject(ConfigBase shipped, string key, string reason)
    {
        Tessel.LogError(
            $"Used local config for <{key}> with type:{shipped.GetType().FullName}, reason: Remote config for {key} {reason}"
            + $"\n value = {Json.Write(shipped, indented: true)}", LogChannel);
        return false;
    }
}
