namespace Velvetine;

/// <summary>Shares one asset loader per character among all its users, for as long as it has any.</summary>
public sealed class AssetAsyncLoaderCache<T>(Func<CharacterInfo, AssetAsyncLoader<T>> createLoader) : IDisposable
    where T : class
{
    readonly Dictionary<string, (AssetAsyncLoader<T> Loader, int Users)> _items = [];

    public AssetAsyncLoader<T> Get(CharacterInfo character)
    {
        var (loader, users) = _items.TryGetValue(character.Id, out var item) ? item : (createLoader(character), 0);
        _items[character.Id] = (loader, users + 1);
        return loader;
    }

    public void Return(AssetAsyncLoader<T>? loader)
    {
        var (id, item) = _items.FirstOrDefault(entry => entry.Value.Loader == loader);
        if (id is null)
            return;

        _items[id] = item with { Users = item.Users - 1 };
        if (item.Users == 1)
        {
            _items.Remove(id);
            item.Loader.Dispose();
        }
    }

    public void Dispose()
    {
        foreach (var item in _items.Values)
            item.Loader.Dispose();
        _items.Clear();
    }
}
