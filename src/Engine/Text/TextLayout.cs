using System.Globalization;
using System.Text;
using Topten.RichTextKit;

namespace Velvetine.Engine;

/// <summary>What a layout depends on, besides its text and width.</summary>
readonly record struct TextFormat(float Size, int Weight, float LineHeight, int MaxLines, float Scale = 1);

/// <summary>
/// A text shaped and broken into lines. Positions have their origin at the top left; characters are counted in code points.
/// </summary>
sealed class TextLayout
{
    const float PictureHeight = 1.1f;

    static readonly SKPaint Paint = new() { IsAntialias = true };

    readonly List<Piece> _pieces = [];

    public TextLayout(List<TextSpan> spans, TextFormat format, float maxWidth)
    {
        Fonts.Install();
        var block = new TextBlock
        {
            MaxWidth = float.IsFinite(maxWidth) ? Math.Max(1, maxWidth) : null,
            MaxLines = format.MaxLines > 0 ? format.MaxLines : null,
            Alignment = TextAlignment.Left,
        };
        foreach (var span in spans)
            Add(block, span, format);

        foreach (var line in block.Lines.Where(line => line.Runs.Count > 0))
            AddLine(line, format);
        Width = MathF.Ceiling(_pieces.Select(piece => piece.LineWidth).DefaultIfEmpty().Max());
        Length = block.Length;

        // The block also calls itself truncated when its text ends on the last line allowed.
        IsTruncated = block.Truncated && block.MeasuredLength < block.Length;
    }

    public float Width { get; }
    public float Height { get; private set; }
    public int LineCount { get; private set; }
    public int Length { get; }
    public bool IsTruncated { get; }

    /// <summary>The width within which lines are aligned.</summary>
    public float BoxWidth { get; set; }

    /// <summary>0 for left, 0.5 for centred, 1 for right.</summary>
    public float Alignment { get; set; }

    /// <summary>The first layout loads the shaper and its tables, which takes as long as several frames.</summary>
    public static void WarmUp() => _ = new TextLayout([new TextSpan("a")], new(44, Fonts.SemiBold, 1, 0), float.PositiveInfinity);

    public void Draw(SKCanvas canvas, Color color, int visible)
    {
        foreach (var piece in _pieces)
        {
            var (run, span) = (piece.Run, piece.Style.Span);
            if (run.RunKind == FontRunKind.Ellipsis ? visible < Length : run.Start >= visible)
                continue;

            Paint.Color = span.Color is { } own ? own with { A = own.A * color.A } : color;
            if (span.Picture != null)
                DrawPicture(canvas, piece, span.Picture);
            else
                DrawGlyphs(canvas, piece, visible);
        }
    }

    public string? LinkAt(Vector2 point) =>
        _pieces.Find(piece => piece.Style.Span.Link != null && Box(piece).Contains(point.X, point.Y))?.Style.Span.Link;

    /// <summary>The box of one character; an empty one after the last when there is no such character.</summary>
    public SKRect CharacterBox(int index)
    {
        var piece = _pieces.Find(piece => piece.Run.RunKind != FontRunKind.Ellipsis && index >= piece.Run.Start
            && index < piece.Run.End);
        if (piece == null)
        {
            var last = _pieces.Count > 0 ? Box(_pieces[^1]) : SKRect.Create(BoxWidth * Alignment, 0, 0, 0);
            return last with { Left = last.Right };
        }

        float from = piece.Run.GetXCoordOfCodePointIndex(index), to = from;
        for (var next = index + 1; next <= piece.Run.End && to == from; next++)
            to = piece.Run.GetXCoordOfCodePointIndex(next);
        return new(Indent(piece) + Math.Min(from, to), piece.Top, Indent(piece) + Math.Max(from, to), piece.Bottom);
    }

    static void Add(TextBlock block, TextSpan span, TextFormat format)
    {
        var size = Math.Clamp((format.Size * span.SizeFactor + span.SizeOffset) * format.Scale, 1, 1000);
        var weight = span.Bold ? Fonts.Bold : format.Weight;
        if (span.Picture is { } picture)
        {
            // The picture takes the place of one character, widened by letter spacing.
            using var font = Fonts.Create(Fonts.Main(weight), size, weight);
            var spacing = size * PictureHeight * picture.Size.X / picture.Size.Y - font.MeasureText(span.Text);
            block.AddText(span.Text, new SpanStyle(span, Fonts.MainFamily, size, weight) { LetterSpacing = spacing });
            return;
        }
        foreach (var (text, family) in SplitByFamily(Harmless(span.Text)))
            block.AddText(text, new SpanStyle(span, family, size, weight));
    }

