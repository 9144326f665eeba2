using SkiaSharp;

namespace Velvetine;

/// <summary>The upper edge of an envelope, which dips in the middle.</summary>
public sealed class EnvelopeLip : Node
{
    static readonly SKPaint Paper = new() { Color = Look.Paper, IsAntialias = true };

    protected override SKRect DrawBounds => Box;

    protected override void Draw(SKCanvas canvas)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(0, Box.Height);
        builder.LineTo(0, 0);
        builder.LineTo(Box.MidX, Box.Height - 2);
        builder.LineTo(Box.Width, 0);
        builder.LineTo(Box.Width, Box.Height);
        using var lip = builder.Detach();
        canvas.DrawPath(lip, Paper);
    }
}
