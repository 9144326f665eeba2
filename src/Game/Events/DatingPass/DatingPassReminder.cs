using static Velvetine.DatingPassManager;

namespace Velvetine;

/// <summary>Tells of a level that a quest has just opened, unless its reward is gone by then.</summary>
public sealed class DatingPassReminder(PassType pass, int rewardIndex) : Reminder(ReminderType.DatingPassReward)
{
    public override bool CanBeShown() => Game.DatingPassManager.GetRewardState(pass, rewardIndex) == RewardState.Available;

    public override ReminderPlate CreatePlate() => new DatingPassRewardReminderPlate(pass, rewardIndex);
}

public static class DatingPassReminders
{
    extension(ReminderManager reminders)
    {
        public void AddDatingPassReminder(PassType pass, int rewardIndex) =>
            reminders.AddReminder(new DatingPassReminder(pass, rewardIndex));
    }
}
