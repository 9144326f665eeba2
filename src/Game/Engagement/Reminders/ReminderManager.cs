namespace Velvetine;

/// <summary>Shows the waiting reminders in the order in which they fall due, with a pause after each. None is saved.</summary>
public sealed class ReminderManager(TimeManager time, ReminderRoot root, GameBalance balance)
{
    readonly RemindersConfig _config = balance.RemindersConfig;
    readonly List<ReminderData> _queue = [];
    DateTime _pauseEnd;

    public IEnumerable<Reminder> Waiting => _queue.Select(entry => entry.Reminder);

    TimeSpan Pause => TimeSpan.FromSeconds(_config.reminderTimeoutSeconds);

    public void AddReminder(Reminder reminder)
    {
        if (!_config.IsEnabled(reminder.ReminderType) || !reminder.CanBeAdded(Waiting))
            return;

        var due = time.Now + _config.GetFireTimeout(reminder.ReminderType);
        _queue.Insert(_queue.Count(entry => entry.FireDateTime <= due), new(reminder, due));
    }

    /// <summary>Takes the waiting reminders of a class off the queue: all of them, or those that match.</summary>
    public void RemoveReminders<T>(Predicate<T>? matches = null) where T : Reminder =>
        _queue.RemoveAll(entry => entry.Reminder is T reminder && (matches is null || matches(reminder)));

    public void Update()
    {
        var now = time.Now;
        if (MustWait(now) || TakeNextToShow(now) is not { } reminder)
            return;

        var seconds = _config.reminderShowSeconds + _config.GetExtendDisplayTimeSeconds(reminder.ReminderType);
        root.Show(reminder.CreatePlate(), seconds);
        _pauseEnd = now + Pause;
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
            if (!Game.ScreenManager.Screens.OfType<IBlocksReminders>().Any() && first.Reminder.CanBeShown())
                return first.Reminder;
        }
        return null;
    }

    readonly record struct ReminderData(Reminder Reminder, DateTime FireDateTime);
}
