namespace Velvetine.Engine;

/// <summary>Fits the canvas into a window's pixels and draws what has changed.</summary>
sealed class Renderer
{
    readonly Damage _damage = new();
    readonly Bands _bands;
    SKMatrix _toWindow;
    SKRect _canvasArea;
    SKImage? _backdrop;
    SKImage? _backdropSource;

    public Renderer() => _bands = new Bands(Draw);

    public SKSizeI Size { get; private set; }

    public List<SKRectI> DamagedAreas => _damage.Areas;

    public void Resize(SKSizeI size)
    {
        Size = size;
        var width = Math.Max(1, Math.Min(size.Width, MathF.Round(size.Height * Stage.DesignWidth / Stage.DesignHeight)));
        var scale = width / Stage.DesignWidth;
        _canvasArea = SKRect.Create(MathF.Floor((size.Width - width) / 2), 0, width, size.Height);
        _toWindow = SKMatrix.CreateScaleTranslation(scale, scale, _canvasArea.Left, 0);
        Allocator.FollowCanvas(_canvasArea.Size);
        Stage.Resize(size.Height / scale, scale);
        DamageAll();
    }

    public Vector2 ToCanvas(Vector2 pixel) =>
        new Vector2(pixel.X - _canvasArea.Left, Size.Height - pixel.Y) / Stage.PixelsPerUnit;

    public Vector2 ToPixels(Vector2 onCanvas) => _toWindow.MapPoint(onCanvas.X, Stage.Size.Y - onCanvas.Y);

    public void DamageAll() => _damage.Add(SKRectI.Create(Size));

    public void CollectDamage()
    {
        Stage.Root.CollectDamage(_toWindow, _canvasArea, _damage);
        if (_canvasArea.Width < Size.Width && Stage.Backdrop?.Picture is { } picture && picture != _backdropSource)
        {
            _backdrop?.Dispose();
            (_backdropSource, _backdrop) = (picture, Blurred(picture));
            DamageAll();
        }
    }

    /// <summary>For a surface that still holds the previous frame. Afterwards nothing counts as damaged.</summary>
    public void DrawDamage(SKSurface surface, Action<List<SKRectI>>? present = null)
    {
        foreach (var area in DamagedAreas)
            _bands.Draw(surface, area);
        present?.Invoke(DamagedAreas);
        DamagedAreas.Clear();
    }

    public void DrawAll(SKSurface surface) => _bands.Draw(surface, SKRectI.Create(Size));

    void Draw(SKCanvas canvas)
    {
        if (!_canvasArea.Contains(canvas.DeviceClipBounds))
            DrawBackdrop(canvas);
        canvas.ClipRect(_canvasArea);
        canvas.Clear(SKColors.Black);
        canvas.Concat(in _toWindow);
        Stage.Root.Render(canvas);
    }

    void DrawBackdrop(SKCanvas canvas)
    {
        canvas.Clear(SKColors.Black);
        if (_backdrop != null)
            canvas.DrawImage(_backdrop, SKRect.Create(Size), new SKSamplingOptions(SKFilterMode.Linear));
    }

    static SKImage Blurred(SKImage picture)
    {
        var small = SKRect.Create(160, 160);
        using var surface = SKSurface.Create(new SKImageInfo((int)small.Width, (int)small.Height));
        using var blur = SKImageFilter.CreateBlur(4, 4, SKShaderTileMode.Mirror, null, small);
        using var paint = new SKPaint { ImageFilter = blur };
        surface.Canvas.DrawImage(picture, small, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear), paint);
        surface.Canvas.DrawColor(SKColors.Black.WithAlpha(110), SKBlendMode.SrcOver);
        return surface.Snapshot();
    }
}
