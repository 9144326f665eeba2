namespace Velvetine.Bench;

/// <summary>What the save after a change of gems costs on the profile that a keen player has after a month.</summary>
sealed class MonthBenchmark : Benchmark
{
    public override bool RunsOnlyByName => true;

    public override void Run()
    {
        using var month = new Month(new(Persona.Keen));
        month.Play();

        var histories = Game.ChatsManager.GetAllChats().ConvertAll(character => Game.ChatHistories.For(character).Data);
        var whole = Milliseconds(() =>
        {
            var text = Json.Write(new { rest = Game.Storage.GetPartialState([]), histories });
            using var file = File.Create(Path.Combine(month.Game.DataFolder, "whole"));
            file.Write(System.Text.Encoding.ASCII.GetBytes(Gzip.CompressBase64(text)));
            file.Flush(flushToDisk: true);
        });
        var gems = Milliseconds(() => Game.Player.Gems++);

        Report($"file with {histories.Count} chats", new FileInfo(Game.Storage.SavePath).Length / 1e3, "kB");
        Report("serialising and writing the whole profile", whole, "ms");
        Report("saving a change of gems", gems, "ms");
        Report("  as a share of the whole", gems / whole, "", "0.2");
    }
}
