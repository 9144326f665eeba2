namespace Velvetine;

/// <summary>A wall of our own offers, above everything of the game.</summary>
public sealed class OfferwallPanel : Plate
{
    readonly TaskCompletionSource _dismissed = new();
    readonly DesktopOfferwall _wall;
    readonly Column _offers;

    public OfferwallPanel(DesktopOfferwall wall) : base(Tone.Night, 0)
    {
        _wall = wall;
        Children = [
            Ui.Tag("offerwall_label").Pin(Align.TopLeft, Look.Margin, 60),
            Ui.Close(Dismiss).Named("offerwall_close").InRightCorner(),
            Ui.Column(Look.Gap, [
                Ui.Title("offerwall_title"),
                Ui.Body("offerwall_hint").Soft(),
                Ui.Space(8),
                _offers = Ui.Column(Look.Gap, []),
            ]).DockTop(200, Look.Margin),
        ];
        ListOffers();
    }

    public Task Dismissed => _dismissed.Task;

    void ListOffers() => _offers.Children = [.. DesktopOfferwall.Offers.Select(RowOf)];

    Plate RowOf(DesktopOfferwall.Offer offer) => Ui.Card(Ui.Row(28, [
        Ui.Icon(offer.Icon, 96).Colored(Look.Cherry),
        Ui.Column(8, [Ui.Strong(offer.Id), Ui.Row(0, [Ui.Amount(Art.Gem, Ui.Heading().Showing($"{offer.Amount}"))])]).Grow(),
        _wall.IsCompleted(offer)
            ? Ui.Icon(Icons.Check, 80).Sized(width: 260)
            : Ui.RewardButton("offerwall_complete", () => Complete(offer)).Medium().Sized(width: 260),
    ]));

    void Complete(DesktopOfferwall.Offer offer)
    {
        _wall.Complete(offer);
        ListOffers();
    }

    void Dismiss()
    {
        Destroy();
        _dismissed.TrySetResult();
    }
}
