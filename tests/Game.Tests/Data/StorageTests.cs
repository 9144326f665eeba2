using System.IO.Compression;
using System.Runtime.ExceptionServices;

namespace Velvetine.Tests;

[FixtureLifeCycle(LifeCycle.InstancePerTestCase)]
public class StorageTests
{
    readonly ScratchFolder _folder = new();

    [TearDown]
    public void TearDown() => _folder.Dispose();

    [Test]
    public void The_file_is_one_gzip_stream_in_base64_and_keeps_unread_items_as_they_were()
    {
        const string unread = """{"at":"2026-03-07T14:05:09.10+02:00","big":12345678901234567890123,"list":[null,"ü"]}""";
        WriteData($$"""{"Future":{{unread}},"Purse":{"coins":1},"__version":"0.0.1"}""");

        var storage = Open();
        storage.GetOrNew<Purse>().coins++;
        storage.Save();

        var parts = File.ReadAllText(storage.SavePath).Split(';');
        using var reader = new StreamReader(
            new GZipStream(new MemoryStream(Convert.FromBase64String(parts[0])), CompressionMode.Decompress));
        Assert.That(reader.ReadToEnd(),
            Is.EqualTo($$"""{"Future":{{unread}},"Purse":{"coins":2,"slots":[1,2]},"__version":"0.0.1"}"""));
        Assert.That(parts[1], Is.EqualTo($"{parts[0].Length}"));
        Assert.That(Open().GetOrNew<Purse>().slots, Has.Count.EqualTo(2), "a default list must not grow");
    }

    [Test]
    public void A_flipped_byte_or_a_missing_end_costs_the_newest_save_at_most()
    {
        var storage = Saved(1, 2);
        storage.GetOrNew<Diary>();
        storage.Save();
        var (newest, backup) = (File.ReadAllBytes(storage.SavePath), File.ReadAllBytes(storage.BackupPath));
        for (var i = 0; i < newest.Length * 2; i++)
        {
            byte[] flipped = [.. newest];
            flipped[i / 2] ^= (byte)(1 << i % 8);
            foreach (var damaged in new[] { flipped, newest[..(i / 2)] })
            {
                File.WriteAllBytes(storage.SavePath, damaged);
                File.WriteAllBytes(storage.BackupPath, backup);
                Assert.That(Coins(), Is.EqualTo(2), $"byte {i / 2}");
            }
        }
    }

    [TestCase("rubbish")]
    [TestCase("")]
    [TestCase(null)]
    public void The_backup_takes_the_place_of_an_unusable_file(string? text)
    {
        File.Delete(Saved(1, 2).SavePath);
        if (text != null)
            _folder.Write("data", text);

        Assert.That(Coins(), Is.EqualTo(1));
        Assert.That(_folder.FileNames, Is.EqualTo(["data"]));
    }

    [Test]
    public void A_backup_that_cannot_be_moved_is_still_loaded()
    {
        var path = Saved(1, 2).SavePath;
        File.Delete(path);
        Directory.CreateDirectory(path);

        Assert.That(Coins(), Is.EqualTo(1));
        Assert.That(_folder.Errors, Has.Count.EqualTo(1));
    }

    [Test]
    public void A_file_that_another_program_holds_for_a_moment_is_waited_for()
    {
        var storage = Saved(1);
        var held = Directory.CreateDirectory(storage.TempPath);
        AppDomain.CurrentDomain.FirstChanceException += LetGo;
        storage.GetOrNew<Purse>().coins = 2;

        Assert.That((storage.Save(), Coins()), Is.EqualTo((true, 2)));
        Assert.That(_folder.Errors, Is.Empty);

        void LetGo(object? sender, FirstChanceExceptionEventArgs failure)
        {
            AppDomain.CurrentDomain.FirstChanceException -= LetGo;
            held.Delete();
        }
    }

    [Test]
    public void Held_saves_are_written_once_when_the_outermost_scope_ends()
    {
        var storage = Saved(1);
        using (storage.HoldSaves())
        {
            using (storage.HoldSaves())
                storage.GetOrNew<Purse>().coins = 2;
            Assert.That(storage.Save(), Is.False);
            Assert.That(Coins(), Is.EqualTo(1));
        }
        Assert.That(Coins(), Is.EqualTo(2));
    }

    [Test]
    public void A_record_that_cannot_be_written_keeps_its_last_state_and_spares_the_others()
    {
        var storage = Open();
        var diary = storage.GetOrNew<Diary>();
        diary.Write("good");
        storage.Save();

        diary.Write("explode");
        storage.GetOrNew<Purse>().coins = 5;

        Assert.That(storage.Save());
        Assert.That((Open().GetOrNew<Diary>().text, Coins()), Is.EqualTo(("good", 5)));
        Assert.That(_folder.Errors, Has.Count.EqualTo(1));
    }

    [Test]
    public void A_record_with_a_revision_is_serialised_only_after_a_change()
    {
        var storage = Open();
        var diary = storage.GetOrNew<Diary>();
        storage.Save();
        storage.Save();
        diary.Write("new");
        storage.Save();

        Assert.That(diary.TimesSerialised, Is.EqualTo(2));
        Assert.That(Open().GetOrNew<Diary>().text, Is.EqualTo("new"));
    }

