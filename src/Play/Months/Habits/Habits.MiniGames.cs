namespace Velvetine.Play;

// The two ladders, climbed once a day by somebody who knows where everything lies.
public static partial class Habits
{
    public static void PlayPairs(Visit visit) => Climb(visit, MiniGamesIds.MatchingPairs, () =>
    {
        foreach (var card in visit.Hands.All<MatchingPairsTile>().GroupBy(card => card.StoredSprite).SelectMany(pair => pair))
            TapTile(visit, card);
    });

    public static void PlayThePuzzle(Visit visit) => Climb(visit, MiniGamesIds.SlidePuzzle, () =>
    {
        var puzzle = visit.Hands.Expect<SlidePuzzleController>();
        visit.Hands.WaitUntil(() => puzzle.GameState == MiniGameState.Started, "the puzzle to be laid");
        var board = visit.Hands.Expect<SlideBoard>();
        if (board.Field.Width * board.Field.Height > PuzzleSolver.MostCells)
            return;

        foreach (var home in PuzzleSolver.Solve(board.Field))
            TapTile(visit, board.Tiles.Single(tile => tile.Home == home));
    });

    static void Climb(Visit visit, string gameId, Action playLevel)
    {
        if (!visit.IsFirstOfTheDay)
            return;

        visit.Open("nav_activities", "activities_tab_mini_games");
        if (gameId == MiniGamesIds.SlidePuzzle)
            visit.Flick("matching_pairs_name", new(-700, 0));
        while (visit.Tap($"{gameId}/minigames_play") || visit.Tap($"{gameId}/btn_continue"))
        {
            visit.CarryOnUntil(() => visit.Top is BaseMiniGameScreen, "the board");
            visit.Wait(1);
            playLevel();
            visit.Wait(4);
            visit.ReturnTo<ActivitiesScreen>();
        }
        visit.Tap($"{gameId}/daily_claim");
    }

    static void TapTile(Visit visit, MiniGameTile tile)
    {
        visit.Hands.ClickAt(tile.Center);
        visit.Wait(0.75);
    }
}
