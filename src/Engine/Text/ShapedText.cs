using System.Globalization;
using System.Runtime.InteropServices;
using HarfBuzzSharp;
using Buffer = HarfBuzzSharp.Buffer;

namespace Velvetine.Engine;

/// <summary>A text as a row of letters in the order of reading, each with its width but without a place on a line yet.</summary>
sealed class ShapedText
{
    /// <summary>As a multiple of the font size.</summary>
    public const float PictureHeight = 1.1f;

    static readonly Buffer Buffer = new();

    readonly TextFormat _format;
    readonly List<int> _characters = [];

    public ShapedText(List<TextSpan> spans, TextFormat format)
    {
        _format = format;
        foreach (var span in spans)
            Add(span);
    }

    public List<Letter> Letters { get; } = [];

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

    /// <summary>Ends the text within a line, in an ellipsis that still fits.</summary>
    public void Truncate(int lineStart, int lineEnd, float maxWidth)
    {
        var ellipsis = Letters[lineEnd - 1].Run.Span with { Text = "…", Picture = null };
        var room = maxWidth - new ShapedText([ellipsis], _format).Letters[0].Width;
        var end = lineEnd;
        while (end > lineStart && (LineBreaks.IsBlank(Letters[end - 1].Character) || WidthOf(lineStart, end) > room))
            end--;

        _characters.RemoveRange(Letters[end].Start, Length - Letters[end].Start);
        Letters.RemoveRange(end, Letters.Count - end);
        Add(ellipsis);
    }

    void Add(TextSpan span)
    {
        var size = Math.Clamp((_format.Size * span.SizeFactor + span.SizeOffset) * _format.Scale, 1, 1000);
        var run = new Run(span, size, span.Bold ? Fonts.Bold : _format.Weight);
        if (span.Picture is { } picture)
        {
            Letters.Add(new(run, Markup.PictureCharacter, Length, 0, size * PictureHeight * picture.Size.X / picture.Size.Y));
            _characters.Add(Markup.PictureCharacter);
            return;
        }

        var (text, start) = (span.Text, Length);
        for (int at = 0, length; at < text.Length; at += length)
        {
            length = StringInfo.GetNextTextElementLength(text, at);
            var character = text.AsSpan(at, length);
            var (font, direction) = (Fonts.Find(character, run.Weight), ReadingDirections.At(text, at, run.Direction));
            if (font != run.Font || direction != run.Direction)
            {
                Shape(run, start);
                (start, run) = (Length, new(span, size, run.Weight, font, direction));
            }
            foreach (var rune in character.EnumerateRunes())
                _characters.Add(rune.Value == '\t' ? ' ' : rune.Value);
        }
        Shape(run, start);
    }

    void Shape(Run run, int start)
    {
        if (run.Font == null)
            return;

        Buffer.ClearContents();
        Buffer.AddUtf32(CollectionsMarshal.AsSpan(_characters), start, Length - start);
        Buffer.Direction = run.Direction == ReadingDirection.RightToLeft ? Direction.RightToLeft : Direction.LeftToRight;
        Buffer.GuessSegmentProperties();
        run.Font.Shaper.Shape(Buffer);

        var glyphs = Buffer.GetGlyphInfoSpan();
        var places = Buffer.GetGlyphPositionSpan();
        var (first, left, scale) = (Letters.Count, 0f, run.Size / FontFile.StepsPerSize);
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
        if (run.Direction == ReadingDirection.RightToLeft)
            Letters.Reverse(first, Letters.Count - first);
    }
}

/// <summary>What is shaped at once: a stretch in one style, font and direction.</summary>
sealed record Run(TextSpan Span, float Size, int Weight, FontFile? Font = null, ReadingDirection Direction = default)
{
    public List<Glyph> Glyphs { get; } = [];
}

/// <summary>A glyph of the character at a position of the text, and its place in the run.</summary>
readonly record struct Glyph(ushort Id, int At, SKPoint Place);

/// <summary>What no line break parts: a character with its marks, a joined emoji or a ligature.</summary>
readonly record struct Letter(Run Run, int Character, int Start, float Left, float Width);
