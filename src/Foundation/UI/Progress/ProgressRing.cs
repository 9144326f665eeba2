using SkiaSharp;

namespace Velvetine;

/// <summary>A bar bent into a circle. It fills clockwise from the top.</summary>
public sealed class ProgressRing(Color color, float thickness) : Node
{
    public float Progress { get; set => SetAndRedraw(ref field, Math.Clamp(value, 0, 1)); }

    protected override void Draw(SKCanvas canvas)
    {
        var circle = SKRect.Inflate(Box, -thickness / 2, -thickness / 2);
        using var paint = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = thickness };
        paint.StrokeCap = SKStrokeCap.Round;
        paint.Color = Tone.Under(this).Well;
        canvas.DrawOval(circle, paint);
        paint.Color = color;
        if (Progress > 0)
            canvas.DrawArc(circle, -90, 360 * Progress, useCenter: false, paint);
    }
}
