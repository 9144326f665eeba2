namespace Velvetine;

/// <summary>Offers to use a golden ticket on a character, until one has been used.</summary>
public sealed class GoldenTicketBanner : GoldenTicketView
{
    readonly Plate _plate;
    readonly Image _icon;

    public GoldenTicketBanner() => Face.Children = [
        _plate = Ui.Plate(Tone.Butter, Ui.Row(24, [
            _icon = new Image().Square(120),
            Ui.Column(0, [Ui.Strong("gticket_banner_title1").OneLine(), Ui.Small("gticket_banner_hint").Soft().OneLine()]).Grow(),
            Ui.Button("gticket_use", Buy, Tone.Ink).Medium(),
        ]), padding: 28),
    ];

    protected override bool Show(CurrencyType ticket, bool isUsed)
    {
        _icon.Sprite = Art.Of(ticket);
        _plate.Tone = ticket == CurrencyType.GoldenTicketTier1 ? Tone.Paper : Tone.Butter;
        return !isUsed;
    }

    void Buy()
    {
        if (Character != null)
            Game.GoldenTicketsManager.TryActivateGoldenTicket(Character, GoldenTicketsManager.BannerSource);
    }
}
