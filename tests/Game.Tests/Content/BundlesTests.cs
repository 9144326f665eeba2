using Velvetine.Archives;

namespace Velvetine.Tests;

[FixtureLifeCycle(LifeCycle.InstancePerTestCase)]
public sealed class BundlesTests
{
    const string Check = "getChangedPublishedBundles";
    const string Download = "Android/test/";

    readonly TestGame _game = TestGame.Start();

    static BundlesManager Manager => Game.BundlesManager;

    [SetUp]
    public void PublishTwoBundles()
    {
        Publish("test/a", "first");
        Publish("test/b", "first");
        _game.Wait(1); // the deck loads its cards
    }

    [TearDown]
    public void Stop() => _game.Dispose();

    [Test]
    public void Loads_of_one_frame_share_a_question_and_a_download_and_the_last_holder_unloads()
    {
        var (checks, downloads) = (_game.CountRequests(Check), _game.CountRequests(Download));
        var loads = _game.Await(Task.WhenAll(Manager.Load(["test/a"]), Manager.Load(["test/b", "test/a"])));
        Assert.That((_game.CountRequests(Check) - checks, _game.CountRequests(Download) - downloads), Is.EqualTo((1, 2)));

        var shared = loads[0][0];
        Manager.UnloadBundles(loads[1]);
        Assert.That(shared.ReadText("text"), Is.EqualTo("first"));
        Manager.UnloadBundle(shared);
        Assert.That(shared.IsLoaded, Is.False);

        var again = _game.Await(Manager.Load(["test/a"]))[0];
        Manager.UnloadBundle(shared);
        Assert.That(again.IsLoaded, "A handle that was given back must not release the next holder's bundle");
    }

    [Test]
    public void A_failed_load_gives_back_what_it_took_and_nothing_that_others_hold()
    {
        _game.Await(Manager.Load(["test/a"]));
        var before = Manager.CountHolders();
        var (failing, other) = (Manager.Load(["test/a", "test/b", "test/missing"]), Manager.Load(["test/b"]));

        Assert.That(() => _game.Await(failing), Throws.TypeOf<MissingContentException>());
        Assert.That(_game.Await(other)[0].ReadText("text"), Is.EqualTo("first"));
        Assert.That(Manager.CountHolders(), Is.EquivalentTo(before.Append(new("test/b", 1))));
    }

    [Test]
    public void A_second_start_downloads_only_what_changed()
    {
        Read("test/a");
        Read("test/b");
        Publish("test/b", "second");
        var downloads = _game.CountRequests(Download);

        _game.Restart();
        Assert.That((Read("test/a"), Read("test/b")), Is.EqualTo(("first", "second")));
        Assert.That(_game.CountRequests(Download) - downloads, Is.EqualTo(1));
    }

    [TestCase(2, "second")]
    [TestCase(3, "first")]
    public void A_download_is_tried_three_times_a_second_apart_before_the_old_copy_serves(int failures, string text)
    {
        Read("test/a");
        Publish("test/a", "second");
        _game.ExpectError("[BundlesLoader]");
        _game.Server.Fails(Download, "BUSY", failures);

        var start = Time.Real;
        Assert.That(Read("test/a"), Is.EqualTo(text));
        Assert.That(Time.Real - start, Is.InRange(2, 2.5));
        Assert.That(Read("test/a"), Is.EqualTo("second"));
    }

    [Test]
    public void The_cache_serves_when_the_server_cannot_be_asked()
    {
        Read("test/a");
        _game.ExpectError("Get changed bundles request failed");
        _game.Server.Refuses(Check);
        Assert.That(Read("test/a"), Is.EqualTo("first"));
    }

    [Test]
    public void A_damaged_cache_file_is_downloaded_again([Values] bool isTruncated)
    {
        Read("test/a");
        var path = Game.Platform.PathOf("_bundlesCache/test/a");
        var bytes = File.ReadAllBytes(path);
        bytes[bytes.AsSpan().IndexOf("text/text"u8) + 10] ^= 0x10;
        File.WriteAllBytes(path, isTruncated ? bytes[..20] : bytes);

        _game.ExpectError("local bundle loading error");
        Assert.That(Read("test/a"), Is.EqualTo("first"));
    }

    [Test]
    public void Only_the_announced_bundle_replaces_file_and_hash_or_stays_cached()
    {
        var files = new BundleFiles(Game.Platform.PathOf("cache"), Game.LocalStorage);
        Asset[] assets = [Asset.Text("text", "good")];
        var hash = BundleFormat.Hash("a", assets);
        _game.Await(files.Store("a", hash, BundleFormat.Write("a", assets), default));

        byte[][] wrong = [[.. "<html>"u8], BundleFormat.Write("a", []), BundleFormat.Write("a", [Asset.Text("text", "junk")])];
        foreach (var bytes in wrong)
            Assert.That(() => _game.Await(files.Store("a", hash, bytes, default)), Throws.TypeOf<InvalidDataException>());
        Assert.That(files.IsCurrent("a", hash) && _game.Await(files.Open("a")).IsLoaded);

        File.WriteAllBytes(files.BundlePath("a"), wrong[^1]);
        Assert.That(() => _game.Await(files.Open("a")), Throws.TypeOf<InvalidDataException>());
        Assert.That(files.IsCurrent("a", hash), Is.False);
    }

    [Test]
    public void A_download_that_cannot_be_written_is_used_but_not_taken_for_cached()
    {
        Directory.CreateDirectory(Game.Platform.PathOf("_bundlesCache/test/a"));
        Assert.That(Read("test/a"), Is.EqualTo("first"));
        Assert.That(Game.LocalStorage.GetOrNew<BundlesCache>(), Does.Not.ContainKey("test/a"));
    }

    [Test]
    public void Ids_that_could_leave_the_cache_are_refused()
    {
        foreach (var id in (string[])["../data", "a/../../data", "/etc/passwd", "C:/data", @"a\b", "a//b", ""])
            Assert.That(() => _game.Await(Manager.Load([id])), Throws.TypeOf<InvalidDataException>(), id);
    }

    void Publish(string id, string text) => _game.Server.Publish(id, Asset.Text("text", text));

    string Read(string id)
    {
        var bundle = _game.Await(Manager.Load([id]))[0];
        var text = bundle.ReadText("text");
        Manager.UnloadBundle(bundle);
        return text;
    }
}
