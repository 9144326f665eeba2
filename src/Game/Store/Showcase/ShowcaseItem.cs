namespace Velvetine;

/// <summary>A feature with something to count down to.</summary>
public interface ITimerHandler
{
    /// <summary>Zero or negative when there is nothing to time.</summary>
    TimeSpan GetTimer();
}

/// <summary>A feature that adds to the number on its tab of the showcase.</summary>
public interface IGetUpdaterForShowcase
{
    /// <summary>How many things wait for the player on its plate.</summary>
    int GetUpdater();
}

/// <summary>A feature's place in the showcase.</summary>
/// <param name="FindPlate">
/// Gives what makes its plate, and null while it has none: without a price, for instance. A plate on show leaves by itself then.
/// </param>
public sealed record ShowcaseItem(string Name, Func<Func<Node>?> FindPlate)
{
    /// <summary>Counts on the showcase's icon, and puts the plate that ends soonest on top.</summary>
    public ITimerHandler? Timer { get; init; }

    /// <summary>For a timer that only renews something: the plate stays below those that end.</summary>
    public bool KeepsItsPlace { get; init; }

    /// <summary>Gives the plate its place instead of <see cref="Timer"/>, where that also counts short waits.</summary>
    public Func<TimeSpan>? EndsIn { get; init; }

    public IGetUpdaterForShowcase? Updater { get; init; }

    public bool HasPlate => FindPlate() != null;

    /// <summary>A plate for as long as a live event runs and <paramref name="condition"/> holds.</summary>
    public static ShowcaseItem ForEvent(string name, string eventId, Func<Node> createPlate, Func<bool>? condition = null) =>
        new(name, () => Game.EventManager.IsEventActualNow(eventId) && condition?.Invoke() != false ? createPlate : null)
        {
            Timer = new EventTimer(eventId),
        };

    public TimeSpan GetTimer() => Timer?.GetTimer() ?? TimeSpan.Zero;

    sealed class EventTimer(string eventId) : ITimerHandler
    {
        public TimeSpan GetTimer() => Game.EventManager.GetTimeLeft(eventId);
    }
}
