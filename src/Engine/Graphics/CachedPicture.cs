/*
 * Keeps one image of what a callback paints, recorded in pixels at a given scale. Draw records
 * when there is no image or the scale has changed, then copies the image: pixel for pixel if the
 * canvas only shifts it, smoothed otherwise. New bounds or new content alone do not record again.
 * Draw leaves the canvas's matrix changed, so its caller has to restore it.
 */
namespace Velvetine.Engine;

/// <summary>Something drawn once at the window's resolution, and from then on only copied.</summary>
sealed class CachedPicture : IDisposable
{
    const int MaxSide = 4096;

    static readonly SKPaint Paint = new();
    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    SKImage? _image;
    SKRectI _pixels;
    float _scale;

    public void Draw(SKCanvas canvas, SKRect bounds, float alpha, Action<SKCanvas> paint)
    {
        // Bounds 8192 units wide at one pixel per unit give a scale of 0.5, which keeps the longer
        // side near the limit.
        var scale = Math.Min(Stage.PixelsPerUnit, MaxSide / Math.Max(bounds.Width, bounds.Height));
        if (_image is null || _scale != scale)
            Record(bounds, scale, paint);

        Paint.ColorF = new SKColorF(0, 0, 0, alpha);
        var matrix = canvas.TotalMatrix;
        if (IsPlainShift(matrix))
        {
            // On whole pixels it stays sharp and is a plain copy.
            canvas.ResetMatrix();
            var shift = Vector2.Round(new(matrix.TransX, matrix.TransY));
            canvas.DrawImage(_image, shift.X + _pixels.Left, shift.Y + _pixels.Top, default, Paint);
        }
        else
        {
            // The image is in pixels and the canvas in units, so the recorded scale is taken out
            // again.
            canvas.Scale(1 / _scale);
            canvas.DrawImage(_image, _pixels.Left, _pixels.Top, Smooth, Paint);
        }
    }

    public void Dispose() => _image?.Dispose();

    bool IsPlainShift(SKMatrix matrix) =>
        matrix is { SkewX: 0, SkewY: 0, Persp0: 0, Persp1: 0 }
        && Math.Abs(matrix.ScaleX - _scale) < 1e-5f && Math.Abs(matrix.ScaleY - _scale) < 1e-5f;

    void Record(SKRect bounds, float scale, Action<SKCanvas> paint)
    {
        Dispose();
        _scale = scale;
        // The empty pixel all round smooths the edges when the picture is turned.
        _pixels = SKRectI.Inflate(SKRectI.Ceiling(SKMatrix.CreateScale(scale, scale).MapRect(bounds), outwards: true), 1, 1);

        using var surface = SKSurface.Create(new SKImageInfo(_pixels.Width, _pixels.Height));
        // Moves the corner of the pixel area to 0, 0; coming before the scale, the shift counts in
        // pixels.
        surface.Canvas.Translate(-_pixels.Left, -_pixels.Top);
        surface.Canvas.Scale(scale);
        paint(surface.Canvas);
        _image = surface.Snapshot();
    }
}
