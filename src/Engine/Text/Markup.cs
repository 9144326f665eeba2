using System.Globalization;
using System.Text.RegularExpressions;

namespace Velvetine.Engine;

/// <summary>The tags of rich text: color, size, b, i, u, s, link, sprite and noparse. Anything else is text.</summary>
public static partial class Markup
{
    internal const char PictureCharacter = '\uFFFC';

    const string NoParseEnd = "</noparse>";

    /// <summary>
    /// Answers <c>&lt;sprite name=…&gt;</c> with an emoji string, a <see cref="Sprite"/> or, for nothing, null.
    /// </summary>
    public static Func<string, object?>? FindSprite { get; set; }

    /// <summary>Makes a text, a player's name for one, show letter for letter wherever it is put.</summary>
    public static string Escape(string text) => text.Replace("<", "<noparse><" + NoParseEnd);

    /// <summary>The text as it is read: without tags and pictures, with emoji.</summary>
    public static string Strip(string markup) => markup.Contains('<')
        ? string.Concat(Parse(markup).Where(span => span.Picture == null).Select(span => span.Text))
        : markup;

    internal static List<TextSpan> Parse(string markup)
    {
        var spans = new List<TextSpan>();
        var open = new List<(string Name, string Value)>();
        var at = 0;
        for (var tag = Tag().Match(markup); tag.Success; tag = Tag().Match(markup, at))
        {
            Add(markup[at..tag.Index]);
            at = tag.Index + tag.Length;
            var (name, value) = (tag.Groups["name"].Value.ToLowerInvariant(), tag.Groups["value"].Value);
            if (tag.Groups["end"].Success)
                Close(name);
            else if (name == "sprite")
                AddSprite(FindSprite?.Invoke(value));
            else if (name == "noparse")
                AddVerbatim();
            else
                open.Add((name, value));
        }
        Add(markup[at..]);
        return spans;

        void Add(string text, Sprite? picture = null)
        {
            if (text != "")
                spans.Add(open.Aggregate(new TextSpan(text) { Picture = picture }, Apply));
        }

        void AddSprite(object? found)
        {
            if (found is Sprite picture)
                Add(PictureCharacter.ToString(), picture);
            else if (found is string emoji)
                Add(emoji);
        }

        void AddVerbatim()
        {
            var end = markup.IndexOf(NoParseEnd, at, StringComparison.OrdinalIgnoreCase);
            Add(end < 0 ? markup[at..] : markup[at..end]);
            at = end < 0 ? markup.Length : end + NoParseEnd.Length;
        }

        void Close(string name)
        {
            if (open.FindLastIndex(entry => entry.Name == name) is >= 0 and var index)
                open.RemoveAt(index);
        }
    }

    static TextSpan Apply(TextSpan span, (string Name, string Value) tag) => tag.Name switch
    {
        "b" => span with { Bold = true },
        "i" => span with { Italic = true },
        "u" => span with { Underlined = true },
        "s" => span with { Struck = true },
        "link" => span with { Link = tag.Value },
        "color" when Color.TryParse(tag.Value, out var color) => span with { Color = color },
        "size" => Resize(span, tag.Value),
        _ => span,
    };

    static TextSpan Resize(TextSpan span, string size)
    {
        if (!float.TryParse(size.TrimEnd('%'), CultureInfo.InvariantCulture, out var number) || !float.IsFinite(number))
            return span;
        if (size.EndsWith('%'))
            return span with { SizeFactor = number / 100, SizeOffset = 0 };
        return span with { SizeFactor = size[0] is '+' or '-' ? 1 : 0, SizeOffset = number };
    }

    [GeneratedRegex("""<(?<end>/)?(?<name>b|i|u|s|color|size|link|sprite|noparse)(?:(?:\s+name)?="?(?<value>[^"<>]*)"?)?\s*>""",
        RegexOptions.IgnoreCase | RegexOptions.CultureInvariant)]
    private static partial Regex Tag();
}

/// <summary>A stretch of text with what the tags around it ask for.</summary>
sealed record TextSpan(string Text)
{
    public Sprite? Picture { get; init; }
    public Color? Color { get; init; }
    public string? Link { get; init; }
    public float SizeFactor { get; init; } = 1;
    public float SizeOffset { get; init; }
    public bool Bold { get; init; }
    public bool Italic { get; init; }
    public bool Underlined { get; init; }
    public bool Struck { get; init; }
}
