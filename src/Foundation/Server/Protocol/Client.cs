using Newtonsoft.Json;

namespace Velvetine;

/// <summary>The game's one way to the backend and its content networks. Failures are <see cref="NetworkException"/>s.</summary>
public sealed class Client : INetworkClient, IDisposable
{
    /// <summary>How long a player is kept waiting for the server.</summary>
    public const float PatienceSeconds = 15;

    const float ConnectTimeoutSeconds = 20;
    const int MaxTries = 5;
    const float RetryDelaySeconds = 3;
    const int AltCdnModeErrorsDelta = 3;

    readonly HttpTransport _transport;
    readonly ConfigServerLookup _lookup;
    int _defaultCdnErrors;
    int _altCdnErrors;

    public Client(MirevaleNetworkConfiguration configuration)
    {
        Configuration = configuration;
        _transport = new(configuration, ConnectTimeoutSeconds);
        _lookup = new(configuration, GetStringAsync);
    }

    public MirevaleNetworkConfiguration Configuration { get; }

    public Task<ConfigServerData> GetConfigServerData() => _lookup.GetConfig();

    public string GetPingUrl() => _lookup.GetPingUrl();

    /// <summary>
    /// An address in the settings may hold {server}, where the studio's web pages are, {language}, which the player reads,
    /// and {player}, the player's id.
    /// </summary>
    public string FillInAddress(string? address) => (address ?? "")
        .Replace("{server}", _lookup.Found?.webPagesServer ?? _lookup.Found?.pmtApiServer)
        .Replace("{language}", Game.LocalizationManager.CurrentLanguageCode.ToLowerInvariant())
        .Replace("{player}", Uri.EscapeDataString(Game.MetadataStorage.userId ?? ""));

    /// <summary>Only time-outs are tried again: a refusal would be the same three seconds later.</summary>
    public async Task<T> SendRequest<T>(Endpoint endpoint, string method, RequestForm form) where T : class
    {
        var url = $"{(await GetConfigServerData()).GetEndpointURL(endpoint)}/{method}";
        var reply = await (form.IsPlayerWaiting ? _transport.Post(url, form, PatienceSeconds) : PostRepeating(url, form));
        if (reply.Outcome != HttpOutcome.Finished)
            throw new NetworkException("No internet");
        if (!reply.IsSuccess)
            throw new NetworkException(reply.Text, ReadErrorCode(reply.Text));
        return ReadReply<T>(reply.Text, method);
    }

    public async Task<string> GetStringAsync(string url) => await _transport.Get(url) switch
    {
        { IsSuccess: true } reply => reply.Text,
        { Outcome: HttpOutcome.Finished } reply => throw new NetworkException(reply.Reason, $"{reply.Status}"),
        _ => throw new NetworkException(null),
    };

    /// <summary>One try, on the alternative network while the main one has failed clearly more often.</summary>
    public async Task<byte[]> DownloadBundle(string urlSuffix)
    {
        var config = await GetConfigServerData();
        var path = $"/{ProtocolUtils.GetPlatform()}/{urlSuffix}";
        var useAlternative = _defaultCdnErrors - _altCdnErrors >= AltCdnModeErrorsDelta;
        var reply = useAlternative
            ? await _transport.Get(config.bundleCloudRootAlt + path)
            : await _transport.Get(config.bundleCloudRoot + path, config.switchAltTimeoutSec);
        if (reply.IsSuccess)
            return reply.Body;

        if (useAlternative)
            _altCdnErrors++;
        else
            _defaultCdnErrors++;
        throw new NetworkException(reply.DescribeFailure());
    }

    public void Dispose() => _transport.Dispose();

    async Task<HttpReply> PostRepeating(string url, RequestForm form)
    {
        var reply = await _transport.Post(url, form);
        for (var tries = 1; tries < MaxTries && reply.IsTimeout; tries++)
        {
            await Time.Delay(RetryDelaySeconds, _transport.Life);
            reply = await _transport.Post(url, form);
        }
        return reply;
    }

    static T ReadReply<T>(string text, string method) where T : class
    {
        try
        {
            return Json.ReadOrNull<T>(text)
                ?? throw new NetworkException("No result for request, but no specific exception was raised for some reason");
        }
        catch (JsonException)
        {
            // The reader's message quotes the reply, which may hold a token.
            throw new NetworkException($"The reply to {method} is no {typeof(T).Name}");
        }
    }

    static string? ReadErrorCode(string text)
    {
        try
        {
            return Json.ReadOrNull<ErrorResponseParameters>(text)?.code;
        }
        catch (JsonException)
        {
            return null; // a proxy's error page, for example
        }
    }

    sealed record ErrorResponseParameters(string? code, string? substatus);
}
