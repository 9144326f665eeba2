namespace Velvetine;

/// <summary>
/// Reads saved moments that may have been written while the clock was ahead. Both calls correct the saved field, so
/// that its wait runs from now on instead of standing still until the calendar has caught up.
/// </summary>
public static class Stamps
{
    /// <summary>The time since something happened. A stamp in the future counts as now.</summary>
    public static TimeSpan Since(ref DateTime stamp, DateTime now)
    {
        if (stamp > now)
            stamp = now;
        return now - stamp;
    }

    /// <summary>The time until a wait ends: never less than zero, never more than was asked for.</summary>
    public static TimeSpan Until(ref DateTime end, DateTime now, TimeSpan longest)
    {
        if (end - now > longest)
            end = now + longest;
        return (end - now).GetPositiveOrZero();
    }
}
