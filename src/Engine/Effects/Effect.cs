namespace Velvetine.Engine;

/// <summary>Wraps children and paints over what they have drawn, and over nothing else.</summary>
public abstract class Effect : Node
{
    static readonly SKPaint Paint = new();

    /// <summary>False while the effect would change nothing, which saves a layer.</summary>
    protected abstract bool IsApplied { get; }

    protected sealed override void DrawWithChildren(SKCanvas canvas)
    {
        if (!IsApplied)
        {
            base.DrawWithChildren(canvas);
            return;
        }

        canvas.SaveLayer(Box, null);
        base.DrawWithChildren(canvas);
        Apply(canvas);
        canvas.Restore();
    }

    protected abstract void Apply(SKCanvas canvas);

    /// <summary>Blends a shader into an area, and disposes of it.</summary>
    protected static void Blend(SKCanvas canvas, SKRect area, SKShader shader, SKBlendMode mode)
    {
        (Paint.Shader, Paint.BlendMode) = (shader, mode);
        canvas.DrawRect(area, Paint);
        Paint.Shader = null;
        shader.Dispose();
    }
}
