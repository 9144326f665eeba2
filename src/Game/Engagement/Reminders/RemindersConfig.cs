namespace Velvetine;

/// <summary>When reminders appear and for how long. A type without an entry is enabled and due after a second.</summary>
[BalanceConfig(FirebaseNames.RemindersConfig)]
public sealed class RemindersConfig : ConfigBase
{
    public const bool DefaultEnabled = true;
    public const float DefaultFireTimeoutSeconds = 1;

    public List<ReminderConfig>? reminderConfigs =
    [
        new() { reminderType = ReminderType.CharacterOnline, enabled = true, fireTimeoutSeconds = 1 },
        new() { reminderType = ReminderType.ChatInterrupted, enabled = true, fireTimeoutSeconds = 15 },
        new() { reminderType = ReminderType.QuestCompleted, enabled = true, fireTimeoutSeconds = 1 },
    ];

    public float reminderShowSeconds = 2.5f;

    /// <summary>The pause from one reminder to the next.</summary>
    public float reminderTimeoutSeconds = 15;

    public bool IsEnabled(ReminderType type) => Find(type)?.enabled ?? DefaultEnabled;

    public TimeSpan GetFireTimeout(ReminderType type) =>
        TimeSpan.FromSeconds(Find(type)?.fireTimeoutSeconds ?? DefaultFireTimeoutSeconds);

    public float GetExtendDisplayTimeSeconds(ReminderType type) => Find(type)?.extendDisplayTimeSeconds ?? 0;

    ReminderConfig? Find(ReminderType type) => reminderConfigs?.Find(entry => entry.reminderType == type);
}

public sealed class ReminderConfig
{
    public ReminderType reminderType;
    public bool enabled;
    public float fireTimeoutSeconds;
    public float extendDisplayTimeSeconds;
}
