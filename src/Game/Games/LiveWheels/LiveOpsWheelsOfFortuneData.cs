namespace Velvetine;

/// <summary>The spins taken on each event wheel, by its event. Class and field names are keys in the save file.</summary>
public sealed class LiveOpsWheelsOfFortuneData
{
    public Dictionary<string, LiveOpsWheelOfFortuneData> wheelsData = [];

    /// <summary>Of the run before, should the clock go back to it.</summary>
    public Dictionary<string, LiveOpsWheelOfFortuneData> earlierWheelsData = [];
}

public sealed class LiveOpsWheelOfFortuneData
{
    public int freeSpinsClaimed;
    public int adsSpinsClaimed;
    public int paidSpinsClaimed;
    public string? solvencyCohortOnStart;

    /// <summary>Tells one run of the event from the next.</summary>
    public string? liveOpsEndDate;

    public ref int Claimed(SpinType type) =>
        ref type == SpinType.Free ? ref freeSpinsClaimed : ref type == SpinType.Ads ? ref adsSpinsClaimed : ref paidSpinsClaimed;
}
