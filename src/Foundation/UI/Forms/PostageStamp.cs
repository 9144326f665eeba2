using SkiaSharp;

namespace Velvetine;

/// <summary>A portrait with a perforated edge. It lands on its postcard once that has arrived.</summary>
public sealed class PostageStamp : Node
{
    const float Pitch = 30, Hole = 9;

    public PostageStamp(Sprite portrait)
    {
        Rotation = -4;
        IsCached = true;
        Children = [Ui.Photo(portrait).Fill(26)];
        this.Sized(360, 420);
    }

    protected override void OnStart() => this.LandLikeAPunch(PopupScreen.ShowPopupDuration);

    protected override void Draw(SKCanvas canvas)
    {
        using var builder = new SKPathBuilder();
        for (var x = 0f; x <= Box.Width; x += Pitch)
        {
            builder.AddCircle(x, 0, Hole);
            builder.AddCircle(x, Box.Height, Hole);
        }
        for (var y = Pitch; y < Box.Height; y += Pitch)
        {
            builder.AddCircle(0, y, Hole);
            builder.AddCircle(Box.Width, y, Hole);
        }

        using var holes = builder.Detach();
        using var paint = new SKPaint { Color = Look.Blush, IsAntialias = true };
        canvas.Save();
        canvas.ClipPath(holes, SKClipOperation.Difference, antialias: true);
        canvas.DrawRect(Box, paint);
        canvas.Restore();
    }
}
