using SkiaSharp;

namespace Velvetine;

/// <summary>Something precious before the curtain, for the top of a popup.</summary>
public sealed class RewardPicture : Node
{
    public RewardPicture(CurrencyType currency)
    {
        var settings = CurrenciesSettings.Get(currency);
        PreferredHeight = 480;
        Children = [
            new Curtain(),
            new Rays(settings.RaysColor).Square(1000).Pin(Align.Center),
            Ui.Icon(settings.BigRewardSprite, 320),
        ];
    }
}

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
