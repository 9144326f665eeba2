namespace Velvetine.Engine;

/// <summary>
/// Tells a press that is meant for what lies under the pointer from one more of those that came before. The player means a thing
/// by moving there, or by resting for a second on what can be seen and pressed. From then on every press there counts, whatever
/// covers the thing or sends it away meanwhile, until one goes to something else.
/// </summary>
static class Aim
{
    const double RestSeconds = 1;

    static Thing _under, _meant;
    static Vector2? _restingAt;
    static double _restingSince;

    static bool IsMeant => _restingAt is null || _under.Is(_meant) || HasRested;

    // Up to the last frame: the presses that were made while this one took its time arrive only now.
    static bool HasRested => _under.Node is { IsClickedThrough: false } node
        && Time.Now - Time.Delta - Math.Max(_restingSince, node.SettledAt) >= RestSeconds;

    /// <summary>Anything that isn't under the pointer can only be reached by moving there.</summary>
    public static bool IsTakenAt(Node node) => node.IsSeen && (node != _under.Node || IsMeant);

    /// <summary>What has come under a resting pointer must be aimed at anew, unless the player has scrolled it there.</summary>
    public static void Look(Vector2 pointer, Node? touched, bool isScrolling)
    {
        if (_under.Node != null && IsMeant && !_under.Is(_meant))
            _meant = _under;
        if (TurnTo(touched))
            Rest(isScrolling ? null : pointer);
    }

    public static void NoteMove(Vector2 pointer, Node? touched)
    {
        TurnTo(touched);
        if (_restingAt is { } place && Vector2.Distance(pointer, place) > Pointer.DragThreshold)
            _restingAt = null;
    }

    public static void NotePress(Vector2 pointer, bool isAimed)
    {
        if (!isAimed)
            _meant = default;
        Rest(pointer);
    }

    public static void Forget() => (_under, _meant) = (default, default);

    static void Rest(Vector2? pointer) => (_restingAt, _restingSince) = (pointer, Time.Now);

    static bool TurnTo(Node? touched)
    {
        while (touched != null && touched.Get<IClickHandler>() is null)
            touched = touched.Parent;
        var before = _under;
        _under = touched is { IsInteractableInHierarchy: true, IsSeen: true }
            ? new(touched, touched.Parent, touched.Get<IClickHandler>()!.NeedsAim)
            : default;
        return _under != before;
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
