namespace Velvetine;

/// <summary>What both card games remember. Field names are keys in the save file.</summary>
public abstract class MetaGameData
{
    public bool inProgress;
    public int launchCount;
    public bool isInfoPopupShowed;
    public bool isFreePackCollected;
    public DateTime freePackExpirationDate;

    /// <summary>The end of the event's run that the tokens belong to.</summary>
    public DateTime eventExpirationDate;

    /// <summary>Paid for between two runs.</summary>
    public int tokensForNextRun;

    /// <summary>The last that were lost with their run, and its end.</summary>
    public int burnedTokens;

    public DateTime burnedTokensExpirationDate;

    /// <summary>Within the level. The lucky hand counts the rounds dealt, the risk-free game those completed.</summary>
    public int currentRound;

    public int currentLevel = 1;

    /// <summary>The pile, with one entry for each currency.</summary>
    public List<Reward>? collectedRewards;

    /// <summary>The round's empty card is paid for; in the risk-free game, the entry to the level.</summary>
    public bool isRoundPayed;
}
