namespace Velvetine.Bench;

/// <summary>What the save after a change of gems costs a veteran, against serialising and writing the whole profile.</summary>
sealed class SaveBenchmark : Benchmark
{
    const int Chats = 100;
    const int MessagesPerChat = 1000;

    public override void Run()
    {
        var folder = Directory.CreateTempSubdirectory("velvetine-").FullName;
        var (storage, local) = (new Storage(folder), new LocalStorage(folder));
        var purse = storage.GetOrNew<Purse>();
        var histories = Enumerable.Range(0, Chats).Select(chat => storage.GetOrNew<History>($".{chat}")).ToList();
        var random = new Random(1);
        foreach (var history in histories)
        {
            for (var i = 0; i < MessagesPerChat; i++)
                history.Add(random);
        }

        var whole = Milliseconds(() =>
        {
            using var file = File.Create(Path.Combine(folder, "whole"));
            file.Write(System.Text.Encoding.ASCII.GetBytes(Gzip.CompressBase64(Json.Write(new { purse, histories }))));
            file.Flush(flushToDisk: true);
        }, runs: 7);
        var gems = Milliseconds(SaveGems);
        var paidAnswer = Milliseconds(() =>
        {
            histories[0].Add(random);
            SaveGems();
        });

        Report($"file with {Chats} chats of {MessagesPerChat} messages", new FileInfo(storage.SavePath).Length / 1e6, "MB");
        Report("serialising and writing the whole profile", whole, "ms");
        Report("saving a change of gems", gems, "ms");
        Report("saving a change of gems and one more message", paidAnswer, "ms");
        Report("the latter, as a share of the whole", paidAnswer / whole, "", "0.2");
        Report("loading the file", Milliseconds(() => _ = new Storage(folder), runs: 3), "ms");
        Directory.Delete(folder, recursive: true);

        void SaveGems()
        {
            purse.gems++;
            storage.Save();
            local.Save();
        }
    }

    sealed class Purse
    {
        public int gems;
    }

    sealed record Message(string id, int kind, bool isRead, long time);

    sealed class History : IStorageRevision
    {
        public List<Message> messages = [];

        long IStorageRevision.Revision => messages.Count;

        public void Add(Random random) =>
            messages.Add(new($"line_{random.Next(5000)}", random.Next(6), true, 1_800_000_000 + random.Next(1_000_000)));
    }
}
