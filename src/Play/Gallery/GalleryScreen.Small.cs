namespace Velvetine.Play;

// Progress, glass and the small helpers.
public sealed partial class GalleryScreen
{
    static TapButton Goals()
    {
        var (percent, count) = (Ui.Label(), Ui.Label());
        var progress = new ProgressController(maxValue: 10);
        var heart = new ImageProgressController(Icons.Heart, progress, percent) { ProgressType = ProgressType.Percent };
        var bar = new MinFillValueProgressBar(label: count) { FillMode = MinFillValueProgressBar.Mode.StartFromMinSize };
        bar.Bar.Add(Ui.Icon(Icons.Sparkle, 64).Pin(Align.Right, -32).With(new SliderGlowSmoothHider(bar.Bar)));
        progress.OnCurrentValueChanged += value => bar.SetValues(value, 10);
        progress.SetValue(6);
        return Ui.Tap(
            () => progress.SetValue((progress.CurrentValue + 1) % 11),
            Ui.Row(Look.Gap, [heart.Colored(Look.Cherry).Square(96), percent.Sized(110), bar.Grow(), count.Sized(110)]));
    }

    static TapButton Ladder()
    {
        var ladder = new ProgressBarSectional().Init([3, 2, 4], progress: 4);
        return Ui.Tap(ladder.SelectNextSection, ladder).Sized(height: 96);
    }

    static Grid Glass() => Ui.Grid(4, [
        Effect(Ui.Stack([
            Ui.Photo(Art.Face("mei")).With(new BlurredBackgroundSource()),
            new BlurredBackground().Fill(new Insets(Left: 126)),
        ])),
        Effect(FadingGlass(Ui.Photo(Art.Face("leo")))),
        Effect(new CropSimpleSprite(Art.Face("mei"), new Rect(new(0.25f, 0.3f), new(0.75f, 0.8f)))),
        Effect(new GenderImageSwitcher(Icons.Named("users"), Art.Face("leo"), Art.Face("mei")),
            _ => Game.Player.SetPreferredGender(Game.Player.PreferredGender == Gender.Male ? Gender.Female : Gender.Male)),
    ]);

    static Node FadingGlass(Image photo) =>
        Ui.Stack([photo, new BlurredBackground { Source = photo, FadesTowards = Align.Top }.Fill(new Insets(Top: 60))]);

    static Grid Entrances() => Ui.Grid(4, [
        Effect(Ui.Seat(Ui.Icon(Icons.Heart, 96)).With(new WobbleEffect(loops: 2)), plate => plate.Get<WobbleEffect>()?.Play()),
        Effect(Ui.Seat(Ui.Strong().Showing("Moment...").Centered().With(new TextAnimator()))),
        Effect(Ui.Seat(new Spinner()), Blink),
        Effect(Ui.Plate(Tone.Seat).With(Enter), Enter),
    ]);

    static void Blink(Plate plate)
    {
        var spinner = plate.GetAll<Spinner>().Single();
        spinner.Hide();
        plate.After(1, () => spinner.Show());
    }

    static void Enter(Plate plate)
    {
        var (curtain, icon) = (new Curtain(), Ui.Icon(Icons.FilmSlate, 96));
        plate.Children = [curtain.With(new SimpleScreenFadeAnimation(curtain, icon)), icon.With(new OpacityController(icon))];
    }

    static Flow Discounts() => Ui.Flow(16, [
        .. new[] { 15, 35, 60 }.Select(discount => new ColorBadge(new(10, Tone.Mint), new(30, Tone.Butter), new(50, Tone.Cherry))
            .Setup(discount, $"-{discount.AsPercent()}")),
    ]);

    static TextWithPoint Bullet() => new(Ui.Body().Showing(Body));

    static Node Shelf()
    {
        var shelf = Ui.ScrollRow(Look.Gap, [.. Enumerable.Range(1, 8).Select(ShelfTile)]);
        return Ui.Stack([
            shelf,
            new ButtonScrollTo(shelf, TypeofScrollTo.ToStart).Pin(Align.Left),
            new ButtonScrollTo(shelf, TypeofScrollTo.ToEnd).Pin(Align.Right),
        ]).Sized(height: 200);
    }

    static TapButton ShelfTile(int number) => Ui.Tap(Nothing, Ui.Seat(Ui.Heading().Showing($"{number}").Centered()))
        .Sized(280, 200).With(new DisableRaycastsWhenNotFullyOnScreen());
}
