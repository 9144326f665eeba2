namespace Velvetine;

/// <summary>The games of skill. Each has a daily ladder of levels, and a prize for winning them all.</summary>
public sealed partial class MiniGamesManager : GameMechanicsGroup
{
    const string LogChannel = nameof(MiniGamesManager);
    const string MiniGamesSettingsPath = "Settings/MiniGamesSettingsVN";

    readonly GameMechanicsGroupScreens _screens = new(new()
    {
        [MiniGamesIds.MatchingPairs] = typeof(MatchingPairsScreen),
        [MiniGamesIds.SlidePuzzle] = typeof(SlidePuzzleScreen),
    });

    readonly Storage _storage;
    readonly ITimeManager _clock;
    readonly MiniGameImagesManager _imagesManager;
    readonly CancellationToken _cancellationToken;

    public MiniGamesManager(Storage storage, GameBalance balance, ITimeManager clock, CancellationToken cancellationToken)
    {
        _storage = storage;
        _clock = clock;
        _imagesManager = new(balance.Characters);
        _cancellationToken = cancellationToken;
        Configs = new("firebase configs", new()
        {
            [MiniGamesIds.MatchingPairs] = balance.MatchingPairsConfig,
            [MiniGamesIds.SlidePuzzle] = balance.SlidePuzzleConfig,
        });
        Init(Settings, _screens, Configs);
        MiniGamesList = [.. Configs.GetIds().Where(CanBeOffered)];
    }

    public event Action? OnAnyMiniGameWon;
    public event Action<string, MiniGameState>? OnMiniGameEnded;
    public event Action<string>? OnMiniGameStreakClaimed;

    public static bool HasVipSubscription => Game.BenefitsManager.HasPerk(VipPerk.MiniGames);

    public GameMechanicsGroupSimpleCollection<GameTypeConfig> Configs { get; }

    public GameMechanicsGroupResourcesConfigs<MiniGameSettings> Settings { get; } = new(MiniGamesSettingsPath, it => it.id);

    /// <summary>The games that are switched on and fit to play.</summary>
    public IReadOnlyList<string> MiniGamesList { get; }

    public bool IsMiniGamesAvailable => MiniGamesList.Count > 0;

    DateTime Now => _clock.Now;

    static string UserType => HasVipSubscription ? "vip" : "nonvip";

    GeneralMiniGamesData Data => field ??= _storage.GetOrNew<GeneralMiniGamesData>();

    public bool IsGameAvailable(string gameId) => MiniGamesList.Contains(gameId);

    public MiniGameData GetMiniGameData(string gameId)
    {
        var games = Data.miniGamesData ??= [];
        return games.GetValueOrDefault(gameId) ?? (games[gameId] = new() { lastResetDate = _clock.Today });
    }

    /// <summary>Of the ladder in force.</summary>
    public int GetLevelsCount(string gameId) => Configs.Get(gameId).GetLevelsCount(HasVipSubscription);

    /// <summary>The first level of the ladder in that state.</summary>
    public bool TryGetLevelIndexByState(string gameId, LevelState state, out int levelIndex)
    {
        var data = GetMiniGameData(gameId);
        levelIndex = Levels(gameId).FirstOrDefault(level => data.StateOf(level) == state, -1);
        return levelIndex >= 0;
    }

    public void SetLastPlayedDate(string gameId) => GetMiniGameData(gameId).lastPlayedDate = Now;

    /// <summary>Brings the ladder up to date: a new day clears it, and a level that was left unfinished has failed.</summary>
    public void ProcessMiniGameLevelsStates(string gameId)
    {
        var data = GetMiniGameData(gameId);
        data.TurnTo(_clock.Today);
        foreach (var level in data.levelsDataList.Where(level => level.state == LevelState.Started))
            level.state = LevelState.Failed;
    }

    public TimeSpan GetTimeToReset(string gameId) => GetMiniGameData(gameId).lastResetDate.Date.AddDays(1) - Now;

    public Payout GetProcessedLevelReward(string gameId, int levelIndex) =>
        new(Configs.Get(gameId).GetLevelReward(HasVipSubscription, levelIndex), BoosterUnits.Minutes);

    /// <summary>What the levels of the ladder pay in all.</summary>
    public Payout GetProcessedLevelsReward(string gameId) =>
        Levels(gameId).Select(level => GetProcessedLevelReward(gameId, level)).Aggregate((sum, next) => sum.Plus(next));

    public Payout GetProcessedStreakReward(string gameId) =>
        new(Configs.Get(gameId).GetStreakReward(IsStreakOfVip(gameId)), BoosterUnits.Minutes);

    /// <summary>Only a VIP can have won the longer ladder, and is owed its prize even if the membership has ended since.</summary>
    public bool IsStreakOfVip(string gameId) => HasVipSubscription
        || (Configs.Get(gameId).GetLevelsCount(isForVip: true) > GetLevelsCount(gameId)
            && !GetMiniGameData(gameId).isVipStreakClaimed && HasWonLadder(gameId, isForVip: true));

    /// <summary>Never blocked, since every failed level can be played again.</summary>
    public StreakState GetMiniGameStreakState(string gameId)
    {
        if (StreakClaimOf(gameId))
            return StreakState.Claimed;
        return HasWonLadder(gameId, IsStreakOfVip(gameId)) ? StreakState.Available : StreakState.Default;
    }

    public Payout ClaimMiniGameStreak(string gameId)
    {
        if (GetMiniGameStreakState(gameId) != StreakState.Available)
            return Payout.None;

        using var hold = _storage.HoldSaves();
        Game.AnalyticsController.SendEvent(EventNames.MinigameStreak,
            (ParameterNames.GameType, gameId), (ParameterNames.UserType, UserType));
        var prize = GetProcessedStreakReward(gameId).Grant(gameId, mark: () => StreakClaimOf(gameId) = true);
        SaveAndSynchronize();
        OnMiniGameStreakClaimed.RaiseGuarded(gameId);
        return prize;
    }

    ref bool StreakClaimOf(string gameId) => ref IsStreakOfVip(gameId)
        ? ref GetMiniGameData(gameId).isVipStreakClaimed
        : ref GetMiniGameData(gameId).isNonVipStreakClaimed;

    bool HasWonLadder(string gameId, bool isForVip) => Enumerable.Range(0, Configs.Get(gameId).GetLevelsCount(isForVip))
        .All(level => GetMiniGameData(gameId).StateOf(level) == LevelState.Completed);

    IEnumerable<int> Levels(string gameId) => Enumerable.Range(0, GetLevelsCount(gameId));

    bool CanBeOffered(string gameId)
    {
        var config = Configs.Get(gameId);
        if (!config.isEnabled)
            return false;
        if (config.IsValid(out var reason))
            return true;
        Tessel.LogError($"Mini game config with id <{gameId}> is invalid! Reason: {reason}", LogChannel);
        return false;
    }

    void SaveAndSynchronize()
    {
        _storage.Save();
        Game.Synchronization.RequireSynchronization(important: true);
    }
}
