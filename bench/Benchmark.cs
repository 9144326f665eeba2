using System.Diagnostics;

namespace Velvetine.Bench;

/// <summary>Measures one part of the game against a yardstick taken in the same run, so that the machine cancels out.</summary>
abstract class Benchmark
{
    public string Name => GetType().Name;

    /// <summary>True for one that takes too long to run with the others.</summary>
    public virtual bool RunsOnlyByName => false;

    public bool IsCalled(string beginning) => Name.StartsWith(beginning, StringComparison.OrdinalIgnoreCase);

    public abstract void Run();

    /// <summary>The median time of one call in milliseconds, once the compiler has warmed up.</summary>
    protected static double Milliseconds(Action action, int runs = 50)
    {
        for (var i = 0; i < runs; i++)
            action();

        return Median(Enumerable.Range(0, runs).Select(_ => Once(action)));
    }

    /// <summary>What one call costs all cores together, in milliseconds: fair to a yardstick that runs on one.</summary>
    protected static double ProcessorMilliseconds(Action action, int runs)
    {
        var before = Environment.CpuUsage.TotalTime;
        for (var i = 0; i < runs; i++)
            action();
        return (Environment.CpuUsage.TotalTime - before).TotalMilliseconds / runs;
    }

    protected static double Once(Action action)
    {
        var start = Stopwatch.GetTimestamp();
        action();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    protected static double Median(IEnumerable<double> values)
    {
        var sorted = values.Order().ToList();
        return sorted[sorted.Count / 2];
    }

    protected static void Report(string what, double value, string unit, string aim = "") =>
        Console.WriteLine($"  {what,-64} {value,10:0.###} {unit,-6} {(aim == "" ? "" : $"aim: {aim}")}");
}
