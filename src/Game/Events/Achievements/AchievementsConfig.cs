namespace Velvetine;

[BalanceConfig(FirebaseNames.AchievementsConfig)]
public sealed class AchievementsConfig : ConfigBase
{
    public AchievementConfig[]? Achievements;
}

public sealed class AchievementConfig
{
    public string Id = "";
    public AchievementLevelConfig[] Levels = [];
}

public sealed class AchievementLevelConfig
{
    /// <summary>Part of the format, but never used: a booster is always paid in minutes.</summary>
    public BoosterUnits BoosterUnits;

    public Reward Reward;

    /// <summary>Each level counts from 0.</summary>
    public float TargetCount;
}
