/*
 * Fills its box with one fold pattern repeated sideways, and lays a night-coloured shade over it
 * as a child.
 */
using SkiaSharp;

namespace Velvetine;

/// <summary>The velvet curtain behind ceremonies: loading, a match, an offer.</summary>
public sealed class Curtain : Node, IToned
{
    const float FoldWidth = 128;

    /// <summary>
    /// Stops are pixels divided by the fold's width, so 34 / 128 is about 0.27. The first and last
    /// colours are equal, which hides the seam between repeats.
    /// </summary>
    static readonly SKPaint Folds = new()
    {
        Shader = SKShader.CreateLinearGradient(default, new SKPoint(FoldWidth, 0),
            [new SKColor(0xFF5F1730), new(0xFF7A2140), new(0xFF64182F), new(0xFF4A1024), new(0xFF5F1730)],
            [0, 34 / FoldWidth, 62 / FoldWidth, 104 / FoldWidth, 1], SKShaderTileMode.Repeat),
    };

    public Curtain()
    {
        IsCached = true;
        Children = [new Shade(Look.Night.WithAlpha(0), Look.Night.WithAlpha(0.72f)) { AnchorMax = new Vector2(1, 0.6f) }];
    }

    public Tone Tone => Tone.Room;

    protected override void Draw(SKCanvas canvas) => canvas.DrawRect(Box, Folds);
}
