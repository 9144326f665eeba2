namespace Velvetine.Engine;

/// <summary>New sprites made from the pixels of others, which must be <see cref="Sprite.Ready"/>.</summary>
public static class SpriteCopies
{
    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    /// <summary>A copy that is smaller by a divisor and blurred over so many of its own pixels.</summary>
    public static Sprite Blurred(this Sprite sprite, int sizeDivisor, int samples)
    {
        var size = Vector2.Max(Vector2.One, Vector2.Round(sprite.Size / Math.Max(1, sizeDivisor)));
        var box = SKRect.Create(size.X, size.Y);
        var sigma = Math.Max(0, samples) / 6f;
        return Copy(sprite, size, $"Blurred [{sprite.Name}], d:{sizeDivisor} s:{samples}", (canvas, original) =>
        {
            using var blur = SKImageFilter.CreateBlur(sigma, sigma, SKShaderTileMode.Mirror, null, box);
            using var paint = new SKPaint { ImageFilter = blur };
            canvas.DrawImage(original, box, Smooth, paint);
        });
    }

    static Sprite Copy(Sprite sprite, Vector2 size, string name, Action<SKCanvas, SKImage> draw)
    {
        var original = sprite.Pixels ?? throw new InvalidOperationException($"{sprite.Name} has no pixels");
        return new Sprite(size, name, () =>
        {
            using var surface = SKSurface.Create(new SKImageInfo((int)size.X, (int)size.Y));
            draw(surface.Canvas, original.Value);
            return surface.Snapshot();
        });
    }
}
