using System.Diagnostics;

namespace Velvetine.Engine;

/// <summary>
/// Without a graphics card, a large picture that turns or scales takes most of a frame. While drawing is that slow,
/// several cores each fill a band of the area.
/// </summary>
sealed class Bands(Action<SKCanvas> draw)
{
    const int PixelsWorthABand = 48_000;
    const double SlowMilliseconds = 7;

    static readonly int MostBands = Math.Clamp(Environment.ProcessorCount - 1, 1, 4);

    /// <summary>What the latest large area has cost all cores together, in stopwatch ticks.</summary>
    long _work;

    public void Draw(SKSurface surface, SKRectI area)
    {
        var count = Math.Min(MostBands, area.Width * area.Height / PixelsWorthABand);
        if (count < 2)
        {
            DrawClipped(surface.Canvas, area);
            return;
        }

        using var pixels = Stopwatch.GetElapsedTime(0, _work).TotalMilliseconds > SlowMilliseconds ? surface.PeekPixels() : null;
        if (pixels != null)
        {
            DrawInBands(pixels, area, count);
            return;
        }

        var start = Stopwatch.GetTimestamp();
        DrawClipped(surface.Canvas, area);
        _work = Stopwatch.GetTimestamp() - start;
    }

    void DrawInBands(SKPixmap pixels, SKRectI area, int count)
    {
        using var recorder = new SKPictureRecorder();
        DrawClipped(recorder.BeginRecording(area), area);
        using var picture = recorder.EndRecording();

        _work = 0;
        Parallel.For(0, count, band =>
        {
            var start = Stopwatch.GetTimestamp();
            using var own = SKSurface.Create(pixels);
            own.Canvas.ClipRect(area with { Top = Edge(band), Bottom = Edge(band + 1) });
            picture.Playback(own.Canvas);
            Interlocked.Add(ref _work, Stopwatch.GetTimestamp() - start);
        });

        int Edge(int band) => area.Top + area.Height * band / count;
    }

    void DrawClipped(SKCanvas canvas, SKRectI area)
    {
        var saved = canvas.Save();
        canvas.ClipRect(area);
        draw(canvas);
        canvas.RestoreToCount(saved);
    }
}
