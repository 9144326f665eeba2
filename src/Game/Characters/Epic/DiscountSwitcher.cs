namespace Velvetine;

/// <summary>The VIP discount as a switch. A tap can turn it on but never off: it only leads to an explanation.</summary>
public sealed class DiscountSwitcher : TapButton
{
    const float SwitchSeconds = 0.3f;

    readonly Switch _switch;
    readonly Action _switched;
    Routine? _switching;

    public DiscountSwitcher(int discount, Action switched)
    {
        _switched = switched;
        Children = [
            Ui.Plate(Tone.Night, padding: (24, 0, 12, 0), corner: 52, content: Ui.CenteredRow(12, [
                Ui.Icon(Icons.Crown, 44).Colored(Look.Butter),
                Ui.Strong().Showing($"-{discount.AsPercent()}"),
                _switch = new Switch { BlocksTouches = false },
            ])).Sized(height: 104),
        ];
        Clicked += Switch;
    }

    public bool IsOn { get => _switch.IsOn; set => _switch.IsOn = value; }

    void Switch()
    {
        if (_switching is { IsDone: false })
            return;

        _switching = After(IsOn ? 0 : SwitchSeconds, _switched);
        IsOn = true;
    }
}
