namespace Velvetine;

/// <summary>Shows just that part of its sprite which lies behind it when the sprite is laid over a background.</summary>
public class MatchBackgroundSprite : Node
{
    readonly SoftMask _mask = new();
    readonly Image _picture;

    public MatchBackgroundSprite(Image picture) => Children = [_mask.Holding(_picture = picture)];

    public Image? Background { get; set; }

    /// <summary>The edge towards which it fades away, such as <see cref="Align.Bottom"/>; null for none.</summary>
    public Vector2? FadesTowards { get; init; }

    protected override void OnRectChanged() => _mask.Softness = new Insets(
        Left: FadesTowards == Align.Left ? Width : 0,
        Top: FadesTowards == Align.Top ? Height : 0,
        Right: FadesTowards == Align.Right ? Width : 0,
        Bottom: FadesTowards == Align.Bottom ? Height : 0);

    protected override void OnLateUpdate()
    {
        _picture.IsActive = Background.Exists();
        if (!Background.Exists())
            return;

        var (behind, own) = (Background.RectIn(this), LocalRect);
        _picture.Fit = Background.Fit;
        _picture.Focus = Background.Focus;
        _picture.SetOffsets(behind.Min - own.Min, behind.Max - own.Max);
    }
}
