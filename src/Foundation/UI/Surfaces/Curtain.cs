using SkiaSharp;

namespace Velvetine;

/// <summary>The velvet curtain behind ceremonies.</summary>
public sealed class Curtain : Node, IToned
{
    const float FoldWidth = 128;

    /// <summary>One row of pixels: to stretch it costs a fraction of a gradient as large as the screen.</summary>
    static readonly SKImage Folds = PaintFolds();

    public Curtain()
    {
        IsCached = true;
        Children = [
            new Shade(Look.Night.WithAlpha(0), Look.Night.WithAlpha(0.72f))
            {
                AnchorMax = new Vector2(1, 0.6f),
                IsCached = false, // as a picture of its own it could end a pixel above the curtain
            },
        ];
    }

    public Tone Tone => Tone.Room;

    protected override void Draw(SKCanvas canvas) =>
        canvas.DrawImage(
            Folds, SKRect.Create(Math.Min(Box.Width, Folds.Width), 1), Box, new SKSamplingOptions(SKFilterMode.Nearest));

    static SKImage PaintFolds()
    {
        using var shader = SKShader.CreateLinearGradient(default, new SKPoint(FoldWidth, 0),
            [new SKColor(0xFF5F1730), new(0xFF7A2140), new(0xFF64182F), new(0xFF4A1024), new(0xFF5F1730)],
            [0, 34 / FoldWidth, 62 / FoldWidth, 104 / FoldWidth, 1], SKShaderTileMode.Repeat);
        using var paint = new SKPaint { Shader = shader };
        var format = new SKImageInfo((int)Stage.DesignWidth, 1, SKImageInfo.PlatformColorType, SKAlphaType.Opaque);
        using var row = SKSurface.Create(format);
        row.Canvas.DrawPaint(paint);
        return row.Snapshot();
    }
}
