namespace Velvetine.Tests;

[FixtureLifeCycle(LifeCycle.InstancePerTestCase)]
public sealed class ContentLoadersTests
{
    readonly TestGame _game = TestGame.Start();
    readonly CharacterInfo _mei;
    readonly Dictionary<string, int> _heldAtStart;

    public ContentLoadersTests()
    {
        _mei = Character("mei");
        _game.Wait(30);
        _heldAtStart = Game.BundlesManager.CountHolders();
    }

    [TearDown]
    public void Nothing_stays_held()
    {
        using (_game)
        {
            _game.Wait(21);
            Assert.That(Game.BundlesManager.CountHolders(), Is.EquivalentTo(_heldAtStart));
        }
    }

    [TestCase(1, "1")]
    [TestCase(3, "2 3")]
    public void A_chat_gets_all_manifests_but_only_two_stories(int chapter, string stories)
    {
        var content = _game.Await(Game.ChatContentLoader.LoadContent(_mei, chapter))!;

        Assert.That(content.Manifest.chapterNumber, Is.EqualTo(chapter));
        Assert.That(Under("stories/mei/chapters/en/"), Is.EqualTo(stories.Split(' ')));
        Assert.That(Under("stories/mei/manifests/"), Is.SupersetOf(["1", "2", "3", "cutscenes/styles/velvet/mei_third_bench"]));
        Assert.That(_mei.IsLoaded && _mei.FreePhotos.Contains("photo_1") && _mei.AudioMessagesForCurrentLanguage.Count > 0);

        Game.BundlesManager.UnloadBundles(content.Bundles);
        _mei.Unload(ChatContentLoader.CharacterUsageReference);

        IEnumerable<string> Under(string folder) =>
            content.Bundles.Where(bundle => bundle.Name.StartsWith(folder)).Select(bundle => bundle.Name[folder.Length..]);
    }

    [TestCase("characters/chloe/descriptions/en_character_info")]
    [TestCase("stories/mei/manifests/2")]
    [TestCase("stories/mei/audio_messages/audio_messages_manifest")]
    [TestCase("stories/mei/manifests/cutscenes/styles/velvet/mei_third_bench")]
    [TestCase("characters/mei/styles/velvet/photos/photo_manifest")]
    public void A_chat_with_a_missing_piece_ends_in_the_error_popup(string missing)
    {
        _game.Server.Withdraw(missing);
        _game.ExpectError("No content available");
        var character = Character(missing.Split('/')[1]);
        var load = Game.ChatContentLoader.LoadContent(character, 1);
        Assert.That(Game.UIBlocker.IsBlockerActive);
        _game.Click("yes");
        Assert.That(_game.Await(load), Is.Null);
    }

    [Test]
    public void The_blocker_stays_until_the_last_of_two_loads_has_ended()
    {
        _game.Server.Delays("mei/chapters/en/3", TimeSpan.FromSeconds(5));
        foreach (var load in new[] { Game.ChatContentLoader.LoadContent(_mei, 1), Game.ChatContentLoader.LoadContent(_mei, 3) })
        {
            Assert.That(Game.UIBlocker.IsBlockerActive);
            Game.BundlesManager.UnloadBundles(_game.Await(load)!.Bundles);
        }
        Assert.That(Game.UIBlocker.IsBlockerActive, Is.False);
        _mei.Unload(ChatContentLoader.CharacterUsageReference);
    }

    [Test]
    public void A_cancelled_chat_load_ends_without_a_popup()
    {
        using var cancellation = new CancellationTokenSource();
        Game.BundlesManager.OnRequestChanged += (_, _, ids) =>
        {
            if (ids.Contains("stories/mei/chapters/en/1"))
                cancellation.Cancel();
        };
        Assert.That(_game.Await(Game.ChatContentLoader.LoadContent(_mei, 1, cancellation.Token)), Is.Null);
    }

    [Test]
    public void A_story_that_arrives_after_its_chat_has_closed_is_given_back()
    {
        var loader = new ChatResourceLoader(Game.BundlesManager, _mei, []);
        var load = loader.LoadStoryAssetAsync(1);
        loader.Dispose();
        Assert.That(() => _game.Await(load), Throws.InstanceOf<OperationCanceledException>());
    }

    [Test]
    public void A_cutscene_comes_with_all_its_pictures()
    {
        var manifest = _game.Await(CutsceneContentLoader.LoadManifest(_mei, "mei_third_bench"))!;
        var content = _game.Await(CutsceneContentLoader.LoadCutsceneContent(_mei, "mei_third_bench"))!;
        Assert.That(content.Pictures.Keys, Is.EquivalentTo(manifest.backgroundIds.Concat(manifest.characterEmotions)));
    }

    [Test]
    public void Screens_share_a_photo_loader_which_retries_failed_photos_with_the_next_request()
    {
        var cache = Game.PhotoAsyncLoaderCache;
        var (loader, same) = (cache.Get(_mei), cache.Get(_mei));
        var states = new Dictionary<string, LoadingState>();
        same.OnAssetLoadingStateChanged += (id, state, _) => states[id] = state;

        _game.ExpectError("[BundlesLoader]");
        _game.Server.Fails("photo_1", "BUSY", times: 3);
        loader.Request("photo_1");
        _game.Wait(3);
        Assert.That(states["photo_1"], Is.EqualTo(LoadingState.Error));

        cache.Return(same);
        loader.Request("photo_3");
        _game.Wait(1);
        Assert.That(states.Values, Is.EqualTo([LoadingState.Ready, LoadingState.Ready]));

        loader.Request("cactus");
        cache.Return(loader);
        _game.Wait(1);
        Assert.That(states["cactus"], Is.EqualTo(LoadingState.Loading), "A load that ends after the last user left is dropped");
    }
}
