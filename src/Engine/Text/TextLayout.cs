namespace Velvetine.Engine;

/// <summary>
/// A text broken into lines. Positions have their origin at the top left; characters are counted in code points.
/// </summary>
sealed class TextLayout
{
    static readonly SKPaint Paint = new() { IsAntialias = true };

    readonly ShapedText _text;
    readonly List<Piece> _pieces = [];

    /// <param name="lineHeight">As a multiple of the font size.</param>
    /// <param name="maxLines">What doesn't fit on so many ends in an ellipsis; 0 is no limit.</param>
    public TextLayout(ShapedText text, float maxWidth, float lineHeight, int maxLines = 0)
    {
        _text = text;
        for (int start = 0, end; start < Letters.Count; start = end)
        {
            end = LineBreaks.EndOfLine(Letters, start, maxWidth);
            if (LineCount + 1 == maxLines && end < Letters.Count)
            {
                _text = text.CutWithin(start, end, maxWidth);
                (IsTruncated, end) = (true, Letters.Count);
            }
            if (LineBreaks.SplitsWord(Letters, end))
                SplitWords++;
            AddLine(start, end, maxWidth, lineHeight);
        }
    }

    public float Width { get; private set; }
    public float Height { get; private set; }
    public int LineCount { get; private set; }
    public bool IsTruncated { get; }

    /// <summary>How many lines end within a word that is too long for them.</summary>
    public int SplitWords { get; }

    /// <summary>The width within which lines are aligned.</summary>
    public float BoxWidth { get; set; }

    /// <summary>0 for left, 0.5 for centred, 1 for right.</summary>
    public float Alignment { get; set; }

    List<Letter> Letters => _text.Letters;

    /// <summary>The first text loads the shaper and its tables, which takes as long as several frames.</summary>
    public static void WarmUp() => _ = new ShapedText([new TextSpan("a")], new(44, Fonts.SemiBold));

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
        if (PieceAt(index) is not { } piece)
        {
            var last = _pieces.Count > 0 ? Box(_pieces[^1]) : SKRect.Create(BoxWidth * Alignment, 0, 0, 0);
            return last with { Left = last.Right };
        }

        // The characters of a ligature share its width.
        var at = Letters.FindLastIndex(letter => letter.Start <= index);
        var (letter, end) = (Letters[at], _text.EndOf(at));
        var width = letter.Width / (end - letter.Start);
        var place = piece.Run.IsFromRight ? end - 1 - index : index - letter.Start;
        var left = Box(piece).Left + letter.Left - piece.Left + width * place;
        return new(left, piece.Line.Top, left + width, piece.Line.Bottom);
    }

    /// <summary>Where the caret stands behind so many characters: past the last, in the direction of its reading.</summary>
    public float CaretAfter(int count)
    {
        var last = Math.Max(0, count - 1);
        var (box, isFromRight) = (CharacterBox(last), PieceAt(last)?.Run.IsFromRight == true);
        var isInFront = count == 0;
        return isFromRight == isInFront ? box.Right : box.Left;
    }

    Piece? PieceAt(int index) => _pieces.Find(piece => index >= piece.Start && index < piece.End);

    void AddLine(int start, int end, float maxWidth, float lineHeight)
    {
        var (size, width, endOfWords, widthOfWords) = (0f, 0f, start, 0f);
        for (var i = start; i < end; i++)
        {
            size = Math.Max(size, Letters[i].Run.Size);
            width += Letters[i].Width;
            if (!LineBreaks.IsBlank(Letters[i].Character))
                (endOfWords, widthOfWords) = (i + 1, width);
        }
        // Blanks hang over, except at the end of the text: there a player may be typing them.
        if (end < Letters.Count || width > maxWidth)
            width = widthOfWords;

        var height = size * lineHeight;
        var baseline = Height + (height - size * Fonts.LineHeight) / 2 + size * Fonts.Ascent;
        AddPieces(new(Height, Height + height, baseline, width), start, endOfWords, end);
        Width = Math.Max(Width, MathF.Ceiling(width));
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
        var (box, height) = (Box(piece), piece.Run.PictureSize.Y);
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
        if ((piece.End > visible ? part : piece.Glyphs ??= ToBlob(piece, piece.End)) is { } glyphs)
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
        if (shown.Count == 0 || run.Font is not { } file)
            return null;
        using var font = Fonts.Create(file, run.Size, run.Weight, run.Span.Italic);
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
