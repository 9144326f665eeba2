namespace Velvetine;

/// <summary>Keeps the search bar folded away above the chats until the list is pulled, or wheeled, down past its top.</summary>
public sealed class ChatSearchFolder(ChatsSearch search, Node tabs, ScrollView list) : Component
{
    const float ListTop = 126, SearchHeight = 154;
    const float UnfoldThreshold = 0.6f, FoldThreshold = 25;
    const float UnfoldSeconds = 0.3f, FoldSeconds = 0.2f;

    float _room;
    float _offsetAtDragStart;
    bool _wasUnfoldedAtDragStart;
    Tween? _moving;

    public bool IsUnfolded { get; private set; }

    public Node List => list;

    float Revealed => Math.Min(SearchHeight, _room + Math.Max(0, -list.Offset));

    bool IsMoving => _moving is { IsActive: true };

    /// <summary>The rows are drawn down first; only then the list makes room, which nobody sees.</summary>
    public Tween Unfold(float seconds = UnfoldSeconds)
    {
        _moving?.Kill();
        list.CanScroll = false;
        return _moving = Tween.Value(list.Offset, _room - SearchHeight, seconds, offset => list.Offset = offset)
            .BoundTo(this)
            .OnComplete(() =>
            {
                list.Offset = 0;
                list.CanScroll = true;
                IsUnfolded = true;
                MakeRoom(SearchHeight);
            });
    }

    /// <summary>Under a finger the rows stay where they are; otherwise they follow the bar. A search keeps it in sight.</summary>
    public Tween? Fold()
    {
        if (search.Query != "")
            return null;

        _moving?.Kill();
        search.Unfocus();
        return _moving = Tween.Value(_room, 0, FoldSeconds, room =>
            {
                if (list.IsDragging && Pointer.IsDown)
                    list.Offset -= _room - room;
                MakeRoom(room);
            })
            .BoundTo(this)
            .OnComplete(() => IsUnfolded = false);
    }

    protected override void OnCreate()
    {
        search.DockTop(sides: Look.Margin);
        list.OnBeginDragEvent += BeginDrag;
        list.OnDragEvent += Drag;
        list.OnEndDragEvent += EndDrag;
        list.Scrolled += ShowBar;
        MakeRoom(0);
    }

    void BeginDrag(PointerEvent pointer)
    {
        _offsetAtDragStart = list.Offset;
        _wasUnfoldedAtDragStart = IsUnfolded;
        if (!pointer.IsWheel || IsMoving)
            return;

        // A wheel stops at the list's ends and can't move a short list at all, so its direction decides.
        var isTowardsTop = pointer.Delta.Y < 0;
        if (isTowardsTop && !IsUnfolded && list.Offset < 1)
            Unfold();
        else if (!isTowardsTop && IsUnfolded)
            Fold();
    }

    void Drag(PointerEvent pointer)
    {
        if (IsUnfolded && !IsMoving && list.Offset >= _offsetAtDragStart + FoldThreshold)
            Fold();
    }

    void EndDrag(PointerEvent pointer)
    {
        if (!_wasUnfoldedAtDragStart && !IsUnfolded && !IsMoving && Revealed / SearchHeight >= UnfoldThreshold)
            Unfold();
    }

    void MakeRoom(float room)
    {
        _room = room;
        list.Fill(new Insets(Top: ListTop + room));
        ShowBar();
    }

    void ShowBar()
    {
        tabs.DockTop(Revealed, Look.Margin);
        search.Alpha = Revealed / SearchHeight;
        search.BlocksTouches = Revealed > 0;
    }
}
