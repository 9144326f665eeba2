namespace Velvetine;

/// <summary>Gathers everything that a chat needs before its screen opens, while the blocker covers the game.</summary>
public sealed class ChatContentLoader
{
    /// <summary>The usage link that keeps the character's pictures after a successful load; the chat screen drops it.</summary>
    public const string CharacterUsageReference = "ChatContentLoader.CharacterUsageRef";

    public Task<ChatContent?> LoadLastChapterContent(CharacterInfo character, CancellationToken cancellation = default)
    {
        var played = Game.ChatHistories.For(character).GetPlayedChaptersCount();
        return LoadContent(character, Math.Max(1, Math.Min(played, character.ChaptersAmount)), cancellation);
    }

    /// <summary>Null when cancelled, or after the player has closed the error popup; nothing stays held then.</summary>
    public async Task<ChatContent?> LoadContent(CharacterInfo character, int chapter, CancellationToken cancellation = default)
    {
        var load = new object();
        var held = new List<LoadedBundle>();
        Exception? error = null;
        Game.UIBlocker.Block(load);
        try
        {
            if (await Gather(character, chapter, load, held, cancellation) is { } manifest)
            {
                await character.LoadIcons(CharacterUsageReference);
                return new ChatContent(manifest, held);
            }
        }
        catch (Exception e)
        {
            error = e;
        }
        finally
        {
            Game.UIBlocker.Unblock(load);
            character.Unload(load);
        }

        Game.BundlesManager.UnloadBundles(held);
        if (!cancellation.IsCancellationRequested)
            await ContentLoaderErrorHandler.HandleExceptionPopup(error);
        return null;
    }

    public static Task<StoryChapterManifest?> LoadChapterManifest(CharacterInfo character, int chapter) =>
        Game.BundlesManager.LoadManifest<StoryChapterManifest>(
            BundlePathConstructor.GetStoryManifestPath(character.GroupId, chapter));

    static async Task<StoryChapterManifest?> Gather(
        CharacterInfo character, int chapter, object usageLink, List<LoadedBundle> held, CancellationToken cancellation)
    {
        var isCharacterLoaded = await character.Load(usageLink);
        if (!isCharacterLoaded)
            Game.CrashReporting.Log("Error Load CharacterInfo");

        var manifest = isCharacterLoaded ? await LoadStoryBundles(character, chapter, held, cancellation) : null;

        // Asked for in any case: its exception says why a character did not load, and so chooses the popup.
        var hasPhotos = await character.ProcessPhotoData(isThrowException: true);
        var isComplete = manifest is not null && hasPhotos
            && await CutsceneContentLoader.LoadCutsceneDataIfExists(character, cancellation) is not null;
        cancellation.ThrowIfCancellationRequested();
        return isComplete ? manifest : null;
    }

    static async Task<StoryChapterManifest?> LoadStoryBundles(
        CharacterInfo character, int chapter, List<LoadedBundle> held, CancellationToken cancellation)
    {
        var group = character.GroupId;
        var chapters = Enumerable.Range(1, character.ChaptersAmount).ToList();

        var manifestBundles = await Hold(chapters.Select(n => BundlePathConstructor.GetStoryManifestPath(group, n)));
        var manifests = manifestBundles.Select(bundle => bundle.ReadText<StoryChapterManifest>())
            .OfType<StoryChapterManifest>().ToList();
        if (manifests.Count < chapters.Count || !chapters.Contains(chapter))
            return null;

        var hasAudio = manifests.Any(manifest => manifest.audioMessages.Length > 0);
        if (hasAudio && !await character.ProcessAudioMessagesData(isThrowException: true))
            return null;

        var stories = chapters.Where(n => n == chapter || n == chapter - 1)
            .Select(n => BundlePathConstructor.GetLocalizedStoryChapterPath(group, n));
        var cutscenes = manifests.SelectMany(manifest => manifest.cutscenes)
            .Select(id => BundlePathConstructor.GetCutsceneManifestPath(group, id));
        await Hold(stories.Union(cutscenes));
        return manifests[chapter - 1];

        async Task<List<LoadedBundle>> Hold(IEnumerable<string> bundleIds)
        {
            cancellation.ThrowIfCancellationRequested();
            var bundles = await Game.BundlesManager.Load([.. bundleIds]);
            held.AddRange(bundles);
            return bundles;
        }
    }
}

/// <summary>The manifest of the chapter to show, and bundles that the receiver must each give back once.</summary>
public sealed record ChatContent(StoryChapterManifest Manifest, List<LoadedBundle> Bundles);
