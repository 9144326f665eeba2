namespace Velvetine;

/// <summary>Where an open chat gets its chapters from.</summary>
public interface IChatResourceLoader
{
    /// <summary>The compiled story of a chapter, in the current language.</summary>
    Task<string> LoadStoryAssetAsync(int chapterNumber);

    /// <summary>Null, after logging why, when its bundle isn't there.</summary>
    StoryChapterManifest? GetChapterManifest(int chapterNumber);

    /// <inheritdoc cref="GetChapterManifest"/>
    CutsceneManifest? GetCutsceneManifest(string cutsceneId);
}

/// <summary>Reads a chat's content from the bundles that it is handed or loads later, and gives them back in the end.</summary>
public sealed class ChatResourceLoader(BundlesManager manager, CharacterInfo character, IEnumerable<LoadedBundle> bundles)
    : IChatResourceLoader, IDisposable
{
    const string LogChannel = nameof(ChatResourceLoader);

    readonly List<LoadedBundle> _bundles = [.. bundles];
    bool _isDisposed;

    public async Task<string> LoadStoryAssetAsync(int chapterNumber)
    {
        var name = BundlePathConstructor.GetLocalizedStoryChapterPath(character.GroupId, chapterNumber);
        var asset = BundlePathConstructor.GetLocalizedStoryChapterName(character.GroupId, chapterNumber);
        return (Find(name) ?? await LoadBundle(name)).ReadText(asset);
    }

    public StoryChapterManifest? GetChapterManifest(int chapterNumber) =>
        ReadManifest<StoryChapterManifest>(BundlePathConstructor.GetStoryManifestPath(character.GroupId, chapterNumber));

    public CutsceneManifest? GetCutsceneManifest(string cutsceneId) =>
        ReadManifest<CutsceneManifest>(BundlePathConstructor.GetCutsceneManifestPath(character.GroupId, cutsceneId));

    public void Dispose()
    {
        _isDisposed = true;
        manager.UnloadBundles(_bundles);
        _bundles.Clear();
    }

    // The manager joins loads of the same bundle, and counts each as a holder.
    async Task<LoadedBundle> LoadBundle(string name)
    {
        var bundle = (await manager.Load([name])).Single();
        if (_isDisposed)
        {
            manager.UnloadBundle(bundle);
            throw new OperationCanceledException("Load story is cancelled due to ChatResourceLoader dispose");
        }
        _bundles.Add(bundle);
        return bundle;
    }

    T? ReadManifest<T>(string name) where T : class
    {
        if (Find(name) is { } bundle)
            return bundle.ReadText<T>();

        Tessel.LogError("Bundle is not loaded, bundleName = " + name, LogChannel);
        return null;
    }

    LoadedBundle? Find(string name) => _bundles.Find(bundle => bundle.Name == name);
}
