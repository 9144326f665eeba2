using System.Diagnostics;
using Velvetine.Studio;

namespace Velvetine.Bench;

/// <summary>What the studio inside the process costs the game's start, and each test.</summary>
sealed class StudioBenchmark : Benchmark
{
    readonly HttpClient _http = new(new SocketsHttpHandler { UseProxy = false });

    public override void Run()
    {
        var folder = Directory.CreateTempSubdirectory("velvetine-");
        var watch = Stopwatch.StartNew();
        using (var server = new OwnServer(folder.FullName))
        {
            Report("first start: the caller waits", watch.Elapsed.TotalMilliseconds, "ms", "no delay to the first picture");
            AskForSettings(server.GetServer().Result);
            Report("first start: until the content is on offer", watch.Elapsed.TotalMilliseconds, "ms");
        }
        folder.Delete(recursive: true);
        Report("another server: start, offer content, stop", Milliseconds(StartAndAsk), "ms");

        var bundles = ContentCatalog.Read(ContentCatalog.ShippedFolder).Bundles.Values.ToList();
        watch.Restart();
        bundles.ForEach(bundle => _ = bundle.Hash);
        Report("hashing one bundle, when first asked for", watch.Elapsed.TotalMilliseconds / bundles.Count, "ms");
        watch.Restart();
        bundles.ForEach(bundle => bundle.Pack());
        Report("packing one, only when it is downloaded", watch.Elapsed.TotalMilliseconds / bundles.Count, "ms");
    }

    void StartAndAsk()
    {
        using var server = StudioServer.Start(new());
        AskForSettings(server);
    }

    void AskForSettings(StudioServer server)
    {
        using var request = new HttpRequestMessage(HttpMethod.Post, $"{server.Address}/public/getChangedPublishedBundles");
        request.Headers.Authorization = new("Bearer", server.Secret);
        request.Content = new MultipartFormDataContent
        {
            { new StringContent("""{"bundles":[{"bundleId":"settings/game_settings"}]}"""), "clientBundles" },
            { new StringContent("1"), "_reqId" },
        };
        _http.Send(request).EnsureSuccessStatusCode().Dispose();
    }
}
