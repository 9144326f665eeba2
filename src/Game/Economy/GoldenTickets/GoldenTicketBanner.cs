namespace Velvetine;

/// <summary>Offers to use a golden ticket on a character, until one has been used.</summary>
public sealed class GoldenTicketBanner : GoldenTicketView
{
    readonly Plate _plate;
    readonly Image _icon;
    readonly TextLocalizer _name;

    public GoldenTicketBanner() => Face.Children = [
        _plate = Ui.Plate(Tone.Butter, Ui.Row(24, [
            _icon = new Image().Square(120),
            Ui.Column(0, [_name = Ui.Strong().OneLine(), Ui.Small("gticket_banner_hint").Soft().OneLine()]).Grow(),
            new Redrawn<bool>(() => HasTicket, hasTicket =>
                Ui.Button(hasTicket ? "gticket_use" : "gticket_get", Buy, Tone.Ink).Medium().Paying()),
        ]), padding: 28),
    ];

    /// <summary>What the store calls the ticket.</summary>
    public static string NameKeyOf(CurrencyType ticket) =>
        ticket == CurrencyType.GoldenTicketTier1 ? "store_golden_ticket" : "store_grand_ticket";

    bool HasTicket => Character != null && Game.GoldenTicketsManager.HasTicketFor(Character);

    protected override bool Show(CurrencyType ticket, bool isUsed)
    {
        _icon.Sprite = Art.Of(ticket);
        _name.Localize(NameKeyOf(ticket));
        _plate.Tone = ticket == CurrencyType.GoldenTicketTier1 ? Tone.Paper : Tone.Butter;
        return !isUsed;
    }

    void Buy()
    {
        if (Character != null)
            Game.GoldenTicketsManager.TryActivateGoldenTicket(Character, GoldenTicketsManager.BannerSource);
    }
}
