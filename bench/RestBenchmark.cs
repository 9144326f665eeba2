namespace Velvetine.Bench;

/// <summary>What the game costs in a real window while the player does nothing.</summary>
sealed class RestBenchmark : Benchmark
{
    const double SettlingSeconds = 25, RestSeconds = 10;

    public override void Run()
    {
        var folder = Directory.CreateTempSubdirectory("velvetine-");
        try
        {
            Measure(folder.FullName);
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    static void Measure(string dataFolder)
    {
        using var launch = new Launch(new() { DataFolder = dataFolder });
        using var window = Launch.OpenWindow();
        RegularPlayer.Arrive();
        Rest().ContinueWith(_ => Stage.Quit(), TaskContinuationOptions.ExecuteSynchronously).Forget();
        window.Run(DatingGame.CreateScene);

        static async Task Rest()
        {
            var dismissing = Time.Every(1, DismissOffer);
            await Time.Delay(SettlingSeconds);
            dismissing.Cancel();
            Report("the main screen at rest", await ShareOfACore<MainScreenVN>(), "% CPU", "under 1");

            FillShowcase(plates: 10);
            await Time.Delay(RestSeconds);
            Report("  with the showcase's icon counting down", await ShareOfACore<MainScreenVN>(), "% CPU", "under 1");
            var showcase = Game.ScreenManager.Show(new ShowcaseScreen());
            await Time.Delay(SettlingSeconds);
            Report("the showcase with ten plates counting down", await ShareOfACore<ShowcaseScreen>(), "% CPU", "under 1.5");
            showcase.CloseScreen();

            Game.ChatsManager.InitChat("mei");
            await ChatScreen.LoadAndOpen(Cast.Character("mei"), "bench");
            await Time.Delay(SettlingSeconds);
            Report("a chat that waits for an answer", await ShareOfACore<ChatScreen>(), "% CPU", "under 1");
        }
    }

    static void DismissOffer() => (Game.ScreenManager.GetTopScreen() as PopupScreen)?.CloseScreen();

    static async Task<double> ShareOfACore<TScreen>()
    {
        if (Game.ScreenManager.GetTopScreen() is not TScreen and var other)
            Console.WriteLine($"  {other?.Name} is in the way of the next figure");

        var before = Environment.CpuUsage.TotalTime;
        await Time.Delay(RestSeconds);
        return (Environment.CpuUsage.TotalTime - before).TotalSeconds / RestSeconds * 100;
    }

    static void FillShowcase(int plates)
    {
        var countdown = new Countdown(Game.TimeManager.Now.AddMinutes(30));
        foreach (var name in Enumerable.Range(0, plates).Select(number => $"plate {number}"))
        {
            Game.ShowcaseManager.Tabs[0].items?.Add(name);
            Game.ShowcaseManager.Register(new(name, () => CreatePlate) { Timer = countdown });
        }

        PosterPlate CreatePlate() => new PosterPlate(NoAdsManager.Casting, () => { }).Counting(countdown.GetTimer);
    }

    sealed class Countdown(DateTime end) : ITimerHandler
    {
        public TimeSpan GetTimer() => end - Game.TimeManager.Now;
    }
}
