using System.Text;
using HarfBuzzSharp;

namespace Velvetine.Engine;

/// <summary>The shipped fonts and the order in which they stand in for each other. Nothing is asked of the system.</summary>
public static class Fonts
{
    public const int Regular = 400, SemiBold = 600, Bold = 800;

    // Of the main font at size 1. Every line uses them, so that a fallback font never moves the lines.
    internal const float Ascent = 1.011f, LineHeight = 1.364f;

    const string Emoji = "Twemoji", Japanese = "MPLUSRounded1c-500", Chinese = "NotoSansSC-500-gb2312";
    const string BoldGreekAndHebrew = "MPLUSRounded1c-800-greek-hebrew";

    static readonly string[] OtherScripts =
        ["DroidSansFallback", "NotoSansArabic-Regular", "NotoSansDevanagari-Regular", "NotoSansThai-Regular"];

    static readonly Dictionary<string, FontFile> Files = [];
    static readonly Dictionary<(Rune Character, bool IsEmoji, int Weight, bool PrefersChinese), FontFile> Found = [];

    /// <summary>Where the font files lie. Each is read when a text first needs it.</summary>
    public static string Folder { get; set; } = Path.Combine(AppContext.BaseDirectory, "Resources", "Fonts");

    /// <summary>Chinese and Japanese share characters but draw them differently.</summary>
    public static bool PrefersChinese { get; set; }

    /// <summary>Whether a font has the character. What none has is drawn as a gap.</summary>
    internal static bool CanShow(Rune character) =>
        Find(character.ToString(), Regular).Shaper.TryGetGlyph(character.Value, out _);

    /// <summary>The font for a character, which may consist of several code points.</summary>
    internal static FontFile Find(ReadOnlySpan<char> character, int weight)
    {
        Rune.DecodeFromUtf16(character, out var first, out _);
        var isEmoji = first.Value is >= 0x1F000 and < 0x20000 || character.Contains('\uFE0F');
        var key = (first, isEmoji, weight, PrefersChinese);
        return Found.TryGetValue(key, out var file) ? file : Found[key] = Order(first.Value, isEmoji, weight)
            .Select(File).FirstOrDefault(candidate => candidate.Shaper.TryGetGlyph(first.Value, out _), File(Main(weight)));
    }

    internal static SKFont Create(FontFile file, float size, int weight, bool italic) => new(file.Typeface, size)
    {
        Subpixel = true,
        LinearMetrics = true,
        Hinting = SKFontHinting.None,
        Embolden = weight >= 700 && file.Typeface.FontWeight < 700 && file != File(Emoji),
        SkewX = italic ? -0.2f : 0,
    };

    // The main font has only five Greek letters.
    static IEnumerable<string> Order(int character, bool isEmoji, int weight)
    {
        string[] first = isEmoji ? [Emoji] : character is >= 0x370 and < 0x400 ? [] : [Main(weight)];
        string[] bold = weight >= 700 ? [BoldGreekAndHebrew] : [];
        string[] asian = PrefersChinese ? [Chinese, Japanese] : [Japanese, Chinese];
        string[] symbols = character is >= 0x2300 and < 0x2C00 ? [Emoji, .. asian] : [.. bold, .. asian, Emoji];
        return [.. first, .. symbols, .. OtherScripts];
    }

    static string Main(int weight) => weight >= 700 ? "Nunito-800" : weight >= 500 ? "Nunito-600" : "Nunito-400";

    static FontFile File(string name) => Files.TryGetValue(name, out var file) ? file
        : Files[name] = new(Path.Combine(Folder, name + ".ttf"));
}

/// <summary>A font as HarfBuzz shapes it and as Skia draws it.</summary>
sealed class FontFile
{
    /// <summary>The shaper measures in whole steps, of which the font size has so many.</summary>
    public const int StepsPerSize = 512;

    // Neither of the two copies it, so that a font costs only the pages that are read.
    readonly SKData _data;

    public FontFile(string path)
    {
        _data = SKData.Create(path) ?? throw new FileNotFoundException($"The font {path} can't be read.");
        Typeface = SKTypeface.FromData(_data);
        using var blob = new Blob(_data.Data, (int)_data.Size, MemoryMode.ReadOnly);
        using var face = new Face(blob, 0);
        Shaper = new(face);
        Shaper.SetScale(StepsPerSize, StepsPerSize);
    }

    public SKTypeface Typeface { get; }
    public Font Shaper { get; }
}
