namespace Velvetine;

/// <summary>Shares out three windows a day among everyday news: one to a window, by priority, and no type twice a day.</summary>
public sealed class NotificationPlan(NotificationsConfig config, IEnumerable<NotificationEventData> events)
{
    const string LogChannel = nameof(NotificationScheduler);
    const int DaysInWeek = 7;

    static readonly (TimeSpan Start, TimeSpan End)[] TimeIntervals =
        [(new(9, 0, 0), new(12, 0, 0)), (new(12, 0, 0), new(16, 0, 0)), (new(17, 0, 0), new(21, 50, 0))];

    readonly List<Candidate> _candidates = [.. events.Select(news => Rank(news, config)).OfType<Candidate>()];
    readonly HashSet<(string Type, DateTime Day)> _typesUsed = [];

    /// <summary>The chosen news, each with its moment as its fire time. After a week, one general call a week is left.</summary>
    public List<NotificationEventData> Make(DateTime start, int days)
    {
        List<NotificationEventData> plan = [];
        for (var window = GetNextTimeInterval(start); window.Start < start.AddDays(days);)
        {
            var isFirstWeek = window.Start <= start.AddDays(DaysInWeek);
            if (Choose(window, isFirstWeek) is { } chosen)
            {
                window = window.NarrowedTo(chosen.News);
                plan.Add(Place(chosen, window));
            }
            window = GetNextTimeInterval(window.End).Later(days: isFirstWeek ? 0 : DaysInWeek);
        }
        return plan;
    }

    static Candidate? Rank(NotificationEventData news, NotificationsConfig config)
    {
        var entry = config.GetNotificationConfig(news.Type);
        if (entry is { Priority: not NotificationConfig.OutsideThePlan })
            return new(news, entry);

        Tessel.LogError(entry is null
            ? $"Cannot find config for notification {news.Type}"
            : $"Notification {news.Type} has priority -1 and shouldn't be scheduled in hierarchy", LogChannel);
        return null;
    }

    /// <summary>What is left of the window that the moment lies in, or else the next one.</summary>
    static Interval GetNextTimeInterval(DateTime from)
    {
        foreach (var (start, end) in TimeIntervals)
        {
            if (from.TimeOfDay < end)
                return new(from.TimeOfDay > start ? from : from.Date + start, from.Date + end);
        }
        return GetNextTimeInterval(from.Date.AddDays(1));
    }

    Candidate? Choose(Interval window, bool isFirstWeek) => _candidates
        .Where(candidate => candidate.CanFireIn(window))
        .Where(candidate => isFirstWeek
            ? !_typesUsed.Contains((candidate.News.Type, window.Start.Date))
            : candidate.News.Type == NotificationEventType.Spam)
        .GroupBy(candidate => candidate.Config.Priority)
        .MinBy(group => group.Key)
        ?.GetRandomElement();

    NotificationEventData Place(Candidate candidate, Interval window)
    {
        candidate.IsScheduled = true;
        _typesUsed.Add((candidate.News.Type, window.Start.Date));
        var seconds = Rng.Range(1, (int)(window.End - window.Start).TotalSeconds);
        return candidate.News with { FireTime = window.Start.AddSeconds(seconds) };
    }

    readonly record struct Interval(DateTime Start, DateTime End)
    {
        public Interval Later(int days) => new(Start.AddDays(days), End.AddDays(days));

        public Interval NarrowedTo(NotificationEventData news) =>
            new(news.FireTime > Start ? news.FireTime : Start, news.WontBeRelevant < End ? news.WontBeRelevant.Value : End);
    }

    sealed record Candidate(NotificationEventData News, NotificationConfig Config)
    {
        public bool IsScheduled { get; set; }

        public bool CanFireIn(Interval window) =>
            !(Config.OnlyOnce && IsScheduled) && News.FireTime <= window.End && !(News.WontBeRelevant < window.Start);
    }
}
