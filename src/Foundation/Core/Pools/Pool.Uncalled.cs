namespace Velvetine;

/// <summary>What can be done to a pool without knowing its items.</summary>
public interface IPool
{
    void ReleaseAll();
    void DestroyAll();
}

// Not called by the game itself, but part of what this class promises.
public sealed partial class Pool<T> : IPool
{
    public void ReleaseAll() => _items.ForEach(Release);

    public void DestroyAll()
    {
        foreach (var item in _items)
        {
            (item as IPoolable)?.OnRelease();
            item.Destroy();
        }
        _items.Clear();
    }
}
