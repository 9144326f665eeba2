using Topten.RichTextKit;

namespace Velvetine.Engine;

/// <summary>The shipped fonts and the order in which they stand in for each other. Nothing is asked of the system.</summary>
public static class Fonts
{
    public const int Regular = 400, SemiBold = 600, Bold = 800;

    // Of the main font at size 1. Every line uses them, so that a fallback font never moves the lines.
    internal const float Ascent = 1.011f, LineHeight = 1.364f;
    internal const string MainFamily = "main", EmojiFamily = "emoji", GreekFamily = "greek";

    const string Emoji = "Twemoji", Japanese = "MPLUSRounded1c-500", Chinese = "NotoSansSC-500-gb2312";
    const string BoldGreekAndHebrew = "MPLUSRounded1c-800-greek-hebrew";

    static readonly string[] OtherScripts =
        ["DroidSansFallback", "NotoSansArabic-Regular", "NotoSansDevanagari-Regular", "NotoSansThai-Regular"];

    static readonly Dictionary<string, SKTypeface> Faces = [];
    static readonly Dictionary<(int Character, bool Bold, bool PrefersChinese), SKTypeface?> Fallbacks = [];

    /// <summary>Where the font files lie. Each is read when a text first needs it.</summary>
    public static string Folder { get; set; } = Path.Combine(AppContext.BaseDirectory, "Resources", "Fonts");

    /// <summary>Chinese and Japanese share characters but draw them differently.</summary>
    public static bool PrefersChinese { get; set; }

    internal static void Install()
    {
        if (FontMapper.Default is Mapper)
            return;
        var mapper = new Mapper();
        FontMapper.Default = mapper;
        FontFallback.CharacterMatcher = mapper;
    }

    internal static SKTypeface Main(int weight) =>
        Face(weight >= 700 ? "Nunito-800" : weight >= 500 ? "Nunito-600" : "Nunito-400");

    internal static SKFont Create(SKTypeface face, float size, int weight, bool italic = false) => new(face, size)
    {
        Subpixel = true,
        LinearMetrics = true,
        Hinting = SKFontHinting.None,
        Embolden = weight >= 700 && face != Main(weight) && face.FontWeight < 700 && face != Face(Emoji),
        SkewX = italic ? -0.2f : 0,
    };

    static SKTypeface Face(string name)
    {
        if (Faces.TryGetValue(name, out var face))
            return face;
        var path = Path.Combine(Folder, name + ".ttf");
        return Faces[name] = SKTypeface.FromFile(path) ?? throw new FileNotFoundException($"The font {path} can't be read.");
    }

    static SKTypeface? FindFallback(int character, bool bold)
    {
        var key = (character, bold, PrefersChinese);
        if (Fallbacks.TryGetValue(key, out var face))
            return face;

        string[] first = bold ? [BoldGreekAndHebrew] : [];
        string[] asian = PrefersChinese ? [Chinese, Japanese] : [Japanese, Chinese];
        string[] order = character is >= 0x2300 and < 0x2C00 ? [Emoji, .. asian] : [.. first, .. asian, Emoji];
        return Fallbacks[key] = order.Concat(OtherScripts).Select(Face).FirstOrDefault(candidate => Has(candidate, character));
    }

    static bool Has(SKTypeface face, int character)
    {
        using var font = new SKFont(face);
        return font.ContainsGlyph(character);
    }

    sealed class Mapper : FontMapper, ICharacterMatcher
    {
        public override SKTypeface TypefaceFromStyle(IStyle style, bool ignoreFontVariants) => style.FontFamily switch
        {
            EmojiFamily => Face(Emoji),
            GreekFamily => Face(style.FontWeight >= 700 ? BoldGreekAndHebrew : Japanese),
            _ => Main(style.FontWeight),
        };

        public SKTypeface? MatchCharacter(string family, int weight, int width, SKFontStyleSlant slant, string[] bcp47,
            int character) =>
            character == Markup.PictureCharacter ? null : FindFallback(character, weight >= 700);
    }
}
