namespace Velvetine;

/// <summary>One pack as a big ticket: the host above, the goods in the middle, and the price on the stub.</summary>
public sealed class OfferTicket : Form
{
    const float Corner = 64, PictureHeight = 700, StubHeight = 188;

    public OfferTicket(Casting casting, Action? close, IReadOnlyList<Node> content, Action buy) : base(casting, Ui.PopupWidth)
    {
        Title = Ui.Title(casting.Title).OneLine().Centered();
        Joke = Ui.PopupBody(casting.Joke);
        Clock = new TimerTag(Tone.Night).Large().Pin(Align.TopLeft, 36, 44).Hidden();
        Stub = Ui.Tap(buy, Ui.CenteredRow(Look.Gap, [])).Named("buy").Paying();
        var ticket = new Ticket(casting.Stock, Corner, StubHeight, StubSide.Bottom, notch: 28) { StubTone = casting.Stock.Main };
        ticket.Stub.Add(Stub);
        ticket.Body.Add(Ui.Column(0, [
            new Scenery(casting, new Corners(Corner, Corner), rises: true) { Framing = (1.14f, 0.2f) }
                .Sized(height: PictureHeight),
            Ui.Column(8, [Title, Joke, Ui.Space(20), Ui.Column(24, content)]).Padded((Ui.PopupPadding, 36, Ui.PopupPadding, 52)),
        ]));
        Children = [
            ticket,
            SealPlace.Square(264).Pin(Align.TopLeft, 24, PictureHeight - 248),
            Clock,
            CloseButton(close, Tone.Paper2).Pin(Align.TopRight, 32, 32),
        ];
    }

    public override TextLocalizer Title { get; }

    public override TextLocalizer Joke { get; }

    /// <summary>The button that buys.</summary>
    public TapButton Stub { get; }

    protected override Node Clock { get; }

    public OfferTicket Priced(string price, string? oldPrice = null)
    {
        Stub.IsForMoney = true;
        return WithStub([
            .. oldPrice is null ? [] : new[] { Ui.Heading().Showing(Ui.StruckOut(oldPrice)).Soft() },
            Ui.Title().Showing(price).OneLine(),
        ]);
    }

    /// <summary>For anything but money, such as an amount of gems.</summary>
    public OfferTicket WithStub(IReadOnlyList<Node> content) => this.With(_ => Stub.Children[0].Children = content);
}
