namespace Velvetine.Engine;

/// <summary>A value that is set by pressing and dragging. Its look is a track, a fill and a handle of the caller's.</summary>
public class Slider : Node, IPressHandler, IDragHandler
{
    readonly Node? _fill, _handle;
    float _value;

    /// <summary>
    /// All three stand on the middle line; a track or fill without a height of its own is as high as the slider.
    /// </summary>
    public Slider(Node? track = null, Node? fill = null, Node? handle = null)
    {
        (_fill, _handle) = (fill, handle);
        Children = [.. new[] { track, fill, handle }.OfType<Node>()];
    }

    /// <summary>Raised for changes by code, too.</summary>
    public event Action<float>? ValueChanged;

    public event Action? Pressed, Released;

    public float Min { get; set => SetAndLayOut(ref field, value); }

    public float Max { get; set => SetAndLayOut(ref field, value); } = 1;

    public bool WholeNumbers { get; set; }

    public float Value
    {
        get => Math.Clamp(_value, Min, Math.Max(Min, Max));
        set
        {
            var before = Value;
            SetWithoutNotify(value);
            if (Value != before)
                ValueChanged?.Invoke(Value);
        }
    }

    public float NormalizedValue
    {
        get => Max > Min ? (Value - Min) / (Max - Min) : 0;
        set => Value = float.Lerp(Min, Max, value);
    }

    float HandleWidth => _handle?.Measure().X ?? 0;

    public void SetWithoutNotify(float value) =>
        SetAndLayOut(ref _value, Math.Clamp(WholeNumbers ? MathF.Round(value) : value, Min, Math.Max(Min, Max)));

    void IPressHandler.OnPress(PointerEvent pointer)
    {
        Pressed?.Invoke();
        Follow(pointer);
    }

    void IPressHandler.OnRelease(PointerEvent pointer) => Released?.Invoke();

    void IDragHandler.OnBeginDrag(PointerEvent pointer) { }

    void IDragHandler.OnDrag(PointerEvent pointer) => Follow(pointer);

    void IDragHandler.OnEndDrag(PointerEvent pointer) { }

    protected override bool Places(Node child) => !child.IgnoresLayout;

    protected override void Arrange()
    {
        var handleLeft = (Width - HandleWidth) * NormalizedValue;
        foreach (var child in Children.Where(Places))
        {
            var width = child == _handle ? HandleWidth : child == _fill ? handleLeft + HandleWidth / 2 : Width;
            var height = child.PreferredHeight ?? Height;
            Place(child, new(child == _handle ? handleLeft : 0, (Height - height) / 2), new(width, height));
        }
    }

    void Follow(PointerEvent pointer) =>
        NormalizedValue = (ToDrawing(pointer.Position).X - HandleWidth / 2) / Math.Max(1, Width - HandleWidth);
}
