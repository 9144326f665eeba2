namespace Velvetine;

// Starting and ending: looked at once in each minute, and when the language changes.
public sealed partial class EventManager
{
    DateTime _nextActualization;
    string _language = "";

    static string CurrentLanguage => Game.LocalizationManager.CurrentLanguageCode;

    void ActualizeEventsIfRequired()
    {
        if (clock.Now > _nextActualization || CurrentLanguage != _language)
            ActualizeEvents(clock.Now);
    }

    void ActualizeEvents(DateTime now)
    {
        _language = CurrentLanguage;
        _nextActualization = now.Trim(TimeSpan.TicksPerMinute).AddMinutes(1);

        foreach (var config in _config.Events.Where(config => config.IsValid))
            _records.TryAdd(config.EventName, new());

        var finished = FinishCurrentEvents(now);
        _actualEvents = [.. _config.Events.Where(config => config.IsValid && CanBeStarted(config, now))];
        var started = StampNewEvents(now);
        if (finished.Count + started.Count > 0)
            Announce(finished, started);
    }

    void Announce(List<string> finished, List<string> started)
    {
        // Each is told only once, so no stamp may reach the disk before what the listeners make of it.
        using var together = storage.HoldSaves();
        foreach (var name in finished)
            OnEventEnded.RaiseGuarded(name);
        foreach (var name in started)
            OnEventStarted.RaiseGuarded(name);
    }

    List<string> FinishCurrentEvents(DateTime now)
    {
        List<string> finished = [];
        foreach (var (name, record) in _records.Where(entry => IsStarted(entry.Value)))
        {
            var window = WindowOf(name);
            if (window.Contains(record.activationDateTime) && window.Contains(now))
                continue;
            (record.endedActivationDateTime, record.activationDateTime) = (record.activationDateTime, default);
            finished.Add(name);
        }
        return finished;
    }

    List<string> StampNewEvents(DateTime now)
    {
        List<string> started = [.. _actualEvents.Select(config => config.EventName).Where(name => !IsStarted(_records[name]))];
        foreach (var name in started)
            _records[name].activationDateTime = now;
        return started;
    }

    bool CanBeStarted(EventConfig config, DateTime now)
    {
        var (window, record) = (config.WindowAt(now), _records[config.EventName]);
        var hasBegun = IsStarted(record) || window.Contains(record.endedActivationDateTime);
        return window.Contains(now) && HasInstallAge(config) && config.ExistsIn(_language)
            && (hasBegun || IsOpenToCohort(config.EventName, since: window.startDate));
    }

    bool HasInstallAge(EventConfig config)
    {
        var own = config.AppInstallLaunchDelayHours;
        var hours = own < 0 ? _config.generalAppInstallLaunchDelayHours : own;
        return hours <= 0 || Game.Player.GetTimeSinceInstall().TotalHours >= hours;
    }

    /// <summary>Nobody joins an event halfway by changing cohort.</summary>
    static bool IsOpenToCohort(string name, DateTime since)
    {
        var cohorts = Game.SolvencyCohortManager;
        return cohorts.IsGameEventAvailable(name)
            && (cohorts.SolvencyRateChangedTimestamp <= since || cohorts.IsGameEventAvailableBeforeCohortUpdate(name));
    }

    static bool IsStarted(EventData record) => record.activationDateTime != default;
}
