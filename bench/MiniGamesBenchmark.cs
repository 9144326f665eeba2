namespace Velvetine.Bench;

/// <summary>The frames of the largest boards, drawn on the processor, and how many a waiting board asks for.</summary>
sealed class MiniGamesBenchmark : Benchmark
{
    readonly List<double> _frames = [];

    public override void Run()
    {
        using var game = TestGame.Start();
        var host = (HeadlessHost)game.Host;
        host.DrawsFrames = true;
        host.FrameDrawn += time => _frames.Add(time.TotalMilliseconds);
        Game.SilverVipMembershipManager.AddOrRefresh(hours: 1, false);

        LaunchLastLevel(game, MiniGamesIds.MatchingPairs);
        TurnCards(game);
        ReportFrames("pairs");
        game.Wait(10);
        Report("  frames drawn in ten seconds of waiting, with the hourglass", _frames.Count, "", "60");
        game.CloseTopScreen();

        LaunchLastLevel(game, MiniGamesIds.SlidePuzzle);
        TapTiles(game);
        ReportFrames("puzzle");
    }

    static void TurnCards(TestGame game)
    {
        var pairs = game.All<MatchingPairsTile>().GroupBy(card => card.StoredSprite).ToList();
        foreach (var (pair, next) in pairs.Zip(pairs.Skip(1)))
        {
            MatchingPairsTile[] missThenMatch = [pair.First(), next.First(), .. pair];
            foreach (var card in missThenMatch)
            {
                game.ClickAt(card.Center);
                game.Wait(0.75);
            }
        }
        game.Wait(1);
    }

    static void TapTiles(TestGame game)
    {
        game.Wait(8);
        for (var tap = 0; tap < 200; tap++)
            game.ClickAt(game.All<SlidePuzzleTile>().GetRandomElement()!.Center);
    }

    void LaunchLastLevel(TestGame game, string gameId)
    {
        var games = Game.MiniGamesManager;
        games.GetMiniGameData(gameId).isTutorialViewed = true;
        game.Await(games.LaunchMiniGame(gameId, games.GetLevelsCount(gameId) - 1));
        game.Wait(0.3);
        _frames.Clear();
    }

    void ReportFrames(string board)
    {
        _frames.Sort();
        Report($"{board}: the middle frame", _frames[_frames.Count / 2], "ms");
        Report("  99 of 100 frames", _frames[_frames.Count * 99 / 100], "ms", "16");
        _frames.Clear();
    }
}