    [Test]
    public void An_item_that_no_longer_reads_is_put_aside_and_starts_afresh()
    {
        WriteData("""{"Purse":{"coins":"many"},"__version":"0.0.1"}""");
        var storage = Open();

        Assert.That(storage.GetOrNew<Purse>().coins, Is.Zero);
        Assert.That(File.ReadAllText(storage.UnreadablePath), Does.Contain("""{"Purse":{"coins":"many"}}"""));
        Assert.That(_folder.Errors, Has.One.StartsWith("StorageError: "));
    }

    [Test]
    public void Deleting_leaves_no_personal_data_and_stops_later_saves()
    {
        var storage = Saved(1, 2);
        foreach (var name in new[] { "data.temp", "data.unreadable", "Player/PlayerData.json" })
            _folder.Write(name, """{"data":{}}""");

        storage.DeleteData();
        storage.Save();

        Assert.That(_folder.FileNames, Is.Empty);
        Assert.That(Open().GetFullState().Keys, Is.EqualTo(["__version"]));
    }

    [Test]
    public void A_partial_state_has_only_the_named_chat_histories()
    {
        WriteData("""{"ChatHistoryData.a":{},"ChatHistoryData.b":{},"Purse":{}}""");
        Assert.That(Open().GetPartialState(["ChatHistoryData.b"]).Keys,
            Is.EquivalentTo(["ChatHistoryData.b", "Purse", "__version"]));
    }

    [Test]
    public void A_server_state_replaces_the_content_and_the_backup()
    {
        var storage = Saved(1, 2);
        storage.SaveStateToFileSystem(new() { playerState = { ["Purse"] = """{ "coins": 9 }""", ["last_saved"] = "no JSON" } });

        Assert.That(storage.GetOrNew<Purse>().coins, Is.EqualTo(9));
        Assert.That(Open().GetFullState(), Is.EquivalentTo(
            new Dictionary<string, string> { ["Purse"] = """{"coins":9}""", ["__version"] = "\"0.0.1\"" }));
        Assert.That(_folder.FileNames, Is.EqualTo(["data"]));
    }

    [TestCase("{\"cut\":", false)]
    [TestCase("{}", true)]
    public void A_server_state_that_cannot_be_read_or_written_changes_nothing(string item, bool diskFails)
    {
        var storage = Saved(1, 2);
        if (diskFails)
            Directory.CreateDirectory(storage.TempPath);

        Assert.Catch(() => storage.SaveStateToFileSystem(new() { playerState = { ["Purse"] = "{}", ["Other"] = item } }));
        storage.Save();

        Assert.That((storage.GetOrNew<Purse>().coins, Coins()), Is.EqualTo((2, 2)));
    }

    [TestCase("Player/PlayerData", """{"Gems":7}""", "PlayerData", """{"Gems":7}""")]
    [TestCase("Bundles/BundlesDownloading", """{"BundleIdToHash":{"a":"1"}}""", "BundlesCache", """{"a":"1"}""")]
    [TestCase("Chats/ChatStates", """{"chatStates":[{"c1":{"state":"Offline"}}]}""",
        "ChatsManagerData", """{"chatStates":{"c1":{"state":"2"}}}""")]
    [TestCase("Characters/Characters", """{"charStates":[{"c1":"Matched"}],"charQueue":["c2"],"matches":[{"c1":123}]}""",
        "CharactersStoreData", """{"charStates":{"c1":"3"},"charQueue":[{"id":"c2","isBlindDate":false}],"""
        + "\"matches\":[{\"id\":\"c1\",\"isBlindDate\":false,\"matchEndTime\":123}]}")]
    [TestCase("Chats/ChatStates", """{"chatStates":[{"c1":{"state":"Asleep"}}]}""", "ChatsManagerData", null)]
    public void A_first_start_converts_the_files_of_old_releases(string file, string data, string key, string? expected)
    {
        _folder.Write(file + ".json", $$"""{"data":{{data}}}""");
        Assert.That(Open().GetFullState().GetValueOrDefault(key), Is.EqualTo(expected));
    }

    [TestCase("", true)]
    [TestCase(""","__version":"0.0.1" """, false)]
    public void Old_files_only_fill_the_gaps_of_a_save_without_a_version(string version, bool isFilled)
    {
        WriteData($$"""{"PlayerData":1{{version}}}""");
        _folder.Write("Player/PlayerData.json", """{"data":2}""");
        _folder.Write("Boosts/BoostManager.json", """{"data":3}""");

        var state = Open().GetFullState();
        Assert.That((state["PlayerData"], state.ContainsKey("BoosterData")), Is.EqualTo(("1", isFilled)));
    }

    Storage Open() => new(_folder.Path);

    int Coins() => Open().GetOrNew<Purse>().coins;

    void WriteData(string json) => _folder.Write("data", Gzip.CompressBase64(json));

    Storage Saved(params int[] amounts)
    {
        var storage = Open();
        foreach (var amount in amounts)
        {
            storage.GetOrNew<Purse>().coins = amount;
            storage.Save();
        }
        return storage;
    }

    sealed class Purse
    {
        public int coins;
        public List<int> slots = [1, 2];
    }

    sealed class Diary : IStorageRevision, IStorageOnSaveCallback
    {
        public string text = "";

        public long Revision { get; private set; }
        public int TimesSerialised { get; private set; }

        public void Write(string line) => (text, Revision) = (line, Revision + 1);

        public void OnSave() => TimesSerialised += text == "explode" ? throw new InvalidOperationException() : 1;
    }
}
