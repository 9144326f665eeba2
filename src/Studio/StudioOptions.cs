namespace Velvetine.Studio;

/// <summary>How a <see cref="StudioServer"/> is started.</summary>
public sealed record StudioOptions
{
    /// <summary>0 takes a free one.</summary>
    public int Port { get; init; }

    /// <summary>Where profiles are kept; without it they last as long as the server.</summary>
    public string? DataFolder { get; init; }

    /// <summary>Answers only programs that know <see cref="StudioServer.Secret"/>.</summary>
    public bool IsPrivate { get; init; }

    /// <summary>Later folders lie over earlier ones, file by file.</summary>
    public IReadOnlyList<string> ContentFolders { get; init; } = [ContentCatalog.ShippedFolder];

    /// <summary>Called from any thread.</summary>
    public Func<DateTimeOffset> Clock { get; init; } = () => DateTimeOffset.UtcNow;

    /// <summary>Offers <see cref="StudioServer.Switches"/>, also over HTTP. Never for players.</summary>
    public bool WithSwitches { get; init; }

    /// <summary>Hears of mistakes in the content and of the server's own failures, from any thread.</summary>
    public Action<string> Log { get; init; } = Console.Error.WriteLine;
}
