/*
 * Finds the backend's addresses by racing the configured config servers and sharing the winning
 * answer. GetConfig holds the one lookup task, AskAll takes answers as they arrive, and
 * TryGetConfig turns one server's failure into a null result so that the others still count. A win
 * also fills Found and the base address that GetPingUrl uses.
 */
namespace Velvetine;

/// <summary>Asks all config servers at once and keeps the first good answer for the run.</summary>
public sealed class ConfigServerLookup(MirevaleNetworkConfiguration configuration, Func<string, Task<string>> getString)
{
    Task<ConfigServerData>? _lookup;
    string? _lastReachedConfigServer;

    /// <summary>Null until a server has answered.</summary>
    public ConfigServerData? Found { get; private set; }

    /// <summary>
    /// Until a server has won, the ping goes to the first one configured.
    /// </summary>
    public string GetPingUrl() =>
        $"{_lastReachedConfigServer ?? configuration.baseConfigServerUrls[0]}/{configuration.project}/ping";

    /// <summary>Callers share a lookup in flight; after a failed one the next caller starts anew.</summary>
    public Task<ConfigServerData> GetConfig() =>
        _lookup is { IsFaulted: false, IsCanceled: false } ? _lookup : _lookup = AskAll();

    async Task<ConfigServerData> AskAll()
    {
        // ToList starts every request now; a lazy sequence would start them anew on each
        // enumeration.
        var pending = configuration.baseConfigServerUrls.Select(TryGetConfig).ToList();
        while (pending.Count > 0)
        {
            var answered = await Task.WhenAny(pending);
            if (await answered is (var baseUrl, { } data))
            {
                _lastReachedConfigServer = baseUrl;
                return Found = data;
            }
            // Without this, WhenAny would return the same finished task again and the loop would
            // never end.
            pending.Remove(answered);
        }
        throw new NetworkException("Couldn't load config from all available uris");
    }

    async Task<(string BaseUrl, ConfigServerData? Data)> TryGetConfig(string baseUrl)
    {
        var url = configuration.GetConfigUrl(baseUrl);
        try
        {
            var data = Json.Read<ConfigServerData>(await getString(url));
            // An answer without this address counts as a failure, so it can't win the race.
            return data.syncApiServer.IsNullOrEmpty()
                ? throw new InvalidDataException("The record names no synchronization server")
                : (baseUrl, data);
        }
        catch (Exception e) when (e is not OperationCanceledException)
        {
            Log.Warning($"Caught exception while trying to get server config from url {url}\n{e.Message}");
            return (baseUrl, null);
        }
    }
}
