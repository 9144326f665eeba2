namespace Velvetine;

/// <summary>What costs money is a ticket: the host, the goods, and the price on the stub.</summary>
public sealed class TicketPlate : ShowcasePlate
{
    const float PictureWidth = 300, StubWidth = 240, SealRoom = 56;

    readonly Node _stubWords;

    /// <param name="goods">Null leaves their line to the joke.</param>
    /// <param name="stub">The price, or a few words that lead to it.</param>
    public TicketPlate(Casting casting, Payout? goods, string stub, Action tapped)
        : base(casting, Ui.Heading(), casting.Stock.Sunk)
    {
        var ticket = new Ticket(casting.Stock, Look.Corner, StubWidth, notch: 22) { StubTone = Tone.Cherry };
        var picture = new Scenery(casting, new Corners(Look.Corner, 0, 0, Look.Corner)) { IsCached = true };
        Node offer = goods is null ? Line : Ui.Row(Look.Gap, Ui.Sums(goods.Rewards, goods.BoosterUnits));
        ticket.Body.Children = [
            picture.DockLeft().Sized(width: PictureWidth),
            Ui.Column(16, [Title, offer, Ui.Row(0, [Clock])]).Aligned(Align.Center).Fill((PictureWidth + 32, 12, 28, 12)),
        ];
        _stubWords = ticket.Stub.Add(Ui.Heading().Showing(stub).OneLine().Centered().Fill((20, 0)));
        Children = [Ui.Tap(tapped, ticket).Named("buy").Paying()];
        PreferredHeight = 280;
    }

    /// <summary>The biggest number of the offer, such as "200%".</summary>
    public TicketPlate Sealed(string? words)
    {
        if (words.IsNullOrEmpty())
            return this;

        Add(Ui.Seal(Ui.Label().Showing(words), 136).Pin(Align.TopRight, 4, -32)).BlocksTouches = false;
        _stubWords.Fill((20, SealRoom, 20, 0));
        return this;
    }
}
