namespace Velvetine;

/// <summary>Lets a manager that is built early hear of one that is built later.</summary>
public sealed partial class ServiceInitializeAnnouncer
{
    readonly Dictionary<Type, Delegate?> _listeners = [];

    public void AddEventListener<T>(Action<T> listener) => _listeners[typeof(T)] = ListenersOf<T>() + listener;

    public void NotifyOnInitialize<T>(T service) => ListenersOf<T>().RaiseGuarded(service);

    Action<T>? ListenersOf<T>() => (Action<T>?)_listeners.GetValueOrDefault(typeof(T));
}
