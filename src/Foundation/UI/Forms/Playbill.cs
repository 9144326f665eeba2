namespace Velvetine;

/// <summary>The poster of an event: a countdown between rules, a big title, and the host in a window ringed with bulbs.</summary>
public sealed class Playbill : Form
{
    const float WindowHeight = 720;

    readonly Plate _sheet;
    readonly Scenery _scenery;
    readonly Bulbs _bulbs;
    readonly TextLocalizer _clockWords = Ui.Label("ui_ends_in");
    readonly LocalizedTimer _timer = new(Ui.Label());
    readonly Node _star = Ui.Icon(Icons.Star, 46);

    public Playbill(Casting casting, Action? close, string factsKey, IReadOnlyList<Node> content) : base(casting, Ui.PopupWidth)
    {
        Title = Ui.Words(casting.Title, 132, Fonts.Bold, 1).OneLine().Centered();
        Facts = Ui.Heading(factsKey).OneLine().Centered().ShownIf(factsKey != "");
        Joke = Ui.PopupBody(casting.Joke);
        Clock = Ui.Row(10, [Ui.Icon(Icons.Clock, 46), _clockWords, _timer.Node]).Hidden();
        _scenery = new Scenery(casting, WindowCorners) { Framing = (640 / WindowHeight, -44 / WindowHeight) };
        _bulbs = new Bulbs(casting.Window, casting.Stock.IsTinted ? Look.Paper : Look.Butter2);
        _sheet = Ui.Plate(casting.Stock, corner: Look.TagCorner, padding: (Ui.PopupPadding, 72, Ui.PopupPadding, 48),
            content: Ui.Column(0, [
                Ui.Row(Look.Gap, [Rule(), _star, Clock, Rule()]).Padded((88, 0)),
                Ui.Space(34),
                Title,
                Ui.Stack([Window(), SealPlace.Square(232).Pin(Align.BottomRight, -28, -36)]).Sized(height: WindowHeight + 64),
                Ui.Space(casting.Window is BillWindow.Round or BillWindow.Card ? 68 : 40),
                Facts,
                Joke,
                Ui.Column(24, content).Padded(new Insets(Top: 28)),
            ]));
        _sheet.Shadow = Look.Lift;
        Children = [_sheet.Holding(CloseButton(close, Tone.Paper2).Pin(Align.TopRight, 28, 28).With(SinkIntoSheet))];
    }

    public override TextLocalizer Title { get; }

    /// <summary>Says plainly what the event is.</summary>
    public TextLocalizer Facts { get; }

    public override TextLocalizer Joke { get; }

    protected override Node Clock { get; }

    Corners WindowCorners => Casting.Window switch
    {
        BillWindow.Arch => new(400, 400, Look.TagCorner, Look.TagCorner),
        BillWindow.Round => Corners.Full,
        BillWindow.Card => Look.Corner,
        _ => 12,
    };

    /// <summary>Announces the event: seat for stock, the curtain for a scene, dark bulbs, and a countdown to its start.</summary>
    public Playbill BeforeItStarts(bool isSo = true)
    {
        if (!isSo)
            return this;
        _sheet.Tone = Tone.Seat;
        _scenery.CloseCurtain();
        _bulbs.SwitchOff();
        _clockWords.Localize("ui_starts_in");
        return this;
    }

    /// <summary>For an event that is over, but still has something to say.</summary>
    public void HideClock()
    {
        Clock.IsActive = false;
        _star.IsActive = true;
    }

    protected override void LaunchClock(Func<TimeSpan> timeLeft, Action? ended)
    {
        _star.IsActive = false;
        _timer.Launch(timeLeft, ended);
    }

    static void SinkIntoSheet(Node close) => close.Get<PlateButton>()?.Toned(under => under.Sunk);

    static Column Rule() => Ui.Column(6, [Stroke(6), Stroke(3)]).Grow();

    static Shape Stroke(float width) => new Shape(Color.Clear).Sized(height: width).Colored(tone => tone.Text);

    Node Window()
    {
        if (Casting.Window != BillWindow.Card)
        {
            var width = Casting.Window == BillWindow.Round ? WindowHeight : 800;
            return Ui.Stack([_bulbs, _scenery]).Sized(width, WindowHeight).Pin(Align.Bottom);
        }

        var card = Ui.Plate(Tone.Paper, _scenery, padding: 20, corner: Look.Corner + 20).Sized(680, WindowHeight + 20);
        card.Rotation = 4;
        return card.Pin(Align.Bottom, y: -20);
    }
}
