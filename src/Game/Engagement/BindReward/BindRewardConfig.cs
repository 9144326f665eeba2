namespace Velvetine;

/// <summary>The gems for linking an account, and how often the player is reminded of them.</summary>
[BalanceConfig(FirebaseNames.BindRewardConfig)]
public sealed class BindRewardConfig : ConfigBase
{
    public int Gems = 200;

    /// <summary>Finished chat sessions that a player who never paid needs for the first reminder.</summary>
    public int SessionsBeforeFirstPopup = 3;

    /// <summary>The pause after each reminder. The last one repeats; without any, the first reminder is the only one.</summary>
    public float[] PopupDelayDays = [7, 14, 28];
}
