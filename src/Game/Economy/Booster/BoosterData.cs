namespace Velvetine;

/// <summary>The current run, in local time. Class and field names are keys in the save file.</summary>
public sealed class BoosterData
{
    public DateTime BoosterStartTime;
    public DateTime BoosterEndTime;

    /// <summary>The end of the run has been dealt with.</summary>
    public bool hasRunEnded;

    public bool FirstBoosterCollected;
    public bool FirstBoosterTimerInChatShown;
    public bool NeedShowBoosterExpiredOnStart;
    public double LastBoostHours;
    public int BoostNum;
}
