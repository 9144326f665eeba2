namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public sealed partial class ServiceInitializeAnnouncer
{
    public void RemoveEventListener<T>(Action<T> listener) => _listeners[typeof(T)] = ListenersOf<T>() - listener;
}
