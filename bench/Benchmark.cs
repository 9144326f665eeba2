using System.Diagnostics;

namespace Velvetine.Bench;

/// <summary>Measures one part of the game against a yardstick taken in the same run, so that the machine cancels out.</summary>
abstract class Benchmark
{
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
