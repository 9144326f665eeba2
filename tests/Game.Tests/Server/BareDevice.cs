using Velvetine.Studio;

namespace Velvetine.Tests;

/// <summary>A clock, a data folder and the studio server, with no game on top: for what lies below the hub.</summary>
sealed class BareDevice : IDisposable
{
    readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("velvetine-");
    readonly HeadlessHost _host = new();
    readonly StudioServer _server;
    readonly List<Client> _clients = [];

    public BareDevice()
    {
        Game.Platform = new(_folder.FullName);
        _server = StudioServer.Start(new() { WithSwitches = true, Clock = () => Time.DeviceUtcNow });
        _host.ExcusedWork = () => Server.DelayedReplies;
    }

    public StudioSwitches Server => _server.Switches;
    public string Address => _server.Address;

    public Client NewClient(params string[] configServers)
    {
        _clients.Add(new(new("velvetine", configServers is [] ? [Address] : configServers)));
        return _clients[^1];
    }

    public List<LoggedRequest> Requests(string path) => [.. Server.Requests.Where(request => request.Path.Contains(path))];

    public void Run(double seconds) => _host.Run(seconds);

    public T Await<T>(Task<T> task)
    {
        for (var end = Time.Real + 600; !task.IsCompleted; Run(0.25))
            Assert.That(Time.Real, Is.LessThan(end), "The task never ends");
        return task.GetAwaiter().GetResult();
    }

    public NetworkException AwaitFailure<T>(Task<T> task) => Assert.Throws<NetworkException>(() => Await(task))!;

    public void Dispose()
    {
        _clients.ForEach(client => client.Dispose());
        _host.Dispose();
        _server.Dispose();
        _folder.Delete(recursive: true);
    }
}
