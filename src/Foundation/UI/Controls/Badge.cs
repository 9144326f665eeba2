using SkiaSharp;

namespace Velvetine;

/// <summary>News for the player: a number or a dot, in a ring of the colour behind it.</summary>
public class Badge : Plate
{
    const float Ring = 6, FadeSeconds = 0.3f;

    readonly Text _number;
    Tween? _fade;

    public Badge() : base(Tone.Cherry, Corners.Full)
    {
        StrokeWidth = Ring;
        CatchesTouches = false;
        IgnoresLayout = true;
        Children = [_number = Ui.Tiny().Centered().Fill((12 + Ring, 0))];
        this.Pin(Align.TopRight, -12, -22).Dressed(under => { StrokeColor = under.Fill.A > 0 ? under.Fill : Look.Room; });
        Count = 0;
    }

    /// <summary>The badge is hidden at 0.</summary>
    public int Count
    {
        get;
        set
        {
            if (value > 0 != field > 0 || Parent is null)
                SetBadgeActive(value > 0);
            field = value;
            _number.IsActive = true;
            if (value > 0)
                _number.Value = value > 99 ? "99+" : $"{value}";
            PreferredHeight = MinWidth = 48 + 2 * Ring;
        }
    }

    /// <summary>A badge without a number, shown and hidden with <see cref="SetBadgeActive"/>.</summary>
    public static Badge Dot()
    {
        var dot = new Badge().Pin(Align.TopRight, -6, -10);
        dot.IsActive = true;
        dot._number.IsActive = false;
        dot.PreferredHeight = dot.MinWidth = 28 + 2 * Ring;
        return dot;
    }

    /// <summary>Fades in or out; out of sight it changes at once.</summary>
    public void SetBadgeActive(bool isActive)
    {
        _fade?.Complete();
        if (isActive == IsActive || Parent is not { IsActiveInHierarchy: true })
        {
            IsActive = isActive;
            return;
        }

        Alpha = isActive ? 0 : 1;
        IsActive = true;
        _fade = this.Fade(isActive ? 1 : 0, FadeSeconds).OnComplete(() =>
        {
            Alpha = 1;
            IsActive = isActive;
        });
    }

    // Inside the ring only, or the cherry would shimmer through its smoothed outer edge.
    protected override void DrawBody(SKCanvas canvas, SKPaint paint) =>
        canvas.DrawRoundRect(SKRect.Inflate(Box, -Ring / 2, -Ring / 2), (Box.Height - Ring) / 2, (Box.Height - Ring) / 2, paint);
}
