namespace Velvetine.Bench;

/// <summary>Every frame of the evening that CI plays, drawn on the CPU at the size of the default window.</summary>
sealed class EveningBenchmark : Benchmark
{
    const double Limit = 16;

    public override void Run()
    {
        var frames = Director.TimeFrames(Path.Combine(AppContext.BaseDirectory, "plays", "evening.play"));
        var later = frames.Where((frame, index) => index > 0 && frame.Screen == frames[index - 1].Screen).ToList();
        Report($"of {frames.Count} frames, half take at most", Median(frames.Select(frame => frame.Milliseconds)), "ms");
        Report($"frames above {Limit} ms", CountSlow(frames), "");
        Report("  the slowest", Slowest(frames), "ms");
        Report("  of them not the first of a screen", CountSlow(later), "", "0");

        foreach (var screen in later.GroupBy(frame => frame.Screen).Where(it => CountSlow(it) > 0).OrderByDescending(CountSlow))
            Report($"    {screen.Key}: {CountSlow(screen)} of {screen.Count()}, the slowest", Slowest(screen), "ms");
    }

    static int CountSlow(IEnumerable<Frame> frames) => frames.Count(frame => frame.Milliseconds > Limit);

    static double Slowest(IEnumerable<Frame> frames) => frames.Max(frame => frame.Milliseconds);
}
