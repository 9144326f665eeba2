namespace Velvetine;

public sealed record RetentionBonusData(int MinHours, int Gems, int BoosterHours)
{
    public Payout ToPayout() => new([new(CurrencyType.Gems, Gems), new(CurrencyType.Booster, BoosterHours)], BoosterUnits.Hours);
}

/// <summary>What a player gets for coming back: the longer the absence, the more.</summary>
[BalanceConfig(FirebaseNames.RetentionBonusConfig)]
public sealed class RetentionBonusSettings : ConfigBase
{
    /// <summary>From the shortest absence to the longest.</summary>
    public List<RetentionBonusData> RetentionBonusLevels = [];

    /// <summary>Null when the absence was too short for any bonus.</summary>
    public RetentionBonusData? LevelFor(TimeSpan absence) =>
        RetentionBonusLevels is [var first, ..] && absence.TotalHours > first.MinHours
            ? RetentionBonusLevels.TakeWhile(level => absence.TotalHours >= level.MinHours).Last()
            : null;
}
