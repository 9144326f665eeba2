using Microsoft.AspNetCore.Connections;

namespace Velvetine.Studio;

/// <summary>
/// Every program on this machine may connect, and must not keep the game out by merely standing there. So whoever has yet
/// to be let in makes room for the next one, once there are too many.
/// </summary>
sealed class Doorstep
{
    const int Room = 100;

    readonly OrderedDictionary<string, ConnectionContext> _waiting = [];

    /// <summary>Serves one connection until it ends.</summary>
    public async Task Receive(ConnectionContext caller, ConnectionDelegate serve)
    {
        MakeRoom()?.Abort();
        lock (_waiting)
            _waiting.Add(caller.ConnectionId, caller);
        try
        {
            await serve(caller);
        }
        finally
        {
            LetIn(caller.ConnectionId);
        }
    }

    public void LetIn(string connectionId)
    {
        lock (_waiting)
            _waiting.Remove(connectionId);
    }

    /// <summary>The one that has waited longest, if it has to go.</summary>
    ConnectionContext? MakeRoom()
    {
        lock (_waiting)
        {
            if (_waiting.Count < Room)
                return null;
            var (id, first) = _waiting.GetAt(0);
            _waiting.Remove(id);
            return first;
        }
    }
}
