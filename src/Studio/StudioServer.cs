using System.Net;
using System.Net.Sockets;
using Microsoft.AspNetCore.Server.Kestrel.Core;
using Microsoft.AspNetCore.Server.Kestrel.Transport.Sockets;
using Microsoft.Extensions.Logging.Abstractions;
using Microsoft.Extensions.Options;

namespace Velvetine.Studio;

/// <summary>The studio's services on the loopback address: configuration, player states, bundles and payments.</summary>
public sealed class StudioServer : IDisposable
{
    readonly Socket _socket = new(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);
    readonly StudioSwitches? _switches;
    readonly Doorkeeper _door;
    readonly Task<IDisposable> _running;

    StudioServer(StudioOptions options)
    {
        _socket.Bind(new IPEndPoint(IPAddress.Loopback, options.Port));
        _socket.Listen();
        Address = $"http://{_socket.LocalEndPoint}";
        _door = new(Address, options.IsPrivate);

        var services = new Lazy<StudioServices>(() => new(options));
        _switches = options.WithSwitches ? new(services) : null;
        _running = Task.Run(() => Serve(services, options.Log));
        Task.Run(() => services.Value.Bundles.Catalog);
    }

    /// <summary>The base address for the game's configuration lookup, without a closing slash.</summary>
    public string Address { get; }

    /// <summary>A private server is made a new one at each start, and wants it as the bearer token of every request.</summary>
    public string? Secret => _door.Secret;

    public StudioSwitches Switches => _switches ?? throw new InvalidOperationException("The server was started without switches");

    /// <summary>Returns at once. The port is open from now on; early requests wait there while the rest starts.</summary>
    /// <exception cref="SocketException">The port is taken.</exception>
    public static StudioServer Start(StudioOptions options) => new(options);

    public void Dispose()
    {
        _running.GetAwaiter().GetResult().Dispose();
        _socket.Dispose();
    }

    // Kestrel without a host around it: a host would take over the game's signals, and triple the time to start.
    async Task<IDisposable> Serve(Lazy<StudioServices> services, Action<string> log)
    {
        var options = new KestrelServerOptions { Limits = { MaxRequestBodySize = 0 } }; // until the request has been let in
        options.Listen(_socket.LocalEndPoint!, listen => listen.Use(serve => caller => _door.Step.Receive(caller, serve)));
        var transport = new SocketTransportFactory(
            Options.Create(new SocketTransportOptions { CreateBoundListenSocket = _ => _socket, IOQueueCount = 0 }),
            NullLoggerFactory.Instance);

        var kestrel = new KestrelServer(Options.Create(options), transport, NullLoggerFactory.Instance);
        await kestrel.StartAsync(new HttpFront(Address, _door, services, _switches, log), CancellationToken.None);
        return kestrel;
    }
}
