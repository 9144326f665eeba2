namespace Velvetine;

/// <summary>No cards are kept: a resumed round is dealt afresh. Class and field names are keys in the save file.</summary>
public sealed class RiskFreeLuckyHandData : MetaGameData
{
    public int resetCount;

    /// <summary>Never written; it belongs to the format.</summary>
    public List<RiskFreeLuckyHandRoundSaveData>? savedRound;
}

public readonly record struct RiskFreeLuckyHandRoundSaveData(bool isOpen, bool isPaid, int multiplier, Reward reward);
