namespace Velvetine;

/// <summary>
/// Reads saved moments, which may have been written while the clock was ahead. Such a moment counts as the one at which
/// the clock was set back, so that its wait runs on. Nothing is overwritten: if it was the clock that was behind, the
/// moment holds again as soon as the clock is right.
/// </summary>
public static class Stamps
{
    /// <summary>The time since something happened.</summary>
    public static TimeSpan Since(DateTime stamp, DateTime now) => now - Settle(stamp, now);

    /// <summary>The time until a period ends: never less than zero, never more than its length.</summary>
    public static TimeSpan Until(DateTime end, DateTime now, TimeSpan length) =>
        (End(end, now, length) - now).GetPositiveOrZero();

    /// <summary>When a period ends that was begun with such a length, or with a shorter one.</summary>
    public static DateTime End(DateTime end, DateTime now, TimeSpan length) =>
        end - now > length ? Settle(end - length, now) + length : end;

    /// <summary>
    /// Once at each start: a period that was begun while the clock was behind goes on from now if the clock is right again.
    /// </summary>
    public static void CatchUp(ref DateTime start, ref DateTime end)
    {
        var lag = Game.Storage.GetOrNew<ClockData>().LagOf(start.ToUniversalTime());
        start += lag;
        end += lag;
    }

    /// <summary>When a day comes that was planned on <paramref name="first"/>, the first day of all.</summary>
    public static DateTime Planned(DateTime day, DateTime first, DateTime now) => day - (first - Settle(first, now).Date);

    /// <summary>When something happened, by the clock as it is now: never later than <paramref name="now"/>.</summary>
    public static DateTime Settle(DateTime stamp, DateTime now)
    {
        if (stamp <= now)
            return stamp;

        // The stamp may be in local time, what is known of the clock is in UTC.
        var utcNow = Game.TimeManager.UtcNow;
        var setBack = Game.Storage.GetOrNew<ClockData>().FindSetBack(utcNow + (stamp - now), utcNow);
        return now - (utcNow - setBack);
    }
}
