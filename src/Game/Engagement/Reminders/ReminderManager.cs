namespace Velvetine;

/// <summary>Shows the waiting reminders in the order in which they fall due, with a pause after each. None is saved.</summary>
public sealed class ReminderManager(GameBalance balance, ITimeManager clock, ReminderRoot root)
{
    readonly RemindersConfig _config = balance.RemindersConfig;
    readonly List<ReminderData> _queue = [];
    ReminderData? _latest;

    public IEnumerable<Reminder> Waiting => _queue.Select(entry => entry.Reminder);

    public void InitOnStart() => Game.ScreenManager.OnScreensStackChanged += GiveWay;

    public void AddReminder(Reminder reminder)
    {
        if (!_config.IsEnabled(reminder.ReminderType) || !reminder.CanBeAdded(Waiting))
            return;

        var due = clock.Now + _config.GetFireTimeout(reminder.ReminderType);
        _queue.Insert(_queue.Count(entry => entry.FireDateTime <= due), new(reminder, due));
    }

    /// <summary>Takes the waiting reminders of a class off the queue: all of them, or those that match.</summary>
    public void RemoveReminders<T>(Predicate<T>? matches = null) where T : Reminder =>
        _queue.RemoveAll(entry => entry.Reminder is T reminder && (matches is null || matches(reminder)));

    /// <summary>An answer to what the player has just tapped: it waits for nothing.</summary>
    public void ShowAtOnce(ReminderPlate plate) => root.Show(plate, _config.reminderShowSeconds);

    public void Update()
    {
        var now = clock.Now;
        GiveWay();
        if (Game.ScreenManager.Moment == Moment.Bound || MustWait(now))
            return;

        if (Game.ScreenManager.Moment == Moment.Playing)
            _queue.RemoveAll(entry => entry.IsDue(now) && !entry.IsOwed);
        else if (TakeNextToShow(now) is { } next)
            Show(next, now);
    }

    void Show(ReminderData entry, DateTime now)
    {
        var seconds = _config.reminderShowSeconds + _config.GetExtendDisplayTimeSeconds(entry.Reminder.ReminderType);
        _latest = entry;
        entry.ShownAt = now;
        root.Show(entry.Plate = entry.Reminder.CreatePlate(), seconds);
    }

    /// <summary>What a date, a payment or a turning wheel catches on the way or keeps waiting is owed after it.</summary>
    void GiveWay()
    {
        if (Game.ScreenManager.Moment != Moment.Bound)
            return;

        if (_latest is { Plate: { IsClosing: false, IsDestroyed: false } plate } caught)
        {
            plate.Close();
            _latest = null;
            if (caught.Reminder.CanBeAdded(Waiting))
                _queue.Insert(0, caught);
        }
        foreach (var entry in _queue.Where(entry => entry.IsDue(clock.Now)))
            entry.IsOwed = true;
    }

    // The game goes on behind other windows and without the player, where a plate would come and go unseen.
    bool MustWait(DateTime now) =>
        !Stage.IsAttended || !Game.StartScreensQueueManager.IsQueueEnded
        || (_latest is { } latest && Stamps.Since(latest.ShownAt, now).TotalSeconds < _config.reminderTimeoutSeconds);

    /// <summary>The due reminders ahead of it, which are refused, are dropped on the way.</summary>
    ReminderData? TakeNextToShow(DateTime now)
    {
        while (_queue is [var first, ..] && first.IsDue(now))
        {
            _queue.RemoveAt(0);
            if (first.Reminder.CanBeShown())
                return first;
        }
        return null;
    }

    /// <summary>A reminder from the moment it is added until it has been seen.</summary>
    sealed record ReminderData(Reminder Reminder, DateTime FireDateTime)
    {
        /// <summary>It comes even if a game follows, which drops all others that fall due meanwhile.</summary>
        public bool IsOwed { get; set; }

        public ReminderPlate? Plate { get; set; }

        public DateTime ShownAt { get; set; }

        public bool IsDue(DateTime now) => FireDateTime <= now;
    }
}
