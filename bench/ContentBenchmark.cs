using System.Diagnostics;

namespace Velvetine.Bench;

/// <summary>What a start fetches. The server packs a bundle only to send it, so downloads count the packing too.</summary>
sealed class ContentBenchmark : Benchmark
{
    public override void Run()
    {
        using var game = TestGame.Start();
        game.Settle();
        Report("bundles packed and downloaded for a first start", Downloads(game), "");
        Report("  for a second start", DownloadsOfNextStart(game), "", "0");
        Report("bundles that it opens, with the deck's cards", BundlesOpened(), "");

        var overlay = Directory.CreateTempSubdirectory("velvetine-");
        File.WriteAllText(Path.Combine(overlay.FullName, "settings.json"), """{"epicCharacterPriorities": []}""");
        game.Server.PublishFolder(overlay.FullName);
        Report("bundles packed and downloaded after one changed file", DownloadsOfNextStart(game), "", "1");

        Report("loading a chat's content: downloaded", ChatLoad(game), "ms");
        Report("  from the cache", ChatLoad(game), "ms");
        overlay.Delete(recursive: true);
    }

    static int Downloads(TestGame game) => game.Server.Requests.Count(request => request.Path.StartsWith("cdn"));

    static int BundlesOpened() => Game.Platform.Analytics.Events.Count(sent => sent.Name == EventNames.BundlesLoadingFinished);

    static int DownloadsOfNextStart(TestGame game)
    {
        var before = Downloads(game);
        game.Restart();
        game.Settle();
        return Downloads(game) - before;
    }

    static double ChatLoad(TestGame game)
    {
        var mei = Cast.Character("mei");
        var watch = Stopwatch.StartNew();
        Game.BundlesManager.UnloadBundles(game.Await(Game.ChatContentLoader.LoadContent(mei, chapter: 1))!.Bundles);
        return watch.Elapsed.TotalMilliseconds;
    }
}
