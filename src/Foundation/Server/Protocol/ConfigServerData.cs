using Newtonsoft.Json;

namespace Velvetine;

/// <summary>The config server's answer: where the services are, and what time it is.</summary>
public sealed class ConfigServerData
{
    public string? bundleApiServer;
    public string? bundleCloudRoot;
    public string? bundleCloudRootAlt;
    public string? promoApiServer;
    public string? syncApiServer;
    public string? broApiServer;
    public string? testerLogServer;
    public string? pmtApiServer;

    /// <summary>Where players find the studio's web pages. A server that doesn't say has them beside the payments.</summary>
    public string? webPagesServer;

    public int syncApiServerPeriodSec = 10;

    /// <summary>The server's clock in Unix milliseconds.</summary>
    public long timestamp;

    public ConfigServerUserMessage? messageToClient;
    public string? countryCode;

    /// <summary>The time-out of a download from the main content network.</summary>
    public int switchAltTimeoutSec = 20;

    [JsonIgnore]
    public bool hasUserMessage => messageToClient is { type.Length: > 0, message.Length: > 0 };

    public string? GetEndpointURL(Endpoint endpoint) => endpoint switch
    {
        Endpoint.Broadcasts => broApiServer,
        Endpoint.Bundles => bundleApiServer,
        Endpoint.Promocodes => promoApiServer,
        Endpoint.Synchronization => syncApiServer,
        Endpoint.TesterLogs => testerLogServer,
        Endpoint.Payments => pmtApiServer,
        _ => throw new ArgumentException("Unknown endpoint"),
    };

    public override string ToString() => Json.Write(this, indented: true);
}

public sealed class ConfigServerUserMessage
{
    public string? type;
    public string? message;
}
