namespace Velvetine;

/// <summary>How far the session has come towards its break.</summary>
public sealed class BlowKissProgressBar : Row
{
    const float FillSeconds = 0.5f;

    readonly ProgressBar _bar = new(height: 16);

    public BlowKissProgressBar()
    {
        Spacing = Look.Gap;
        Alignment = Align.Center;
        _bar.Bar.Color = Look.Kiss;
        Children = [Ui.Tiny("chat_kiss_meter").Soft(), _bar.Grow(), Ui.Icon(Icons.Clock, 44).Soft()];
        Attach(new WhileDiscounted(discount => new DynamicDiscountPaidInteractivesChatIcon(discount)));
    }

    public void UpdateProgressBar(float percentage)
    {
        _bar.KillTweens();
        _bar.FillTo(percentage / 100, FillSeconds);
    }
}
