namespace Velvetine.Engine;

/// <summary>Shows one panel at a time: it follows swipes, snaps to whole panels and can turn its pages by itself.</summary>
public class Carousel : ScrollView
{
    /// <summary>The release speed that turns a page, in content widths a second.</summary>
    const float GestureThreshold = 0.25f;
    const float SnapSeconds = 0.1f;

    readonly Func<Toggle>? _createToggle;
    readonly ToggleGroup _group = new();
    Routine? _autoSwipe;
    bool _swipesByItself, _isSwiped;
    float _snapVelocity;
    int _dragStartPanelId;

    /// <summary>With a way to make a toggle, <see cref="Pagination"/> holds one for each panel.</summary>
    public Carousel(Func<Toggle>? createToggle = null) : base(new Row { Spacing = 50, Stretches = true }, Axis.Horizontal) =>
        (_createToggle, HasInertia) = (createToggle, false);

    public event Action<int>? OnItemSelected;

    /// <summary>The row of page toggles, for the screen to put where it likes.</summary>
    public Row Pagination { get; } = new() { Spacing = 16, Alignment = Align.Center };

    public IReadOnlyList<Node> Panels => Content.Children;

    public int TargetPanelId { get; private set; }

    public float PanelsOffset { get => ((Row)Content).Spacing; set => ((Row)Content).Spacing = value; }

    /// <summary>Without one, a panel is as wide as the view.</summary>
    public float? FixedWidth { get; init; }

    public bool MaxOnePanelAtATime { get; init; } = true;

    public float AutoSwipeSeconds { get; set; } = 5;

    /// <summary>Also while it snaps to the page that the player has swiped to, but not while it turns one by itself.</summary>
    internal override float ScrollSpeed => Math.Max(_isSwiped ? Math.Abs(_snapVelocity) : 0, base.ScrollSpeed);

    int LastPanelId => Math.Max(0, Panels.Count - 1);

    int CentralPanelId => Math.Clamp((int)MathF.Round(NormalizedPosition * LastPanelId), 0, LastPanelId);

    float TargetOffset => LastPanelId > 0 ? HiddenLength * TargetPanelId / LastPanelId : 0;

    public T AddPanel<T>(T panel) where T : Node => InsertPanel(panel, Panels.Count);

    /// <summary>An index that is out of range puts the panel first.</summary>
    public T InsertPanel<T>(T panel, int index) where T : Node
    {
        Content.Insert(index > Panels.Count ? 0 : index, panel).IsActive = true;
        if (_createToggle?.Invoke() is { } toggle)
        {
            Pagination.Add(toggle).Group = _group;
            toggle.Clicked += () => MoveToPanel(toggle.SiblingIndex);
        }
        FollowPanels();
        return panel;
    }

    /// <summary>The panel leaves the scene, and may be added again.</summary>
    public void RemovePanel(Node panel)
    {
        if (panel.Parent != Content)
        {
            Log.Error("You're trying to remove a panel that hasn't been added");
            return;
        }
        panel.RemoveFromParent();
        Pagination.Children.LastOrDefault()?.Destroy();
        FollowPanels();
    }

    public void MoveToPanel(int id, bool instant = false)
    {
        if (Panels.Count == 0)
            return;

        TargetPanelId = Math.Clamp(id, 0, LastPanelId);
        if (Pagination.Children.ElementAtOrDefault(TargetPanelId) is Toggle toggle)
        {
            toggle.IsOn = true;
            (Pagination.Parent as ScrollView)?.ScrollToCenter(toggle, 2 * SnapSeconds, Ease.Linear);
        }
        if (instant && !IsDragging)
            Offset = TargetOffset;
        Stage.RequestFrame();
        OnItemSelected?.Invoke(TargetPanelId);
    }

    public void ShowNextPanel() => MoveToPanel(TargetPanelId == LastPanelId ? 0 : TargetPanelId + 1);

    public void ShowPreviousPanel() => MoveToPanel(TargetPanelId == 0 ? LastPanelId : TargetPanelId - 1);

    /// <summary>Turns a page at intervals while there are several, the carousel is shown and nobody drags it.</summary>
    public void StartAutoSwipe()
    {
        _swipesByItself = true;
        if (_autoSwipe is not { IsDone: false })
            RestartAutoSwipe();
    }

    public void StopAutoSwipe()
    {
        _swipesByItself = false;
        _autoSwipe?.Stop();
    }

    public override void OnBeginDrag(PointerEvent pointer)
    {
        _dragStartPanelId = CentralPanelId;
        _autoSwipe?.Stop();
        base.OnBeginDrag(pointer);
    }

    public override void OnEndDrag(PointerEvent pointer)
    {
        base.OnEndDrag(pointer);
        (_isSwiped, _snapVelocity) = (true, -Velocity);
        var id = CentralPanelId;
        if (pointer.IsWheel)
            id = _dragStartPanelId - Math.Sign(pointer.Travel.X);
        else if (Math.Abs(Velocity) >= GestureThreshold * Content.Width)
            id -= Math.Sign(Velocity);

        StopCoasting();
        MoveToPanel(MaxOnePanelAtATime ? Math.Clamp(id, _dragStartPanelId - 1, _dragStartPanelId + 1) : id);
        RestartAutoSwipe();
    }

    protected override void OnEnable() => RestartAutoSwipe();

    protected override void OnStart() => OnRectChanged();

    protected override void OnRectChanged()
    {
        SizePanels();
        if (!IsDragging)
            Offset = TargetOffset;
    }

    protected override void OnUpdate()
    {
        if (IsDragging)
            return;
        if (Offset == TargetOffset)
        {
            _snapVelocity = 0; // code or the player may have put it there in full motion
            return;
        }

        var next = Easing.SmoothDamp(Offset, TargetOffset, ref _snapVelocity, SnapSeconds, Time.Delta);
        if (Math.Abs(next - TargetOffset) < 0.5f)
            (next, _snapVelocity) = (TargetOffset, 0);
        else
            Stage.RequestFrame();
        Offset = next;
    }

    void FollowPanels()
    {
        SizePanels();
        CanScroll = Pagination.IsActive = Panels.Count != 1;
        MoveToPanel(TargetPanelId);
    }

    void SizePanels()
    {
        foreach (var panel in Panels)
            panel.PreferredWidth = FixedWidth ?? Width;
    }

    void RestartAutoSwipe()
    {
        _autoSwipe?.Stop();
        if (_swipesByItself && !IsDragging)
            _autoSwipe = StartRoutine(TurnPages());
    }

    IEnumerator TurnPages()
    {
        while (true)
        {
            yield return Seconds(AutoSwipeSeconds);
            if (Panels.Count < 2 || Contains(Pointer.Position))
                continue; // a hand that is there may be about to press

            _isSwiped = false;
            SettleIn();
            ShowNextPanel();
        }
    }
}
