namespace Velvetine.Engine;

/// <summary>A sideways list of pages that has no ends: it snaps to whole pages, and after the last comes the first.</summary>
/// <remarks>The pages are laid out several times over, and each move starts from the same place in the middle lap.</remarks>
public sealed class LoopingList : RecyclingList
{
    const int Laps = 5;
    const float SnapSeconds = 0.25f, FlingSpeed = 300;

    readonly Pages _pages;
    Routine? _autoSwipe;
    int _targetCell;

    public LoopingList(Func<int> count, Func<int, Node?> viewOf) : this(new Pages(count), viewOf) { }

    LoopingList(Pages pages, Func<int, Node?> viewOf)
        : base(() => pages.Cells, _ => pages.Width, cell => viewOf(cell % pages.Count), Axis.Horizontal) =>
        (_pages, HasInertia) = (pages, false);

    public event Action? OnSelectedIndexChanged;

    public int SelectedIndex { get; private set; }

    /// <summary>Turns a page at this interval while nobody drags; 0 never does.</summary>
    public float AutoSwipeSeconds { get; init; }

    float Step => _pages.Width + Spacing;

    int NearestCell => Step > 0 ? (int)MathF.Round(Offset / Step) : 0;

    /// <summary>Asks for the pages anew, and keeps the selected position as far as there still is one.</summary>
    public void UpdateItems()
    {
        _pages.Measure(Width);
        CanScroll = _pages.Count > 1;
        Reload();
        Content.ForceLayout();
        SelectItem(SelectedIndex, immediate: true);
    }

    /// <summary>Goes the shorter way round. An index past either end wraps.</summary>
    public void SelectItem(int index, bool immediate = false)
    {
        if (_pages.Count == 0)
            return;

        ReturnToMiddleLap();
        var ahead = _pages.Wrap(index - _targetCell);
        SnapTo(_targetCell + (ahead > _pages.Count / 2 ? ahead - _pages.Count : ahead), immediate ? 0 : SnapSeconds);
    }

    public override void OnBeginDrag(PointerEvent pointer)
    {
        _autoSwipe?.Stop();
        ReturnToMiddleLap();
        base.OnBeginDrag(pointer);
    }

    public override void OnEndDrag(PointerEvent pointer)
    {
        base.OnEndDrag(pointer);
        var isFlung = pointer.IsWheel || Math.Abs(Velocity) >= FlingSpeed;
        var direction = -Math.Sign(pointer.IsWheel ? pointer.Travel.X : Velocity);
        SnapTo(isFlung ? _targetCell + direction : NearestCell, SnapSeconds);
    }

    protected override void OnStart() => UpdateItems();

    protected override void OnEnable()
    {
        base.OnEnable();
        SelectItem(SelectedIndex, immediate: true);
    }

    protected override void OnRectChanged()
    {
        base.OnRectChanged();
        if (_pages.Count > 0 && Width != _pages.Width)
            UpdateItems();
    }

    void ReturnToMiddleLap()
    {
        var shift = _pages.MiddleLap + _pages.Wrap(_targetCell) - _targetCell;
        _targetCell += shift;
        Offset += shift * Step;
    }

    void SnapTo(int cell, float seconds)
    {
        _targetCell = cell;
        ScrollToIndex(cell, seconds: seconds);
        _autoSwipe?.Stop();
        if (AutoSwipeSeconds > 0 && CanScroll && IsActiveInHierarchy)
            _autoSwipe = After(AutoSwipeSeconds, TurnPage);
        if (_pages.Wrap(cell) == SelectedIndex)
            return;

        SelectedIndex = _pages.Wrap(cell);
        OnSelectedIndexChanged?.Invoke();
    }

    void TurnPage()
    {
        if (Contains(Pointer.Position))
        {
            SelectItem(SelectedIndex); // a hand that is there may be about to press
            return;
        }

        SettleIn();
        SelectItem(SelectedIndex + 1);
    }

    sealed class Pages(Func<int> count)
    {
        public int Count { get; private set; }
        public float Width { get; private set; }

        public int Cells => Count > 1 ? Count * Laps : Count;

        /// <summary>Its first cell.</summary>
        public int MiddleLap => Count > 1 ? Count * (Laps / 2) : 0;

        public void Measure(float width) => (Count, Width) = (count(), width);

        public int Wrap(int cell) => Count > 0 ? (cell % Count + Count) % Count : 0;
    }
}
