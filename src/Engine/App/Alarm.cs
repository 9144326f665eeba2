namespace Velvetine.Engine;

/// <summary>A timed call that can be called off.</summary>
public sealed class Alarm
{
    Action? _action;

    internal Alarm(Action action, double? interval) => (_action, Interval) = (action, interval);

    public bool IsPending => _action != null;

    internal double? Interval { get; }

    internal double Due { get; set; }

    public void Cancel() => _action = null;

    internal void Ring()
    {
        var action = _action;
        if (Interval is null)
            _action = null;
        Log.Guard(action);
    }
}
