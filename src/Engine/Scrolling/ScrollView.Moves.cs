namespace Velvetine.Engine;

// How code moves the content. Each glide replaces the one before, and a drag ends it.
public partial class ScrollView
{
    readonly object _glide = new();

    /// <summary>Glides to an <see cref="Offset"/>, as far as the content reaches; without a duration it jumps.</summary>
    public Tween ScrollTo(float offset, float seconds = 0, Ease ease = Ease.OutQuad)
    {
        Tween.KillAll(_glide);
        StopCoasting();
        return this.Animate(() => Offset, Math.Clamp(offset, 0, HiddenLength), seconds, to => Offset = to, ease).For(_glide);
    }

    /// <summary>Brings a part of the content to the middle, or so many units above it or to its right.</summary>
    public Tween ScrollToCenter(Node target, float seconds = 0, Ease ease = Ease.OutQuad, float targetOffset = 0) =>
        ShiftBy(Along(LocalRect.Center - target.RectIn(this).Center) + targetOffset, seconds, ease);

    /// <summary>Scrolls just far enough to show a part of the content.</summary>
    public Tween ScrollIntoView(Node target, float seconds = 0, Ease ease = Ease.OutQuad)
    {
        var rect = target.RectIn(this);
        var outside = Math.Max(0, Along(LocalRect.Min - rect.Min)) + Math.Min(0, Along(LocalRect.Max - rect.Max));
        return ShiftBy(outside, seconds, ease);
    }

    /// <summary>Adds or removes rows while one of them stays where it is on the screen, in mid-drag and mid-fling too.</summary>
    public void KeepInPlace(Node row, Action change)
    {
        var before = row.RectIn(this).Max;
        change();
        Content.ForceLayout();
        if (row.IsInside(Content) && row.IsActive)
            ContentPosition += Along(before - row.RectIn(this).Max);
        KeepInside();
    }

    Tween ShiftBy(float distance, float seconds, Ease ease) =>
        ScrollTo(Offset + (IsVertical ? distance : -distance), seconds, ease);
}
