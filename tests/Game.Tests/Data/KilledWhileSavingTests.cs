using System.Diagnostics;

namespace Velvetine.Tests;

[Platform("Linux")]
public class KilledWhileSavingTests
{
    /// <summary>For a long run: VELVETINE_KILL_ROUNDS=500.</summary>
    static readonly int Rounds = int.Parse(Environment.GetEnvironmentVariable("VELVETINE_KILL_ROUNDS") ?? "3");

    [Test]
    public void No_save_that_was_reported_done_is_lost([Values] bool diskFillsUp)
    {
        using var folder = new ScratchFolder();
        for (var round = 0; round < Rounds; round++)
        {
            var reported = SaveUntilKilled(folder.Path, diskFillsUp);

            var storage = new Storage(folder.Path);
            var count = storage.GetOrNew<SaveLoop.Ledger>().count;
            Assert.That(count, Is.InRange(reported, reported + 1), $"round {round}");
            Assert.That(storage.GetOrNew<SaveLoop.Ledger>(".goods").count, Is.EqualTo(count), $"round {round}");
        }
        Assert.That(folder.Errors, Is.Empty);
    }

    static int SaveUntilKilled(string folder, bool diskFillsUp)
    {
        string[] arguments = [typeof(SaveLoop).Assembly.Location, folder, $"{diskFillsUp}"];
        using var process = Process.Start(new ProcessStartInfo("dotnet", arguments) { RedirectStandardOutput = true })!;
        var first = process.StandardOutput.ReadLine();
        Assert.That(process.WaitForExit(TestContext.CurrentContext.Random.Next(25)), Is.False, "the loop ended by itself");

        process.Kill();
        var lines = $"{first}\n{process.StandardOutput.ReadToEnd()}".Split('\n');
        process.WaitForExit();
        return int.Parse(lines[^2]);
    }
}
