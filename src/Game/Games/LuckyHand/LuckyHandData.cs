namespace Velvetine;

/// <summary>Class and field names are keys in the save file.</summary>
public sealed class LuckyHandData : MetaGameData
{
    /// <summary>By the last days of the event's runs.</summary>
    public PaidDays earlierFreePacks = [];

    /// <summary>The cards dealt last, in the order of their places.</summary>
    public List<LuckyHandRoundSaveData>? savedRound;

    /// <summary>The prize of <see cref="savedRound"/> is on the pile.</summary>
    public bool isRoundCollected;

    /// <summary>Drawn with the last card, so that a restart can't draw them again.</summary>
    public List<Reward>? boxRewards;
}

public sealed class LuckyHandRoundSaveData
{
    public bool isOpen;

    /// <summary>Always false; it belongs to the format.</summary>
    public bool isPaid;

    /// <summary>No gems at all on the empty card.</summary>
    public Reward reward;

    internal bool IsEmpty => reward == default;
}
