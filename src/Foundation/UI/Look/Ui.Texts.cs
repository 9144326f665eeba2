namespace Velvetine;

// Each takes the key of its text. For words that are no key, leave it out and go on with Showing.
public static partial class Ui
{
    /// <summary>One for each ceremony.</summary>
    public static TextLocalizer Display(string key = "") => Words(key, 112, Fonts.Bold, 1);

    /// <summary>Two or three words across the whole stage.</summary>
    public static TextLocalizer Banner(string key = "") => Words(key, 148, Fonts.Bold, 1).OneLine().Centered();

    public static TextLocalizer Title(string key = "") => Words(key, 72, Fonts.Bold, 1.08f);

    public static TextLocalizer Heading(string key = "") => Words(key, 54, Fonts.Bold, 1.15f);

    public static TextLocalizer Message(string key = "") => Words(key, 46, Fonts.SemiBold, 1.28f);

    /// <summary>What is said in a cutscene.</summary>
    public static TextLocalizer Speech(string key = "") => Words(key, 52, Fonts.SemiBold, 1.28f);

    public static TextLocalizer Answer(string key = "") => Words(key, 46, Fonts.Bold, 1.14f);

    public static TextLocalizer Strong(string key = "") => Words(key, 44, Fonts.Bold, 1.25f);

    public static TextLocalizer Body(string key = "") => Words(key, 44, Fonts.SemiBold, 1.32f);

    public static TextLocalizer Label(string key = "") => Words(key, 38, Fonts.Bold, 1.2f);

    public static TextLocalizer Small(string key = "") => Words(key, 38, Fonts.SemiBold, 1.3f);

    public static TextLocalizer Tiny(string key = "") => Words(key, 30, Fonts.Bold, 1.15f);

    extension<T>(T text) where T : Text
    {
        public T Showing(string words)
        {
            (text as TextLocalizer)?.Localize("");
            text.Value = words;
            return text;
        }

        /// <summary>Asks in every frame that happens: for clocks and counters.</summary>
        public T Showing(Func<string> words) => text.With(self => self.Source = words);

        public T Centered() => text.With(self => (self.Alignment, self.Balances) = (Align.Center, true));

        /// <summary>A label: first it shrinks a little, and only then takes a second line.</summary>
        public T OneLine() => text.With(self => self.Shrinks = true);

        /// <summary>For names and previews, which may end in "…".</summary>
        public T Clipped(int lines = 1) => text.With(self => self.MaxLines = lines);
    }

    /// <summary>Fills the placeholder "${name}" of its text.</summary>
    public static TextLocalizer Filling<T>(this TextLocalizer text, string name, T value)
    {
        text.Localize(new LocPair(name, value?.ToString()));
        return text;
    }

    public static TextLocalizer Words(string key, float size, int weight, float lineHeight) =>
        new TextLocalizer(key) { FontSize = size, Weight = weight, LineHeight = lineHeight }.Colored(tone => tone.Text);
}
