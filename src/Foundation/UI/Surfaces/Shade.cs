using SkiaSharp;

namespace Velvetine;

/// <summary>A colour that fades from top to bottom: under words on a picture, and where a list runs out.</summary>
public sealed class Shade : Node
{
    readonly SKColor[] _colors;

    public Shade(Color top, Color bottom)
    {
        _colors = [top, bottom];
        IsCached = true;
    }

    protected override void Draw(SKCanvas canvas)
    {
        using var shader = SKShader.CreateLinearGradient(default, new SKPoint(0, Box.Height), _colors, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawRect(Box, paint);
    }
}
