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

        var times = new double[runs];
        for (var i = 0; i < runs; i++)
        {
            var start = Stopwatch.GetTimestamp();
            action();
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        Array.Sort(times);
        return times[runs / 2];
    }

    protected static void Report(string what, double value, string unit, string aim = "") =>
        Console.WriteLine($"  {what,-64} {value,10:0.###} {unit,-6} {(aim == "" ? "" : $"aim: {aim}")}");
}
