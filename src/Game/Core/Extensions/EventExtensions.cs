namespace Velvetine;

/// <summary>Raises events so that a failing listener is logged, and costs neither the other listeners nor the caller.</summary>
public static class EventExtensions
{
    public static void RaiseGuarded(this Action? listeners)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            Log.Guard(listener);
    }

    public static void RaiseGuarded<T>(this Action<T>? listeners, T argument)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            Log.Guard(() => listener(argument));
    }
}
