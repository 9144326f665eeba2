namespace Velvetine;

/// <summary>Shows the waiting reminders in the order in which they fall due, with a pause after each. None is saved.</summary>
public sealed class ReminderManager(GameBalance balance, ITimeManager clock, ReminderRoot root)
{
    readonly RemindersConfig _config = balance.RemindersConfig;
    readonly List<ReminderData> _queue = [];
    (Reminder Reminder, ReminderPlate Plate)? _shown;
    DateTime _pauseEnd, _owedUpTo;

    public IEnumerable<Reminder> Waiting => _queue.Select(entry => entry.Reminder);

    TimeSpan Pause => TimeSpan.FromSeconds(_config.reminderTimeoutSeconds);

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
        var moment = Game.ScreenManager.Moment;

        // What a date or a tutorial has kept waiting is owed, even if a game follows it.
        if (moment == Moment.Bound)
        {
            _owedUpTo = now;
            GiveWay();
            return;
        }
        if (MustWait(now))
            return;

        if (moment == Moment.Playing)
            _queue.RemoveAll(entry => entry.FireDateTime > _owedUpTo && entry.FireDateTime <= now);
        else
            ShowNext(now);
    }

    void ShowNext(DateTime now)
    {
        if (TakeNextToShow(now) is not { } reminder)
            return;

        var seconds = _config.reminderShowSeconds + _config.GetExtendDisplayTimeSeconds(reminder.ReminderType);
        var plate = reminder.CreatePlate();
        _shown = (reminder, plate);
        root.Show(plate, seconds);
        _pauseEnd = now + Pause;
    }

    /// <summary>A plate that a date, a payment or a turning wheel has caught on the way comes again after it.</summary>
    void GiveWay()
    {
        if (Game.ScreenManager.Moment != Moment.Bound || _shown is not { Plate: { IsClosing: false, IsDestroyed: false } } shown)
            return;

        shown.Plate.Close();
        _owedUpTo = clock.Now;
        _queue.Insert(0, new(shown.Reminder, _owedUpTo));
        _pauseEnd = default;
    }

    // The game goes on behind other windows, where a plate would come and go unseen.
    bool MustWait(DateTime now) =>
        Stamps.Until(_pauseEnd, now, Pause) > TimeSpan.Zero || !Game.StartScreensQueueManager.IsQueueEnded || !Stage.HasFocus;

    /// <summary>The due reminders ahead of it, which are refused, are dropped on the way.</summary>
    Reminder? TakeNextToShow(DateTime now)
    {
        while (_queue is [var first, ..] && first.FireDateTime <= now)
        {
            _queue.RemoveAt(0);
            if (first.Reminder.CanBeShown())
                return first.Reminder;
        }
        return null;
    }

    readonly record struct ReminderData(Reminder Reminder, DateTime FireDateTime);
}
