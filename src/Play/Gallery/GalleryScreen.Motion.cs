namespace Velvetine.Play;

// What is typed in, scrolled, played or opened.
public sealed partial class GalleryScreen
{
    const string Header = "Ein Platz am Fenster";
    const string Body = "Ein Blind Date, ein Tisch für zwei und jemand, der die ganze Karte gelesen hat.";

    static Sprite Presenter => Art.Named("Presenters/gift-woman.webp");

    static Sprite Velvet => Art.Named("curtain.png");

    static Grid Fields() => Ui.Grid(2, [
        Ui.Field(icon: Icons.MagnifyingGlass).With(field => field.Placeholder.Showing("Search")),
        Ui.Field().With(field => field.Value = "Alexandra"),
    ]);

    static Column Pages()
    {
        var carousel = Ui.Carousel().Sized(height: 200);
        foreach (var sentence in Sentences)
            carousel.AddPanel(Ui.Seat(Ui.Body().Showing(sentence).Centered()));
        carousel.StartAutoSwipe();
        return Ui.Column(Look.Gap, [carousel, carousel.Pagination]);
    }

    static Grid Effects() => Ui.Grid(4, [
        Effect(new GradientTint(new Gradient(Look.Butter, Look.Kiss)).Holding(Ui.Display().Showing("VIP").Centered())),
        Effect(new SoftMask(70).Holding(Ui.Photo(Presenter))),
        Effect(new BlurImage(corner: Look.Corner).Show(Presenter), photo => photo.Show(Presenter, !photo.IsBlurred)),
        Effect(new Shine { Location = 0 }.Holding(Ui.Plate(Tone.Butter)), shine => shine.Sweep()),
        Effect(new UITransitionCircle { Radius = 0.5f }.Holding(new Curtain()), wipe => wipe.FadeOut(1, () => wipe.FadeIn(1))),
        Effect(Ui.Stack([Ui.Icon(Icons.Heart, 96), Hearts()]), burst => burst.GetAll<Particles>().First().Play()),
        Effect(Ui.Card(Ui.Icon(Icons.Cherries, 96)).With(card => card.TurnY = 40), card => card.Flip(card.TurnY + 180, 0.6f)),
        Effect(Ui.Seat(Ui.Icon(Icons.Bell, 96)), bell => bell.ShakeRotation(12, 0.8f)),
    ]);

    static Flow MessageBoxes() => Ui.Flow(16, [
        Opens("Error", popup => popup.ShowErrorPopup(Body, "Weiter", headerText: Header)),
        Opens("Error, two", popup => popup.ShowErrorPopupTwoButtons(Body, "Abbrechen", null, "Noch einmal", null, Header, true)),
        Opens("Message", popup =>
            popup.ShowMessagePopupSingleButton(Body, ButtonType.YesLongVideo, "Ansehen", null, Header, true)),
        Opens("Message, two", popup => popup.ShowMessagePopupTwoButtons(Body, "Nein", null, "Ja", null, Header)),
        Opens("Picture", popup =>
            popup.ShowImageMessagePopup(Art.GemPack(3), Body, ButtonType.YesLong, "Danke", null, Header, true)),
        Opens("Offer", popup => popup.ShowOfferPopup(
            Presenter, Velvet, Body, ButtonType.PremiumLongPrice, "Platz nehmen", null, Header, true, 150, 300)),
        Opens("Picture, two", popup => popup.ShowImageMessageWithTwoButtons(
            Art.GemPack(4), Velvet, Body, "Ja", null, "Nein", null, Header, true)),
    ]);

    static TapButton Effect<T>(T node, Action<T>? play = null) where T : Node =>
        Ui.Tap(() => play?.Invoke(node), node).Sized(height: 250);

    static Particles Hearts() =>
        new Particles(new() { Sprites = [Icons.Heart], Colors = [Look.Cherry, Look.Paper], Burst = 24, Gravity = 400 })
            .Pin(Align.Center);

    static PlateButton Opens(string words, Action<UniversalPopUpView> layOut) =>
        Ui.QuietButton("", () => layOut(UniversalPopUpView.Create(UniversalPopUpView.NoSubType))).Showing(words).Small();
}
