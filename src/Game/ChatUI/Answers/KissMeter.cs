namespace Velvetine;

/// <summary>How far the session has come towards its kiss.</summary>
public sealed class KissMeter : Row
{
    readonly ProgressBar _bar = new(height: 16);

    public KissMeter()
    {
        (Spacing, Alignment, _bar.Bar.Color) = (Look.Gap, Align.Center, Look.Kiss);
        Children = [Ui.Tiny("chat_kiss_meter").Soft(), _bar.Grow(), Ui.Icon(Icons.Lips, 48).Colored(Look.Kiss)];
    }

    public void Show(float percentage)
    {
        _bar.KillTweens();
        _bar.FillTo(percentage / 100, 0.4f);
    }
}
