using System.Diagnostics;
using SDL;

namespace Velvetine.Bench;

/// <summary>
/// The way to the first picture against an empty window, each in a process of its own, and a window that idles.
/// </summary>
sealed class WindowBenchmark : Benchmark
{
    const string Probe = "VELVETINE_BENCH_PROBE", Shown = "shown";
    const double IdleSeconds = 5;

    public override void Run()
    {
        try
        {
            switch (Environment.GetEnvironmentVariable(Probe))
            {
                case "empty":
                    ShowEmptyWindow();
                    break;
                case { } dataFolder:
                    ShowGame(dataFolder);
                    break;
                default:
                    MeasureIdling();
                    MeasureStart();
                    break;
            }
        }
        catch (WindowException exception)
        {
            Console.WriteLine($"  skipped: {exception.Message}");
        }
    }

    static void MeasureIdling()
    {
        using var window = new Window("Velvetine");
        var before = TimeSpan.Zero;
        Time.After(2, () => before = Environment.CpuUsage.TotalTime);
        Time.After(2 + IdleSeconds, Stage.Quit);
        window.Run(() => new Text(() => "Nothing moves"));
        Report("an idle window", (Environment.CpuUsage.TotalTime - before).TotalSeconds / IdleSeconds * 100, "% CPU", "under 1");
    }

    static void MeasureStart()
    {
        var folder = Directory.CreateTempSubdirectory("velvetine-");
        var (empty, game) = (TimeToFirstPicture("empty"), TimeToFirstPicture(folder.FullName));
        folder.Delete(recursive: true);
        Report("from process start to the first picture", game, "ms");
        Report("  against an empty window", game / empty, "times", "2");
    }

    static double TimeToFirstPicture(string probe) => Enumerable.Range(0, 5).Min(_ =>
    {
        var start = Stopwatch.GetTimestamp();
        using var child = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, nameof(WindowBenchmark))
        {
            RedirectStandardOutput = true,
            Environment = { [Probe] = probe },
        })!;
        while (child.StandardOutput.ReadLine() is not (Shown or null))
        {
        }
        var elapsed = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        child.Kill();
        child.WaitForExit();
        return elapsed;
    });

    static unsafe void ShowEmptyWindow()
    {
        SDL3.SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO);
        var window = SDL3.SDL_CreateWindow("Empty", 576, 1024, 0);
        SDL3.SDL_GetWindowSurface(window);
        SDL3.SDL_UpdateWindowSurface(window);
        Console.WriteLine(Shown);
    }

    static void ShowGame(string dataFolder)
    {
        using var launch = new Launch(new() { DataFolder = dataFolder });
        using var window = Launch.OpenWindow();
        Stage.Load(Game.CreateScene);
        window.Step();
        Console.WriteLine(Shown);
    }
}
