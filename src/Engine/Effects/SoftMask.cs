/*
 * Multiplies the alpha of the layer its children were drawn into, with DstIn blends that leave the
 * hue alone. Apply fades one band along each edge, then lays the stencil over the whole box. Each
 * blend scales what the ones before it left, so corners where two bands meet fade twice.
 */
namespace Velvetine.Engine;

/// <summary>Lets its children fade out towards its edges, and shows them only where its stencil, if any, is opaque.</summary>
public sealed class SoftMask : Effect
{
    public SoftMask(Insets softness = default) => (Softness, ClipsChildren) = (softness, true);

    public Insets Softness { get; set => SetAndRedraw(ref field, value); }

    /// <summary>A picture, stretched over the rectangle.</summary>
    public Sprite? Stencil { get; set => SetAndRedraw(ref field, value); }

    protected override bool IsApplied => Softness != default || Stencil != null;

    protected override void Apply(SKCanvas canvas)
    {
        // With a box from 0 to 200, a right softness of 30 fades the band from 170 to 200.
        Fade(canvas, Box with { Right = Softness.Left }, Align.Left);
        Fade(canvas, Box with { Bottom = Softness.Top }, Align.Top);
        Fade(canvas, Box with { Left = Box.Right - Softness.Right }, Align.Right);
        Fade(canvas, Box with { Top = Box.Bottom - Softness.Bottom }, Align.Bottom);
        if (Stencil?.Picture is not { } picture)
            return;

        var stretch = SKMatrix.CreateScale(Box.Width / picture.Width, Box.Height / picture.Height);
        var shader = picture.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Linear),
            stretch);
        Blend(canvas, Box, shader, SKBlendMode.DstIn);
    }

    static void Fade(SKCanvas canvas, SKRect band, Vector2 edge)
    {
        if (band is not { Width: > 0, Height: > 0 })
            return;
        // Alpha rises from 0 at the outer edge to 1 at the opposite side of the band.
        var fade = new Gradient(Color.Clear, Color.Black) { From = edge, To = Vector2.One - edge };
        Blend(canvas, band, fade.CreateShader(band), SKBlendMode.DstIn);
    }
}
