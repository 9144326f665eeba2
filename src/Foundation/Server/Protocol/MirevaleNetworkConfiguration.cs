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

    /// <summary>Of the server inside the game. Not public, so that a printed configuration doesn't show it.</summary>
    internal string? Secret { get; init; }

    /// <summary>A server on this machine needs neither a network nor a proxy.</summary>
    public bool IsLocal => baseConfigServerUrls.All(url => new Uri(url).IsLoopback);

    public static async Task<MirevaleNetworkConfiguration> FromSettings()
    {
        var settings = AppSettings.Instance.ConfigServerSettings;
        if (Game.Platform.OwnServer is { } own)
        {
            var server = await own.GetServer();
            return new(settings.Project, [server.Address]) { Secret = server.Secret };
        }
        return new(settings.Project, Game.Platform.ServerUrl is { } url ? [url.TrimEnd('/')] : settings.BaseConfigServerUrls);
    }

    public string GetConfigUrl(string baseUrl) =>
        $"{baseUrl}/{project}/conf/{ProtocolUtils.GetPlatform().ToUpperInvariant()}"
        + $"/{Uri.EscapeDataString(ProtocolUtils.GetVersion())}/{Environment.ToString().ToUpperInvariant()}";
}
