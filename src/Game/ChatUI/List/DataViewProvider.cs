namespace Velvetine;

/// <summary>A list that announces its changes, so that a <see cref="DataViewProxy{T, TView}"/> can keep in step.</summary>
public sealed class DataViewProvider<T> : IReadOnlyList<T>
{
    readonly List<T> _data = [];

    /// <summary>Gives the number of elements that were put in front.</summary>
    public event Action<int>? OnAddFirst;
    public event Action? OnAddLast;
    public event Action<int>? OnRemove;
    public event Action? OnClear;

    public int Count => _data.Count;

    public T this[int index] => _data[index];

    public void AddFirst(params IReadOnlyList<T> elements)
    {
        _data.InsertRange(0, elements);
        OnAddFirst?.Invoke(elements.Count);
    }

    public void AddLast(T element)
    {
        _data.Add(element);
        OnAddLast?.Invoke();
    }

    public void RemoveAny(Predicate<T> matches)
    {
        for (var index = Count - 1; index >= 0; index--)
        {
            if (!matches(_data[index]))
                continue;
            _data.RemoveAt(index);
            OnRemove?.Invoke(index);
        }
    }

    public void Clear()
    {
        _data.Clear();
        OnClear?.Invoke();
    }

    public int FindLastIndex(Predicate<T> matches) => _data.FindLastIndex(matches);

    public IEnumerator<T> GetEnumerator() => _data.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
