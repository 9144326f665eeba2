using Velvetine.Studio;

namespace Velvetine;

/// <summary>
/// The studio server inside the game's process, which answers only this game. It starts on a worker, so that the window
/// never waits for it.
/// </summary>
public sealed class OwnServer : IDisposable
{
    public const string FolderName = "studio";

    readonly Task<StudioServer> _start;
    StudioServer? _server;

    public OwnServer(string dataFolder) => _start = Task.Run(() => Start(dataFolder));

    public Task<StudioServer> GetServer() => Work.Track(_start);

    public void Dispose()
    {
        Task.WaitAny(_start); // a window that fails to open may close before the server is up
        _server?.Dispose();
    }

    StudioServer Start(string dataFolder) =>
        _server = StudioServer.Start(new() { DataFolder = dataFolder, IsPrivate = true, Log = Log.Warning });
}
