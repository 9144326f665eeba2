namespace Velvetine;

/// <summary>Pools by the type of their items and, where one type comes in several kinds, by a key.</summary>
public sealed class MultiTypePoolManager(Node heap) : IPool
{
    readonly Dictionary<(Type Item, object? Key), IPool> _pools = [];

    public void CreatePool<T>(Func<T> create, object? key = null) where T : Node =>
        _pools.Add((typeof(T), key), new Pool<T>(create, heap));

    public T GetItem<T>(Node parent, object? key = null) where T : Node => PoolOf<T>(key).GetItem(parent);

    public void Release<T>(T item, object? key = null) where T : Node => PoolOf<T>(key).Release(item);

    public void ReleaseAll()
    {
        foreach (var pool in _pools.Values)
            pool.ReleaseAll();
    }

    /// <summary>Forgets the pools as well.</summary>
    public void DestroyAll()
    {
        foreach (var pool in _pools.Values)
            pool.DestroyAll();
        _pools.Clear();
    }

    Pool<T> PoolOf<T>(object? key) where T : Node => (Pool<T>)_pools[(typeof(T), key)];
}
