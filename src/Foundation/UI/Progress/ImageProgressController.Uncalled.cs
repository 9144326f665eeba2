namespace Velvetine;

public enum ProgressType { Number, Percent }

/// <summary>A picture that fills as a progress grows, with the figure on a label if it has one.</summary>
public sealed class ImageProgressController(Sprite sprite, ProgressController progress, Text? label = null) : Image(sprite)
{
    public ProgressType ProgressType { get; init; }

    public string Format { get; init; } = "0";

    protected override void OnEnable()
    {
        progress.OnCurrentValueChanged += Show;
        Show(progress.CurrentValue);
    }

    protected override void OnDisable() => progress.OnCurrentValueChanged -= Show;

    void Show(float value)
    {
        FillAmount = progress.NormalizedCurrentValue;
        label?.Showing(ProgressType == ProgressType.Percent ? (FillAmount * 100).AsPercent(Format) : value.ToString(Format));
    }
}
