namespace Velvetine.Play;

/// <summary>Every part of the look on one long page, in all its states and in four scripts.</summary>
public sealed partial class GalleryScreen : BaseScreen
{
    static readonly string[] Sentences = [
        "Too soon to name a cactus after you? <sprite name=heart>",
        "Ist es zu früh, einen Kaktus nach dir zu benennen?",
        "Не рано ли называть кактус в твою честь?",
        "サボテンにあなたの名前をつけるのは早すぎる？",
    ];

    static readonly Func<string, TextLocalizer>[] Styles =
        [Ui.Display, Ui.Title, Ui.Heading, Ui.Message, Ui.Strong, Ui.Body, Ui.Label, Ui.Small, Ui.Tiny];

    public GalleryScreen() => Children = [
        new ScrollView(Ui.Column(Look.Gap, [
            .. Section("Tones", Tones()),
            .. Section("Buttons: press, quiet, reward, ghost, off", Buttons()),
            .. Section("If it costs, it has a stub", Stubs()),
            .. Section("Icon buttons, seal, badges, tags", Marks(), Tags()),
            .. Section("Tabs, bar, punches, switches", Tabs(), Meters()),
            .. Section("Fields, carousel", Fields(), Pages()),
            .. Section("Effects: press to play", Effects()),
            .. Section("Timers, cooldown, links, sparkle", Timers(), Cooldown(), Links()),
            .. Section("Tap, hold, push", Toys(), Plans()),
            .. Section("Progress: press to go on", Goals(), Ladder()),
            .. Section("Glass, crop, preference, entrances", Glass(), Entrances()),
            .. Section("Discounts, bullets, the ends of a list", Discounts(), Bullet(), Shelf()),
            .. Section("Message boxes", MessageBoxes()),
            .. Section("Offers and events", Forms()),
            .. Section("Type", TypeScale(), Scripts()),
        ]).Padded(Look.Margin)),
    ];

    static Node[] Section(string title, params Node[] parts) => [Ui.Label().Showing(title).Soft(), .. parts, Ui.Space(12)];

    static void Nothing() { }

    static PlateButton Button(string words, Tone tone) => Ui.Button("", Nothing, tone).Showing(words);

    static Grid Tones() => Ui.Grid(6, [
        .. typeof(Tone).GetFields()
            .Select(field => Ui.Plate((Tone)field.GetValue(null)!, Ui.Tiny().Showing(field.Name).Centered(), (0, 32))),
    ]);

    static Row Buttons() => Ui.Row(Look.Gap, [
        Button("Press", Tone.Cherry).Grow(),
        Ui.QuietButton("", Nothing).Showing("Quiet").Grow(),
        Button("Claim", Tone.Butter).Grow(),
        Ui.GhostButton("", Nothing).Showing("Skip"),
        Button("Off", Tone.Cherry).With(button => button.Interactable = false).Grow(),
    ]);

    static Grid Stubs() => Ui.Grid(2, [
        Button("Open it", Tone.Cherry).Costing(25),
        Ui.VideoButton("", Nothing).Showing("Ansehen"),
        Button("Answer", Tone.Paper).Costing(1069),
        Button("Ответить", Tone.Paper).ForFree(),
        Button("Kuss zuwerfen", Tone.Kiss).Medium().Costing(16, CurrencyType.BlowAKissTickets),
        Button("いいね", Tone.Cherry).Medium().WithIcon(Icons.Heart),
    ]);

    static Row Marks() => Ui.Row(Look.Gap, [
        Ui.Back(Nothing),
        Ui.Close(Nothing),
        Ui.IconButton(Icons.Gift, Nothing).Holding(Badge.Dot()),
        Ui.IconButton(Icons.Bell, Nothing).Holding(new Badge { Count = 3 }),
        Ui.Sign(Icons.HeartBreak),
        new Spinner(),
        Ui.Seal(Ui.Strong().Showing("+150%")),
    ]);

    static Flow Tags() => Ui.Flow(16, [
        Ui.Tag(tone: Tone.Butter).Showing("-50%"),
        Ui.Tag(tone: Tone.Cherry).Showing("New"),
        Ui.Tag("ui_free", Tone.Mint),
        Ui.Tag().Showing("Pinned"),
        Ui.Tag(tone: Tone.Night, icon: Icons.Clock).Showing("12:34"),
        Ui.Tag(tone: Tone.Paper2, icon: Art.Of(CurrencyType.Booster)).Showing("24 h"),
    ]);

    static Row Tabs() => Ui.Tabs([
        Ui.Tab("button_yes", Nothing).With(tab => tab.IsOn = true),
        Ui.Tab("cancel_button", Nothing).Holding(new Badge { Count = 2 }),
        Ui.Tab("error_retry", Nothing).Holding(Badge.Dot()),
    ]);

    static Row Meters() => Ui.Row(Look.Gap, [
        new ProgressBar { Value = 0.6f }.Grow(),
        new Punches(3) { Done = 2 },
        new Switch { IsOn = true },
        new Switch(),
    ]);

    static Flow TypeScale() => Ui.Flow(24, [.. Styles.Select(style => style("").Showing(style.Method.Name))]);

    static Plate Scripts() => Ui.Card(Ui.Column(8, [.. Sentences.Select(sentence => Ui.Message().Showing(sentence))]));
}
