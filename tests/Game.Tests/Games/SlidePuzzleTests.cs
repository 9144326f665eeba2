using static Velvetine.Tests.MiniGameSteps;

namespace Velvetine.Tests;

public class SlidePuzzleTests
{
    [TestCase(2, 2)]
    [TestCase(3, 2)]
    [TestCase(2, 3)]
    public void A_scramble_is_never_solved_and_always_solvable(int width, int height)
    {
        Rng.Seed(1);
        for (var run = 0; run < 40; run++)
        {
            var field = SlideField.WithoutACorner(width, height);
            field.Scramble();
            Assert.That(PuzzleSolver.Solve(field), Is.Not.Empty);
        }
    }

    [Test]
    public void Only_a_neighbour_of_the_gap_moves_and_the_progress_rounds_halves_to_even()
    {
        var field = new SlideField(3, 3, missingTile: 6);
        Assert.That(new[] { 4, 0, 8, 5 }.Select(field.TryMove), Has.All.False, "diagonal, two away, or round the edge");

        int[] taps = [7, 8, 5, 2, 1];
        Assert.That(taps.Select(tile => field.TryMove(tile) ? field.Percent : -1), Is.EqualTo([88, 75, 62, 50, 38]));
    }

    [Test]
    public void The_picture_is_watched_scrambled_and_tapped_home_and_the_win_survives_a_kill_during_its_animation()
    {
        using var game = TestGame.Start();
        var gems = Game.Player.Gems;
        Launch(game, Puzzle, level: 1);
        var board = game.Expect<SlideBoard>();
        game.Wait(4);
        board.Tiles.ToList().ForEach(tile => game.ClickAt(tile.Center));
        Assert.That(board.Field.IsSolved && game.Sees("Look closely: 2 s"));
        Assert.That(StateOf(Puzzle, 1), Is.EqualTo(LevelState.None));

        game.WaitUntil(() => StateOf(Puzzle, 1) == LevelState.Started);
        foreach (var home in PuzzleSolver.Solve(board.Field))
            game.ClickAt(board.Tiles.Single(tile => tile.Home == home).Center);
        Assert.That(game.Sees("100%"));

        game.Kill();
        Assert.That((StateOf(Puzzle, 1), Game.Player.Gems - gems), Is.EqualTo((LevelState.Completed, 10)));
    }

    [Test]
    public void A_win_ends_in_a_bow_and_time_out_in_a_loss()
    {
        using var game = TestGame.Start();
        Launch(game, Puzzle, level: 0);
        Store.ShowThanks(UniversalPopUpView.SuccessfulPurchasePopup, Payout.None, onLanded: null);
        game.Wait(60);
        Assert.That(StateOf(Puzzle, 0), Is.EqualTo(LevelState.Started), "nobody has seen the board yet");
        game.ClickOk();
        game.Expect("minigames_lost", timeout: 46);
        game.ExpectGone("minigames_lost");
        Assert.That(StateOf(Puzzle, 0), Is.EqualTo(LevelState.Failed));

        Launch(game, Puzzle, level: 0);
        game.WaitUntil(() => StateOf(Puzzle, 0) == LevelState.Started);
        var board = game.Expect<SlideBoard>();
        foreach (var home in PuzzleSolver.Solve(board.Field))
            game.ClickAt(board.Tiles.Single(tile => tile.Home == home).Center);
        game.Expect("minigames_won", timeout: 2.6);
        Assert.That(StateOf(Puzzle, 0), Is.EqualTo(LevelState.Completed));
    }

    [Test]
    public void The_demonstration_ends_solved_and_begins_again()
    {
        using var game = TestGame.Start();
        Manager.ShowTutorial(Puzzle);
        foreach (var isSolved in new[] { false, true, false, true })
            game.WaitUntil(() => game.All<SlideBoard>() is [var board] && board.Field.IsSolved == isSolved);
    }
}
