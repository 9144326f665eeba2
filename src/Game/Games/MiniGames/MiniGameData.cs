namespace Velvetine;

/// <summary>How far one game has come.</summary>
public enum MiniGameState { None, Started, Won, Lost }

/// <summary>What has become of a level today.</summary>
public enum LevelState { None, Started, Failed, Completed }

/// <summary>What has become of the prize for winning all of today's levels.</summary>
public enum StreakState { Default, Available, Blocked, Claimed }

public sealed class GeneralMiniGamesData
{
    public Dictionary<string, MiniGameData>? miniGamesData;
}

/// <summary>The player's day in one game. One list of levels serves both ladders; each ladder has its own prize.</summary>
public sealed class MiniGameData
{
    public bool isNonVipStreakClaimed;
    public bool isVipStreakClaimed;
    public bool isTutorialViewed;

    /// <summary>When the last level was asked for: before its video, if it took one.</summary>
    public DateTime lastPlayedDate;

    public DateTime lastResetDate;
    public List<MiniGameLevelData> levelsDataList = [];
    public DayLog<Ladder> otherDays = [];

    public LevelState StateOf(int levelIndex) => levelsDataList.ElementAtOrDefault(levelIndex)?.state ?? LevelState.None;

    /// <summary>On the day on which the level was asked for, however late its video or the game itself has ended.</summary>
    public void SetState(int levelIndex, LevelState state)
    {
        TurnTo(lastPlayedDate);
        while (levelsDataList.Count <= levelIndex)
            levelsDataList.Add(new());
        levelsDataList[levelIndex].state = state;
    }

    /// <summary>A new day clears the ladder.</summary>
    public void TurnTo(DateTime today)
    {
        var ladder = new Ladder
        {
            levels = levelsDataList,
            isNonVipStreakClaimed = isNonVipStreakClaimed,
            isVipStreakClaimed = isVipStreakClaimed,
        };
        if (!otherDays.TurnTo(today, ref lastResetDate, ref ladder))
            return;

        levelsDataList = ladder.levels;
        isNonVipStreakClaimed = ladder.isNonVipStreakClaimed;
        isVipStreakClaimed = ladder.isVipStreakClaimed;
    }

    /// <summary>What was reached on another day.</summary>
    public sealed class Ladder
    {
        public List<MiniGameLevelData> levels = [];
        public bool isNonVipStreakClaimed;
        public bool isVipStreakClaimed;
    }
}

public sealed class MiniGameLevelData
{
    public LevelState state;
}
