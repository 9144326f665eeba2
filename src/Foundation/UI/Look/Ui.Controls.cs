namespace Velvetine;

public static partial class Ui
{
    /// <summary>Cherry: the one thing to press on a screen.</summary>
    public static PlateButton Button(string key, Action action) => Button(key, action, Tone.Cherry);

    public static PlateButton Button(string key, Action action, Tone tone) => new(key, action) { Tone = tone };

    public static PlateButton QuietButton(string key, Action action) => new PlateButton(key, action).Toned(under => under.Quiet);

    /// <summary>Butter: claim, collect.</summary>
    public static PlateButton RewardButton(string key, Action action) => Button(key, action, Tone.Butter);

    /// <summary>Nothing but words: skip, start over, legal links.</summary>
    public static PlateButton GhostButton(string key, Action action) =>
        new PlateButton(key, action).Toned(under => under.Ghost).Small();

    public static PlateButton VideoButton(string key, Action action) => Button(key, action, Tone.Mint).WithStub(Icons.Play);

    public static PlateButton IconButton(Sprite icon, Action action) =>
        QuietButton("", action).WithIcon(icon).AsIcon(104, Look.IconCorner).Named(icon.Name);

    public static PlateButton Close(Action action) =>
        IconButton(Icons.X, action).AsIcon(96, Look.TabCorner).Named("close").AsWayOut();

    public static PlateButton Back(Action action) => IconButton(Icons.CaretLeft, action).Named("back").AsWayOut();

    /// <summary>Escape presses it, too.</summary>
    public static T AsWayOut<T>(this T button) where T : Button => button.With(self => self.Attach(new WayOut()));

    /// <summary>Night, for a quiet button that lies on the curtain or on a photo.</summary>
    public static PlateButton OverPicture(this PlateButton button) => button.Toned(_ => Tone.Night);

    /// <summary>Makes anything a button that gives way under the finger.</summary>
    public static TapButton Tap(Action action, Node content) => new(action) { Children = [content] };

    /// <summary>Pressing it takes something: a click that merely goes on doesn't count.</summary>
    public static T Paying<T>(this T button) where T : Button => button.With(self => self.NeedsAim = true);

    /// <summary>The same for a price in the store's currency.</summary>
    public static T ForMoney<T>(this T button) where T : TapButton => button.Paying().With(self => self.IsForMoney = true);

    /// <summary>Each click is a step, such as a page or a day: two quick ones are no double click.</summary>
    public static T Stepping<T>(this T button) where T : Button => button.With(self => self.HearsEveryClick = true);

    /// <summary>A row of choices of which one is chosen.</summary>
    public static TabBarController Tabs(IReadOnlyList<TabToggle> tabs) => new(tabs);

    public static TabToggle Tab(string key, Action? chosen = null) =>
        new TabToggle(Label(key).OneLine().Centered().Fill((20, 0)), Look.TabCorner, chosen).Sized(height: 96);

    public static TabToggle Tab(string key, Sprite icon, Action chosen) =>
        new TabToggle(CenteredRow(12, [Icon(icon, 44), Label(key).OneLine()]).Fill((20, 0)), Look.TabCorner, chosen)
            .Sized(height: 96);

    public static Choice Chip(Node content) => new Choice(content.Fill((36, 0)), Look.IconCorner).Sized(height: 116);

    public static Field Field(string placeholderKey = "", Sprite? icon = null) => new(placeholderKey, icon);

    /// <summary>A column that scrolls, with the page's margins.</summary>
    public static ScrollView Scroll(float gap, IReadOnlyList<Node> children) =>
        new(Column(gap, children).Padded((Look.Margin, 0, Look.Margin, Look.Margin)));

    /// <summary>A row that scrolls sideways, with the page's margins.</summary>
    public static ScrollView ScrollRow(float gap, IReadOnlyList<Node> children) =>
        new(Row(gap, children).Padded((Look.Margin, 0)), Axis.Horizontal);

    /// <summary>Its dots are its <see cref="Engine.Carousel.Pagination"/>, which the screen places.</summary>
    public static Carousel Carousel() => new(() => new PageDot()) { PanelsOffset = Look.Gap };

    /// <summary>Butter for sales and time, cherry for new, mint for free; without a tone it states a fact.</summary>
    public static Tag Tag(string key = "", Tone? tone = null, Sprite? icon = null) => new(key, tone, icon);

    /// <summary>The biggest number of an offer.</summary>
    public static Node Seal(Text words, float size = 190, Tone? tone = null) =>
        new Plate(Tone.Butter with { Fill = Color.Clear }, 0)
        {
            Rotation = 10,
            CatchesTouches = false,
            Children = [new Image(Art.Seal) { Color = (tone ?? Tone.Butter).Fill }, words.OneLine().Centered().Fill(size / 8)],
        }.Square(size);

    /// <summary>A currency's icon and an amount, side by side.</summary>
    public static Row Amount(Sprite icon, Text amount) => CenteredRow(10, [Icon(icon, amount.FontSize * 1.3f), amount]);
}
