/*
 * Draws a sprite, as an outline or as pixels, into the node's box. Draw asks Target where the
 * whole picture would lie, clips to its visible part, the corners and the filled share, and then
 * draws the path or calls DrawPixels. The paint and the rounded frame are static and shared
 * between images, so each draw sets the values it depends on.
 */
namespace Velvetine.Engine;

public enum ImageFit { Contain, Cover, Stretch }

/// <summary>Which way a partly filled picture grows.</summary>
public enum FillDirection { Right, Up, Clockwise }

/// <summary>Shows a sprite. It has no size of its own: give it one, or let it fill its parent.</summary>
public class Image : Node
{
    static readonly SKSamplingOptions Sampling = new(SKFilterMode.Linear, SKMipmapMode.Nearest);
    static readonly SKPaint Paint = new() { IsAntialias = true };
    static readonly SKRoundRect Frame = new();

    public Image(Sprite? sprite = null) => Sprite = sprite;

    public Sprite? Sprite
    {
        get;
        set
        {
            SetAndRedraw(ref field, value);
            // A sprite still being decoded has nothing to show yet, so the node is drawn again
            // when its task ends. If another sprite has replaced it by then, that costs only a
            // spare redraw.
            if (value is { Ready.IsCompletedSuccessfully: false })
                RedrawAfter(value.Ready).Forget();
        }
    }

    /// <summary>The colour of an outline; pixels are multiplied by it.</summary>
    public Color Color { get; set => SetAndRedraw(ref field, value); } = Color.White;

    public ImageFit Fit { get; set => SetAndRedraw(ref field, value); }

    /// <summary>The point of the picture that keeps its place when the picture is cropped or leaves room.</summary>
    public Vector2 Focus { get; set => SetAndRedraw(ref field, value); } = Align.Center;

    public Corners Corners { get; set => SetAndRedraw(ref field, value); }

    /// <summary>The edges that keep their size while the middle stretches.</summary>
    public Insets NineSlice { get; set => SetAndRedraw(ref field, value); }

    /// <summary>
    /// The clamp lets drawing test for exactly 0, which shows nothing, and exactly 1, which needs
    /// no clip.
    /// </summary>
    public float FillAmount { get; set => SetAndRedraw(ref field, Math.Clamp(value, 0, 1)); } = 1;

    public FillDirection FillDirection { get; set => SetAndRedraw(ref field, value); }

    /// <summary>Adds its light to what lies behind.</summary>
    public bool IsAdditive { get; set => SetAndRedraw(ref field, value); }

    protected override void Draw(SKCanvas canvas)
    {
        if (!Sprite.Exists() || FillAmount == 0)
            return;

        var saved = canvas.Save();
        var target = Target(Sprite.Size);
        // Corners and fill are measured on the visible part, since a covering picture reaches
        // beyond the box.
        ClipToFrame(canvas, SKRect.Intersect(target, Box));
        Paint.BlendMode = IsAdditive ? SKBlendMode.Plus : SKBlendMode.SrcOver;
        Paint.Color = Color;
        if (Sprite.Outline is { } outline)
        {
            canvas.Translate(target.Left, target.Top);
            canvas.Scale(target.Width / Sprite.Size.X, target.Height / Sprite.Size.Y);
            canvas.DrawPath(outline, Paint);
        }
        else if (Sprite.Picture is { } picture)
        {
            DrawPixels(canvas, picture, target);
        }
        canvas.RestoreToCount(saved);
    }

    void DrawPixels(SKCanvas canvas, SKImage picture, SKRect target)
    {
        // The paint's colour already applies the alpha. If the filter carried it too, an alpha of
        // 0.5 would count twice and leave 0.25.
        var tint = Color.WithAlpha(1);
        using var filter = tint == Color.White ? null : SKColorFilter.CreateBlendMode(tint, SKBlendMode.Modulate);
        Paint.ColorFilter = filter;
        if (NineSlice == default)
        {
            canvas.DrawImage(picture, target, Sampling, Paint);
        }
        else
        {
            // Insets count inwards from the picture's edges: 20 left and 30 right of a picture 100
            // wide leave a middle from 20 to 70.
            var middle = new SKRect(
                NineSlice.Left, NineSlice.Top, picture.Width - NineSlice.Right, picture.Height - NineSlice.Bottom);
            canvas.DrawImageNinePatch(picture, SKRectI.Round(middle), Box, SKFilterMode.Linear, Paint);
        }
        // The paint is shared, so a filter left here would tint outlines drawn later.
        Paint.ColorFilter = null;
    }

    SKRect Target(Vector2 natural)
    {
        if (Fit == ImageFit.Stretch || NineSlice != default)
            return Box;

        var box = new Vector2(Box.Width, Box.Height);
        var scales = box / natural;
        var size = natural * (Fit == ImageFit.Cover ? Math.Max(scales.X, scales.Y) : Math.Min(scales.X, scales.Y));
        // A picture of 100 by 100 in a box of 200 by 100 has scales 2 and 1. Cover takes 2, and a
        // focus of 0.5 puts the top at -50; Contain takes 1 and puts the left at 50. Focus counts
        // upwards but the canvas downwards, hence 1 - Y.
        var corner = (box - size) * new Vector2(Focus.X, 1 - Focus.Y);
        return SKRect.Create(corner.X, corner.Y, size.X, size.Y);
    }

    void ClipToFrame(SKCanvas canvas, SKRect frame)
    {
        if (Corners != default)
            canvas.ClipRoundRect(Corners.Round(frame, Frame), antialias: true);
        else if (Fit == ImageFit.Cover)
            canvas.ClipRect(frame);

        if (FillAmount == 1)
            return;
        if (FillDirection == FillDirection.Right)
            canvas.ClipRect(frame with { Right = frame.Left + frame.Width * FillAmount });
        else if (FillDirection == FillDirection.Up)
            canvas.ClipRect(frame with { Top = frame.Bottom - frame.Height * FillAmount });
        else
            ClipToSector(canvas, frame);
    }

    void ClipToSector(SKCanvas canvas, SKRect frame)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(frame.MidX, frame.MidY);
        // The sweep starts at the top, and 0.25 ends it at the right. The oval is three times the
        // frame's size, so its arc lies outside the frame's corners and only the two straight
        // sides cut the picture.
        builder.ArcTo(SKRect.Inflate(frame, frame.Width, frame.Height), -90, 360 * FillAmount, forceMoveTo: false);
        using var sector = builder.Detach();
        canvas.ClipPath(sector, antialias: true);
    }

    async Task RedrawAfter(Task decoding)
    {
        await Work.Track(decoding);
        Invalidate();
    }
}
