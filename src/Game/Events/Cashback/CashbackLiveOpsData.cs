namespace Velvetine;

/// <summary>Class and field names are keys in the save file.</summary>
public sealed class CashbackLiveOpsData
{
    public int gemsSpent;

    /// <summary>The end of the event's run in which they were spent.</summary>
    public DateTime runEndDate;

    public List<Reward>? unclaimedReward;
    public List<Reward>? unclaimedAdditionalReward;
    public bool firstShowAnalyticsSent;

    /// <summary>The cohort at the event's start, whose goal and rewards hold to its end.</summary>
    public string? cachedCohortId;

    /// <summary>The goal of the event whose reward is waiting.</summary>
    public int cachedGemsGoal;
}
