namespace Velvetine;

/// <summary>A value between two bounds, which tells whenever it is set.</summary>
public sealed class ProgressController(float maxValue, float minValue = 0)
{
    public event Action<float>? OnCurrentValueChanged;

    public float CurrentValue { get; private set; }

    /// <summary>The share of the maximum; the minimum plays no part in it.</summary>
    public float NormalizedCurrentValue => maxValue > 0 ? CurrentValue / maxValue : 0;

    public void SetValue(float value)
    {
        CurrentValue = Math.Clamp(value, minValue, maxValue);
        OnCurrentValueChanged?.Invoke(CurrentValue);
    }
}
