namespace Velvetine.Engine;

/// <summary>
/// Tells a press that is meant for what lies under the pointer from one more of those that came before. The player means a thing
/// by moving there, or by resting for a while on what can be seen and pressed. From then on every press there counts, whatever
/// covers the thing or sends it away meanwhile, until one goes to something else.
/// </summary>
static class Aim
{
    const double RestSeconds = 1;

    // Where the player clicks through, a hand that merely clicks on strays no farther than this, in each direction.
    const float HandSlip = 85;

    static Thing _under, _meant;
    static Vector2 _restingAt;
    static double _restingSince;
    static float _moved;
    static bool _isClickingOn;

    static bool IsMeant => _under.Is(_meant) || HasRested
        || _moved > (_under.Node is { IsClickedThrough: true } ? HandSlip : Pointer.DragThreshold);

    // Up to the last frame: the presses that were made while this one took its time arrive only now. The player reads from first
    // sight, while the thing is still coming up.
    static bool HasRested => _under.Node is { } node && Time.Now - Time.Delta >= (node.IsClickedThrough
        ? _restingSince + Pointer.ReadingSeconds
        : Math.Max(_restingSince, node.SettledAt) + RestSeconds);

    /// <summary>Anything that isn't under the pointer can only be reached by moving there.</summary>
    public static bool IsTakenAt(Node node) => node.IsSeen && (node != _under.Node || IsMeant);

    /// <summary>
    /// What has come under a resting pointer must be aimed at anew, unless the player has scrolled it there. In a chat, whose lines
    /// move by themselves, that takes a hand on the list.
    /// </summary>
    public static void Look(Vector2 pointer, Node? touched, bool isScrolling)
    {
        if (_under.Node != null && IsMeant && !_under.Is(_meant))
            _meant = _under;
        if (!TurnTo(touched))
            return;

        (_restingAt, _restingSince) = (pointer, Time.Now);
        _moved = isScrolling || touched is { IsClickedThrough: false, ScrollSpeed: > 0 } ? float.PositiveInfinity : 0;
    }

    public static void NoteMove(Vector2 pointer, Node? touched)
    {
        TurnTo(touched);
        var way = Vector2.Abs(pointer - _restingAt);
        _moved = Math.Max(_moved, Math.Max(way.X, way.Y));
    }

    /// <summary>A hand that was clicking on when the thing came there must stop first. Any other presses because of it.</summary>
    public static void NotePress(Vector2 pointer, bool isAimed)
    {
        if (!isAimed)
            _meant = default;
        (_restingAt, _moved) = (pointer, 0);
        if (_isClickingOn)
            _restingSince = Time.Now;
    }

    public static void Forget() => (_under, _meant) = (default, default);

    static bool TurnTo(Node? touched)
    {
        while (touched != null && touched.Get<IClickHandler>() is null)
            touched = touched.Parent;
        var before = _under;
        _under = touched is { IsInteractableInHierarchy: true, IsSeen: true }
            ? new(touched, touched.Parent, touched.Get<IClickHandler>()!.NeedsAim)
            : default;
        if (_under == before)
            return false;

        _isClickingOn = _under.Node is not { IsClickedThrough: false } || Time.Now - Pointer.PressedAt < RestSeconds;
        return true;
    }

    /// <summary>Something to click on, in its place.</summary>
    readonly record struct Thing(Node? Node, Node? Place, bool TakesSomething)
    {
        string Words => string.Join('\n', Node?.GetAll<Text>().Select(text => text.Value) ?? []);

        /// <summary>
        /// Also when it takes nothing for once, or when it has been built anew and says the same, unless it is news each time.
        /// </summary>
        public bool Is(Thing other) => Node == other.Node
            ? other.TakesSomething || !TakesSomething
            : Node is { IsClickedThrough: false }
                && (Place, TakesSomething) == (other.Place, other.TakesSomething) && Words == other.Words;
    }
}
