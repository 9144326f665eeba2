/*
 * Draws its children into a layer of their own, whose paint turns it grey as Restore lays it on
 * what lies behind.
 */
namespace Velvetine.Engine;

/// <summary>Takes the colour out of its children.</summary>
public sealed class Greyscale : Node
{
    static readonly SKPaint Paint = new()
    {
        ColorFilter = SKColorFilter.CreateHighContrast(grayscale: true, SKHighContrastConfigInvertStyle.NoInvert, contrast: 0),
    };

    protected override void DrawWithChildren(SKCanvas canvas)
    {
        canvas.SaveLayer(Box, Paint);
        base.DrawWithChildren(canvas);
        canvas.Restore();
    }
}
