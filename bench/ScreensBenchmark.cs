namespace Velvetine.Bench;

/// <summary>The frames of the game's own screens, drawn on the CPU, in the default window and in one on a 4K display.</summary>
sealed class ScreensBenchmark : Benchmark
{
    static readonly string[] Tabs = ["nav_profile", "nav_chats", "nav_store", "nav_activities", "nav_swipes"];

    readonly List<double> _frames = [];

    public override void Run()
    {
        Measure(576, 1024);
        Measure(1089, 1936);
    }

    void Measure(int width, int height)
    {
        using var game = TestGame.Start();
        var host = (HeadlessHost)game.Host;
        host.Resize(width, height);
        host.DrawsFrames = true;
        host.FrameDrawn += cost => _frames.Add(cost.TotalMilliseconds);
        Game.SwipesManager.CompleteMatch(Cast.Character("mei"));
        game.Settle();

        Console.WriteLine($"  {width} x {height}");
        Report("  the whole deck drawn anew", Milliseconds(() => DrawAnew(host)), "ms", "16");
        ReportFrames("changes of tab", () => Array.ForEach(Tabs, tab => Visit(game, tab)));
        ReportFrames("a popup's coming and going", () => OpenAndClose<RateUsPopup>(game));
        ReportFrames("a playbill's coming and going", () => OpenAndClose<FreeBlowKissLiveOpsPopup>(game));
        ReportFrames("the match ceremony", () => OpenAndClose<MatchScreen>(game));
    }

    /// <summary>The first round compiles and loads; the second is the one that a player sees again and again.</summary>
    void ReportFrames(string what, Action play)
    {
        var (first, second) = (FramesOf(play), FramesOf(play));
        Report($"  {what}: half of {second.Count} frames take at most", Median(second), "ms", "16");
        Report("    frames above 16 ms", second.Count(frame => frame > 16), "");
        Report("    the slowest", second.Max(), "ms");
        Report("    the slowest of the first round", first.Max(), "ms");
    }

    List<double> FramesOf(Action play)
    {
        _frames.Clear();
        play();
        return [.. _frames];
    }

    static void DrawAnew(HeadlessHost host)
    {
        Stage.Root.Invalidate();
        host.Step();
    }

    static void Visit(TestGame game, string tab)
    {
        game.Click(tab);
        game.Settle(atMost: 1);
    }

    static void OpenAndClose<T>(TestGame game) where T : BaseScreen
    {
        game.Open<T>();
        game.CloseTopScreen();
    }
}
