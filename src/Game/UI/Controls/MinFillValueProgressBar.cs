namespace Velvetine;

/// <summary>A bar that is given its two numbers rather than their ratio.</summary>
public sealed class MinFillValueProgressBar(float height = 24) : ProgressBar(height)
{
    float _value;
    float _maxValue;

    public float value { get => _value; set => SetValues(value, _maxValue); }
    public float maxValue { get => _maxValue; set => SetValues(_value, value); }

    public void SetValues(float current, float max)
    {
        _value = current;
        _maxValue = max;
        Value = max > 0 ? current / max : 0;
    }
}
