namespace Velvetine.Engine;

/// <summary>The radii of four corners. Written as one number where they are alike.</summary>
public readonly record struct Corners(float TopLeft = 0, float TopRight = 0, float BottomRight = 0, float BottomLeft = 0)
{
    /// <summary>Makes a circle of a square and a pill of anything else.</summary>
    public static readonly Corners Full = 10_000;

    public static implicit operator Corners(float all) => new(all, all, all, all);

    public SKRoundRect Round(SKRect box, SKRoundRect reused)
    {
        reused.SetRectRadii(box,
            [new(TopLeft, TopLeft), new(TopRight, TopRight), new(BottomRight, BottomRight), new(BottomLeft, BottomLeft)]);
        return reused;
    }
}

/// <summary>A soft shadow, <paramref name="Drop"/> units below what casts it.</summary>
public sealed record Shadow(Color Color, float Blur, float Drop)
{
    internal SKMaskFilter Filter { get; } = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, Blur / 2);
}

/// <summary>A rounded rectangle of one colour, with an outline and a shadow if wanted. It stops touches.</summary>
public class Shape : Node
{
    static readonly SKPaint Paint = new() { IsAntialias = true };
    static readonly SKRoundRect Outline = new();

    public Shape(Color color, Corners corners = default) => (Color, Corners, CatchesTouches) = (color, corners, true);

    public Color Color { get; set => SetAndRedraw(ref field, value); }

    public Corners Corners { get; set => SetAndRedraw(ref field, value); }

    /// <summary>The outline lies inside the rectangle.</summary>
    public float StrokeWidth { get; set => SetAndRedraw(ref field, value); }

    public Color StrokeColor { get; set => SetAndRedraw(ref field, value); }

    public Shadow? Shadow { get; set => SetAndRedraw(ref field, value); }

    protected override SKRect DrawBounds => Shadow is null
        ? Box
        : SKRect.Inflate(Box, Shadow.Blur * 1.5f, Shadow.Blur * 1.5f + Math.Abs(Shadow.Drop));

    protected override void Draw(SKCanvas canvas)
    {
        if (Shadow != null)
        {
            (Paint.Color, Paint.MaskFilter) = (Shadow.Color, Shadow.Filter);
            canvas.DrawRoundRect(Corners.Round(SKRect.Create(0, Shadow.Drop, Box.Width, Box.Height), Outline), Paint);
            Paint.MaskFilter = null;
        }

        if (Color.A > 0)
        {
            Paint.Color = Color;
            DrawBody(canvas, Paint);
        }

        if (StrokeWidth > 0 && StrokeColor.A > 0)
        {
            Corners.Round(Box, Outline).Deflate(StrokeWidth / 2, StrokeWidth / 2);
            Paint.Color = StrokeColor;
            Paint.StrokeWidth = StrokeWidth;
            Paint.IsStroke = true;
            canvas.DrawRoundRect(Outline, Paint);
            Paint.IsStroke = false;
        }
    }

    /// <summary>Fills the shape with a paint that has its colour.</summary>
    protected virtual void DrawBody(SKCanvas canvas, SKPaint paint) => canvas.DrawRoundRect(Corners.Round(Box, Outline), paint);

    protected override void Clip(SKCanvas canvas) =>
        canvas.ClipRoundRect(Corners.Round(Box, Outline), antialias: Corners != default);
}
