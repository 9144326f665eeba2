using SkiaSharp;

namespace Velvetine;

/// <summary>Night with rays round the moon. It spreads over the screen below as a widening circle.</summary>
public sealed class NightSky : Node
{
    const int Beams = 18;
    const float MoonAboveMiddle = 294, SpreadSeconds = 1.5f, TurnSeconds = 4, TurnAngle = 60;

    static readonly SKPaint Paint = new() { IsAntialias = true };

    float _spread, _turn;

    public Tween Fall() =>
        this.Animate(() => 0, 1, SpreadSeconds, spread => SetAndRedraw(ref _spread, spread), Ease.InQuad)
            .With(this.Animate(() => 0, TurnAngle, TurnSeconds, turn => SetAndRedraw(ref _turn, turn), Ease.Linear))
            .Then(() => IsCached = true);

    // Drawn as shapes: a picture of this size is slow to turn without a graphics card.
    protected override void Draw(SKCanvas canvas)
    {
        var reach = _spread * new Vector2(Box.MidX, Box.MidY).Length();
        using var circle = new SKRoundRect(SKRect.Create(Box.MidX - reach, Box.MidY - reach, 2 * reach, 2 * reach), reach);
        canvas.Save();
        canvas.ClipRect(Box);
        if (_spread < 1)
            canvas.ClipRoundRect(circle, antialias: true);
        canvas.DrawColor(Look.Night);

        Paint.Color = Look.Room;
        var sky = SKRect.Create(Box.MidX - Box.Height, Box.MidY - MoonAboveMiddle - Box.Height, 2 * Box.Height, 2 * Box.Height);
        for (var beam = 0; beam < Beams; beam++)
            canvas.DrawArc(sky, beam * 360f / Beams - _turn, 180f / Beams, useCenter: true, Paint);
        canvas.Restore();
    }
}
