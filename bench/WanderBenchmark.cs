using System.Diagnostics;
using SkiaSharp;

namespace Velvetine.Bench;

/// <summary>What stays in memory over an hour of play at random, in a real window with sound and in real time.</summary>
sealed class WanderBenchmark : Benchmark
{
    /// <summary>The wanderer takes about a step a second.</summary>
    const int StepsAStretch = 600, Stretches = 6;

    const double Megabyte = 1 << 20;

    readonly List<double> _megabytes = [];
    readonly Stopwatch _running = new();

    public override bool RunsOnlyByName => true;

    public override void Run()
    {
        _running.Start();
        Wanderer.Walk(Stretches * StepsAStretch, seed: 4, AfterStep, isInWindow: true);

        var means = _megabytes.Chunk(StepsAStretch).Select(stretch => stretch.Average()).ToList();
        Report("the last stretch against the second", means[^1] / means[1], "times", "1.1");
    }

    void AfterStep(int step)
    {
        _megabytes.Add(Environment.WorkingSet / Megabyte);
        if (step % StepsAStretch != 0)
            return;

        // A mean, because a single reading says more about the screen that happens to be open.
        var stretch = _megabytes[^StepsAStretch..];
        Report($"memory up to minute {_running.Elapsed.TotalMinutes:0}, with the studio", stretch.Average(), "MB", "under 400");
        Report("  the most at any step", stretch.Max(), "MB");
        Report("  the collector's heap now", GC.GetGCMemoryInfo().TotalCommittedBytes / Megabyte, "MB");
        Report("  Skia's cache now", SKGraphics.GetResourceCacheTotalBytesUsed() / Megabyte, "MB");
    }
}
