using System.Diagnostics;
using System.Text.Json;
using Velvetine.Ink;

namespace Velvetine.Bench;

/// <summary>Loads and plays a long chat chapter, as reopening a chat does. Needs Node, and tools/ink/compile run once.</summary>
sealed class StoryBenchmark : Benchmark
{
    public override void Run()
    {
        if (!Directory.Exists("tools/ink/node_modules"))
        {
            Console.WriteLine("  skipped: run the benchmarks from the repository's root, after tools/ink/compile");
            return;
        }

        var (json, yardstick) = RunOnNode();
        var lines = Play(new Story(json));
        var loading = Milliseconds(() => _ = new Story(json), runs: 500);
        var parsing = Milliseconds(() => JsonDocument.Parse(json).Dispose(), runs: 500);
        var playing = Median(Enumerable.Range(0, 400).Select(_ => new Story(json)).Select(story => Once(() => Play(story))));

        Report($"loading a chapter of {json.Length / 1000} KB", loading, "ms");
        Report("loading, against System.Text.Json", loading / parsing, "x", "2 at most");
        Report($"playing its {lines} lines", playing, "ms");
        Report("lines per second, against inkjs", lines / playing * 1000 / yardstick, "x", "5 at least");
        Report("allocated by a plain line, beyond its text", BytesBeyondText(json), "bytes", "little");
    }

    static int Play(Story story)
    {
        var lines = 0;
        for (; story.CanContinue; lines++)
        {
            story.Continue();
            if (story.CurrentChoices.Count > 0)
                story.Choose(0);
        }
        return lines;
    }

    static long BytesBeyondText(string json)
    {
        var story = new Story(json);
        story.Continue();

        var start = GC.GetAllocatedBytesForCurrentThread();
        var text = story.Continue();
        var afterLine = GC.GetAllocatedBytesForCurrentThread();
        GC.KeepAlive(new string(text.AsSpan()));
        return afterLine - start - (GC.GetAllocatedBytesForCurrentThread() - afterLine);
    }

    static (string Json, double LinesPerSecond) RunOnNode()
    {
        var file = Path.GetTempFileName();
        try
        {
            var command = new ProcessStartInfo("node", ["tools/ink/speed.js", file]) { RedirectStandardOutput = true };
            using var node = Process.Start(command);
            return int.TryParse(node?.StandardOutput.ReadToEnd(), out var linesPerSecond)
                ? (File.ReadAllText(file), linesPerSecond)
                : throw new InvalidOperationException("tools/ink/speed.js gave no result.");
        }
        finally
        {
            File.Delete(file);
        }
    }
}
