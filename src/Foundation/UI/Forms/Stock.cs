namespace Velvetine;

/// <summary>
/// The papers that offers and events are printed on. Butter gives or is on sale, mint is free, lilac epic, silver is silver
/// VIP, night is ultimate or after midnight; paper and blush mean nothing.
/// </summary>
public static class Stock
{
    public static readonly Tone Paper = Tone.Paper, Butter = Tinted(Look.Butter, "6B3A1E", "FFDE9A");
    public static readonly Tone Lilac = Tinted(Look.Lilac, "54305F", "E2D4FF"), Blush = Tinted(Look.Blush, "6E3446", "FADFD5");
    public static readonly Tone Silver = Tinted(Look.Silver, "56506A", "EEF2F9"), Night = Tone.Night with { Text = Look.Butter };
    public static readonly Tone Mint = Tinted(Look.Mint, "0B4F3C", "9BE9CE") with { Text = Look.MintInk };

    extension(Tone stock)
    {
        /// <summary>The main button on it.</summary>
        public Tone Main => stock.IsTinted ? Tone.Ink : Tone.Cherry;

        /// <summary>A well in it, for a timer or the close button.</summary>
        public Tone Sunk => stock with { Fill = stock.Well, Well = stock.Fill };

        /// <summary>What goods lie on.</summary>
        public Tone Tray => stock.Fill == Look.Butter ? Tone.Paper : stock.Sunk;

        public Tone Seal => stock.Fill == Look.Butter ? Tone.Paper : Tone.Butter;

        public bool IsTinted => stock.IsLight && stock.Fill != Look.Paper && stock.Fill != Look.Paper2;
    }

    static Tone Tinted(Color fill, string soft, string well) => new(fill, Look.Ink, Color.Hex(soft), Color.Hex(well));
}
