namespace Velvetine;

/// <summary>The numbers are part of the settings' format.</summary>
public enum ReminderType
{
    QuestCompleted,
    CharacterOnline,
    ChatInterrupted,
    AchievementCompleted,
    VipSubscription,
    CashbackLiveOpsProgress,
    CashbackLiveOpsCompleted,
    DatingPassReward,
}

/// <summary>Something to point the player at. Each feature derives its own, with its rules and its plate.</summary>
public abstract class Reminder(ReminderType type)
{
    public ReminderType ReminderType => type;

    /// <summary>Whether it may join the reminders that already wait.</summary>
    public virtual bool CanBeAdded(IEnumerable<Reminder> waiting) => true;

    /// <summary>Asked once, when its turn has come: a no drops it.</summary>
    public abstract bool CanBeShown();

    public abstract ReminderPlate CreatePlate();
}
