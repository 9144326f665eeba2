namespace Velvetine.Engine;

// Which node a touch lands on.
public partial class Node
{
    double _settledAt;

    /// <summary>Whether a touch stops here. Shapes and nodes that handle the pointer do so by themselves.</summary>
    public bool CatchesTouches
    {
        get => field || this is IPointerHandler
            || _components.Any(component => component is IPointerHandler && component.IsEnabled);
        set;
    }

    /// <summary>Off, touches pass through the node and all its children.</summary>
    public bool BlocksTouches { get; set; } = true;

    /// <summary>Off, the node and its children still stop touches, but do nothing with them.</summary>
    public bool Interactable
    {
        get;
        set
        {
            if (!Store(ref field, value))
                return;
            OnInteractableChanged();
            Stage.RequestFrame(); // for the aim, which begins now
        }
    } = true;

    public bool IsInteractableInHierarchy => Interactable && Parent?.IsInteractableInHierarchy != false;

    /// <summary>It stops touches only for a while, and the player already aims at what it covers.</summary>
    public bool IsCurtain
    {
        get => field || Parent?.IsCurtain == true;
        init;
    }

    /// <summary>
    /// For what the player clicks through, such as a chat or a card game, and for what comes up in between, such as an offer: each
    /// thing there is news, a small move may be a slip of the hand, and a short rest a wait for the next line or card.
    /// </summary>
    public bool IsClickedThrough
    {
        get => field || Parent?.IsClickedThrough == true;
        set;
    }

    /// <summary>
    /// For what comes up by itself over things in use, such as a toast: a press is meant for those until it has settled, and keeps
    /// its click also if it settles meanwhile. It can be dragged away at once.
    /// </summary>
    public bool IsYielding
    {
        get => field || Parent?.IsYielding == true;
        init;
    }

    /// <summary>In units a second, while the player drags it about in a list, or has flung it.</summary>
    internal virtual float ScrollSpeed => Parent?.ScrollSpeed ?? 0;

    internal bool IsSeen => Alpha > 0 && Parent?.IsSeen != false;

    internal bool HasSettled => Time.Real >= SettledAt;

    internal double SettledAt => Math.Max(_settledAt, Parent?.SettledAt ?? 0);

    internal bool YieldsTo(double pressedAt) => IsYielding && SettledAt > pressedAt;

    /// <summary>How far past its rectangle the node can still be touched.</summary>
    public float TouchMargin { get; set; }

    /// <summary>
    /// For what comes up over others or in their place: until it is fully there, and a double click has passed, it swallows
    /// the presses that were meant for what the player saw before.
    /// </summary>
    public void SettleIn(float entranceSeconds = 0) =>
        _settledAt = Time.Real + Math.Max(entranceSeconds, Pointer.DoubleClickSeconds);

    /// <summary>Whether a point of the canvas lies in the rectangle, however that is turned.</summary>
    public bool Contains(Vector2 onCanvas) => Box.Contains(ToDrawing(onCanvas));

    protected virtual void OnInteractableChanged() { }

    /// <summary>The frontmost node that catches a touch at a point of the parent's drawing space, and is accepted.</summary>
    internal Node? HitTest(SKPoint inParent, Predicate<Node>? accepts = null)
    {
        if (!IsActive || !BlocksTouches || !MatrixToParent().TryInvert(out var toLocal))
            return null;

        var point = toLocal.MapPoint(inParent);
        if (!ClipsChildren || Box.Contains(point))
        {
            for (var i = _children.Count - 1; i >= 0; i--)
            {
                if (_children[i].HitTest(point, accepts) is { } hit)
                    return hit;
            }
        }
        return SKRect.Inflate(Box, TouchMargin, TouchMargin).Contains(point) && CatchesTouches && accepts?.Invoke(this) != false
            ? this
            : null;
    }
}
