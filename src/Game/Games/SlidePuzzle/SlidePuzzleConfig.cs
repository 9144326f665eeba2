namespace Velvetine;

[BalanceConfig(FirebaseNames.SlidePuzzleConfig)]
public sealed class SlidePuzzleConfig : GameTypeConfig
{
    const int MaxLevels = 7;

    public DailyLevels nonVipPlayerGameConfig = new();
    public DailyLevels vipPlayerGameConfig = new();

    /// <summary>How long the whole picture shows before it is scrambled.</summary>
    public int startImageShowTimeSeconds;

    public override int GetCharactersCountToLoad(bool isForVip, int levelIndex) => 1;

    public override int GetLevelsCount(bool isForVip) => GetConfig(isForVip).levels.Count;

    public override List<Reward> GetStreakReward(bool isForVip) => GetConfig(isForVip).streakRewards;

    public override List<Reward> GetLevelReward(bool isForVip, int levelIndex) => GetLevel(isForVip, levelIndex).rewards;

    /// <summary>The level of that index, or the nearest that there is.</summary>
    public Level GetLevel(bool isVip, int levelIndex)
    {
        var levels = GetConfig(isVip).levels;
        var corrected = Math.Clamp(levelIndex, 0, levels.Count - 1);
        if (corrected != levelIndex)
            Tessel.LogError($"Incorrect level index {levelIndex}, vip = {isVip}", LogChannel);
        return levels[corrected];
    }

    protected override string? FindFault() =>
        isEnabled ? FindFault(nonVipPlayerGameConfig, "Non vip levels") ?? FindFault(vipPlayerGameConfig, "Vip levels") : null;

    static string? FindFault(DailyLevels? ladder, string name) => ladder switch
    {
        null or { levels: null or [] } => $"{name} are empty",
        { levels.Count: > MaxLevels } => $"{name} count is more than {MaxLevels}: {ladder.levels.Count}",
        _ => ladder.levels.Select((level, index) => FindFault(level, $"{name} level [{index}]")).OfType<string>().FirstOrDefault()
            ?? FindFault(ladder.streakRewards, $"{name} streak rewards"),
    };

    static string? FindFault(Level level, string name) => FindFault(level.rewards, $"{name} rewards") ?? level switch
    {
        { fieldWidth: < 2 } => $"{name} width must be at least 2. Current width: {level.fieldWidth}",
        { fieldHeight: < 2 } => $"{name} height must be at least 2. Current height: {level.fieldHeight}",
        { timeSeconds: < 1 } => $"{name} time must be positive. Current time: {level.timeSeconds}",
        _ => null,
    };

    static string? FindFault(List<Reward>? rewards, string name) => rewards switch
    {
        null or [] => $"{name} are empty",
        _ when FindRepeatedCurrency(rewards) is { } currency => $"{name} have more than 1 reward of type {currency}",
        _ when rewards.Exists(reward => reward.amount <= 0) => $"{name} has rewards with amount set to 0 or less",
        _ => null,
    };

    DailyLevels GetConfig(bool isVip) => isVip ? vipPlayerGameConfig : nonVipPlayerGameConfig;

    public sealed class DailyLevels
    {
        public List<Level> levels = [];
        public List<Reward> streakRewards = [];
    }

    public sealed class Level
    {
        public int fieldWidth;
        public int fieldHeight;
        public int timeSeconds;
        public List<Reward> rewards = [];
    }
}
