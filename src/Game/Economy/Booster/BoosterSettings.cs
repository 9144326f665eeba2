namespace Velvetine;

/// <summary>How much a running booster speeds things up.</summary>
[BalanceConfig(FirebaseNames.BoosterConfig)]
public sealed class BoosterSettings : ConfigBase
{
    // The remote configuration spells it this way.
    public float CharProgressCoeficient = 2;
    public float NewSwipesAcceleration = 2;

    /// <summary>Whether a booster that ran out while the game was closed is mentioned at the next start.</summary>
    public bool shouldBeShownPopupAtStartup;
}
