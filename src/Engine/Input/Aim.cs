namespace Velvetine.Engine;

/// <summary>
/// Tells a press that is meant for what lies under the pointer from one more of those that came before. The player means a thing
/// by moving there, or by resting for a second on what can be seen and pressed. From then on every press there counts, whatever
/// covers the thing or sends it away meanwhile, until one goes to something else.
/// </summary>
static class Aim
{
    const double RestSeconds = 1;
    const float StallSeconds = 0.25f;

    static Thing _under, _meant;
    static Vector2 _anchor;
    static double _restingSince;
    static bool _hasMoved, _wasRefused;

    static bool HasRested => _under.Node is { IsClickedThrough: false } node
        && Time.Real - Math.Max(_restingSince, node.SettledAt) >= RestSeconds;

    /// <summary>Anything that isn't under the pointer can only be reached by moving there.</summary>
    public static bool IsTakenAt(Node node) => !node.IsTransparent && (node != _under.Node || _under.Is(_meant));

    /// <summary>What has come under a resting pointer must be aimed at anew, unless the player has scrolled it there.</summary>
    public static void Look(Vector2 pointer, bool isScrolling)
    {
        // The presses that were made while a frame took its time arrive only now: that was no rest.
        if (Time.Delta > StallSeconds)
            _restingSince = Math.Max(_restingSince, Time.Real);
        if (_hasMoved || HasRested)
            Mean(_under);

        if (FindsAnother(pointer))
        {
            Restart(pointer);
            _hasMoved = isScrolling;
        }
        _restingSince = CanBePressed(_under.Node, pointer) ? Math.Min(_restingSince, Time.Real) : double.PositiveInfinity;
    }

    public static void NoteMove(Vector2 pointer)
    {
        if (FindsAnother(pointer))
            _restingSince = Time.Real;
        _hasMoved |= IsFar(pointer, _anchor);
    }

    /// <summary>A finger can't move there first. It means what has refused it by tapping once more, but not in haste.</summary>
    public static void NoteTap()
    {
        if (_wasRefused && Time.Real - Pointer.PressedAt >= Pointer.DoubleClickSeconds)
            Mean(_under);
    }

    public static void NotePress(Vector2 pointer, bool isAimed)
    {
        _wasRefused = !_under.Is(_meant);
        if (!isAimed)
            _meant = default;
        Restart(pointer);
    }

    public static void Forget() => (_under, _meant) = (default, default);

    /// <summary>Where there is nothing to click on, the last thing stays in mind.</summary>
    static void Mean(Thing thing) => _meant = thing.Node is null ? _meant : thing;

    static void Restart(Vector2 pointer) => (_hasMoved, _anchor, _restingSince) = (false, pointer, Time.Real);

    static bool FindsAnother(Vector2 pointer)
    {
        var before = _under;
        _under = ThingAt(pointer);
        var isAnother = !_under.Is(before);
        _wasRefused &= !isAnother;
        return isAnother;
    }

    static bool IsFar(Vector2 from, Vector2 to) => Vector2.Distance(from, to) > Pointer.DragThreshold;

    /// <summary>What the player sees there to click on. Whatever shows nothing and does nothing is looked through.</summary>
    static Thing ThingAt(Vector2 pointer) =>
        OwnerOf(Pointer.NodeAt(pointer, node => node.IsDrawn || OwnerOf(node) != null)) is { IsTransparent: false } owner
            ? new Thing(owner, owner.Layer, owner.Center, owner.Get<IClickHandler>()!.NeedsAim)
            : default;

    static bool CanBePressed(Node? node, Vector2 pointer) =>
        node is { IsInteractableInHierarchy: true } && OwnerOf(Pointer.NodeAt(pointer)) == node;

    static Node? OwnerOf(Node? touched)
    {
        while (touched != null && touched.Get<IClickHandler>() is null)
            touched = touched.Parent;
        return touched;
    }

    /// <summary>Something to click on, in its place.</summary>
    readonly record struct Thing(Node? Node, Node? Layer, Vector2 Place, bool TakesSomething)
    {
        /// <summary>Also when only the button has been built anew, does the same, and says so in the same words.</summary>
        public bool Is(Thing other) => TakesSomething == other.TakesSomething && !IsFar(Place, other.Place)
            && (Node == other.Node || (Node is { IsClickedThrough: false } && other.Node != null
                && Layer == other.Layer && MeaningOf(Node) == MeaningOf(other.Node)));

        static (object?, string, string) MeaningOf(Node node) =>
            ((node as Button)?.Action, node.Name, string.Join('\n', node.GetAll<Text>().Select(text => text.Value)));
    }
}
