namespace Velvetine;

/// <summary>Loads one asset at a time and holds its bundle until the next asset has arrived or it is released.</summary>
public sealed class ContentLoader
{
    const string LogChannel = nameof(ContentLoader);

    LoadedBundle? _bundle;
    int _releases;

    public event Action<LoadingState>? OnStateChanged;

    public LoadingState State
    {
        get;
        private set
        {
            if (field == value)
                return;
            field = value;
            OnStateChanged.RaiseGuarded(value);
        }
    }

    /// <summary>Null when the asset can't be had, or when the loader was released meanwhile.</summary>
    public async Task<T?> LoadAssetAsync<T>(string bundleId, string contentName, bool isHandleErrorWithPopup = false)
        where T : class
    {
        if (State == LoadingState.Loading)
        {
            Tessel.LogError("Loading must be awaited before new request!!!", LogChannel);
            return null;
        }

        var releases = _releases;
        State = LoadingState.Loading;
        var bundle = await LoadBundle(bundleId, () => isHandleErrorWithPopup && releases == _releases);
        var asset = bundle is not null && releases == _releases ? await ReadAsset<T>(bundle, contentName) : null;
        if (releases != _releases)
        {
            Game.BundlesManager.UnloadBundle(bundle);
            return null;
        }

        if (bundle is not null)
            Keep(bundle);
        State = bundle is null ? LoadingState.Error : LoadingState.Ready;
        return asset;
    }

    /// <summary>Abandons a running load, drops the listeners and gives the bundle back. The loader can be used again.</summary>
    public void Release()
    {
        _releases++;
        State = LoadingState.None;
        OnStateChanged = null;
        Keep(null);
    }

    void Keep(LoadedBundle? bundle)
    {
        Game.BundlesManager.UnloadBundle(_bundle);
        _bundle = bundle;
    }

    static async Task<LoadedBundle?> LoadBundle(string bundleId, Func<bool> shouldShowError)
    {
        try
        {
            return await Game.BundlesManager.LoadAndReturnBundleOrNull(bundleId);
        }
        catch (Exception e)
        {
            if (shouldShowError())
                await ContentLoaderErrorHandler.HandleExceptionPopup(e);
            return null;
        }
    }

    static async Task<T?> ReadAsset<T>(LoadedBundle bundle, string name) where T : class
    {
        try
        {
            return await bundle.LoadAssetAsync<T>(name);
        }
        catch (Exception e)
        {
            Tessel.LogError($"Error while load asset from bundle: {bundle.Name} message: {e.Message}", LogChannel);
            return null;
        }
    }
}

public enum LoadingState
{
    None,
    Loading,
    Ready,
    Error,
}
