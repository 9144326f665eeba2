namespace Velvetine;

/// <summary>A toast at the top of the screen. It leaves by itself, unless it is held, and can be swiped away.</summary>
public abstract class ReminderPlate : Plate, IClickHandler
{
    public const float PictureSize = 112;
    const float FadeSeconds = 0.2f, FrameDelay = 0.2f, FrameWidth = 8;

    /// <summary>Nobody has read it and reached it sooner: until then a press is meant for what lies below.</summary>
    const float ReadingSeconds = 0.8f;

    Tween? _fade;

    protected ReminderPlate() : base(Tone.Paper, Look.Corner)
    {
        Shadow = Look.Lift;
        IsYielding = true;
        this.DockTop(12, Look.Margin).Sized(height: 152);
        Attach(new DragHandler()).OnEndDrag += CloseIfSwipedAway;
    }

    public bool IsClosing { get; private set; }

    /// <summary>A line round the plate for as long as it stands, for news worth celebrating.</summary>
    protected Color? Frame { get; init; }

    public void Show(float seconds)
    {
        Alpha = 0;
        SettleIn(ReadingSeconds);
        _fade = this.Fade(1, FadeSeconds).BoundTo(this).OnComplete(() => StartRoutine(CloseAfter(seconds)));
        if (Frame is { } color)
            ShowFrame(color, seconds);
    }

    /// <summary>From here on neither the plate nor its buttons do anything with a tap, nor does what lies under them.</summary>
    public void Close()
    {
        if (IsClosing || IsDestroyed)
            return;

        IsClosing = true;
        _fade?.Kill();
        this.FadeAway();
    }

    void IClickHandler.OnClick(PointerEvent pointer)
    {
        if (!IsClosing)
            OnTap();
    }

    /// <summary>The usual contents: a picture, one or two lines, and perhaps a small button or a second picture.</summary>
    protected static Row Toast(Node picture, IReadOnlyList<Node> lines, Node? end = null) =>
        Ui.Row(24, [picture, Ui.Column(2, lines).Grow(), .. end is null ? [] : new[] { end }]).Fill((Look.Gap, 0, 28, 0));

    /// <summary>The face of whoever hosts the feature.</summary>
    protected static Image Host(Sprite face) => Ui.Photo(face, Look.TabCorner).Square(PictureSize);

    /// <summary>An icon on its own tile.</summary>
    protected static Plate Symbol(Sprite icon) =>
        new Plate(Tone.Paper2, Look.TabCorner).Square(PictureSize).Holding(Ui.Icon(icon, 64).Colored(Look.Cherry));

    /// <summary>A tap beside the plate's own buttons.</summary>
    protected virtual void OnTap() { }

    IEnumerator CloseAfter(float seconds)
    {
        yield return Seconds(seconds);
        yield return Until(() => !(Pointer.IsDown && Contains(Pointer.Position)));
        Close();
    }

    void CloseIfSwipedAway(bool isFarEnough)
    {
        if (isFarEnough)
            Close();
    }

    void ShowFrame(Color color, float seconds)
    {
        var frame = Add(new Shape(Color.Clear, Corners) { StrokeWidth = FrameWidth, StrokeColor = color, Alpha = 0 });
        frame.CatchesTouches = false;
        frame.Fade(1, FadeSeconds).Delay(FrameDelay).ThenWait(seconds).Then(frame.Fade(0, FadeSeconds)).BoundTo(this);
    }
}
