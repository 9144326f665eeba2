namespace Velvetine;

/// <summary>A host before their scene, composed for whatever size it is given.</summary>
public sealed class Scenery : Node
{
    const float WideEnoughForTwo = 1.3f;

    readonly Casting _casting;
    readonly Shape _backdrop, _front;
    readonly Image _scene, _host;

    /// <param name="rises">Lets the head stand out over the top edge.</param>
    public Scenery(Casting casting, Corners corners = default, bool rises = false)
    {
        _casting = casting;
        Rises = rises && !IsPortrait;
        Framing = Rises ? (1.32f, 0.32f) : (1.16f, 0.05f);
        _scene = Ui.Photo(casting.Scene.Picture).With(scene => scene.Focus = new Vector2(0.5f, 1 - casting.Scene.Depth));
        _host = IsPortrait ? Ui.Photo(casting.Likeness) : new Image(casting.Likeness) { Focus = Align.Top };
        Children = [
            _backdrop = Pane(Look.Seat2, corners, _scene),
            _front = Pane(Color.Clear, Rises ? corners with { TopLeft = 0, TopRight = 0 } : corners, _host),
        ];
    }

    /// <summary>The figure's width, and how far it is lifted above the top edge, as shares of the picture's height.</summary>
    public (float Width, float Lift) Framing { get; set => SetAndLayOut(ref field, value); }

    bool Rises { get; }
    bool IsPortrait => _casting is { Pose: Pose.Portrait, Guest: null };

    /// <summary>For what has not begun yet.</summary>
    public void CloseCurtain() => _backdrop.Children = [new Curtain()];

    protected override bool Places(Node child) => child == _backdrop || child == _front;

    protected override void Arrange()
    {
        var isHalved = (IsPortrait || _casting.Scene.IsBeside) && Width >= Height * WideEnoughForTwo;
        var headroom = Rises ? Height * Framing.Lift : 0;
        Place(_backdrop, Vector2.Zero, Size);
        Place(_front, new Vector2(0, -headroom), Size + new Vector2(0, headroom));
        _scene.Fill(new Insets(Left: isHalved ? Width / 2 : 0));
        if (IsPortrait)
            _host.Fill(new Insets(Right: isHalved ? Width / 2 : 0));
        else
            StandFigure(isHalved ? 0.27f : _casting.Scene.IsBeside ? 0.34f : _casting.Stand, headroom);
    }

    static Shape Pane(Color color, Corners corners, Node content) =>
        new(color, corners) { ClipsChildren = true, CatchesTouches = false, Children = [content] };

    void StandFigure(float stand, float headroom)
    {
        var width = Height * Framing.Width;
        _host.Pin(Align.TopLeft, Width * stand - width / 2, headroom - Height * Framing.Lift).Sized(width, width * 2);
    }
}
