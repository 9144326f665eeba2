namespace Velvetine.Play;

// The six forms of offers and events, each opened as a popup.
public sealed partial class GalleryScreen
{
    static readonly Reward[] Pack = [new(CurrencyType.Gems, 1200), new(CurrencyType.Booster, 12)];

    static readonly Casting Tram =
        Starring(Stock.Butter, "sofia", Pose.Happy, Backdrop.Place("tram_stop")) with { Stand = 0.39f };

    static Flow Forms() => Ui.Flow(16, [
        Presents("Arch", close => Bill(Tram, close)),
        Presents("Frame", close =>
            Bill(Starring(Stock.Paper, "nadia", Pose.Flirty, Backdrop.Place("bookshop"), BillWindow.Frame), close)),
        Presents("Round", close =>
            Bill(Starring(Stock.Night, "imani", Pose.Smile, Backdrop.Place("rooftop"), BillWindow.Round), close)),
        Presents("Card", close =>
            Bill(Starring(Stock.Mint, "leilani", Pose.Smile, Backdrop.Place("harbour"), BillWindow.Card), close)),
        Presents("Soon", close => Bill(Tram, close).BeforeItStarts()),
        Presents("Big ticket", close => Ui.OfferTicket(
            Starring(Stock.Paper, "amara", Pose.Smile, Backdrop.Place("jazz_club")), close, [Ui.Goods(Pack)], Nothing)
            .Priced("€4.99")),
        Presents("Book", Book),
        Presents("Postcard", close => Ui.Postcard(
            Starring(Stock.Paper, "tess", Pose.Portrait, Backdrop.Snapshot("soup")), close, Ui.Sums(Pack), [Buy()])),
        Presents("Member", close =>
            Member(Starring(Stock.Butter, "priya", Pose.Smile, Backdrop.Place("observatory", 0.14f)), close)),
        Presents("Silver card", close =>
            Member(Starring(Stock.Silver, "marcus", Pose.Flirty, Backdrop.Snapshot("piano_keys")), close)),
        Presents("Paper tag", close => Ui.HangTag(Starring(Stock.Paper, "greta", Pose.Portrait, Backdrop.Place("florist")), close,
            [Ui.Goods(Pack), Buy()], Art.Prop("deposit-3-closed"))),
        Presents("Blush tag", close =>
            Ui.HangTag(Starring(Stock.Blush, "rafael", Pose.Smile, Backdrop.Snapshot("cat_in_tree")), close, [Buy()])),
    ]);

    static Casting Starring(Tone stock, string host, Pose pose, Backdrop scene, BillWindow window = BillWindow.Arch) =>
        new("", "", stock, host, pose, scene) { Window = window };

    static PlateButton Buy() => Ui.MainButton("", Nothing).Showing("Hop on").Priced("€8.99", "€14.99");

    static Playbill Bill(Casting casting, Action close) =>
        Ui.Playbill(casting, close, "ui_free", [Ui.Goods(Pack), Buy().Tall(), Ui.NotAgain(new Switch())]);

    static MemberCard Member(Casting casting, Action close) => Ui.MemberCard(casting, Icons.Crown, close, [
        Ui.Perks([Ui.Perk(Icons.Crown, Ui.Strong().Showing(Header)), Ui.Perk(Icons.Sparkle, Ui.Strong("ui_free"))]),
        Buy(),
        Ui.NotAgain(new Switch()),
    ]);

    static CouponBook Book(Action close) => Ui.CouponBook(
        Starring(Stock.Butter, "ines", Pose.Surprised, Backdrop.Snapshot("painting_half_cleaned")), close,
        [.. new[] { CouponState.Taken, CouponState.Open, CouponState.Locked }.Select(CouponThatIs)]).Stepped();

    static Coupon CouponThatIs(CouponState state)
    {
        var coupon = new Coupon(Art.GemPack(3), Ui.Sums(Pack), Nothing).Priced("€2.99").WithLock().WithRibbon("-50%");
        coupon.Clicked += () => coupon.Show(CouponState.Taken, isAnimated: true);
        return coupon.With(_ => coupon.Show(state));
    }

    static PlateButton Presents(string words, Func<Action, Form> print) =>
        Ui.QuietButton("", () => Game.ScreenManager.Show(new FormPopup(print))).Showing(words).Small();

    sealed class FormPopup : PopupScreen
    {
        public FormPopup(Func<Action, Form> print)
        {
            var form = Add(print(CloseScreen).Counting(In(TimeSpan.FromHours(30))).Sealed("-40%"));
            form.Title.Showing("No last stop");
            form.Joke.Showing("Sofia has lost the timetable. On purpose.");
        }
    }
}
