using System.Diagnostics.CodeAnalysis;

namespace Velvetine;

/// <summary>Knows which live events are running, and until when. All its dates are the player's wall-clock time.</summary>
public sealed partial class EventManager(Storage storage, GameBalance balance, ITimeManager clock)
{
    const string LogChannel = nameof(EventManager);

    readonly EventsConfig _config = balance.EventConfig;
    readonly Dictionary<string, EventData> _records = storage.GetOrNew<EventManagerData>().EventsData;
    IReadOnlyList<EventConfig> _actualEvents = [];

    /// <summary>Once for each window, even across restarts.</summary>
    public event Action<string>? OnEventStarted;

    /// <summary>The window is over. An event that only doesn't exist in the chosen language has not ended.</summary>
    public event Action<string>? OnEventEnded;

    public CashbackLiveOpsManager CashbackLiveOpsManager => field ??= new(storage, balance);

    public void Init()
    {
        CashbackLiveOpsManager.Init();
        ActualizeEventsIfRequired();
        ActualizeNotifyFlag();
    }

    public void SlowUpdate() => ActualizeEventsIfRequired();

    public bool IsEventActualNow([NotNullWhen(true)] string? name) => _actualEvents.Any(config => config.EventName == name);

    /// <summary>False for an invalid event too, which is handed out all the same.</summary>
    public bool TryGetEventConfig(string name, [NotNullWhen(true)] out EventConfig? config)
    {
        config = _config.Events.Find(candidate => candidate.EventName == name);
        return config is { IsValid: true };
    }

    public bool TryGetEventData(string name, [NotNullWhen(true)] out EventData? data) => _records.TryGetValue(name, out data);

    public DateTime GetStartDate(string name) => WindowOf(name).startDate;

    public DateTime GetEndDate(string name) => WindowOf(name).endDate;

    /// <summary>The window in which the event is running, even in the second between its end and the next tick.</summary>
    public PeriodicityData GetStartedWindow(string name) => IsEventActualNow(name) && TryGetEventConfig(name, out var config)
        ? config.WindowAt(_records[name].activationDateTime)
        : default;

    /// <summary>For countdowns: it stops at zero instead of moving on to the next window.</summary>
    public TimeSpan GetTimeLeft(string name) => (GetStartedWindow(name).endDate - clock.Now).GetPositiveOrZero();

    public Func<TimeSpan> CountdownToEnd(string name) => () => GetTimeLeft(name);

    public Func<TimeSpan> CountdownToStart(string name)
    {
        var start = GetStartDate(name);
        return () => start - clock.Now;
    }

    public static string? SelectSaleEventIdForCharacter(CharacterInfo character) =>
        character.IsUltimate ? GameEventIds.UltimateCharactersLiveOpsSale
        : character.IsEpic ? GameEventIds.EpicCharactersLiveOpsSale
        : null;

    public (float Percent, int Value) GetDiscountByEvent(string eventId, int value, float stepSize)
    {
        if (TryGetEventConfig(eventId, out var config))
            return General.GetDiscount(config.Discount, value, stepSize);

        Tessel.LogError($"Can't find event by id: {eventId}! Unable to get discount.", LogChannel);
        return (0, 0);
    }

    PeriodicityData WindowOf(string name) => TryGetEventConfig(name, out var config) ? config.WindowAt(clock.Now) : default;

    public readonly record struct PeriodicityData(DateTime startDate, DateTime endDate)
    {
        public bool Contains(DateTime moment) => startDate <= moment && moment <= endDate;
    }
}
