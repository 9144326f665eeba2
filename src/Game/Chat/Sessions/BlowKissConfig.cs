namespace Velvetine;

/// <summary>What it costs to end a wait with a kiss, and when that is free.</summary>
[BalanceConfig(FirebaseNames.BlowKissConfig)]
public sealed class BlowKissConfig : ConfigBase
{
    public FreeBlowKissType freeBlowKissType;
    public int freeBlowKissMaxSession = 1;

    /// <summary>0 or less hides the offer.</summary>
    public int blowKissTimerReductionForAdInMinutes = 10;

    // For each second of the wait that is left.
    public float blowKissGemsCostPerSecond = 0.0333f;
    public float blowKissTicketsCostPerSecond = 0.0043f;

    public bool IsBlowKissFree(Player player, int currentSessionNumber)
    {
        if (!Enum.IsDefined(freeBlowKissType))
            Tessel.LogError($"Unknown freeBlowKissType = {freeBlowKissType}", nameof(BlowKissConfig));
        if (blowKissGemsCostPerSecond <= 0 && blowKissTicketsCostPerSecond <= 0)
            return true;

        return freeBlowKissType switch
        {
            FreeBlowKissType.OneCharacter => !player.FreeBlowAKissUsed,
            FreeBlowKissType.AllCharacters => currentSessionNumber <= freeBlowKissMaxSession,
            _ => false,
        };
    }
}

public enum FreeBlowKissType
{
    /// <summary>The first kiss of the game.</summary>
    OneCharacter,

    /// <summary>The kisses after each story's first sessions.</summary>
    AllCharacters,
}
