namespace Velvetine;

/// <summary>Several packs under one cover: the host, the title, and a <see cref="Coupon"/> for each.</summary>
public sealed class CouponBook : Form
{
    const float PictureHeight = 500, Step = 52, Padding = 32;

    readonly Column _coupons = Ui.Column(28, []).Padded((Padding, 36));
    readonly Column _pages;

    public CouponBook(Casting casting, Action? close, IReadOnlyList<Node> coupons) : base(casting, Ui.PopupWidth)
    {
        Title = Ui.PopupTitle(casting.Title).OneLine();
        Joke = Ui.PopupBody(casting.Joke);
        Clock = new TimerTag(Tone.Night).Large().Pin(Align.TopRight, 28, PictureHeight - 100).Hidden();
        _coupons.Children = coupons;
        _pages = Ui.Column(0, [
            new Scenery(casting, new Corners(Look.CardCorner, Look.CardCorner), rises: true).Sized(height: PictureHeight),
            Ui.Plate(casting.Stock, Ui.Column(4, [Title, Joke, Facts]), (Look.Margin, 40, Look.Margin, 32), corner: 0),
            _coupons,
        ]);
        Children = [
            Ui.Plate(Tone.Seat, _pages, corner: Look.CardCorner).With(book => book.Shadow = Look.Lift),
            SealPlace.Square(200).Pin(Align.TopLeft, -24, PictureHeight - 150),
            Clock,
            CloseButton(close, Tone.Paper2).Pin(Align.TopRight, 28, 28),
        ];
    }

    public override TextLocalizer Title { get; }

    public override TextLocalizer Joke { get; }

    protected override Node Clock { get; }

    TextLocalizer Facts { get; } = Ui.Strong().Centered().Hidden();

    /// <summary>Adds a line that says plainly what is on offer.</summary>
    public CouponBook Stating(string key, params LocPair[] pairs)
    {
        Facts.Localize(key, pairs);
        Facts.IsActive = true;
        return this;
    }

    /// <summary>For coupons that are taken one after another: each stands a step further to the right.</summary>
    public CouponBook Stepped()
    {
        Node[] coupons = [.. _coupons.Children];
        foreach (var (index, coupon) in coupons.Index())
            _coupons.Add(Ui.Stack([coupon.Fill((index * Step, 0, (coupons.Length - 1 - index) * Step, 0))]));
        return this;
    }

    /// <summary>The back cover, for what all coupons together earn.</summary>
    public CouponBook WithFooter(Node content)
    {
        var corners = new Corners(BottomRight: Look.CardCorner, BottomLeft: Look.CardCorner);
        _pages.Add(new Plate(Stock.Butter, corners).Holding(content));
        return this;
    }
}
