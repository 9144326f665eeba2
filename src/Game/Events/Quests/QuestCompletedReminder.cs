namespace Velvetine;

/// <summary>Tells of a quest that has just been completed, unless the player is looking at the quests anyway.</summary>
public sealed class QuestCompletedReminder(Quest quest) : Reminder(ReminderType.QuestCompleted)
{
    public override bool CanBeShown() => !quest.IsClaimed
        && Game.ScreenManager.GetTopScreen() is not ActivitiesScreen && Game.QuestsManager.RegularQuests.Contains(quest);

    public override ReminderPlate CreatePlate() => new QuestCompletedReminderPlate(quest);
}

public static class QuestReminders
{
    extension(ReminderManager reminders)
    {
        public void AddQuestCompletedReminder(Quest quest) => reminders.AddReminder(new QuestCompletedReminder(quest));

        public void CleanAllQuestReminders() => reminders.RemoveReminders<QuestCompletedReminder>();
    }
}
