namespace Velvetine;

public enum TypeofScrollTo { ToStart, ToEnd }

/// <summary>A button that scrolls a list to its first or last entry, and fades in and out as its owner sees fit.</summary>
public sealed class ButtonScrollTo : TapButton
{
    readonly ScrollView _list;
    readonly TypeofScrollTo _way;
    bool _isWanted = true;
    Tween? _fade;

    public ButtonScrollTo(ScrollView list, TypeofScrollTo way)
    {
        _list = list;
        _way = way;
        Children = [Ui.Plate(Tone.Night, Ui.Icon(Arrow), 26, Look.IconCorner)];
        this.Square(104).Clicked += Scroll;
    }

    public float ScrollDuration { get; init; } = 0.3f;

    Sprite Arrow => (_list.Axis, _way) switch
    {
        (Axis.Vertical, TypeofScrollTo.ToStart) => Icons.CaretUp,
        (Axis.Vertical, _) => Icons.CaretDown,
        (_, TypeofScrollTo.ToStart) => Icons.CaretLeft,
        _ => Icons.CaretRight,
    };

    public void Scroll()
    {
        var entries = _list.Content.Children.Where(entry => entry.IsActive);
        if ((_way == TypeofScrollTo.ToStart ? entries.FirstOrDefault() : entries.LastOrDefault()) is { } target)
            _list.ScrollToCenter(target, ScrollDuration);
    }

    public void SetActive(bool value, float transitionDuration)
    {
        if (value == _isWanted)
            return;

        _isWanted = value;
        _fade?.Kill();
        IsActive = true;
        _fade = this.Fade(value ? 1 : 0, transitionDuration).OnComplete(() => IsActive = value);
    }
}
