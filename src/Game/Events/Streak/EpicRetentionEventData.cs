namespace Velvetine;

/// <summary>The numbers are saved. Old saves may hold Reset, which is read as Running.</summary>
public enum EpicRetentionEventStateId { None, Stopped, Running, Paused, OnHold, Restored, Reset, WaitForMatch }

/// <summary>Class and field names are keys in the save file. All moments are local times.</summary>
public sealed class EpicRetentionEventData
{
    public EpicRetentionEventStateId stateId;
    public string? characterId;
    public int questCompleteCount;

    /// <summary>Today's target, which a change of the settings leaves alone.</summary>
    public int questTargetCountCached;

    public int streak;
    public int streakBeforeReset;
    public EpicRetentionEventStateId stateToReturnFromPause;
    public DateTime lastEventFinishedTimeStamp;
    public DateTime holdStartTimeStamp;

    /// <summary>Its date is the day whose quests are being counted.</summary>
    public DateTime runningStartTimeStamp;

    /// <summary>The last day that is over, as it ended.</summary>
    public JudgedDay? judgedDay;

    public DateTime continueTimeStamp;
    public bool isNeedNotifyToday;
    public DateTime popupLastViewedDate;

    /// <summary>Days that were paid for while there was no day to make up for.</summary>
    public int restoresOwed;

    public sealed record JudgedDay(DateTime start, int streak, int questCompleteCount, int questTargetCountCached);
}
