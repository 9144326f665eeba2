using System.Diagnostics;
using SDL;

namespace Velvetine.Bench;

/// <summary>The game in a real window: how long it takes to start, each time in a process of its own, and how it rests.</summary>
sealed class WindowBenchmark : Benchmark
{
    const string Probe = "VELVETINE_BENCH_PROBE", Empty = "empty";
    const string FirstPicture = "first picture", Started = "started", MainScreen = "main screen";
    const double SettlingSeconds = 25, RestSeconds = 10;

    public override void Run()
    {
        try
        {
            switch (Environment.GetEnvironmentVariable(Probe))
            {
                case Empty:
                    ShowEmptyWindow();
                    break;
                case { } dataFolder:
                    ShowGame(dataFolder);
                    break;
                default:
                    var folder = Directory.CreateTempSubdirectory("velvetine-");
                    MeasureRest(folder.FullName);
                    MeasureSecondStart(folder.FullName);
                    folder.Delete(recursive: true);
                    break;
            }
        }
        catch (WindowException exception)
        {
            Console.WriteLine($"  skipped: {exception.Message}");
        }
    }

    /// <summary>Leaves a player with a profile in the folder.</summary>
    static void MeasureRest(string dataFolder)
    {
        using var launch = new Launch(new() { DataFolder = dataFolder });
        using var window = Launch.OpenWindow();
        Game.Platform.PrivacyAgreement.Accept(false);
        Game.Platform.Notifications.Status = AuthorizationStatus.Authorized;
        Time.After(0, () => Game.GameStateHandler.OnCurrentStateChanged += RegularPlayer.MoveIn);
        Rest().ContinueWith(_ => Stage.Quit(), TaskContinuationOptions.ExecuteSynchronously).Forget();
        window.Run(Game.CreateScene);

        static async Task Rest()
        {
            await Time.Delay(SettlingSeconds);
            Report("the main screen at rest", await ShareOfACore(), "% CPU", "under 1");

            FillShowcase(plates: 10);
            Game.Player.CardSwipeOnboardingCompleted = true;
            await Time.Delay(RestSeconds);
            Report("  with the showcase's icon counting down", await ShareOfACore(), "% CPU", "under 1");
            var showcase = Game.ScreenManager.Show(new ShowcaseScreen());
            await Time.Delay(SettlingSeconds);
            Report("the showcase with ten plates counting down", await ShareOfACore(), "% CPU", "under 1.5");
            showcase.CloseScreen();

            Game.ChatsManager.InitChat("mei");
            await ChatScreen.LoadAndOpen(Game.GameBalance.Characters.GetCharInfoById("mei")!, "bench");
            await Time.Delay(SettlingSeconds);
            Report("a chat that waits for an answer", await ShareOfACore(), "% CPU", "under 1");
        }

        static async Task<double> ShareOfACore()
        {
            var before = Environment.CpuUsage.TotalTime;
            await Time.Delay(RestSeconds);
            return (Environment.CpuUsage.TotalTime - before).TotalSeconds / RestSeconds * 100;
        }
    }

    static void FillShowcase(int plates)
    {
        var countdown = new Countdown(Game.TimeManager.Now.AddMinutes(30));
        foreach (var name in Enumerable.Range(0, plates).Select(number => $"plate {number}"))
        {
            Game.ShowcaseManager.Tabs[0].items?.Add(name);
            Game.ShowcaseManager.Register(new(name, () => true, CreatePlate) { Timer = countdown });
        }

        PosterPlate CreatePlate() => new PosterPlate(NoAdsManager.Casting, () => { }).Counting(countdown.GetTimer);
    }

    static void MeasureSecondStart(string dataFolder)
    {
        var empty = TimesOf(Empty, FirstPicture)[FirstPicture];
        var game = TimesOf(dataFolder, MainScreen);
        Report("an empty window", empty, "ms");
        Report("  the game's first picture against it", game[FirstPicture] / empty, "times", "2");
        Report("  the end of start-up", game[Started] / empty, "times");
        Report("  the main screen, after the loading bar's last second", game[MainScreen] / empty, "times", "6");
    }

    /// <summary>The best of five runs: milliseconds from the start of the process to each line that it prints.</summary>
    static Dictionary<string, double> TimesOf(string probe, string lastLine)
    {
        var best = new Dictionary<string, double>();
        for (var run = 0; run < 5; run++)
        {
            var start = Stopwatch.GetTimestamp();
            using var child = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, nameof(WindowBenchmark))
            {
                RedirectStandardOutput = true,
                Environment = { [Probe] = probe },
            })!;
            for (var line = ""; line != lastLine && (line = child.StandardOutput.ReadLine()) != null;)
                best[line] = Math.Min(Stopwatch.GetElapsedTime(start).TotalMilliseconds,
                    best.GetValueOrDefault(line, double.MaxValue));
            child.Kill();
            child.WaitForExit();
        }
        return best;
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
        Stage.Load(Game.CreateScene);
        StepUntil(() => true, FirstPicture);
        StepUntil(() => Game.Instance.LoadIfNeed().IsCompleted, Started);
        StepUntil(Game.ScreenManager.HasScreen<MainScreenVN>, MainScreen);

        void StepUntil(Func<bool> isReached, string line)
        {
            do
                window.Step();
            while (!isReached());
            Console.WriteLine(line);
        }
    }

    sealed class Countdown(DateTime end) : ITimerHandler
    {
        public TimeSpan GetTimer() => end - Game.TimeManager.Now;
    }
}
