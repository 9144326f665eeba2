namespace Velvetine.Engine;

/// <summary>
/// One line to type in, with caret, selection, clipboard and input method. A background goes in as its first child.
/// </summary>
public class TextField : Node, IKeyHandler, IPressHandler, IDragHandler
{
    const float CaretWidth = 5;
    const double BlinkSeconds = 0.53;

    readonly TextEditor _editor = new();
    readonly Shape _caret = new Shape(Color.White, Corners.Full).Pin(Align.Left).Hidden();
    readonly Shape _selection = new Shape(Color.White.WithAlpha(0.3f), 6).Pin(Align.Left).Hidden();
    readonly Node _window, _line;
    string _composing = "", _valueAtFirst = "";
    double _lastPress = double.NegativeInfinity;
    Routine? _blinking;

    /// <summary>The two texts give the look of what is typed and of what stands there while nothing is.</summary>
    public TextField(Text label, Text? placeholder = null)
    {
        (Label, Placeholder) = (label, placeholder ?? new Text());
        label.IsRich = false;
        label.Wraps = false;
        label.Shrinks = false;
        label.MaxLines = 0;
        _line = new Node { Children = [_selection, label, _caret] };
        _window = Add(new Node { ClipsChildren = true, Children = [Placeholder, _line] });
        ShowText();
    }

    /// <summary>Raised for changes by code, too.</summary>
    public event Action<string>? ValueChanged;

    /// <summary>Enter was pressed; <see cref="EndEdit"/> follows.</summary>
    public event Action<string>? Submitted;

    /// <summary>The field has lost the focus.</summary>
    public event Action<string>? EndEdit;

    public event Action<bool>? FocusChanged;

    public Text Label { get; }

    public Text Placeholder { get; }

    public string Value { get => _editor.Text; set => Edit(() => _editor.Reset(value ?? "")); }

    /// <summary>How much the player may type; 0 is no limit.</summary>
    public int CharacterLimit { get; set; }

    /// <summary>Which characters the player may type, such as <c>char.IsAsciiDigit</c>.</summary>
    public Func<char, bool> Accepts { get; set; } = _ => true;

    /// <summary>The press that enters the field selects all of it, so that what is typed takes its place.</summary>
    public bool SelectsAllAtFirst { get; set; }

    /// <summary>For a value that is in use: Escape leaves it as it was when the field was entered.</summary>
    public bool EscapeTakesBack { get; set; }

    public Insets Padding { get; set => _window.Fill(field = value); }

    public Color CaretColor { get => _caret.Color; set => (_caret.Color, _selection.Color) = (value, value.WithAlpha(0.3f)); }

    public bool IsFocused => Keyboard.Focus == this;

    public void Focus()
    {
        if (IsEnabled)
            Keyboard.Focus = this;
    }

    public void Unfocus()
    {
        if (IsFocused)
            Keyboard.Focus = null;
    }

    public void SetWithoutNotify(string value)
    {
        _editor.Reset(value);
        ShowText();
    }

    void IKeyHandler.OnText(string text) => Type(text);

    void IKeyHandler.OnComposing(string text) => Edit(() => _composing = text);

    void IKeyHandler.OnKey(Key key, bool shift)
    {
        if (_composing == "") // otherwise the keys belong to the input method
            Press(key, shift);
    }

    void IKeyHandler.OnKeyboardFocus(bool hasFocus)
    {
        _composing = "";
        if (hasFocus)
            _valueAtFirst = Value;
        _editor.MoveTo(Value.Length, selects: false);
        ShowText();
        FocusChanged?.Invoke(hasFocus);
        if (!hasFocus)
            EndEdit?.Invoke(Value);
    }

    void IPressHandler.OnPress(PointerEvent pointer)
    {
        var selectsAll = IsFocused ? Time.Now - _lastPress < Pointer.DoubleClickSeconds : SelectsAllAtFirst;
        var stop = StopAt(pointer);
        _lastPress = Time.Now;
        Focus();
        Edit(selectsAll ? _editor.SelectAll : () => _editor.MoveTo(Math.Min(stop, Value.Length), selects: false));
    }

