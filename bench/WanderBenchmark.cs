namespace Velvetine.Bench;

/// <summary>An hour of play at random with every frame drawn: what stays in memory, and what the frames cost.</summary>
sealed class WanderBenchmark : Benchmark
{
    /// <summary>The wanderer takes about a step a second, not counting its jumps of the clock.</summary>
    const int StepsAMinute = 60;

    readonly List<double> _frames = [];
    double _afterTenMinutes;

    public override void Run()
    {
        Wanderer.Walk(60 * StepsAMinute, seed: 4, AfterStep);
        _frames.Sort();
        Report("99 of 100 frames take at most", _frames[_frames.Count * 99 / 100], "ms", "16");
    }

    static double Megabytes()
    {
        GC.Collect();
        GC.WaitForPendingFinalizers();
        return Environment.WorkingSet / (double)(1 << 20);
    }

    void AfterStep(int step)
    {
        // A restart brings a new host.
        if (Stage.Host is HeadlessHost { DrawsFrames: false } host)
        {
            host.DrawsFrames = true;
            host.FrameDrawn += cost => _frames.Add(cost.TotalMilliseconds);
        }

        if (step == 10 * StepsAMinute)
            _afterTenMinutes = Megabytes();
        if (step == 60 * StepsAMinute)
        {
            Report("memory after an hour, the studio server included", Megabytes(), "MB", "under 400");
            Report("  against that after ten minutes", Megabytes() / _afterTenMinutes, "times", "1.1");
            Report("  of it the collector's heap", GC.GetGCMemoryInfo().TotalCommittedBytes >> 20, "MB");
            Report("  of that in use", GC.GetTotalMemory(forceFullCollection: false) >> 20, "MB");
            Report("  of it Skia's cache", SkiaSharp.SKGraphics.GetResourceCacheTotalBytesUsed() >> 20, "MB");
        }
    }
}
