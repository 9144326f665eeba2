namespace Velvetine;

/// <summary>A bar with its "30%" beside it.</summary>
public sealed class PercentBar : Row
{
    readonly ProgressBar _bar;
    readonly Text _percent;

    public PercentBar()
    {
        Spacing = 28;
        Children = [_bar = new ProgressBar(32).Grow(), _percent = Ui.Label().OneLine().Sized(120)];
        Value = 0;
    }

    /// <summary>From 0 to 1.</summary>
    public float Value
    {
        get => _bar.Value;
        set
        {
            _bar.Value = value;
            _percent.Value = (value * 100).AsPercent("0");
        }
    }
}