    void IPressHandler.OnRelease(PointerEvent pointer) { }

    bool IDragHandler.AcceptsDrag(PointerEvent pointer) => !pointer.IsWheel && pointer.IsHorizontal;

    void IDragHandler.OnBeginDrag(PointerEvent pointer) { }

    void IDragHandler.OnDrag(PointerEvent pointer) => Edit(() => _editor.MoveTo(StopAt(pointer), selects: true));

    void IDragHandler.OnEndDrag(PointerEvent pointer) { }

    /// <summary>For the look: the text or the focus may have changed, silently too.</summary>
    protected virtual void OnTextShown() { }

    protected override void OnRectChanged() => ShowText();

    protected override void OnDisable() => Unfocus();

    void Press(Key key, bool shift)
    {
        switch (key)
        {
            case Key.Backspace or Key.Delete:
                Edit(() => _editor.Delete(key == Key.Delete ? 1 : -1));
                break;
            case Key.Left or Key.Right:
                Edit(() => _editor.Move(key == Key.Right ? 1 : -1, shift));
                break;
            case Key.Home or Key.End:
                Edit(() => _editor.MoveTo(key == Key.End ? Value.Length : 0, shift));
                break;
            case Key.SelectAll:
                Edit(_editor.SelectAll);
                break;
            case Key.Copy or Key.Cut when _editor.Caret != _editor.Anchor:
                Keyboard.Clipboard = Value[_editor.Selection];
                if (key == Key.Cut)
                    Edit(() => _editor.Delete(1));
                break;
            case Key.Paste:
                Type(Keyboard.Clipboard.ReplaceLineEndings(" "));
                break;
            case Key.Enter or Key.Escape:
                if (key == Key.Enter)
                    Submitted?.Invoke(Value);
                else if (EscapeTakesBack)
                    Value = _valueAtFirst;
                Unfocus();
                break;
        }
    }

    void Type(string text)
    {
        _composing = "";
        var oneLine = text.ReplaceLineEndings("").Replace("\uFFFE", ""); // no character, and Normalize refuses it
        var joined = oneLine.Normalize(); // Korean may come in single letters, which no font joins
        var legible = string.Concat(joined.EnumerateRunes().Where(Fonts.CanShow));
        var accepted = string.Concat(legible.Where(character => !char.IsControl(character) && Accepts(character)));
        Edit(accepted == "" ? null : () => _editor.Insert(accepted, CharacterLimit));
    }

    void Edit(Action? change)
    {
        var before = Value;
        change?.Invoke();
        ShowText();
        if (Value != before)
            ValueChanged?.Invoke(Value);
    }

    void ShowText()
    {
        Label.Value = Value.Insert(_editor.Caret, _composing);
        Placeholder.IsActive = Label.Value == "";
        OnTextShown();
        _blinking?.Stop();
        (_caret.IsActive, _selection.IsActive) = (false, IsFocused && _editor.Caret != _editor.Anchor);
        if (!IsFocused)
        {
            _line.X = 0;
            return;
        }

        var (caret, anchor) = (XOf(_editor.Caret + _composing.Length), XOf(_editor.Anchor));
        _caret.Sized(CaretWidth, Label.FontSize * 1.15f).X = caret;
        _selection.Sized(Math.Abs(caret - anchor), Label.FontSize * 1.3f).X = Math.Min(caret, anchor);
        _blinking = Every(BlinkSeconds, () => _caret.IsActive = !_caret.IsActive);

        // A long line slides so that the caret stays in sight.
        var room = Math.Max(0, _window.Width - CaretWidth);
        _line.X = Math.Clamp(Math.Max(_line.X, Math.Min(0, room - XOf(Label.Value.Length))), -caret, room - caret);
    }

    float XOf(int index) => Label.CaretAfter(Label.Value[..index].EnumerateRunes().Count());

    int StopAt(PointerEvent pointer)
    {
        var x = Label.ToDrawing(pointer.Position).X;
        return _editor.Stops.MinBy(stop => Math.Abs(XOf(stop) - x));
    }
}