    // Direction controls that span a line break make the line breaker throw, and so do halves of surrogate pairs.
    static string Harmless(string text) => string.Concat(text.EnumerateRunes().Select(rune => rune.Value switch
    {
        >= 0x202A and <= 0x202E or >= 0x2066 and <= 0x2069 or Markup.PictureCharacter or '\r' => "\u200B",
        '\t' => " ",
        _ => rune.ToString(),
    }));

    // Joined emoji and keycaps fall apart in font fallback, and the main font has only five Greek letters.
    static IEnumerable<(string Text, string Family)> SplitByFamily(string text)
    {
        var (start, current) = (0, Fonts.MainFamily);
        for (int at = 0, length; at < text.Length; at += length)
        {
            length = StringInfo.GetNextTextElementLength(text, at);
            var family = Rune.GetRuneAt(text, at).Value switch
            {
                >= 0x1F000 and < 0x20000 => Fonts.EmojiFamily,
                >= 0x370 and < 0x400 => Fonts.GreekFamily,
                _ => text.AsSpan(at, length).Contains('\uFE0F') ? Fonts.EmojiFamily : Fonts.MainFamily,
            };
            if (family != current && at > start)
            {
                yield return (text[start..at], current);
                start = at;
            }
            current = family;
        }
        yield return (text[start..], current);
    }

    void AddLine(TextLine line, TextFormat format)
    {
        var size = line.Runs.Max(run => run.Style.FontSize);
        var (top, height) = (Height, size * format.LineHeight);
        var baseline = top + (height - size * Fonts.LineHeight) / 2 + size * Fonts.Ascent;
        foreach (var run in line.Runs)
            _pieces.Add(new(run, (SpanStyle)run.Style, top, top + height, baseline, line.Width));
        Height += height;
        LineCount++;
    }

    float Indent(Piece piece) => (BoxWidth - piece.LineWidth) * Alignment;

    SKRect Box(Piece piece) =>
        SKRect.Create(Indent(piece) + piece.Run.XCoord, piece.Top, piece.Run.Width, piece.Bottom - piece.Top);

    void DrawPicture(SKCanvas canvas, Piece piece, Sprite picture)
    {
        var box = Box(piece);
        var height = piece.Style.FontSize * PictureHeight;
        canvas.Save();
        canvas.Translate(box.Left, box.MidY - height / 2);
        canvas.Scale(height / picture.Size.Y);
        if (picture.Outline != null)
            canvas.DrawPath(picture.Outline, Paint);
        else if (picture.Picture != null)
            canvas.DrawImage(picture.Picture, 0, 0, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Nearest), Paint);
        canvas.Restore();
    }

    void DrawGlyphs(SKCanvas canvas, Piece piece, int visible)
    {
        var (run, span, size) = (piece.Run, piece.Style.Span, piece.Style.FontSize);
        using var part = run.End > visible && run.RunKind != FontRunKind.Ellipsis ? Shape(piece, visible) : null;
        if ((part ?? (piece.Glyphs ??= Shape(piece, int.MaxValue))) is { } glyphs)
            canvas.DrawText(glyphs, Indent(piece), piece.Baseline - run.Line.YCoord - run.Line.BaseLine, Paint);

        if (run.RunKind == FontRunKind.TrailingWhitespace)
            return;
        if (span.Underlined)
            canvas.DrawRect(Box(piece).Left, piece.Baseline + size * 0.1f, run.Width, size * 0.06f, Paint);
        if (span.Struck)
            canvas.DrawRect(Box(piece).Left, piece.Baseline - size * 0.36f, run.Width, size * 0.08f, Paint);
    }

    static SKTextBlob? Shape(Piece piece, int visible)
    {
        var run = piece.Run;
        var shown = Enumerable.Range(0, run.Glyphs.Length).Where(i => run.Clusters[i] < visible && run.Glyphs[i] != 0).ToList();
        if (shown.Count == 0)
            return null;
        using var font = Fonts.Create(run.Typeface, piece.Style.FontSize, piece.Style.FontWeight, piece.Style.Span.Italic);
        using var builder = new SKTextBlobBuilder();
        builder.AddPositionedRun([.. shown.Select(i => run.Glyphs[i])], font, [.. shown.Select(i => run.GlyphPositions[i])]);
        return builder.Build();
    }

    sealed class SpanStyle : Style
    {
        public SpanStyle(TextSpan span, string family, float size, int weight) =>
            (Span, FontFamily, FontSize, FontWeight) = (span, family, size, weight);

        public TextSpan Span { get; }
    }

    sealed record Piece(FontRun Run, SpanStyle Style, float Top, float Bottom, float Baseline, float LineWidth)
    {
        public SKTextBlob? Glyphs { get; set; }
    }
}
