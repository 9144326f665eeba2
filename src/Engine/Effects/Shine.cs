namespace Velvetine.Engine;

/// <summary>A slanted band of light that passes over its children.</summary>
public sealed class Shine : Effect
{
    const float BandWidth = 140, Slant = 0.4f;

    /// <summary>From −1 (left of the node) to 1 (right of it).</summary>
    public float Location { get; set => SetAndRedraw(ref field, value); } = -1;

    public Color Color { get; set => SetAndRedraw(ref field, value); } = Color.White.WithAlpha(0.45f);

    protected override bool IsApplied => Math.Abs(Location) < 1;

    /// <summary>Passes once.</summary>
    public Tween Sweep(float seconds = 2 / 3f) => this.Animate(() => -1, 1, seconds, to => Location = to, Ease.InOutQuad);

    /// <summary>Passes again and again for as long as the node lives.</summary>
    public Shine Repeating(float everySeconds = 3)
    {
        Tween.Wait(everySeconds - 2 / 3f).Then(Sweep()).Loop().BoundTo(this);
        return this;
    }

    protected override void Apply(SKCanvas canvas)
    {
        var across = new Vector2(1, Slant) * BandWidth;
        var reach = (Box.Width + Box.Height * Slant) / 2 + across.X + across.Y * Slant;
        var middle = new Vector2(Box.MidX + Location * reach, Box.MidY);
        SKColor[] colors = [Color.WithAlpha(0), Color, Color.WithAlpha(0)];
        Blend(canvas, Box, SKShader.CreateLinearGradient(middle - across, middle + across, colors, SKShaderTileMode.Clamp),
            SKBlendMode.SrcATop);
    }
}
