namespace Velvetine;

/// <summary>A note from the host: a snapshot on the front, their portrait for a stamp, goods on the address lines.</summary>
public sealed class Postcard : Form
{
    const float MessageTop = 668, MessageWidth = 420, AddressTop = 284;

    /// <param name="address">Up to three lines, such as the goods.</param>
    /// <param name="content">Across the foot of the card: its buttons.</param>
    public Postcard(Casting casting, Action? close, IReadOnlyList<Node> address, IReadOnlyList<Node> content)
        : base(casting, Ui.PopupWidth)
    {
        Title = Ui.Words(casting.Title, 84, Fonts.Bold, 1).OneLine();
        Joke = Ui.Message(casting.Joke).Soft();
        Clock = new TimerTag(Tone.Night).Large().Pin(Align.TopLeft, 48, 48).Hidden();
        var halves = Ui.Row(36, [
            Ui.Column(24, [Title, Facts, Joke]).Sized(MessageWidth + 20),
            new Shape(Look.Line).Sized(width: 4),
            Ui.Column(0, [Ui.Space(AddressTop), .. address.Select(OnLine)]).Grow(),
        ]);
        halves.Stretches = true;
        var writing = Ui.Column(Look.Gap, [halves, Ui.Space(8), .. content]);
        var message = Ui.Plate(casting.Stock, writing, Ui.PopupPadding, Look.TagCorner);
        message.Shadow = Look.Lift;
        message.Rotation = -1.5f;
        message.Add(new PostageStamp(casting.Likeness).Pin(Align.TopRight, 36, -110));
        message.Add(SealPlace.Square(184).Pin(Align.TopLeft, 494, 132));
        Children = [Front(close), message.Fill(new Insets(Top: MessageTop))];
    }

    public override TextLocalizer Title { get; }

    public override TextLocalizer Joke { get; }

    protected override Node Clock { get; }

    TextLocalizer Facts { get; } = Ui.Strong().Hidden();

    /// <summary>Adds a line that says plainly what is on offer.</summary>
    public Postcard Stating(string key, params LocPair[] pairs)
    {
        Facts.Localize(key, pairs);
        Facts.IsActive = true;
        return this;
    }

    static Column OnLine(Node words) =>
        Ui.Column(0, [Ui.Row(0, [words]).Sized(height: 100), new Shape(Look.Line).Sized(height: 4)]);

    Plate Front(Action? close)
    {
        var photo = Ui.Photo(Casting.Scene.Picture, corner: 12);
        photo.Focus = new Vector2(0.5f, 1 - Casting.Scene.Depth);
        var front = Ui.Plate(Tone.Paper, photo, padding: 24, Look.TagCorner).Sized(930, 760).Pin(Align.TopLeft, 8);
        front.Rotation = 5;
        return front.Holding(Clock, CloseButton(close, Tone.Paper2).Pin(Align.TopRight, 48, 48));
    }
}
