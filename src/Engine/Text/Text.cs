namespace Velvetine.Engine;

/// <summary>Shows rich text (see <see cref="Markup"/>). It is as large as its text, and wraps when it is given less.</summary>
public class Text : Node
{
    const float SmallestScale = 0.8f, BalanceStep = 1.08f;

    List<TextSpan>? _spans;
    ShapedText? _shaped;
    TextLayout? _unbroken;
    (TextLayout Layout, float Width)? _fitted;
    Poller? _poller;

    public Text(string value = "") => Value = value;

    public Text(Func<string> source) => Source = source;

    public string Value { get; set => SetAndReshape(ref field, value ?? ""); } = "";

    /// <summary>Asked for the value in every frame that happens, which is at least once a second.</summary>
    public Func<string>? Source
    {
        get;
        set
        {
            field = value;
            if (value != null)
                _poller ??= Attach(new Poller(this));
        }
    }

    /// <summary>Off, tags are shown like any other text.</summary>
    public bool IsRich { get; set => SetAndReshape(ref field, value); } = true;

    public float FontSize { get; set => SetAndReshape(ref field, value); } = 44;

    public int Weight { get; set => SetAndReshape(ref field, value); } = Fonts.SemiBold;

    /// <summary>As a multiple of the font size.</summary>
    public float LineHeight { get; set => SetAndReshape(ref field, value); } = 1.32f;

    public Color Color { get; set => SetAndRedraw(ref field, value); } = Color.White;

    /// <summary>Where the lines stand in the rectangle, such as <see cref="Align.Center"/>.</summary>
    public Vector2 Alignment { get; set => SetAndRedraw(ref field, value); } = Align.Left;

    public bool Wraps { get; set => SetAndReshape(ref field, value); } = true;

    /// <summary>Whether a line that is too long first shrinks, down to 80 %, before it wraps.</summary>
    public bool Shrinks { get; set => SetAndReshape(ref field, value); }

    /// <summary>Whether a paragraph wraps into lines of about equal length, so that no word stands alone on the last.</summary>
    public bool Balances { get; set => SetAndReshape(ref field, value); }

    /// <summary>What doesn't fit on so many lines ends in an ellipsis; 0 is no limit.</summary>
    public int MaxLines { get; set => SetAndReshape(ref field, value); }

    /// <summary>How many characters are shown. The others keep their room.</summary>
    public int VisibleCharacters { get; set => SetAndRedraw(ref field, value); } = int.MaxValue;

    /// <summary>The value as it is read, without tags.</summary>
    public string PlainText => IsRich ? Markup.Strip(Value) : Value;

    /// <summary>Code points and pictures; tags don't count.</summary>
    public int CharacterCount => Shaped.Length;

    public int LineCount => Shown.LineCount;

    public bool IsTruncated => Shown.IsTruncated;

    /// <summary>Whether the text reaches past its rectangle.</summary>
    public bool IsOverflowing => Shown.Width > Width + 1 || Shown.Height > Height + 1;

    protected override SKRect DrawBounds
    {
        get
        {
            var layout = LayoutAt(Box.Width);
            var lines = SKRect.Create((Box.Width - layout.Width) * Alignment.X, Top(layout), layout.Width, layout.Height);
            // Accents and tails reach past tight lines.
            return Value == "" ? SKRect.Empty : SKRect.Inflate(lines, FontSize * 0.25f, FontSize * 0.35f);
        }
    }

    ShapedText Shaped => _shaped ??= Shape();

    TextLayout Unbroken => _unbroken ??= LayOut(Shaped, float.PositiveInfinity);

    TextLayout Shown => Aligned(Width);

    /// <summary>The id of the <c>&lt;link&gt;</c> under a point of the canvas.</summary>
    public string? LinkAt(Vector2 onCanvas) => Shown.LinkAt(ToDrawing(onCanvas) - new Vector2(0, Top(Shown)));

