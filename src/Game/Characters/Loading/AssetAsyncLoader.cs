namespace Velvetine;

/// <summary>Loads one character's assets of one kind on request and tells its listeners how each of them stands.</summary>
public abstract class AssetAsyncLoader<T> : IDisposable where T : class
{
    readonly Dictionary<string, Item> _items = [];
    bool _disposed;

    public event Action<string, LoadingState, T?>? OnAssetLoadingStateChanged;

    /// <summary>Answers through the event: at once with what is known, and again when a load ends.</summary>
    public void Request(string assetId)
    {
        if (_disposed)
            return;
        if (Game.Connection.IsInternetAvailable())
            RetryFailedItems(except: assetId);

        if (!_items.TryGetValue(assetId, out var item))
            _items[assetId] = item = new Item(assetId);
        if (item.State == LoadingState.None || (item.State == LoadingState.Error && Game.Connection.IsInternetAvailable()))
            Fetch(item).Forget();
        else
            OnAssetLoadingStateChanged.RaiseGuarded(assetId, item.State, item.Asset);
    }

    public void Dispose()
    {
        _disposed = true;
        foreach (var item in _items.Values)
            item.Loader.Release();
    }

    protected abstract Task<T?> Load(string assetId, ContentLoader loader);

    void RetryFailedItems(string except)
    {
        foreach (var item in _items.Values.ToList())
        {
            if (item.State == LoadingState.Error && item.Id != except)
                Fetch(item).Forget();
        }
    }

    async Task Fetch(Item item)
    {
        UpdateState(item, LoadingState.Loading, null);
        var asset = _disposed ? null : await Load(item.Id, item.Loader);
        if (!_disposed)
            UpdateState(item, asset is null ? LoadingState.Error : LoadingState.Ready, asset);
    }

    void UpdateState(Item item, LoadingState state, T? asset)
    {
        item.State = state;
        item.Asset = asset;
        OnAssetLoadingStateChanged.RaiseGuarded(item.Id, state, asset);
    }

    sealed class Item(string id)
    {
        public string Id => id;
        public ContentLoader Loader { get; } = new();
        public LoadingState State { get; set; }
        public T? Asset { get; set; }
    }
}
