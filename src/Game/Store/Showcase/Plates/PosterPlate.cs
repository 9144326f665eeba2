namespace Velvetine;

/// <summary>
/// An event, a game or an offer as a poster on its stock, with one button. It gives half of itself to the host,
/// unless it has goods or a progress to show.
/// </summary>
public sealed class PosterPlate : ShowcasePlate
{
    const float Askew = 0.7f, Padding = 28;

    /// <summary>Low enough that no head reaches the button of the plate above.</summary>
    static readonly (float Width, float Lift) Framing = (1.28f, 0.25f);

    readonly Casting _casting;
    readonly Node? _status;
    readonly Plate _sheet;
    readonly Node _picture = new() { IsCached = true, BlocksTouches = false };
    readonly Node _words;
    readonly PlateButton _button;
    readonly ProgressBar _bar = new ProgressBar().Hidden();

    /// <param name="status">Stands beside the button: goods, or a few words.</param>
    public PosterPlate(Casting casting, Action open, Node? status = null)
        : base(casting, status is null ? Ui.PopupTitle() : Ui.Heading(), status is null ? Tone.Night : casting.Stock.Sunk)
    {
        _casting = casting;
        _status = status;
        _button = Ui.MainButton(ButtonKey(), open).Small().Named("open");
        _words = status is null ? Announcement() : Report(status);
        Children = [_sheet = Ui.Plate(casting.Stock, corner: Look.TagCorner).Holding(_picture, _words)];
        PreferredHeight = status is null ? 372 : 320;
        if (status is null)
            _sheet.Add(Clock);
        Hang(isPictureLeft: true);
    }

    public Func<string> ButtonKey { get; init; } = () => "liveops_learnmore";

    /// <summary>While this holds, the button says "Claim".</summary>
    public Func<bool>? CanClaim { get; init; }

    /// <summary>While this doesn't hold, the button is dimmed.</summary>
    public Func<bool>? CanOpen { get; init; }

    /// <summary>From 0 to 1, for a poster with a status; null hides the bar.</summary>
    public Func<float?>? Progress { get; init; }

    float PictureWidth => _status is null ? 520 : 360;

    /// <summary>Posters hang askew, with the picture left and right in turn.</summary>
    public void Hang(bool isPictureLeft)
    {
        var (left, right) = isPictureLeft ? (Look.TagCorner, 0f) : (0f, Look.TagCorner);
        _sheet.Rotation = isPictureLeft ? Askew : -Askew;
        _picture.Children = [new Scenery(_casting, new Corners(left, right, right, left), rises: true) { Framing = Framing }];
        (isPictureLeft ? _picture.DockLeft() : _picture.DockRight()).Sized(width: PictureWidth);
        var (near, far) = (PictureWidth + Padding, Padding);
        _words.Fill(isPictureLeft ? (near, 20, far, Padding) : (far + 8, 20, near, Padding));
        if (_status is null)
            Clock.Pin(isPictureLeft ? Align.BottomRight : Align.BottomLeft, Look.PageWidth - PictureWidth + 20, 24);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        var key = CanClaim?.Invoke() == true ? "daily_claim" : ButtonKey();
        if (_button.Label.LocKey != key)
            _button.Label.Localize(key);
        _button.Interactable = CanOpen?.Invoke() != false;

        var progress = Progress?.Invoke();
        _bar.IsActive = progress != null;
        if (progress is { } share && Math.Clamp(share, 0, 1) != _bar.Value)
            _bar.Value = share;
    }

    Column Announcement() =>
        Ui.Column(12, [Ui.Column(12, [Title.Centered(), Line.Centered()]).Aligned(Align.Center).Grow(), _button]);

    Column Report(Node status) => Ui.Column(8, [
        Ui.Row(12, [Title.Grow(), Clock]),
        Line,
        _bar,
        Ui.Spring(),
        Ui.Row(24, [Ui.Row(0, [status]).Grow(), _button.Sized(width: 300)]),
    ]);
}
