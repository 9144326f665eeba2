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
        using var blur = SKImageFilter.CreateBlur(sigma, sigma, SKShaderTileMode.Mirror, null, box);
        using var paint = new SKPaint { ImageFilter = blur };
        return Render(size, $"Blurred [{sprite.Name}], d:{sizeDivisor} s:{samples}",
            canvas => canvas.DrawImage(PixelsOf(sprite), box, Smooth, paint));
    }

    /// <summary>A part, given as shares of the size with y upwards.</summary>
    public static Sprite Cropped(this Sprite sprite, Rect part)
    {
        var corner = Vector2.Round(sprite.Size * new Vector2(part.Min.X, 1 - part.Max.Y));
        var size = Vector2.Max(Vector2.One, Vector2.Round(sprite.Size * part.Size));
        return Render(size, sprite.Name, canvas => canvas.DrawImage(PixelsOf(sprite), -corner.X, -corner.Y, Smooth));
    }

    static SKImage PixelsOf(Sprite sprite) =>
        sprite.Picture ?? throw new InvalidOperationException($"{sprite.Name} has no pixels");

    static Sprite Render(Vector2 size, string name, Action<SKCanvas> draw)
    {
        using var surface = SKSurface.Create(new SKImageInfo((int)size.X, (int)size.Y));
        draw(surface.Canvas);
        return new Sprite(surface.Snapshot(), name);
    }
}
