using Velvetine.Studio;

namespace Velvetine;

/// <summary>The studio server inside the game's process. It starts on a worker, so that the window never waits for it.</summary>
public sealed class OwnServer : IDisposable
{
    public const string FolderName = "studio";

    readonly Task<string> _address;
    StudioServer? _server;

    public OwnServer(string dataFolder) => _address = Task.Run(() => Start(dataFolder));

    public Task<string> GetAddress() => Work.Track(_address);

    public void Dispose()
    {
        Task.WaitAny(_address); // a window that fails to open may close before the server is up
        _server?.Dispose();
    }

    string Start(string dataFolder)
    {
        _server = StudioServer.Start(new() { DataFolder = dataFolder, Log = Log.Warning });
        return _server.Address;
    }
}
