using SkiaSharp;

namespace Velvetine;

/// <summary>The bulbs round a playbill's window. They light once, one after the other.</summary>
public sealed class Bulbs(BillWindow window, Color light) : Node
{
    const float Diameter = 26, Distance = 36, Foot = 30, SecondsApart = 0.025f, UnlitAlpha = 0.3f;

    bool _isOff;

    int Count => window switch { BillWindow.Round => 28, BillWindow.Frame => 27, _ => 25 };

    int Lit { get; set => SetAndRedraw(ref field, value); }

    protected override SKRect DrawBounds => SKRect.Inflate(Box, Distance + Diameter, Distance + Diameter);

    public void SwitchOff() => SetAndRedraw(ref _isOff, true);

    protected override void OnStart()
    {
        if (!_isOff)
        {
            this.Animate(() => 0, Count, Count * SecondsApart, lit => Lit = (int)lit, Ease.Linear)
                .Delay(PopupScreen.ShowPopupDuration);
        }
    }

    protected override void Draw(SKCanvas canvas)
    {
        using var wire = Wire();
        using var measure = new SKPathMeasure(wire);
        using var paint = new SKPaint { IsAntialias = true };
        var step = measure.Length / (window == BillWindow.Round ? Count : Count - 1);
        for (var bulb = 0; bulb < Count; bulb++)
        {
            paint.Color = _isOff ? Look.Night : light.WithAlpha(bulb < Lit ? 1 : UnlitAlpha);
            canvas.DrawCircle(measure.GetPosition(bulb * step), Diameter / 2, paint);
        }
    }

    SKPath Wire()
    {
        var ring = SKRect.Inflate(Box, Distance, Distance);
        using var builder = new SKPathBuilder();
        if (window == BillWindow.Round)
        {
            builder.AddOval(ring);
            return builder.Detach();
        }

        builder.MoveTo(ring.Left, Box.Bottom - Foot);
        if (window == BillWindow.Arch)
        {
            builder.ArcTo(ring with { Bottom = ring.Top + ring.Width }, 180, 180, forceMoveTo: false);
        }
        else
        {
            builder.LineTo(ring.Left, ring.Top);
            builder.LineTo(ring.Right, ring.Top);
        }
        builder.LineTo(ring.Right, Box.Bottom - Foot);
        return builder.Detach();
    }
}
