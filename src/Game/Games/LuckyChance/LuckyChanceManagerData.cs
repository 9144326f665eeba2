namespace Velvetine;

/// <summary>Class and field names are keys in the save file.</summary>
public sealed class LuckyChanceManagerData
{
    public string? lastFinishedChapterCharacter;
    public int finishedChaptersSinceLastChance;
    public int finishedSameCharacterChaptersSinceLastChance;
    public int boughtLuckyChancesToday;
    public DayLog<int> boughtOnOtherDays = [];
    public DateTime lastResetDate;
    public DateTime lastShown;

    /// <summary>What the player saw when paying, in case the settings have changed by the time the payment arrives.</summary>
    public LuckyChanceConfig.SpinGroup? lastAttemptedPurchaseSpinGroup;

    /// <summary>What the last payment has won, with the drum that it lies in, until that has been seen.</summary>
    public LuckyChanceConfig.SpinGroup? unshownGroup;

    public Reward unshownReward;
}
