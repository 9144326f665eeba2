using System.Diagnostics.CodeAnalysis;

namespace Velvetine;

/// <summary>Knows which live events are running, and until when. All its dates are the player's wall-clock time.</summary>
public sealed partial class EventManager(Storage storage, GameBalance balance, ITimeManager clock)
{
    const string LogChannel = nameof(EventManager);

    readonly EventsConfig _config = balance.EventConfig;
    readonly Dictionary<string, EventData> _records = storage.GetOrNew<EventManagerData>().EventsData;
    IReadOnlyList<EventConfig> _actualEvents = [];

    public enum DateType { StartDate, EndDate }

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

    public IReadOnlyList<EventConfig> GetAllActiveEvents() => _actualEvents;

    /// <summary>False for an invalid event too, which is handed out all the same.</summary>
    public bool TryGetEventConfig(string name, [NotNullWhen(true)] out EventConfig? config)
    {
        config = _config.Events.Find(candidate => candidate.EventName == name);
        return config is { IsValid: true };
    }

    public bool TryGetEventData(string name, [NotNullWhen(true)] out EventData? data) => _records.TryGetValue(name, out data);

    public DateTime GetStartDate(string name) => WindowOf(name).startDate;

    public DateTime GetEndDate(string name) => WindowOf(name).endDate;

    public DateTime GetEventDate(string name, DateType dateType) =>
        dateType == DateType.StartDate ? GetStartDate(name) : GetEndDate(name);

    public bool TryGetEventDate(string name, DateType dateType, out DateTime date)
    {
        date = GetEventDate(name, dateType);
        return TryGetEventConfig(name, out _);
    }

    /// <summary>The time until the end of the window that runs or comes next; negative after the last.</summary>
    public TimeSpan GetTimer(string name) => GetEndDate(name) == default ? TimeSpan.Zero : GetEndDate(name) - clock.Now;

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

    public bool IsEventPassed(string name) => clock.Now >= GetEndDate(name);

    public bool IsActualEventCharacter(string characterId, out string eventId)
    {
        var host = _actualEvents.FirstOrDefault(config => config.Characters?.Contains(characterId) ?? false);
        eventId = host?.EventName ?? "";
        return host != null;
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
