using SkiaSharp;

namespace Velvetine;

/// <summary>Beams of light from the middle, fading towards the edge.</summary>
public sealed class Rays : Node
{
    const int Beams = 12;

    readonly SKColor[] _colors;

    public Rays(Color color)
    {
        _colors = [color.WithAlpha(0.6f), color.WithAlpha(0)];
        IsCached = true;
    }

    protected override void Draw(SKCanvas canvas)
    {
        using var shader = SKShader.CreateRadialGradient(new(Box.MidX, Box.MidY), Box.Width / 2, _colors, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsAntialias = true };
        for (var beam = 0; beam < Beams; beam++)
            canvas.DrawArc(Box, beam * 360f / Beams - 90f / Beams, 180f / Beams, useCenter: true, paint);
    }
}
