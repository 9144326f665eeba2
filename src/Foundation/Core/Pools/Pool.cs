namespace Velvetine;

/// <summary>A node that is used again and again. It resets itself whenever its pool takes it back.</summary>
public interface IPoolable
{
    void OnRelease();
}

/// <summary>Nodes of one kind for reuse. Free ones are switched off and wait under the heap, with which they go.</summary>
public sealed partial class Pool<T>(Func<T> create, Node heap) where T : Node
{
    readonly List<T> _items = [];

    public T GetItem(Node parent)
    {
        _items.RemoveAll(item => item.IsDestroyed);
        if (_items.Find(item => item.Parent == heap && !item.IsActive) is not { } free)
            _items.Add(free = create());
        parent.Add(free).IsActive = true;
        return free;
    }

    public void Release(T item)
    {
        (item as IPoolable)?.OnRelease();
        item.IsActive = false;
        heap.Add(item);
    }
}
