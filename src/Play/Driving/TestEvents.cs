using System.Globalization;

namespace Velvetine.Play;

/// <summary>Schedules of live events, counted from a test's start and open even to a player who has just installed.</summary>
public static class TestEvents
{
    /// <summary>The event began an hour ago.</summary>
    public static ConfigBase[] Running(string name, double forHours = 24) => Of(Event(name, (-1, forHours)));

    public static ConfigBase[] Upcoming(string name, double inHours = 2) => Of(Event(name, (inHours, inHours + 24)));

    /// <summary>An event of 30 percent that is announced six hours ahead. Its windows are given in hours.</summary>
    public static EventConfig Event(string name, params (double From, double To)[] windows) => new()
    {
        EventName = name,
        StartDate = Date(windows[0].From),
        EndDate = Date(windows[0].To),
        PeriodicityConfigs = [.. windows.Select(window => new EventPeriodicityConfig(Date(window.From), Date(window.To)))],
        Languages = ["EN", "DE"],
        HoursOffsetBeforeStartDateToShowPopup = 6,
        AppInstallLaunchDelayHours = 0,
        Discount = 0.3f,
    };

    /// <summary>The sections to start the game with: the schedule, and cohorts that are open to all of it.</summary>
    public static ConfigBase[] Of(params EventConfig[] events)
    {
        var cohorts = ConfigToolHelper.ReadDefault<SolvencyCohortConfig>();
        foreach (var cohort in cohorts.solvencyCohorts)
            cohort.availableGameEventIds = [SolvencyCohort.AllAvailableTag];
        return [new EventsConfig { Events = [.. events] }, cohorts];
    }

    static string Date(double hours) =>
        HeadlessHost.DefaultStart.ToLocalTime().AddHours(hours).ToString("dd.MM.yyyy H:mm", CultureInfo.InvariantCulture);
}
