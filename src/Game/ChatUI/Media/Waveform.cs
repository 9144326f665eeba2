using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Velvetine;

/// <summary>How loud a clip is over its length, as bars that fill with the progress and can be dragged.</summary>
public sealed class Waveform : Slider, IDragHandler
{
    const int Bars = 32, SamplesPerBar = 50;
    const float MinBarHeight = 2;

    static readonly ConditionalWeakTable<AudioClip, float[]> Measured = [];
    static readonly SKPaint Paint = new() { IsAntialias = true };

    AudioClip? _clip;
    float[] _levels = [];
    Color _played, _rest;

    public Waveform()
    {
        CatchesTouches = true;
        TouchMargin = 16;
        ValueChanged += _ => Invalidate();
    }

    /// <summary>From 0 to 1 for each bar, the loudest being 1. Silence gives zeros.</summary>
    public static float[] LevelsOf(float[] samples, int channels, int bars)
    {
        var span = Math.Max(0, samples.Length - 1f) / bars;
        var stride = (int)span / SamplesPerBar;
        var step = stride < 2 ? 1 : stride + 1 - stride % channels;
        var levels = Enumerable.Range(0, bars).Select(bar => MeanFrom((int)(span * bar))).ToArray();
        return levels.Max() is > 0 and var loudest ? Array.ConvertAll(levels, level => level / loudest) : levels;

        float MeanFrom(int first)
        {
            var (sum, count) = (0f, 0);
            for (var i = first; i < first + (int)span - 1; i += step, count++)
                sum += Math.Abs(samples[i]);
            return count > 0 ? sum / count : 0;
        }
    }

    public async Task ShowClip(AudioClip? clip)
    {
        _clip = clip;
        _levels = [];
        Invalidate();
        if (clip is null)
            return;

        if (!Measured.TryGetValue(clip, out var levels))
            Measured.AddOrUpdate(clip, levels = await Work.Run(() => LevelsOf(clip.ReadSamples(), clip.Channels, Bars)));
        if (clip != _clip)
            return;

        _levels = levels;
        Invalidate();
    }

    /// <summary>Moves the progress without it counting as a drag.</summary>
    public void ShowProgress(float progress)
    {
        SetWithoutNotify(progress);
        Invalidate();
    }

    public void SetColors(Color played, Color rest)
    {
        _played = played;
        _rest = rest;
        Invalidate();
    }

    // Up and down belongs to the list.
    bool IDragHandler.AcceptsDrag(PointerEvent pointer) => !pointer.IsWheel && pointer.IsHorizontal;

    protected override SKRect DrawBounds => Box;

    protected override void Draw(SKCanvas canvas)
    {
        var width = Box.Width / Bars / 2;
        for (var bar = 0; bar < _levels.Length; bar++)
        {
            var height = Math.Max(_levels[bar] * Box.Height, MinBarHeight);
            Paint.Color = (bar + 0.5f) / Bars <= Value ? _played : _rest;
            canvas.DrawRoundRect(width * (0.5f + 2 * bar), (Box.Height - height) / 2, width, height, width / 2, width / 2, Paint);
        }
    }
}