    /// <summary>
    /// The box of a character, counted from the top left corner down; past the last one, an empty box at the end.
    /// </summary>
    public SKRect CharacterBox(int index)
    {
        var box = Shown.CharacterBox(index);
        box.Offset(0, Top(Shown));
        return box;
    }

    /// <summary>Where the caret stands behind so many characters, counted from the left.</summary>
    public float CaretAfter(int count) => Shown.CaretAfter(count);

    /// <summary>Reveals the text character by character. Completing the tween shows all of it.</summary>
    public Tween Typewrite(float secondsPerCharacter)
    {
        var count = CharacterCount;
        VisibleCharacters = 0;
        return this.Animate(() => 0, count, count * secondsPerCharacter,
            shown => VisibleCharacters = shown < count ? (int)shown : int.MaxValue, Ease.Linear);
    }

    protected override Vector2 MeasureContent(float maxWidth)
    {
        var layout = LayoutAt(maxWidth);
        return new Vector2(Wraps ? Math.Min(layout.Width, maxWidth) : layout.Width,
            Math.Max(layout.Height, FontSize * LineHeight));
    }

    protected override void Draw(SKCanvas canvas)
    {
        var layout = Aligned(Box.Width);
        canvas.Save();
        canvas.Translate(0, Top(layout));
        layout.Draw(canvas, Color, VisibleCharacters);
        canvas.Restore();
    }

    float Top(TextLayout layout) => (Box.Height - layout.Height) * (1 - Alignment.Y);

    TextLayout Aligned(float width)
    {
        var layout = LayoutAt(width);
        (layout.BoxWidth, layout.Alignment) = (width, Alignment.X);
        return layout;
    }

    TextLayout LayoutAt(float width)
    {
        if (Unbroken.Width <= width + 0.01f || !(Wraps || Shrinks))
            return Unbroken;
        if (_fitted is var (fitted, fittedTo) && width <= fittedTo && width + 0.01f >= Math.Min(fitted.Width, fittedTo))
            return fitted;

        var text = Shrinks ? Shape(Math.Max(SmallestScale, (width - 1) / Unbroken.Width)) : Shaped;
        var layout = LayOut(text, Wraps ? width : float.PositiveInfinity);
        _fitted = (Balances && !Shrinks && MaxLines == 0 && Unbroken.LineCount == 1 ? Balanced(layout) : layout, width);
        return _fitted.Value.Layout;
    }

    /// <summary>The narrowest of a few layouts that needs no more lines than the wide one, and splits no more words.</summary>
    TextLayout Balanced(TextLayout wide)
    {
        for (var width = Unbroken.Width / wide.LineCount * BalanceStep; width < wide.Width; width *= BalanceStep)
        {
            var narrow = LayOut(Shaped, width);
            if ((narrow.LineCount, narrow.SplitWords) == (wide.LineCount, wide.SplitWords))
                return narrow;
        }
        return wide;
    }

    ShapedText Shape(float scale = 1) => new(_spans ??= Parse(), new(FontSize, Weight, scale));

    TextLayout LayOut(ShapedText text, float maxWidth) => new(text, maxWidth, LineHeight, MaxLines);

    List<TextSpan> Parse()
    {
        var spans = IsRich ? Markup.Parse(Value) : Value == "" ? [] : [new TextSpan(Value)];
        foreach (var span in spans)
        {
            if (span.Picture is { Ready.IsCompleted: false } picture)
                RedrawAfter(picture.Ready).Forget();
        }
        return spans;
    }

    async Task RedrawAfter(Task decoding)
    {
        await Work.Track(decoding);
        Invalidate();
    }

    void SetAndReshape<T>(ref T stored, T value)
    {
        if (EqualityComparer<T>.Default.Equals(stored, value))
            return;
        stored = value;
        _spans = null;
        _shaped = null;
        _unbroken = null;
        _fitted = null;
        InvalidateLayout();
        Invalidate();
    }

    sealed class Poller(Text text) : Component
    {
        protected override void OnStart() => OnLateUpdate();

        protected override void OnLateUpdate() => text.Value = text.Source?.Invoke() ?? text.Value;
    }
}
