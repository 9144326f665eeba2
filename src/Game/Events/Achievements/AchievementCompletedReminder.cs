namespace Velvetine;

/// <summary>Tells of an achievement's level that has just been completed, unless the hub is open.</summary>
public sealed class AchievementCompletedReminder(Achievement achievement) : Reminder(ReminderType.AchievementCompleted)
{
    public string AchievementId => achievement.Id;

    public override bool CanBeAdded(IEnumerable<Reminder> waiting) =>
        CanBeShown() && waiting.OfType<AchievementCompletedReminder>().All(other => other.AchievementId != AchievementId);

    public override bool CanBeShown() => achievement.CanBeClaimed && !Game.ScreenManager.HasScreen<ActivitiesScreen>();

    public override ReminderPlate CreatePlate() => new AchievementCompletedReminderPlate(achievement);
}

public static class AchievementReminders
{
    extension(ReminderManager reminders)
    {
        public void AddAchievementCompletedReminder(Achievement achievement) =>
            reminders.AddReminder(new AchievementCompletedReminder(achievement));

        public void RemoveAllRemindersForAchievement(string id) =>
            reminders.RemoveReminders<AchievementCompletedReminder>(reminder => reminder.AchievementId == id);
    }
}
