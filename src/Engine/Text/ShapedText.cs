using System.Globalization;
using System.Runtime.InteropServices;
using HarfBuzzSharp;
using Buffer = HarfBuzzSharp.Buffer;

namespace Velvetine.Engine;

/// <summary>What the shape of a text depends on, besides its tags. The scale holds for the sizes that they name, too.</summary>
readonly record struct TextFormat(float Size, int Weight, float Scale = 1);

/// <summary>
/// A text as a row of letters in the order of reading, each with its width but without a place on a line yet: the same for all
/// widths in which it is laid out.
/// </summary>
sealed class ShapedText
{
    static readonly Buffer Buffer = new();

    readonly TextFormat _format;
    readonly List<int> _characters;

    public ShapedText(List<TextSpan> spans, TextFormat format) : this(format, [], []) => Add(spans);

    ShapedText(TextFormat format, List<int> characters, List<Letter> letters) =>
        (_format, _characters, Letters) = (format, characters, letters);

    public List<Letter> Letters { get; }

    /// <summary>In code points, like all positions in a text.</summary>
    public int Length => _characters.Count;

    public float WidthOf(int start, int end)
    {
        var width = 0f;
        for (var i = start; i < end; i++)
            width += Letters[i].Width;
        return width;
    }

    /// <summary>Where a letter ends in the text.</summary>
    public int EndOf(int letter) => letter + 1 < Letters.Count ? Letters[letter + 1].Start : Length;

    /// <summary>The text up to a line, which ends in an ellipsis that still fits.</summary>
    public ShapedText CutWithin(int lineStart, int lineEnd, float maxWidth)
    {
        List<TextSpan> ellipsis = [Letters[lineEnd - 1].Run.Span with { Text = "…", Picture = null }];
        var room = maxWidth - new ShapedText(ellipsis, _format).Letters[0].Width;
        var end = lineEnd;
        while (end > lineStart && (LineBreaks.IsBlank(Letters[end - 1].Character) || WidthOf(lineStart, end) > room))
            end--;

        var cut = new ShapedText(_format, _characters[..Letters[end].Start], Letters[..end]);
        cut.Add(ellipsis);
        return cut;
    }

    void Add(List<TextSpan> spans)
    {
        var text = spans is [var only] ? only.Text : string.Concat(spans.Select(span => span.Text));
        _characters.EnsureCapacity(Length + text.Length);
        Letters.EnsureCapacity(Letters.Count + text.Length);

        var runs = new List<Run>();
        var at = 0;
        foreach (var span in spans)
        {
            AddRuns(runs, span, text, at);
            at += span.Text.Length;
        }
        for (var i = 0; i < runs.Count; i++)
            Shape(runs[i], i + 1 < runs.Count ? runs[i + 1].Start : Length);
    }

    /// <summary>A span is one run, unless its font or direction changes on the way.</summary>
    void AddRuns(List<Run> runs, TextSpan span, string text, int at)
    {
        var size = Math.Clamp((_format.Size * span.SizeFactor + span.SizeOffset) * _format.Scale, 1, 1000);
        var weight = span.Bold ? Fonts.Bold : _format.Weight;
        var direction = runs.Count > 0 ? runs[^1].Direction : default;
        Run? run = null;
        for (int end = at + span.Text.Length, length; at < end; at += length)
        {
            length = Math.Min(StringInfo.GetNextTextElementLength(text, at), end - at);
            var character = text.AsSpan(at, length);
            var font = span.Picture is null ? Fonts.Find(character, weight) : null;
            direction = ReadingDirections.At(text, at, direction);
            if (run is null || run.Font != font || run.Direction != direction)
                runs.Add(run = new(span, size, weight, font, direction, Length));
            foreach (var rune in character.EnumerateRunes())
                _characters.Add(rune.Value == '\t' ? ' ' : rune.Value);
        }
    }

    void Shape(Run run, int end)
    {
        if (run.Font is not { } font)
        {
            Letters.Add(new(run, Markup.PictureCharacter, run.Start, 0, run.PictureSize.X));
            return;
        }

        Buffer.ClearContents();
        Buffer.AddUtf32(CollectionsMarshal.AsSpan(_characters), run.Start, end - run.Start);
        Buffer.Direction = run.IsFromRight ? Direction.RightToLeft : Direction.LeftToRight;
        Buffer.GuessSegmentProperties();
        font.Shaper.Shape(Buffer);

        var glyphs = Buffer.GetGlyphInfoSpan();
        var places = Buffer.GetGlyphPositionSpan();
        var (first, left, scale) = (Letters.Count, 0f, run.Size / FontFile.StepsPerSize);
        run.Glyphs.EnsureCapacity(glyphs.Length);
        for (var i = 0; i < glyphs.Length; i++)
        {
            var (at, place) = ((int)glyphs[i].Cluster, places[i]);
            var isControl = _characters[at] < ' ';
            var width = isControl ? 0 : place.XAdvance * scale;
            if (!isControl && glyphs[i].Codepoint != 0)
                run.Glyphs.Add(new((ushort)glyphs[i].Codepoint, at, new(left + place.XOffset * scale, -place.YOffset * scale)));
            if (i > 0 && glyphs[i - 1].Cluster == at)
                Letters[^1] = Letters[^1] with { Width = Letters[^1].Width + width };
            else
                Letters.Add(new(run, _characters[at], at, left, width));
            left += width;
        }
        if (run.IsFromRight)
            Letters.Reverse(first, Letters.Count - first);
    }
}

/// <summary>What is shaped at once: a stretch in one style, font and direction, or a picture, which has no font.</summary>
sealed record Run(TextSpan Span, float Size, int Weight, FontFile? Font, ReadingDirection Direction, int Start)
{
    const float PictureHeight = 1.1f;

    public List<Glyph> Glyphs { get; } = [];

    public bool IsFromRight => Direction == ReadingDirection.RightToLeft;

    public Vector2 PictureSize => Span.Picture is { } picture ? picture.Size * (Size * PictureHeight / picture.Size.Y) : default;
}

/// <summary>A glyph of the character at a position of the text, and its place in the run.</summary>
readonly record struct Glyph(ushort Id, int At, SKPoint Place);

/// <summary>What no line break parts: a character with its marks, a joined emoji or a ligature.</summary>
readonly record struct Letter(Run Run, int Character, int Start, float Left, float Width);
