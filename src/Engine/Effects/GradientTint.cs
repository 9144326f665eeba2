namespace Velvetine.Engine;

/// <summary>Multiplies its children by a gradient: white words or a white shape take its colours.</summary>
public sealed class GradientTint(Gradient? gradient = null) : Effect
{
    /// <summary>Null switches it off.</summary>
    public Gradient? Gradient { get; set => SetAndRedraw(ref field, value); } = gradient;

    protected override bool IsApplied => Gradient != null;

    protected override void Apply(SKCanvas canvas) => Blend(canvas, Box, Gradient!.CreateShader(Box), SKBlendMode.Modulate);
}
