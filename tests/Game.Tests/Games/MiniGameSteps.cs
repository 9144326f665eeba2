namespace Velvetine.Tests;

/// <summary>Plays the mini games by hand, as somebody who knows where everything lies.</summary>
static class MiniGameSteps
{
    public const string Pairs = MiniGamesIds.MatchingPairs, Puzzle = MiniGamesIds.SlidePuzzle;

    public static MiniGamesManager Manager => Game.MiniGamesManager;

    public static LevelState StateOf(string gameId, int level) => Manager.GetMiniGameData(gameId).StateOf(level);

    /// <summary>Without the tutorial.</summary>
    public static void Launch(TestGame game, string gameId, int level)
    {
        Manager.GetMiniGameData(gameId).isTutorialViewed = true;
        game.Await(Manager.LaunchMiniGame(gameId, level));
        game.Wait(Pointer.DoubleClickSeconds);
    }

    /// <summary>Records a result as a game's screen would.</summary>
    public static void Report(string gameId, int level, MiniGameState state = MiniGameState.Won)
    {
        Manager.SetLastPlayedDate(gameId);
        Manager.NotifyMiniGameEnded(gameId, level, state);
    }

    public static void WinLadder(string gameId)
    {
        for (var level = 0; level < Manager.GetLevelsCount(gameId); level++)
            Report(gameId, level);
    }

    public static List<MatchingPairsTile[]> PairsOn(TestGame game) =>
        [.. game.All<MatchingPairsTile>().GroupBy(card => card.StoredSprite).Select(pair => pair.ToArray())];

    public static void Turn(TestGame game, params MatchingPairsTile[] cards)
    {
        Array.ForEach(cards, card => game.ClickAt(card.Center));
        game.Wait(MatchingPairsTile.FlipSeconds + 0.05);
    }
}
