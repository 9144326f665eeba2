namespace Velvetine;

/// <summary>Keeps views for one window of consecutive elements of a long list.</summary>
public sealed class DataViewProxy<T, TView> where TView : class
{
    readonly DataViewProvider<T> _data;
    readonly CreateView _create;
    readonly Action<TView> _release;
    readonly List<TView> _views = [];
    readonly List<TView> _leftBehind = [];

    public DataViewProxy(DataViewProvider<T> data, CreateView create, Action<TView> release)
    {
        _data = data;
        _create = create;
        _release = release;
        data.OnAddFirst += count => FirstIndex += count;
        data.OnAddLast += TryAddLast;
        data.OnRemove += TryRemove;
        data.OnClear += () => Load(0, -1);
    }

    /// <param name="addLast">Whether the view goes after those already shown, or before them.</param>
    public delegate TView CreateView(T element, bool addLast);

    public int FirstIndex { get; private set; }
    public int LastIndex => FirstIndex + _views.Count - 1;
    public IReadOnlyList<TView> Views => _views;

    /// <summary>Null outside the window.</summary>
    public TView? GetElement(int index) => _views.ElementAtOrDefault(index - FirstIndex);

    public void Load(int first, int last)
    {
        ReleaseAfterFastScroll();
        Trim(first: LastIndex + 1, LastIndex, _release);
        FirstIndex = first;
        Extend(first, last);
    }

    /// <summary>The new window must overlap the old one.</summary>
    public void Slide(int first, int last)
    {
        Trim(first, last, _release);
        Extend(first, last);
    }

    /// <summary>Builds a window right beside the old views, which stay for the ride, however far away it is.</summary>
    public void PrepareForFastScroll(int first, int last)
    {
        var (isAbove, isBelow) = (last < FirstIndex, first > LastIndex);
        Trim(first, last, _leftBehind.Add);
        if (isAbove || isBelow)
            FirstIndex = isAbove ? last + 1 : first;
        Extend(first, last);
    }

    public void ReleaseAfterFastScroll()
    {
        _leftBehind.ForEach(_release);
        _leftBehind.Clear();
    }

    void Trim(int first, int last, Action<TView> drop)
    {
        for (; _views.Count > 0 && FirstIndex < first; FirstIndex++)
            drop(Take(0));
        while (_views.Count > 0 && LastIndex > last)
            drop(Take(_views.Count - 1));
    }

    void Extend(int first, int last)
    {
        while (FirstIndex > first)
            _views.Insert(0, _create(_data[--FirstIndex], addLast: false));
        while (LastIndex < last)
            _views.Add(_create(_data[LastIndex + 1], addLast: true));
    }

    // A window away from the end doesn't grow.
    void TryAddLast()
    {
        if (LastIndex == _data.Count - 2)
            Extend(FirstIndex, LastIndex + 1);
    }

    void TryRemove(int index)
    {
        if (index < FirstIndex)
            FirstIndex--;
        else if (index <= LastIndex)
            _release(Take(index - FirstIndex));
    }

    TView Take(int place)
    {
        var view = _views[place];
        _views.RemoveAt(place);
        return view;
    }
}
