namespace Velvetine;

[BalanceConfig(FirebaseNames.MatchingPairsConfig)]
public sealed class MatchingPairsConfig : GameTypeConfig
{
    public GameConfig nonVipPlayerGameConfig = new();
    public GameConfig vipPlayersGameConfig = new();

    public override int GetCharactersCountToLoad(bool isForVip, int levelIndex) =>
        ValidateLevelIndex(isForVip, levelIndex).CountPairs();

    public override int GetLevelsCount(bool isForVip) => LadderOf(isForVip).levelConfigs.Count;

    public override List<Reward> GetStreakReward(bool isForVip) => LadderOf(isForVip).streakReward;

    public override List<Reward> GetLevelReward(bool isForVip, int levelIndex) =>
        ValidateLevelIndex(isForVip, levelIndex).rewards;

    /// <summary>The level of that index, or the nearest that there is.</summary>
    public LevelConfig ValidateLevelIndex(bool isForVip, int index)
    {
        var levels = LadderOf(isForVip).levelConfigs;
        var corrected = Math.Clamp(index, 0, levels.Count - 1);
        if (corrected != index)
            Tessel.LogError($"Level index {index} is out of range of {NameOf(isForVip)}, corrected to {corrected}", LogChannel);
        return levels[corrected];
    }

    protected override string? FindFault() => FindFault(isForVip: false) ?? FindFault(isForVip: true);

    static string NameOf(bool isForVip) => isForVip ? "vipPlayerGameConfig" : "nonVipPlayerGameConfig";

    static string? FindFault(LevelConfig level, int index) => level switch
    {
        _ when level.gameFieldWidth * level.gameFieldHeight % 2 != 0 =>
            $"In level config with index {index} game field size is odd.",
        { gameFieldWidth: < 1 } or { gameFieldHeight: < 1 } or { secondsToPass: <= 0 } =>
            $"Level config with index {index} has no cards or no time.",
        { rewards: null or [] } => $"In level config with index {index} rewards is null or empty.",
        _ when FindRepeatedCurrency(level.rewards) is { } currency =>
            $"Level config with index {index} has more than 1 reward of type {currency}.",
        _ => null,
    };

    string? FindFault(bool isForVip)
    {
        var (ladder, name) = (LadderOf(isForVip), NameOf(isForVip));
        return ladder switch
        {
            null or { levelConfigs: null or [] } => $"Level configs in {name} is null or empty.",
            _ when ladder.levelConfigs.Select(FindFault).OfType<string>().FirstOrDefault() is { } fault =>
                $"Invalid {name}! {fault}",
            { streakReward: null or [] } => $"Streak reward in {name} is null or empty.",
            _ when FindRepeatedCurrency(ladder.streakReward) is { } currency =>
                $"Streak reward in {name} has more than 1 reward of type {currency}.",
            _ => null,
        };
    }

    GameConfig LadderOf(bool isForVip) => isForVip ? vipPlayersGameConfig : nonVipPlayerGameConfig;

    public sealed class GameConfig
    {
        public List<LevelConfig> levelConfigs = [];
        public List<Reward> streakReward = [];
    }

    public sealed class LevelConfig
    {
        public int gameFieldWidth;
        public int gameFieldHeight;
        public float secondsToPass;
        public List<Reward> rewards = [];

        public int CountPairs() => gameFieldWidth * gameFieldHeight / 2;
    }
}
