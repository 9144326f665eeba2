using System.Diagnostics;
using System.Runtime;

namespace Velvetine;

/// <summary>What the process holds around the game: data folder, log file, platform and, at need, a server.</summary>
public sealed class Launch : IDisposable
{
    // A slow computer takes seconds to close a game, or to start one as far as its Summons.
    static readonly TimeSpan LongestWait = TimeSpan.FromSeconds(10);

    readonly DisposablesContainer _held = new();

    /// <exception cref="LaunchException">The data folder can't be had.</exception>
    public Launch(LaunchOptions options)
    {
        _held.Register(DataFolderLock.Take(options.DataFolder));
        WarmUp(options.DataFolder);
        OpenFiles(options);
        Log.Info($"Velvetine {ApplicationVersion.Label} on {Game.Platform.Device.OperatingSystem}");

        if (options.Seed is { } seed)
            Rng.Seed(seed);
        if (options.ServerUrl == null && AppSettings.Instance.ConfigServerSettings.BaseConfigServerUrls is [])
            Game.Platform.OwnServer = _held.Register(new OwnServer(Game.Platform.PathOf(OwnServer.FolderName)));
    }

    /// <summary>
    /// Null if the game that uses the data folder has come to the front. One that is closing, or has only just been started, is
    /// waited for.
    /// </summary>
    /// <exception cref="LaunchException">The data folder can't be had.</exception>
    public static Launch? StartOrSummon(LaunchOptions options)
    {
        var start = Stopwatch.GetTimestamp();
        while (true)
        {
            try
            {
                return new Launch(options);
            }
            catch (FolderInUseException) when (Summons.Send(options.DataFolder))
            {
                return null;
            }
            catch (FolderInUseException) when (Stopwatch.GetElapsedTime(start) < LongestWait) { }
        }
    }

    public static Window OpenWindow() => new("Velvetine", Resources.PathOf("icon.png"));

    public void Dispose() => _held.Dispose(reverseOrder: true);

    void OpenFiles(LaunchOptions options)
    {
        try
        {
            _held.Register(new LogFile(Path.Combine(options.DataFolder, "game.log")));
            Game.Platform = new(options.DataFolder) { ServerUrl = options.ServerUrl, Adverts = { Mode = options.Adverts } };
            Game.Platform.Debug = options.Debug;
            _held.Register(Game.Platform.Links);
            Signposts.Clear();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Dispose();
            throw DataFolderLock.Unusable(options.DataFolder, e);
        }
    }

    /// <summary>While the window opens, other cores read texts and settings, and compile what the last start had to.</summary>
    static void WarmUp(string dataFolder)
    {
        ProfileOptimization.SetProfileRoot(dataFolder);
        ProfileOptimization.StartProfile("start-up.profile");
        Task.Run(() => LocalizationData.BuiltIn);
        Task.Run(() => ConfigToolHelper.Defaults);
    }
}
