using System.Diagnostics;
using SDL;

namespace Velvetine.Bench;

/// <summary>A second start in a real window against an empty window: in turns, each time in a process of its own.</summary>
sealed class StartBenchmark : Benchmark
{
    const string Probe = "VELVETINE_BENCH_PROBE", Empty = "empty", Bare = "bare";
    const string FirstPicture = "first picture", Started = "started", MainScreen = "main screen", Photo = "photo";
    const double LastSecondOfTheBar = 1000;
    const int Runs = 7;

    public override void Run()
    {
        switch (Environment.GetEnvironmentVariable(Probe))
        {
            case Bare:
                SDL3.SDL_SetHint(SDL3.SDL_HINT_FRAMEBUFFER_ACCELERATION, "0");
                ShowEmptyWindow();
                break;
            case Empty:
                ShowEmptyWindow();
                break;
            case { } dataFolder:
                ShowGame(dataFolder);
                break;
            default:
                var folder = Directory.CreateTempSubdirectory("velvetine-");
                Measure(folder.FullName);
                folder.Delete(recursive: true);
                break;
        }
    }

    static void Measure(string dataFolder)
    {
        // An X server that loses its last client resets itself, which would make every start wait.
        SDL3.SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO);

        // The first start leaves a player, the content, and the list of what to compile ahead.
        if (!TimesOf(dataFolder).TryGetValue(Photo, out var firstStart))
            throw new WindowException("The game didn't get as far as its first card.");

        var runs = Enumerable.Range(0, Runs)
            .Select(_ => (Empty: TimesOf(Empty), Bare: TimesOf(Bare), Game: TimesOf(dataFolder)))
            .ToList();
        SDL3.SDL_Quit();

        var empty = runs.Min(run => run.Empty[FirstPicture]);
        Report($"an empty window, the best of {Runs} like all below", empty, "ms");
        Report("  one that does without GL, as the game may", runs.Min(run => run.Bare[FirstPicture]), "ms");
        Compare("the game's first picture", Best(FirstPicture), "under 2");
        Compare("the end of start-up", Best(Started));
        Compare("the main screen, less the bar's last second", Best(MainScreen) - LastSecondOfTheBar);
        Compare("the top card's photo, less the bar's last second", Best(Photo) - LastSecondOfTheBar, "3");
        Report("the same at the first start, once", firstStart - LastSecondOfTheBar, "ms");

        double Best(string line) => runs.Min(run => run.Game[line]);

        void Compare(string what, double milliseconds, string aim = "")
        {
            Report(what, milliseconds, "ms");
            Report("  against the empty window", milliseconds / empty, "times", aim);
        }
    }

    /// <summary>Milliseconds from the start of the process to each line that it prints.</summary>
    static Dictionary<string, double> TimesOf(string probe)
    {
        var times = new Dictionary<string, double>();
        var start = Stopwatch.GetTimestamp();
        using var child = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, nameof(StartBenchmark))
        {
            RedirectStandardOutput = true,
            Environment = { [Probe] = probe },
        })!;
        while (child.StandardOutput.ReadLine() is { } line)
            times[line] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        child.WaitForExit();
        return times;
    }

    static unsafe void ShowEmptyWindow()
    {
        SDL3.SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO);
        var window = SDL3.SDL_CreateWindow("Empty", 576, 1024, 0);
        SDL3.SDL_GetWindowSurface(window);
        SDL3.SDL_UpdateWindowSurface(window);
        Console.WriteLine(FirstPicture);
    }

    static void ShowGame(string dataFolder)
    {
        using var launch = new Launch(new() { DataFolder = dataFolder });
        using var window = Launch.OpenWindow();
        var driver = new Driver(window);
        RegularPlayer.Arrive();
        Stage.Load(DatingGame.CreateScene);
        StepUntil(() => true, FirstPicture);
        StepUntil(() => Game.Instance.LoadIfNeed().IsCompleted, Started);
        StepUntil(Game.ScreenManager.HasScreen<MainScreenVN>, MainScreen);
        StepUntil(() => driver.All<CharacterChooserTab>() is [{ CurrentCard.State: LoadingState.Ready }], Photo);

        void StepUntil(Func<bool> isReached, string line)
        {
            do
                window.Step();
            while (!isReached());
            Console.WriteLine(line);
        }
    }
}
