namespace Velvetine;

/// <summary>
/// What was used up on the days around the present one. A day to which the clock returns goes on as it was left, so that
/// each calendar day pays once, in whatever order the clock visits them.
/// </summary>
public class DayLog<T> : Dictionary<int, T> where T : new()
{
    const int DaysKept = 8;

    /// <summary>Leaves <paramref name="day"/> for <paramref name="today"/>. False if that is the same day.</summary>
    /// <param name="today">Of UTC or of the player's own calendar, but always of the same one.</param>
    /// <param name="day">Any moment of the day that was left.</param>
    /// <param name="used">What was used up on the one, and then what has been on the other.</param>
    public bool TurnTo(DateTime today, ref DateTime day, ref T used)
    {
        var (from, to) = (NumberOf(day, today.Kind), NumberOf(today, today.Kind));
        if (from == to)
            return false;

        // A day that was skipped has nothing of its own to give.
        this[from] = used;
        used = Remove(to, out var known) ? known : from < to ? new() : Json.Read<T>(Json.Write(used));
        if (Count > DaysKept)
            Remove(Keys.Min());

        day = DateTime.SpecifyKind(today.Date, DateTimeKind.Unspecified);
        return true;
    }

    protected static int NumberOf(DateTime moment, DateTimeKind calendar) => DateOnly.FromDateTime(
        moment.Kind == DateTimeKind.Utc && calendar != DateTimeKind.Utc ? moment.ToLocalTime() : moment).DayNumber;
}

/// <summary>The days that have paid something that comes once a day.</summary>
public sealed class PaidDays : DayLog<bool>
{
    public bool Includes(DateTime today, ref DateTime last)
    {
        var number = NumberOf(today, today.Kind);
        var hasPaid = NumberOf(last, today.Kind) >= number || ContainsKey(number);
        if (hasPaid)
            TurnTo(today, ref last, ref hasPaid);
        return hasPaid;
    }

    public bool TryAdd(DateTime today, ref DateTime last)
    {
        if (Includes(today, ref last))
            return false;

        var hasPaid = true;
        return TurnTo(today, ref last, ref hasPaid);
    }
}
