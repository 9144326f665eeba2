namespace Velvetine;

/// <summary>Find all pairs in time. The time runs from the first card.</summary>
public sealed class MatchingPairsScreen() : BaseMiniGameScreen(Ui.Back)
{
    public override string MiniGameId => MiniGamesIds.MatchingPairs;

    protected override Node SetUpBoard(IReadOnlyList<Sprite> pictures)
    {
        var config = Game.GameBalance.MatchingPairsConfig;
        var level = config.ValidateLevelIndex(MiniGamesManager.HasVipSubscription, LevelIndex);
        var board = new MatchingPairsController(level, pictures);
        board.OnGameStateChanged += FollowAndLeaveAtTheEnd;
        Timer.Setup(level.secondsToPass, board.EndGame);
        Add(Score(board, pictures.Count).InRightCorner());
        return board.At(86, 376);
    }

    static Plate Score(MatchingPairsController board, int pairs) => Ui.Plate(Tone.Seat, Ui.Row(0, [
        Ui.Icon(Icons.Punched, 44),
        Ui.Space(14),
        Ui.Heading().Showing(() => $"{board.MatchedPairsAmount}"),
        Ui.Heading().Showing($"/{pairs}").Colored(Look.Faint),
    ]), (24, 0, 32, 0), Look.IconCorner).Sized(height: 104);

    void FollowAndLeaveAtTheEnd(MiniGameState state)
    {
        FollowBoard(state);
        if (state != MiniGameState.Started)
            Leave();
    }
}
