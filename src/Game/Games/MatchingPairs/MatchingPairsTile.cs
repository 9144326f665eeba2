namespace Velvetine;

public enum FlipState { None, InProgress, Done }

/// <summary>A card with somebody's face. It lies in a well of its own, which stays when the card has gone.</summary>
public sealed class MatchingPairsTile : MiniGameTile
{
    public const float FlipSeconds = 0.7f;
    const float DelayToHide = 1, HideSeconds = 0.3f;

    // Shares of the card's side.
    const float Corner = 0.156f, Border = 0.044f, PunchSize = 0.4f, PunchOverhang = 0.06f;

    readonly Shape _frame;
    readonly Node _well, _punch;

    public MatchingPairsTile(Sprite picture, float side) : this(picture, side, new Shape(Look.Paper, Corner * side)) { }

    MatchingPairsTile(Sprite picture, float side, Shape frame) : base(new Image(GameArt.Named("pairs-back")), frame)
    {
        StoredSprite = picture;
        _frame = frame.Holding(Ui.Photo(picture, (Corner - Border) * side).Fill(Border * side));
        _well = Insert(0, new Shape(Look.Night, Corner * side).Fill(2));
        _punch = new Shape(Look.Paper, Corners.Full).Square(PunchSize * side)
            .Holding(Ui.Icon(Icons.Punched, 0.83f * PunchSize * side).Colored(Look.Cherry))
            .Pin(Align.BottomLeft, -PunchOverhang * side, -PunchOverhang * side);
        this.Square(side);
    }

    public Sprite StoredSprite { get; }

    public FlipState State { get; private set; }

    // It opens fast and closes late, which leaves the most time to see the face.
    public void Flip(Action onFlipped)
    {
        State = FlipState.InProgress;
        Faces.Flip(180, FlipSeconds, Ease.OutCubic).Then(() => State = FlipState.Done).Then(onFlipped).BoundTo(this);
    }

    public void FlipBack()
    {
        State = FlipState.InProgress;
        Faces.Flip(0, FlipSeconds, Ease.InCubic).OnComplete(() => State = FlipState.None);
    }

    public void MarkAsMatched()
    {
        BlocksTouches = false;
        _frame.Color = Look.Butter;
        _well.Add(Ui.Icon(Icons.Punched, PunchSize * Width).Colored(Look.Seat));
        Faces.Add(_punch).LandLikeAPunch();
        Faces.ScaleTo(0, HideSeconds, Ease.InBack).Delay(DelayToHide).OnComplete(() => Faces.IsActive = false);
    }
}
