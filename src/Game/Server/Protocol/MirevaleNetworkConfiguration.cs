namespace Velvetine;

public enum ServerEnvironmentName { dev, test, rc, prod }

/// <summary>Where the config servers are, in order of preference, and what to ask them for.</summary>
public sealed record MirevaleNetworkConfiguration(string project, IReadOnlyList<string> baseConfigServerUrls)
{
    public ServerEnvironmentName Environment { get; init; } = ServerEnvironmentName.prod;

    /// <summary>A server on this machine needs neither a network nor a proxy.</summary>
    public bool IsLocal => baseConfigServerUrls.All(url => new Uri(url).IsLoopback);

    public static MirevaleNetworkConfiguration FromSettings()
    {
        var settings = AppSettings.Instance.ConfigServerSettings;
        return new(settings.Project, Game.Platform.ServerUrl is { } url ? [url.TrimEnd('/')] : settings.BaseConfigServerUrls);
    }

    public string GetConfigUrl(string baseUrl) =>
        $"{baseUrl}/{project}/conf/{ProtocolUtils.GetPlatform().ToUpperInvariant()}"
        + $"/{Uri.EscapeDataString(ProtocolUtils.GetVersion())}/{Environment.ToString().ToUpperInvariant()}";
}
