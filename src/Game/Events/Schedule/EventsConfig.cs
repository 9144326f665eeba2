using Newtonsoft.Json;

namespace Velvetine;

/// <summary>The schedule of the live events. The shipped one is written by tools/events/build.py.</summary>
[BalanceConfig(FirebaseNames.EventsConfig)]
public sealed class EventsConfig : ConfigBase, IInitializable
{
    /// <summary>The install age that an event needs unless it names its own; negative for none.</summary>
    public float generalAppInstallLaunchDelayHours = 24;

    /// <summary>Of two events with one name, the first counts.</summary>
    public List<EventConfig> Events = [];

    public void Initialize()
    {
        Events = [.. (Events ?? []).DistinctBy(config => config.EventName)];
        foreach (var config in Events)
            config.ParseDates();
    }
}

/// <summary>One live event. Dates are the player's wall-clock time, written as 31.12.2024 9:05.</summary>
public sealed class EventConfig
{
    const string LogChannel = nameof(EventConfig);

    public string EventName = "";
    public string? StartDate;
    public string? EndDate;

    /// <summary>An event that lists none exists in no language.</summary>
    public string[]? Languages;

    public string[]? Characters;
    public string[]? NotificationTypes;
    public float HoursOffsetBeforeStartDateToShowPopup;

    /// <summary>0 for no install age, negative for the general one.</summary>
    public float AppInstallLaunchDelayHours = -1;

    /// <summary>A fraction: 0.3 is 30 percent.</summary>
    public float Discount;

    /// <summary>Windows, in the order of time, that replace the two dates.</summary>
    public List<EventPeriodicityConfig>? PeriodicityConfigs;

    IReadOnlyList<EventManager.PeriodicityData> _windows = [];

    [JsonIgnore] public DateTime StartDateParsed { get; private set; }
    [JsonIgnore] public DateTime EndDateParsed { get; private set; }
    [JsonIgnore] public bool IsValid { get; private set; }

    public void ParseDates()
    {
        IsValid = StartDate.TryParseToDate(out var start);
        if (!IsValid)
        {
            Tessel.LogError($"{EventName} has incorrect StartDate", LogChannel);
            return;
        }
        if (!EndDate.TryParseToDate(out var end))
            Tessel.LogError($"{EventName} has incorrect EndDate", LogChannel);

        StartDateParsed = start;
        EndDateParsed = end;
        _windows = PeriodicityConfigs is [_, ..] ? [.. ParseWindows(PeriodicityConfigs)] : [new(start, end)];
    }

    /// <summary>The window that runs or comes next; after them all, the last. Empty dates when none could be read.</summary>
    public EventManager.PeriodicityData WindowAt(DateTime now) =>
        _windows.FirstOrDefault(window => window.endDate >= now, _windows.LastOrDefault());

    public bool ExistsIn(string languageCode) => Languages?.Contains(languageCode) ?? false;

    IEnumerable<EventManager.PeriodicityData> ParseWindows(List<EventPeriodicityConfig> windows)
    {
        foreach (var window in windows)
        {
            if (!window.StartDate.TryParseToDate(out var start))
                Tessel.LogError($"Event {EventName} has incorrect periodic start date.", nameof(EventManager));
            else if (!window.EndDate.TryParseToDate(out var end))
                Tessel.LogError($"Event {EventName} has incorrect periodic end date.", nameof(EventManager));
            else
                yield return new(start, end);
        }
    }
}

public readonly record struct EventPeriodicityConfig(string? StartDate, string? EndDate);
