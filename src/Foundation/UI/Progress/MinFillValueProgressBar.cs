namespace Velvetine;

/// <summary>A bar that counts towards a goal, and can write "3/10" on a label.</summary>
public sealed class MinFillValueProgressBar(float height = 24, Text? label = null) : ProgressBar(height)
{
    float _value;
    float _maxValue;

    public enum Mode { StartFromZeroWithMinSize, StartFromMinSize }

    /// <summary>Whether 0 shows an empty bar, or one round end from which the fill grows evenly.</summary>
    public Mode FillMode { get; init; }

    public float value { get => _value; set => SetValues(value, _maxValue); }

    public float maxValue { get => _maxValue; set => SetValues(_value, value); }

    public void SetValues(float current, float max)
    {
        _value = current;
        _maxValue = max;
        label?.Showing($"{current:0}/{max:0}");
        UpdateBar();
    }

    protected override void OnRectChanged() => UpdateBar();

    void UpdateBar()
    {
        var share = _maxValue > 0 ? Math.Clamp(_value / _maxValue, 0, 1) : 0;
        Value = FillMode == Mode.StartFromMinSize && Width > 0 ? float.Lerp(Height / Width, 1, share) : share;
    }
}
