namespace Velvetine;

public enum ServerEnvironmentName { dev, test, rc, prod }

/// <summary>The environment to which this build is fixed.</summary>
public static class ServerEnvironment
{
    public const ServerEnvironmentName Name = ServerEnvironmentName.prod;

    public static string GetDisplayName() => "Prod";
}

/// <summary>Where the config servers are, in order of preference, and what to ask them for.</summary>
public sealed record MirevaleNetworkConfiguration(string project, IReadOnlyList<string> baseConfigServerUrls)
{
    public ServerEnvironmentName Environment { get; init; } = ServerEnvironment.Name;

    /// <summary>A server on this machine needs neither a network nor a proxy.</summary>
    public bool IsLocal => baseConfigServerUrls.All(url => new Uri(url).IsLoopback);

    public static async Task<MirevaleNetworkConfiguration> FromSettings()
    {
        var settings = AppSettings.Instance.ConfigServerSettings;
        var url = Game.Platform.OwnServer is { } own ? await own.GetAddress() : Game.Platform.ServerUrl;
        return new(settings.Project, url == null ? settings.BaseConfigServerUrls : [url.TrimEnd('/')]);
    }

    public string GetConfigUrl(string baseUrl) =>
        $"{baseUrl}/{project}/conf/{ProtocolUtils.GetPlatform().ToUpperInvariant()}"
        + $"/{Uri.EscapeDataString(ProtocolUtils.GetVersion())}/{Environment.ToString().ToUpperInvariant()}";
}
