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
    static bool _isRepeated;

    /// <summary>Whether a press is the second half of one, and so means nothing to whoever would hear its click.</summary>
    public static bool EndsWithPress(Vector2 pointer, IClickHandler? handler)
    {
        // Up to the last frame: a press that was made while this one took its time arrives only now.
        var isRepeated = Time.Now - Time.Delta - _pressedAt < Seconds;
        var isHeard = handler == _clicked && handler is { HearsEveryClick: true };
        var isSecondHalf = isRepeated && !_isRepeated && _clicked != null && !isHeard;
        (_pressedAt, _place, _clicked, _isRepeated) = (Time.Real, pointer, null, isRepeated);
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
