using SkiaSharp;

namespace Velvetine;

/// <summary>The picture of a stub that has paid for something. It tilts and falls, whatever becomes of its ticket.</summary>
public sealed class TornStub(SKPicture picture) : Node
{
    public const float FallSeconds = 0.32f;

    const float Tilt = -8, Drop = 160;

    /// <summary>Lets anything fall as a stub does.</summary>
    public static Tween Fall(Node node) => node.Rotate(Tilt, FallSeconds)
        .With(node.MoveY(node.Y - Drop, FallSeconds, Ease.InQuad))
        .With(node.Fade(0, FallSeconds, Ease.InCubic))
        .BoundTo(node);

    protected override void OnStart() => Fall(this).OnComplete(Destroy);

    protected override void OnDestroy() => picture.Dispose();

    protected override void Draw(SKCanvas canvas) => canvas.DrawPicture(picture);
}
