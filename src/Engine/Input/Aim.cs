namespace Velvetine.Engine;

/// <summary>
/// Tells a press that is meant for what lies under the pointer from one more of those that came before. It is meant for it
/// once the pointer has moved since that came there, or has rested for a moment.
/// </summary>
static class Aim
{
    const double RestSeconds = 1;
    const float StallSeconds = 0.25f;

    static Node? _target;
    static Vector2 _place, _anchor;
    static double _restingSince;
    static bool _hasMoved;

    static bool IsTaken => _hasMoved || Time.Real - _restingSince >= RestSeconds;

    /// <summary>Anything that isn't under the pointer can only be reached by moving there.</summary>
    public static bool IsTakenAt(Node node) => node != _target || IsTaken;

    /// <summary>What has come under a resting pointer must be aimed at anew, unless the player has scrolled it there.</summary>
    public static void Look(Vector2 pointer, Node? touched, bool isScrolling)
    {
        // The presses that were made while a frame took its time arrive only now: that was no rest.
        if (Time.Delta > StallSeconds)
            _restingSince = Time.Real;

        var target = TargetOf(touched);
        if (target == _target && (target is null || !IsFar(target.Center, _place)))
            return;

        Remember(target);
        Restart(pointer);
        _hasMoved = isScrolling;
    }

    public static void NoteMove(Vector2 pointer, Node? touched)
    {
        _hasMoved |= IsFar(pointer, _anchor);
        var target = TargetOf(touched);
        if (target != _target)
            Remember(target);
    }

    /// <summary>A press that was meant for its target stays so until it is lifted.</summary>
    public static void NotePress(Vector2 pointer)
    {
        var isTaken = IsTaken;
        Restart(pointer);
        _hasMoved = isTaken;
    }

    static void Restart(Vector2 pointer) => (_hasMoved, _anchor, _restingSince) = (false, pointer, Time.Real);

    static bool IsFar(Vector2 from, Vector2 to) => Vector2.Distance(from, to) > Pointer.DragThreshold;

    static void Remember(Node? target) => (_target, _place) = (target, target?.Center ?? default);

    static Node? TargetOf(Node? touched)
    {
        while (touched is not (null or IClickHandler))
            touched = touched.Parent;
        return touched is IClickHandler { NeedsAim: true } ? touched : null;
    }
}
