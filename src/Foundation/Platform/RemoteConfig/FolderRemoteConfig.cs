namespace Velvetine;

/// <summary>
/// The remote configuration of the desktop: the files "remote-config/KEY.json" in the data folder. Reading them costs
/// nothing, so every start sees the newest, whatever the cache may hold.
/// </summary>
public sealed class FolderRemoteConfig(string dataFolder) : IRemoteConfigService
{
    readonly string _folder = Path.Combine(dataFolder, "remote-config");
    Dictionary<string, string> _fetched = [];
    Dictionary<string, string>? _active;

    /// <summary>How the next fetch ends.</summary>
    public FetchStatus Outcome { get; set; }

    public string? InstallationId { get; init; }

    public TimeSpan? LastCacheExpiration { get; private set; }

    string ActivePath => _folder + ".active";

    Dictionary<string, string> Active => _active ??= ReadActive();

    public void Publish(string key, string json)
    {
        Directory.CreateDirectory(_folder);
        File.WriteAllText(Path.Combine(_folder, key + ".json"), json);
    }

    /// <summary>Publishes a section under a version that beats the shipped one.</summary>
    public void Publish(ConfigBase section, string? key = null)
    {
        section.version = new(int.MaxValue, 0, 0);
        Publish(key ?? BalanceConfigAttribute.KeyOf(section.GetType()), Json.Write(section, indented: true));
    }

    public Task<FetchStatus> Fetch(TimeSpan cacheExpiration, TimeSpan timeout)
    {
        LastCacheExpiration = cacheExpiration;
        if (Outcome == FetchStatus.Success)
        {
            _fetched = Directory.CreateDirectory(_folder).EnumerateFiles("*.json")
                .ToDictionary(file => Path.GetFileNameWithoutExtension(file.Name), file => File.ReadAllText(file.FullName));
        }
        return Task.FromResult(Outcome);
    }

    public void Activate()
    {
        _active = _fetched;
        try
        {
            SafeFile.Write(ActivePath, Json.Write(_active));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The remote configuration can't be kept for the next start: {e.Message}");
        }
    }

    public string GetValue(string key) => Active.GetValueOrDefault(key, "");

    public Task<string?> GetInstallationId() => Task.FromResult(InstallationId);

    public Task<string?> GetInstallationToken() => Task.FromResult<string?>(null);

    Dictionary<string, string> ReadActive()
    {
        try
        {
            return File.Exists(ActivePath) ? Json.Read<Dictionary<string, string>>(SafeFile.ReadText(ActivePath)) : [];
        }
        catch (Exception e)
        {
            Log.Warning($"The last remote configuration can't be read ({e.Message}), using the shipped one");
            return [];
        }
    }
}
