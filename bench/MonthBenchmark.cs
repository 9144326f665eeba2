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
        var packed = Pack();
        var disk = Milliseconds(() => Write(packed));
        var whole = Milliseconds(() => Write(Pack()));
        var gems = Milliseconds(() => Game.Player.Gems++);

        Report($"file with {histories.Count} chats", new FileInfo(Game.Storage.SavePath).Length / 1e3, "kB");
        Report("serialising and writing the whole profile", whole, "ms");
        Report("  of it the disk", disk, "ms");
        Report("saving a change of gems", gems, "ms");
        Report("  as a share of the whole", gems / whole, "", "0.2");

        string Pack() => Gzip.CompressBase64(Json.Write(new { rest = Game.Storage.GetPartialState([]), histories }));

        void Write(string text)
        {
            using var file = File.Create(Path.Combine(month.Game.DataFolder, "whole"));
            file.Write(System.Text.Encoding.ASCII.GetBytes(text));
            file.Flush(flushToDisk: true);
        }
    }
}
