namespace Velvetine;

// Offers and events are the theatre's printed matter: six forms, and the parts that go on them.
public static partial class Ui
{
    public static Playbill Playbill(Casting casting, Action? close, string factsKey, IReadOnlyList<Node> content) =>
        new(casting, close, factsKey, content);

    public static OfferTicket OfferTicket(Casting casting, Action? close, IReadOnlyList<Node> content, Action buy) =>
        new(casting, close, content, buy);

    public static CouponBook CouponBook(Casting casting, Action? close, IReadOnlyList<Node> coupons) =>
        new(casting, close, coupons);

    public static Postcard Postcard(Casting casting, Action? close, IReadOnlyList<Node> address, IReadOnlyList<Node> content) =>
        new(casting, close, address, content);

    public static MemberCard MemberCard(
        Casting casting, Sprite emblem, Action? close = null, IReadOnlyList<Node>? letter = null) =>
        new(casting, emblem, close, letter);

    public static HangTag HangTag(Casting casting, Action? close, IReadOnlyList<Node> content, Sprite? prop = null) =>
        new(casting, close, content, prop);

    extension<T>(T form) where T : Form
    {
        public T Counting(Func<TimeSpan> timeLeft, Action? ended = null) => form.With(self => self.Count(timeLeft, ended));

        /// <summary>The biggest number of the offer. No words take the seal off.</summary>
        public T Sealed(string? words, string? smallPrint = null) => form.With(self => self.Seal(words, smallPrint));
    }

    /// <summary>The one thing to press on a stock: cherry on paper and night, ink on the others.</summary>
    public static PlateButton MainButton(string key, Action action) => new PlateButton(key, action).Toned(under => under.Main);

    /// <summary>The host's face, for a reminder or the head of a plate.</summary>
    public static Image HostFace(Casting casting, float size = 112) => Photo(casting.Face, Look.TabCorner).Square(size);

    public static Plate Tray(Node content) =>
        Plate(Tone.Paper2, content, (8, 0), Look.IconCorner).Dressed(under => under.Tray).Sized(height: 128);

    /// <summary>The well in which a letter lists its <see cref="Perk"/>s.</summary>
    public static Plate Perks(IReadOnlyList<Node> perks) => Plate(Tone.Paper2, Column(0, perks), (32, 20), Look.IconCorner);

    public static Row Perk(Sprite icon, Text words) =>
        Row(24, [icon.Outline is null ? Icon(icon, 54) : Icon(icon, 54).Colored(Look.Butter2), words.OneLine().Grow()])
            .With(row => row.MinHeight = 80);

    /// <summary>A switch with its words, at the foot of a popup that opens unasked.</summary>
    public static Row NotAgain(Switch toggle, string key = "ui_not_again_today") =>
        CenteredRow(24, [toggle, Small(key).Soft().OneLine()]).Sized(height: 96);

    /// <summary>A price, with the former one struck through above it.</summary>
    public static string PriceWords(string price, string? oldPrice) =>
        oldPrice is null ? price : $"<size=78%>{StruckOut(oldPrice)}</size>\n{price}";

    public static string StruckOut(string price) => $"<s>{price}</s>";

    /// <summary>Comes down from above the paper, as a punch or a stamp does.</summary>
    public static Tween LandLikeAPunch(this Node mark, float delay = 0)
    {
        const float Seconds = 0.18f;
        mark.Alpha = 0;
        mark.Scale = new Vector2(1.6f);
        return mark.ScaleTo(1, Seconds, Ease.InQuad).With(mark.Fade(1, Seconds)).Delay(delay).BoundTo(mark);
    }
}
