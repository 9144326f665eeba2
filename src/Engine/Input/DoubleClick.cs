namespace Velvetine.Engine;

/// <summary>
/// Takes a double click for one, also when its first half has brought up something new in that place. A slower press, or one more
/// after the second, comes from a quick hand that works its way through a pile.
/// </summary>
static class DoubleClick
{
    const double Seconds = 0.3;

    static double _pressedAt = double.NegativeInfinity;
    static Vector2 _place;
    static IClickHandler? _clicked;
    static bool _isInSeries;

    /// <summary>Whether a press is the second half of one, and so means nothing to whoever would hear its click.</summary>
    public static bool EndsWithPress(Vector2 pointer, IClickHandler? handler)
    {
        // Up to the last frame: a press that was made while this one took its time arrives only now.
        var pause = Time.Now - Time.Delta - _pressedAt;
        var isHeard = handler == _clicked && handler is { HearsEveryClick: true };
        var isSecondHalf = pause < Seconds && !_isInSeries && _clicked != null && !isHeard;
        // With a margin, since a steady hand near the limit pauses now longer and now shorter than that.
        (_pressedAt, _place, _clicked, _isInSeries) = (Time.Real, pointer, null, pause < Pointer.DoubleClickSeconds);
        return isSecondHalf;
    }

    public static void NoteClick(IClickHandler handler) => _clicked = handler;

    public static void NoteMove(Vector2 pointer)
    {
        if (Vector2.Distance(pointer, _place) > Pointer.DragThreshold)
            Forget();
    }

    public static void Forget() => (_pressedAt, _clicked) = (double.NegativeInfinity, null);
}
