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
        game.Wait(0.3);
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

    /// <summary>The shortest row of tiles to tap.</summary>
    public static List<int> Solve(SlideField field)
    {
        var goal = field.Tiles.ToArray();
        var start = Array.ConvertAll(goal, field.CellOf);
        var seen = new HashSet<string>();
        var open = new Queue<(int[] Cells, int Gap, List<int> Taps)>([(start, field.Gap, [])]);
        while (open.TryDequeue(out var next))
        {
            if (next.Cells.SequenceEqual(goal))
                return next.Taps;
            foreach (var (index, cell) in next.Cells.Index().Where(tile => Distance(tile.Item, next.Gap) == 1))
            {
                int[] moved = [.. next.Cells[..index], next.Gap, .. next.Cells[(index + 1)..]];
                if (seen.Add(string.Join(' ', moved)))
                    open.Enqueue((moved, cell, [.. next.Taps, goal[index]]));
            }
        }
        throw new AssertionException("This puzzle can't be solved");

        int Distance(int a, int b) => Math.Abs(a % field.Width - b % field.Width) + Math.Abs(a / field.Width - b / field.Width);
    }
}
