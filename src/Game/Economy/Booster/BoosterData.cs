namespace Velvetine;

/// <summary>The current run, in local time. Class and field names are keys in the save file.</summary>
public sealed class BoosterData
{
    public DateTime BoosterStartTime;
    public DateTime BoosterEndTime;
    public bool FirstBoosterCollected;
    public bool FirstBoosterTimerInChatShown;
    public bool NeedShowBoosterExpiredOnStart;
    public double LastBoostHours;
    public int BoostNum;
}
