namespace Velvetine.Engine;

/// <summary>What a layout depends on, besides its text and width.</summary>
readonly record struct TextFormat(float Size, int Weight, float LineHeight, int MaxLines, float Scale = 1);

/// <summary>
/// A text broken into lines. Positions have their origin at the top left; characters are counted in code points.
/// </summary>
sealed class TextLayout
{
    static readonly SKPaint Paint = new() { IsAntialias = true };

    readonly ShapedText _text;
    readonly List<Piece> _pieces = [];

    public TextLayout(List<TextSpan> spans, TextFormat format, float maxWidth)
    {
        _text = new(spans, format);
        Length = _text.Length;
        for (int start = 0, end; start < Letters.Count; start = end)
        {
            end = LineBreaks.EndOfLine(Letters, start, maxWidth);
            if (LineCount + 1 == format.MaxLines && end < Letters.Count)
            {
                _text.Truncate(start, end, maxWidth);
                (IsTruncated, end) = (true, Letters.Count);
            }
            AddLine(start, end, format.LineHeight, maxWidth);
        }
        Width = MathF.Ceiling(_pieces.Select(piece => piece.Line.Width).DefaultIfEmpty().Max());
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

    List<Letter> Letters => _text.Letters;

    /// <summary>The first layout loads the shaper and its tables, which takes as long as several frames.</summary>
    public static void WarmUp() => _ = new TextLayout([new TextSpan("a")], new(44, Fonts.SemiBold, 1, 0), float.PositiveInfinity);

    public void Draw(SKCanvas canvas, Color color, int visible)
    {
        foreach (var piece in _pieces)
        {
            var span = piece.Run.Span;
            if (piece.Start >= visible)
                continue;

            Paint.Color = span.Color is { } own ? own with { A = own.A * color.A } : color;
            if (span.Picture != null)
                DrawPicture(canvas, piece, span.Picture);
            else
                DrawGlyphs(canvas, piece, visible);
        }
    }

    public string? LinkAt(Vector2 point) =>
        _pieces.Find(piece => piece.Run.Span.Link != null && Box(piece).Contains(point.X, point.Y))?.Run.Span.Link;

    /// <summary>The box of one character; an empty one after the last when there is no such character.</summary>
    public SKRect CharacterBox(int index)
    {
        if (_pieces.Find(piece => index >= piece.Start && index < piece.End) is not { } piece)
        {
            var last = _pieces.Count > 0 ? Box(_pieces[^1]) : SKRect.Create(BoxWidth * Alignment, 0, 0, 0);
            return last with { Left = last.Right };
        }

        // The characters of a ligature share its width.
        var at = Letters.FindLastIndex(letter => letter.Start <= index);
        var letter = Letters[at];
        var width = letter.Width / (_text.EndOf(at) - letter.Start);
        var left = Box(piece).Left + letter.Left - piece.Left + width * (index - letter.Start);
        return new(left, piece.Line.Top, left + width, piece.Line.Bottom);
    }

    void AddLine(int start, int end, float lineHeight, float maxWidth)
    {
        var size = Letters[start..end].Max(letter => letter.Run.Size);
        var height = size * lineHeight;
        var baseline = Height + (height - size * Fonts.LineHeight) / 2 + size * Fonts.Ascent;

        // Blanks hang over, except at the end of the text: there a player may be typing them.
        var endOfWords = Math.Max(start, Letters.FindLastIndex(end - 1, letter => !LineBreaks.IsBlank(letter.Character)) + 1);
        var width = _text.WidthOf(start, end);
        if (end < Letters.Count || width > maxWidth)
            width = _text.WidthOf(start, endOfWords);

        AddPieces(new(Height, Height + height, baseline, width), start, endOfWords, end);
        Height += height;
        LineCount++;
    }

    void AddPieces(Line line, int start, int endOfWords, int end)
    {
        int first = _pieces.Count, firstFromRight = first;
        for (int from = start, to; from < end; from = to)
        {
            var run = Letters[from].Run;
            for (to = from + 1; to < end && to != endOfWords && Letters[to].Run == run;)
                to++;
            var left = Math.Min(Letters[from].Left, Letters[to - 1].Left);
            var piece = new Piece(line, run, Letters[from].Start, _text.EndOf(to - 1), left, _text.WidthOf(from, to));

            // Words from right to left stand in front of those that they follow.
            if (run.Direction != ReadingDirection.LeftToRight && from < endOfWords)
            {
                _pieces.Insert(firstFromRight, piece);
                continue;
            }
            _pieces.Add(piece);
            firstFromRight = _pieces.Count;
        }
        for (var i = first + 1; i < _pieces.Count; i++)
            _pieces[i].X = _pieces[i - 1].X + _pieces[i - 1].Width;
    }

    SKRect Box(Piece piece)
    {
        var left = (BoxWidth - piece.Line.Width) * Alignment + piece.X;
        return new(left, piece.Line.Top, left + piece.Width, piece.Line.Bottom);
    }

    void DrawPicture(SKCanvas canvas, Piece piece, Sprite picture)
    {
        var box = Box(piece);
        var height = piece.Run.Size * ShapedText.PictureHeight;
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
        var (box, span, size) = (Box(piece), piece.Run.Span, piece.Run.Size);
        using var part = piece.End > visible ? ToBlob(piece, visible) : null;
        if ((part ?? (piece.Glyphs ??= ToBlob(piece, piece.End))) is { } glyphs)
            canvas.DrawText(glyphs, box.Left - piece.Left, piece.Line.Baseline, Paint);

        // Blanks that hang over stay bare.
        var width = Math.Min(piece.Width, piece.Line.Width - piece.X);
        if (span.Underlined)
            canvas.DrawRect(box.Left, piece.Line.Baseline + size * 0.1f, width, size * 0.06f, Paint);
        if (span.Struck)
            canvas.DrawRect(box.Left, piece.Line.Baseline - size * 0.36f, width, size * 0.08f, Paint);
    }

    static SKTextBlob? ToBlob(Piece piece, int end)
    {
        var run = piece.Run;
        var shown = run.Glyphs.FindAll(glyph => glyph.At >= piece.Start && glyph.At < end);
        if (shown.Count == 0)
            return null;
        using var font = Fonts.Create(run.Font!, run.Size, run.Weight, run.Span.Italic);
        using var builder = new SKTextBlobBuilder();
        builder.AddPositionedRun([.. shown.Select(glyph => glyph.Id)], font, [.. shown.Select(glyph => glyph.Place)]);
        return builder.Build();
    }

    sealed record Line(float Top, float Bottom, float Baseline, float Width);

    /// <summary>The part of a run that stands on one line.</summary>
    sealed record Piece(Line Line, Run Run, int Start, int End, float Left, float Width)
    {
        public float X { get; set; }
        public SKTextBlob? Glyphs { get; set; }
    }
}
