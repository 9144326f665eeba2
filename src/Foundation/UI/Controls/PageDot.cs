namespace Velvetine;

/// <summary>One page of a carousel: a dot that grows into a dash while its page is shown.</summary>
public sealed class PageDot : Toggle
{
    const float Side = 20;

    public PageDot()
    {
        Children = [new Shape(Color.Clear, Corners.Full).Colored(tone => IsOn ? tone.Text : tone.Well)];
        this.Square(Side).TouchMargin = 8;
    }

    protected override void OnValueChanged()
    {
        PreferredWidth = IsOn ? 2.4f * Side : Side;
        Children[0].Get<FollowsTone>()?.Apply();
    }
}
