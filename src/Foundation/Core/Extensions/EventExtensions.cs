namespace Velvetine;

/// <summary>Raises events so that a failing listener is logged, and costs neither the other listeners nor the caller.</summary>
public static class EventExtensions
{
    /// <summary>A listener that passes on only the events whose argument fits.</summary>
    public static Action<T> When<T>(this Action listener, Func<T, bool> fits) => argument =>
    {
        if (fits(argument))
            listener();
    };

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

    public static void RaiseGuarded<T1, T2>(this Action<T1, T2>? listeners, T1 first, T2 second)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            Log.Guard(() => listener(first, second));
    }

    public static void RaiseGuarded<T1, T2, T3>(this Action<T1, T2, T3>? listeners, T1 first, T2 second, T3 third)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            Log.Guard(() => listener(first, second, third));
    }
}
