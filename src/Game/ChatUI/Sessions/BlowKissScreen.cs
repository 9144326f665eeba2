namespace Velvetine;

/// <summary>The kiss on the whole stage, for gems or for tickets. It closes when the character is back.</summary>
public sealed class BlowKissScreen : BaseScreen
{
    readonly BlowKissController _kiss;
    readonly PlateButton _free, _forGems, _forTickets;
    (bool IsFree, int Gems, int Tickets)? _shown;

    public BlowKissScreen(BlowKissController kiss)
    {
        _kiss = kiss;
        Children = [
            new Curtain(),
            Ui.CenteredColumn(32, [
                new CeremonyPortrait(kiss.Character, Icons.Lips, Tone.Kiss),
                Ui.Display("blow_kiss_button").Centered(),
                Ui.Body("blow_kiss_desc02").Soft().Centered(),
                new TimerTag().Launch(() => kiss.TimeLeft),
            ]).Fill((96, 160, 96, 460)),
            Ui.Column(Look.Gap, [
                _free = Ui.Button("blow_kiss_button", () => kiss.BlowKiss(CurrencyType.Gems)).ForFree(),
                _forGems = Ui.Button("blow_kiss_for_gems", () => kiss.BlowKiss(CurrencyType.Gems)),
                _forTickets = Ui.Button("blow_kiss_for_tickets", () => kiss.BlowKiss(CurrencyType.BlowAKissTickets), Tone.Paper),
            ]).AsMainAction(),
            Ui.Close(CloseScreen).OverPicture().InLeftCorner(),
        ];
        this.ShowCounters(CurrencyType.Gems);
    }

    protected override void OnUpdate()
    {
        if (!_kiss.IsOpen)
        {
            CloseScreen();
            return;
        }

        var offer = (_kiss.IsFree, Gems: _kiss.PriceIn(CurrencyType.Gems), Tickets: _kiss.PriceIn(CurrencyType.BlowAKissTickets));
        if (offer == _shown)
            return;

        _shown = offer;
        _free.IsActive = offer.IsFree;
        _forGems.Costing(offer.Gems);
        _forGems.IsActive = offer is { IsFree: false, Gems: > 0 };
        _forTickets.Costing(offer.Tickets, CurrencyType.BlowAKissTickets);
        _forTickets.IsActive = offer is { IsFree: false, Tickets: > 0 };
    }
}
