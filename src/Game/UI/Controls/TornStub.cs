using SkiaSharp;

namespace Velvetine;

/// <summary>The picture of a stub that has paid for something. It tilts and falls, whatever becomes of its ticket.</summary>
public sealed class TornStub(SKPicture picture) : Node
{
    public const float FallSeconds = 0.32f;

    const float Tilt = -8, Drop = 160;

    protected override void OnStart() => this.Rotate(Tilt, FallSeconds)
        .With(this.MoveY(Y - Drop, FallSeconds, Ease.InQuad))
        .With(this.Fade(0, FallSeconds, Ease.InCubic))
        .OnComplete(Destroy).BoundTo(this);

    protected override void OnDestroy() => picture.Dispose();

    protected override void Draw(SKCanvas canvas) => canvas.DrawPicture(picture);
}
