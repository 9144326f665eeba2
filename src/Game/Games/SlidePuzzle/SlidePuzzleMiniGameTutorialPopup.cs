namespace Velvetine;

/// <summary>The puzzle's tutorial, headed by a hand that plays it.</summary>
public sealed class SlidePuzzleMiniGameTutorialPopup : MiniGameTutorialPopup
{
    protected override Node CreateHeader(MiniGameSettings settings)
    {
        var model = Game.Player.PreferredGender switch
        {
            Gender.Male => "diego",
            Gender.Female => "maeve",
            _ => "hana",
        };
        var wall = new Image(GameArt.Named(settings.inMiniGameBackground)) { Fit = ImageFit.Cover, IsCached = true };
        return Ui.Stack([wall, new SlidePuzzleDemonstration(Art.Portrait(model))]);
    }
}

/// <summary>Solves the same small puzzle again and again.</summary>
public sealed class SlidePuzzleDemonstration(Sprite portrait) : Node
{
    const int FieldSize = 3, MissingTile = 8, StrayTile = 3;
    const float Side = 520, Frame = 14;
    const float InitialDelay = 0.8f, PointSeconds = 0.35f, TapSeconds = 0.25f, VictorySeconds = 3;

    static readonly int[] SolutionMoves = [6, 7, 3, 5, 4, 3, 7, 6, 3, 4, 5];

    /// <summary>From the tip of the finger to the middle of the hand.</summary>
    static readonly Vector2 Wrist = new(16, -40);

    protected override void OnEnable() => StartRoutine(Demonstrate());

    static Tween Point(Node hand, Vector2 at) => hand.Move(at + Wrist, PointSeconds, Ease.InOutQuad);

    static IEnumerator Solve(SlideBoard board, Node hand)
    {
        foreach (var tile in SolutionMoves.Select(home => board.Tiles[home]))
        {
            yield return Point(hand, board.PositionOf(tile));
            yield return hand.ScaleTo(0.9f, TapSeconds / 2, Ease.Linear);
            board.Field.TryMove(tile.Home);
            board.Place(tile);
            yield return hand.ScaleTo(1, TapSeconds / 2, Ease.Linear);
        }
    }

    static Node CreateHand() => Ui.Stack([
        Ui.Icon(Icons.HandTap, 128).Colored(Look.Night).Pin(Align.Center, 4, 6),
        Ui.Icon(Icons.HandTap, 128).Colored(Look.Paper),
    ]).Square(128).Pin(Align.Center, Side / 2, Side / 3);

    IEnumerator Demonstrate()
    {
        while (true)
        {
            var (board, hand, hearts) = (CreateBoard(), CreateHand(), new WinningHearts());
            Children = [new Shape(Look.Butter, Frame).Square(Side + 2 * Frame).Pin(Align.Center), board, hand, hearts];
            yield return Seconds(InitialDelay);
            yield return Solve(board, hand);
            board.Reveal().With(hand.Fade(0, SlideBoard.RevealSeconds)).BoundTo(this);
            hearts.Drop();
            yield return Seconds(VictorySeconds);
        }
    }

    SlideBoard CreateBoard()
    {
        var field = new SlideField(FieldSize, FieldSize, MissingTile);
        field.PutIntoGap(StrayTile);
        var board = new SlideBoard(field, portrait, Side) { BlocksTouches = false };
        foreach (var tile in board.Tiles)
            tile.Faces.TurnY = 180;
        return board.Pin(Align.Center);
    }
}
