namespace Velvetine;

/// <summary>The arrow back to the newest message. It shows while the player scrolls towards it from far away.</summary>
public sealed class ScrollToEndController : Node
{
    const int MessagesFromHeadToShowScrollButton = 10;

    readonly ChatScrollController _list;
    readonly PlateButton _toEnd;
    int _rowsBelow;

    public ScrollToEndController(ChatScrollController list)
    {
        _list = list;
        Children = [_toEnd = Ui.IconButton(Icons.CaretDown, list.JumpToEnd).Hidden()];
        _toEnd.Tone = Tone.Seat2;
        list.OnScrollPositionChanged += FollowPosition;
        list.OnScrollStateChanged += state => Interactable = state != ChatScrollState.ScrollToIndex;
    }

    // Counted from the end, because an earlier chapter shifts all indices.
    void FollowPosition()
    {
        var rowsBelow = _list.LastViewDataIndex - _list.VisibleRows?.Last ?? 0;
        if (rowsBelow != _rowsBelow)
            _toEnd.IsActive = rowsBelow >= MessagesFromHeadToShowScrollButton && rowsBelow < _rowsBelow;
        _rowsBelow = rowsBelow;
    }
}
