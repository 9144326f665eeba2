namespace Velvetine.Bench;

/// <summary>The frames of the lucky hand's deals and flips, drawn on the processor.</summary>
sealed class CardsBenchmark : Benchmark
{
    const int Rounds = 12, DealFrames = 40, FlipFrames = 60;

    public override void Run()
    {
        using var game = TestGame.Start();
        ((HeadlessHost)game.Host).DrawsFrames = true;
        var manager = Game.LuckyHandManager;
        manager.StartGame();
        manager.ContinueGame();

        List<double> frames = [];
        for (var round = 1; round <= Rounds; round++)
        {
            game.WaitUntil(() => manager.GetProgress() == round);
            frames.AddRange(Frames(game, DealFrames));
            game.Click($"card_{manager.SavedRound.ToList().FindIndex(card => card.reward != default) + 1}");
            frames.AddRange(Frames(game, FlipFrames));
        }
        frames.Sort();
        Report("a frame of a deal or a flip", frames[frames.Count / 2], "ms");
        Report("  99 of 100 take less than", frames[frames.Count * 99 / 100], "ms", "16");
    }

    static IEnumerable<double> Frames(TestGame game, int count) => Enumerable.Range(0, count).Select(_ => Once(game.Host.Step));
}
