namespace Velvetine;

/// <summary>A bar that counts towards a goal, and can write "3/10" on a label.</summary>
public sealed class MinFillValueProgressBar(Text? label = null, float height = 24) : ProgressBar(height)
{
    float _share;

    public enum Mode { StartFromZeroWithMinSize, StartFromMinSize }

    /// <summary>Whether 0 shows an empty bar, or one round end from which the fill grows evenly.</summary>
    public Mode FillMode { get; init; }

    public void SetValues(float current, float max)
    {
        _share = max > 0 ? Math.Clamp(current / max, 0, 1) : 0;
        label?.Showing($"{current:0}/{max:0}");
        UpdateBar();
    }

    protected override void OnRectChanged() => UpdateBar();

    void UpdateBar() => Value = FillMode == Mode.StartFromMinSize && Width > 0 ? float.Lerp(Height / Width, 1, _share) : _share;
}
