namespace Velvetine.Engine;

/// <summary>
/// A list of any length that has views only for the cells in sight. It asks for nothing before its first frame or
/// <see cref="Reload"/>. A view comes from <see cref="Reuse"/>; a cell of size 0 has none and leaves no gap.
/// </summary>
public class RecyclingList : ScrollView
{
    readonly Dictionary<object, Stack<Node>> _spare = [];
    readonly Dictionary<Node, object> _kinds = [];
    readonly Func<int> _count;
    readonly Func<int, float> _sizeOf;
    readonly Func<int, Node?> _viewOf;
    readonly List<(int Index, Node? View)> _shown = [];
    (float Start, float Size)[] _cells = [];
    bool _isLoaded;

    public RecyclingList(Func<int> count, Func<int, float> sizeOf, Func<int, Node?> viewOf, Axis axis = Axis.Vertical)
        : base(new Strip(), axis) => (_count, _sizeOf, _viewOf, ((Strip)Content).List) = (count, sizeOf, viewOf, this);

    /// <summary>A view has left the screen and waits to be used again.</summary>
    public event Action<Node>? Released;

    /// <summary>Takes effect with the next reload, like <see cref="Padding"/>.</summary>
    public float Spacing { get; set; }

    public Insets Padding { get; set; }

    /// <summary>As of the last reload.</summary>
    public int Count { get; private set; }

    public IEnumerable<Node> Views => _shown.Select(cell => cell.View).OfType<Node>();

    /// <summary>A spare view of that class and kind, or else a new one.</summary>
    public T Reuse<T>(Func<T> create, object? kind = null) where T : Node
    {
        var key = kind is null ? typeof(T) : (object)(typeof(T), kind);
        while (_spare.GetValueOrDefault(key)?.TryPop(out var spare) == true)
        {
            if (spare.Exists())
                return (T)spare;
        }

        var view = create();
        _kinds[view] = key;
        return view;
    }

    /// <summary>Null while that cell is out of sight.</summary>
    public Node? ViewAt(int index) => _shown.Find(cell => cell.Index == index).View;

    /// <summary>Asks for the count, the sizes and the views anew, and stays where it is.</summary>
    /// <param name="isInOrder">Each cell stands for what it stood for, so that a press under way still means it.</param>
    public void Reload(bool isInOrder = false)
    {
        _isLoaded = true;
        if (!isInOrder)
            Pointer.DropClick(Content);
        ReleaseOutside(0, -1);
        MeasureCells();
        if (!IsDragging && Offset > HiddenLength)
            Offset = HiddenLength;
        ShowCellsInSight();
    }

    /// <summary>Brings a cell to the start of the view (0), its middle (0.5) or its end (1).</summary>
    public Tween ScrollToIndex(int index, float alignment = 0, float seconds = 0, Ease ease = Ease.OutQuad)
    {
        if (!_isLoaded)
            Reload();
        var (start, size) = Count > 0 ? _cells[Math.Clamp(index, 0, Count - 1)] : default;
        var glide = ScrollTo(start - PaddingBefore - alignment * (Along(Size - Padding.Total) - size), seconds, ease);
        ShowCellsInSight();
        return glide;
    }

    float PaddingBefore => IsVertical ? Padding.Top : Padding.Left;

    protected override void OnStart()
    {
        if (!_isLoaded)
            Reload();
    }

    protected override void OnEnable() => ShowCellsInSight();

    protected override void OnScrolled() => ShowCellsInSight();

    protected override void OnRectChanged()
    {
        base.OnRectChanged();
        ShowCellsInSight();
    }

    void MeasureCells()
    {
        Count = _count();
        if (_cells.Length < Count)
            _cells = new (float, float)[Count];

        var at = PaddingBefore;
        for (var i = 0; i < Count; i++)
        {
            var size = _sizeOf(i);
            _cells[i] = (at, size);
            at += size > 0 ? size + Spacing : 0;
        }

        var length = Math.Max(0, at - PaddingBefore - Spacing) + Along(Padding.Total);
        Content.Sized(IsVertical ? null : length, IsVertical ? length : null).InvalidateLayout();
    }

    /// <summary>The last cell that starts at or before an offset.</summary>
    int IndexAt(float offset)
    {
        var (low, high) = (0, Count - 1);
        while (low < high)
        {
            var middle = (low + high + 1) / 2;
            (low, high) = _cells[middle].Start <= offset ? (middle, high) : (low, middle - 1);
        }
        return low;
    }

    void ShowCellsInSight()
    {
        if (Count == 0 || !IsActiveInHierarchy)
            return;

        var (first, last) = (IndexAt(Offset), IndexAt(Offset + Along(Size)));
        ReleaseOutside(first, last);
        for (var index = first; index <= last; index++)
        {
            if (index - first >= _shown.Count || _shown[index - first].Index != index)
                Show(index, index - first);
        }
    }

    void Show(int index, int place)
    {
        var view = _cells[index].Size > 0 ? _viewOf(index) : null;
        _shown.Insert(place, (index, view));
        if (view is null)
            return;

        // Children stay in the order of their cells, which is the order of drawing and of reading.
        var next = _shown.Skip(place + 1).Select(cell => cell.View).OfType<Node>().FirstOrDefault();
        view.RemoveFromParent();
        Content.Insert(next?.SiblingIndex ?? int.MaxValue, view).IsActive = true;
    }

    void ReleaseOutside(int first, int last)
    {
        for (var i = _shown.Count - 1; i >= 0; i--)
        {
            var (index, view) = _shown[i];
            if (index >= first && index <= last)
                continue;
            _shown.RemoveAt(i);
            if (view != null)
                Release(view);
        }
    }

    /// <summary>A view that didn't come from <see cref="Reuse"/>, such as a header, is only switched off.</summary>
    void Release(Node view)
    {
        view.IsActive = false;
        Released?.Invoke(view);
        if (_kinds.TryGetValue(view, out var kind))
            (_spare.GetValueOrDefault(kind) ?? (_spare[kind] = [])).Push(view);
    }

    sealed class Strip : Node
    {
        public RecyclingList? List { get; set; }

        protected override Vector2 MeasureContent(float maxWidth) => Vector2.Zero;

        protected override bool Places(Node child) => !child.IgnoresLayout;

        protected override void Arrange()
        {
            if (List is not { } list)
                return;

            var inner = Size - list.Padding.Total;
            foreach (var (index, view) in list._shown)
            {
                var (start, size) = list._cells[index];
                if (view?.Parent != this)
                    continue;
                if (list.IsVertical)
                    Place(view, new(list.Padding.Left, start), new(inner.X, size));
                else
                    Place(view, new(start, list.Padding.Top), new(size, inner.Y));
            }
        }
    }
}
