namespace Velvetine;

/// <summary>Put a portrait back together in time. The time runs from the end of the scramble.</summary>
public sealed class SlidePuzzleScreen() : BaseMiniGameScreen(leave => Ui.IconButton(Icons.X, leave).Named("close").AsWayOut())
{
    public override string MiniGameId => MiniGamesIds.SlidePuzzle;

    protected override Node SetUpBoard(IReadOnlyList<Sprite> pictures)
    {
        var config = Game.GameBalance.SlidePuzzleConfig;
        var level = config.GetLevel(MiniGamesManager.HasVipSubscription, LevelIndex);
        var field = SlideField.WithoutACorner(level.fieldWidth, level.fieldHeight);
        var puzzle = new SlidePuzzleController(field, pictures[0], config.startImageShowTimeSeconds);
        puzzle.OnGameStateChanged += FollowBoard;
        puzzle.OnGameResultAnimationCompleted += Leave;
        Timer.Setup(level.timeSeconds, puzzle.TimeOut);
        return puzzle;
    }
}
