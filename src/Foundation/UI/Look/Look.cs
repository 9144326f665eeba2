namespace Velvetine;

/// <summary>An evening out: the room is dark velvet, what you hold is paper, and what wants your finger is cherry.</summary>
public static class Look
{
    public const float Margin = 40, Gap = 20, PageWidth = 1072;
    public const float TagCorner = 20, TabCorner = 32, IconCorner = 36, Corner = 44, CardCorner = 56;

    /// <summary>From the top of a screen: its tabs, and its content below them.</summary>
    public const float TabsTop = 180, ContentTop = 310;

    public const float NavigationHeight = 184;

    public static readonly Color Night = Color.Hex("280915"), Room = Color.Hex("3F0E21"), Seat = Color.Hex("5F1D36");
    public static readonly Color Seat2 = Color.Hex("7D2F4B"), Thread = Color.Hex("95455F");
    public static readonly Color Text = Color.Hex("FFF4ED"), Soft = Color.Hex("EBC0C8"), Faint = Color.Hex("C28B99");
    public static readonly Color Paper = Color.Hex("FFF4ED"), Paper2 = Color.Hex("FADFD5"), Line = Color.Hex("EBC9BE");
    public static readonly Color Ink = Color.Hex("3A0D1E"), InkSoft = Color.Hex("84505F");
    public static readonly Color Cherry = Color.Hex("EE3450"), Cherry2 = Color.Hex("C21C3A");
    public static readonly Color Butter = Color.Hex("FFC85C"), Butter2 = Color.Hex("EFA232");
    public static readonly Color Mint = Color.Hex("4BD3A6"), Mint2 = Color.Hex("2FB98D"), MintInk = Color.Hex("06382A");
    public static readonly Color Kiss = Color.Hex("E63F7C"), Ember = Color.Hex("FF6B2C"), Lilac = Color.Hex("C9B0FF");
    public static readonly Color Silver = Color.Hex("D5DCEA"), Blush = Color.Hex("F6B9B4");
    public static readonly Color Scrim = Color.Hex("1B040D").WithAlpha(0.76f);

    /// <summary>The one shadow: under popups, toasts and the top card of the deck.</summary>
    public static readonly Shadow Lift = new(Color.Hex("18020C").WithAlpha(0.34f), Blur: 40, Drop: 16);

    /// <summary>The point that a tall or square frame keeps of a photo, so that no chin is cut.</summary>
    public static readonly Vector2 FaceFocus = new(0.5f, 0.88f);

    public static readonly Vector2 WideFaceFocus = new(0.5f, 0.6f);
}
