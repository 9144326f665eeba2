namespace Velvetine;

/// <summary>A character's short description, which unfolds into the long one.</summary>
public sealed class ProfileDescription : Node
{
    const float MaxShortHeight = 210, UnfoldSeconds = 0.3f;

    readonly Text _short, _long;
    float _unfolded;

    public ProfileDescription(CharacterInfo character)
    {
        ClipsChildren = true;
        Children = [
            _short = Ui.Body().Soft().Showing(() => character.DescShort).Clipped(3).DockTop(),
            _long = Ui.Body().Soft().Showing(() => character.DescLong).DockTop().Hidden(),
        ];
    }

    public bool IsExpanded { get; private set; }

    public void Toggle()
    {
        IsExpanded = !IsExpanded;
        _short.IsActive = !IsExpanded;
        _long.IsActive = IsExpanded;
        this.KillTweens();
        this.Animate(() => _unfolded, IsExpanded ? 1 : 0, UnfoldSeconds, share =>
        {
            _unfolded = share;
            InvalidateLayout();
        });
    }

    protected override Vector2 MeasureContent(float maxWidth) =>
        new(0, float.Lerp(Math.Min(MaxShortHeight, _short.Measure(maxWidth).Y), _long.Measure(maxWidth).Y, _unfolded));
}
