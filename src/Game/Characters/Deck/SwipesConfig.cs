namespace Velvetine;

/// <summary>What the deck deals, and how often.</summary>
[BalanceConfig(FirebaseNames.SwipesConfig)]
public sealed class SwipesConfig : ConfigBase
{
    public int MinimumStubsCount = 3;
    public int MaximumStubsCount = 10;

    /// <summary>Between these two numbers of matches the runs of stubs grow from the minimum to the maximum.</summary>
    public int StartCharacterNumber = 6, EndCharacterNumber = 15;

    public int MaxCharactersInStack = 3;
    public int RestoreTimeMins = 120;

    /// <summary>Free cards per day.</summary>
    public int SwipeRestoreMaximum = 7;

    public float PremiumCharacterFirstLaunchDropChance = 1;
    public float EpicCharacterFirstLaunchDropChance = 1;
    public float[] PremiumCharacterDropChances = [0, 0, 0.05f, 0.2f, 0.5f, 1];
    public float[] EpicCharacterDropChances = [0, 0, 0.05f, 0.2f, 0.5f, 1];
    public float[] LiveOpsEpicCharacterDropChances = [0, 0, 0.05f, 0.2f, 0.5f, 1];
    public float BlindDateDropChance = 0.3f;
    public int BlindDateDailyLimit = 3;
    public int OneTimeVipCharacterPassPrice = 350;
    public float MenPlayableChance = 0.9f;
    public float MenDummyChance = 0.9f;

    // The remote configuration spells it this way.
    public float WomenPlayableyChance = 0.7f;
    public float WomenDummyChance = 0.9f;

    /// <summary>Switches the swipe-back, not the deck.</summary>
    public bool isEnabled = true;
    public int swipeBackPrice = 17;

    // The remote configuration still sends these.
    public int MaxStubsRandom = 1;
    public int MinStubsRandom = 1;
    public float PreferredGenderDropChance = 0.8f;

    /// <summary>How many stubs stand between two playable cards.</summary>
    public int CalculateNextStubsCount(int matches)
    {
        if (matches < StartCharacterNumber)
            return MinimumStubsCount;
        if (matches >= EndCharacterNumber)
            return MaximumStubsCount;

        var slope = (float)(MaximumStubsCount - MinimumStubsCount) / (EndCharacterNumber - StartCharacterNumber);
        return (int)MathF.Round(MinimumStubsCount + slope * (matches - StartCharacterNumber), MidpointRounding.AwayFromZero);
    }

    /// <summary>The chance that a player who prefers this gender is dealt it.</summary>
    public float ChanceOf(Gender gender, bool isPlayable) => (gender, isPlayable) switch
    {
        (Gender.Female, true) => WomenPlayableyChance,
        (Gender.Female, false) => WomenDummyChance,
        (_, true) => MenPlayableChance,
        (_, false) => MenDummyChance,
    };
}
