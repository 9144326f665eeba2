namespace Velvetine;

/// <summary>What it takes to win an epic character by doing quests day after day.</summary>
[BalanceConfig(FirebaseNames.EpicRetentionEventConfig)]
public sealed class EpicRetentionEventConfig : ConfigBase
{
    /// <summary>The product that makes up for a missed day.</summary>
    public string sku = "com.orvelle.mirevale.save_progress_for_exclusive_character";

    /// <summary>Keep it within the quests that a player who never pays can do on every day of the week.</summary>
    public int questTargetCount = 7;

    public int streakTargetCount = 5;

    /// <summary>From the end of one event to the start of the next.</summary>
    public float eventTimeoutDays = 7;

    public float holdDurationHours = 24;
    public float delayAfterInstallHours;
    public bool resetStreakOnFail = true;
    public float notifyBeforeDayEndsHours = 8;
}
