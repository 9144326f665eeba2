namespace Velvetine.Bench;

/// <summary>Every frame of the evening that CI plays, drawn on the CPU at the size of the default window.</summary>
sealed class EveningBenchmark : Benchmark
{
    const double Limit = 16;

    public override void Run()
    {
        var frames = Director.TimeFrames(Path.Combine(AppContext.BaseDirectory, "plays", "evening.play"));
        Report($"of {frames.Count} frames, half take at most", Slowest(frames, ofHundred: 50), "ms");
        Report("99 of 100 take at most", Slowest(frames, ofHundred: 99), "ms", $"under {Limit}");

        foreach (var screen in frames.GroupBy(frame => frame.Screen).OrderByDescending(CountSlow).Take(10))
            Report($"  {screen.Key}: {CountSlow(screen)} of {screen.Count()} too slow, half at most", Slowest(screen, 50), "ms");
    }

    static int CountSlow(IEnumerable<Frame> frames) => frames.Count(frame => frame.Milliseconds >= Limit);

    static double Slowest(IEnumerable<Frame> frames, int ofHundred)
    {
        var times = frames.Select(frame => frame.Milliseconds).Order().ToList();
        return times[times.Count * ofHundred / 100];
    }
}
