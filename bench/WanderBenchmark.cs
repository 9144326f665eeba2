using SkiaSharp;

namespace Velvetine.Bench;

/// <summary>An hour of play at random with every frame drawn: what stays in memory, and what the frames cost.</summary>
sealed class WanderBenchmark : Benchmark
{
    /// <summary>The wanderer takes about a step a second, not counting its jumps of the clock.</summary>
    const int StepsAMinute = 60;

    const double Megabyte = 1 << 20;

    readonly List<double> _frames = [];
    readonly List<double> _megabytes = [];

    public override void Run()
    {
        Wanderer.Walk(60 * StepsAMinute, seed: 4, AfterStep);
        _frames.Sort();
        Report("memory in the last ten minutes, the studio server included", MemoryFrom(minute: 50), "MB", "under 400");
        Report("  against that in the second ten", MemoryFrom(minute: 50) / MemoryFrom(minute: 10), "times", "1.1");
        Report("  of it the collector's heap", GC.GetGCMemoryInfo().TotalCommittedBytes / Megabyte, "MB");
        Report("  of it Skia's cache", SKGraphics.GetResourceCacheTotalBytesUsed() / Megabyte, "MB");
        Report("the most memory at any step", _megabytes.Max(), "MB");
        Report("99 of 100 frames take at most", _frames[_frames.Count * 99 / 100], "ms", "16");
    }

    /// <summary>A mean, because a single reading says more about the screen that happens to be open.</summary>
    double MemoryFrom(int minute) => _megabytes.Skip(minute * StepsAMinute).Take(10 * StepsAMinute).Average();

    void AfterStep(int step)
    {
        // A restart brings a new host.
        if (Stage.Host is HeadlessHost { DrawsFrames: false } host)
        {
            host.DrawsFrames = true;
            host.FrameDrawn += cost => _frames.Add(cost.TotalMilliseconds);
        }
        _megabytes.Add(Environment.WorkingSet / Megabyte);
    }
}
