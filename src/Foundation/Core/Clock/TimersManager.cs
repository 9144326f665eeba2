namespace Velvetine;

/// <summary>Named end times that screens share. They are not saved.</summary>
public sealed class TimersManager(ITimeManager clock)
{
    readonly Dictionary<string, DateTime> _timers = [];

    public void AddTimer(string id, DateTime endDateUtc) => _timers[id] = endDateUtc;

    /// <summary>True while the timer runs. An expired timer is forgotten.</summary>
    public bool TryGetTimer(string id, out DateTime endDateUtc)
    {
        if (_timers.TryGetValue(id, out endDateUtc) && endDateUtc > clock.UtcNow)
            return true;
        _timers.Remove(id);
        return false;
    }
}
