using SkiaSharp;

namespace Velvetine;

/// <summary>The strip of paper that stays behind when a leaf is torn off.</summary>
public sealed class TornEdge : Node
{
    static readonly float[] Depths = [0.84f, 0.52f, 0.72f, 0.4f, 0.58f, 0.36f, 0.62f, 0.4f, 0.66f, 0.46f, 0.8f, 0.62f, 1];
    static readonly SKPaint Paper = new() { Color = Look.Paper2, IsAntialias = true };

    protected override SKRect DrawBounds => Box;

    protected override void Draw(SKCanvas canvas)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(Box.Width, 0);
        builder.LineTo(0, 0);
        foreach (var (index, depth) in Depths.Index())
            builder.LineTo(Box.Width * index / (Depths.Length - 1), Box.Height * depth);
        using var strip = builder.Detach();
        using var leaf = new SKRoundRect(Box with { Bottom = 2 * Box.Height }, Look.TagCorner);

        canvas.Save();
        canvas.ClipRoundRect(leaf, antialias: true);
        canvas.DrawPath(strip, Paper);
        canvas.Restore();
    }
}
