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
    public static ConfigBase[] Of(params EventConfig[] events) =>
        [new EventsConfig { Events = [.. events] }, OpenToAll(ConfigToolHelper.ReadDefault<SolvencyCohortConfig>())];

    /// <summary>Starts an event in a game that is already running, until the next restart.</summary>
    public static void StartEvent(this TestGame game, string name, double forHours = 30)
    {
        var hoursPlayed = (Game.TimeManager.UtcNow - HeadlessHost.DefaultStart).TotalHours;
        var config = Event(name, (hoursPlayed - 1, hoursPlayed + forHours));
        config.ParseDates();
        Game.GameBalance.EventConfig.Events.Insert(0, config);
        OpenToAll(Game.GameBalance.SolvencyCohortConfig);
        game.Pass(TimeSpan.FromSeconds(61));
    }

    static SolvencyCohortConfig OpenToAll(SolvencyCohortConfig config)
    {
        foreach (var cohort in config.solvencyCohorts)
            cohort.availableGameEventIds = [SolvencyCohort.AllAvailableTag];
        return config;
    }

    static string Date(double hours) =>
        HeadlessHost.DefaultStart.ToLocalTime().AddHours(hours).ToString("dd.MM.yyyy H:mm", CultureInfo.InvariantCulture);
}
