namespace Velvetine;

/// <summary>No cards are kept: a resumed round is dealt afresh. Class and field names are keys in the save file.</summary>
public sealed class RiskFreeLuckyHandData : MetaGameData
{
    public int resetCount;

    /// <summary>The last game that was dropped with its run of the event.</summary>
    public DroppedGame? droppedGame;

    /// <summary>Never written; it belongs to the format.</summary>
    public List<RiskFreeLuckyHandRoundSaveData>? savedRound;

    public sealed record DroppedGame(
        DateTime expirationDate, int round, int level, List<Reward>? pile, bool isRoundPayed, int resetCount);
}

public readonly record struct RiskFreeLuckyHandRoundSaveData(bool isOpen, bool isPaid, int multiplier, Reward reward);
