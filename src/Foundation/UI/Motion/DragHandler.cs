namespace Velvetine;

/// <summary>Lets the player push its node one way. Far enough, and it flies off the screen; otherwise it comes back.</summary>
public sealed partial class DragHandler(Axis axis = Axis.Horizontal, bool isPositiveDirection = true) : Component, IDragHandler
{
    const float Threshold = 100, ReturnSeconds = 0.5f, LeaveSeconds = 1;

    readonly Vector2 _along = axis == Axis.Horizontal ? Vector2.UnitX : Vector2.UnitY;
    Vector2 _home;
    float _pushed;
    Tween? _flight;

    /// <summary>Tells whether the node was pushed far enough.</summary>
    public event Action<bool>? OnEndDrag;

    Vector2 Way => isPositiveDirection ? _along : -_along;

    bool IDragHandler.AcceptsDrag(PointerEvent pointer) =>
        !pointer.IsWheel && pointer.IsHorizontal == (axis == Axis.Horizontal) && _flight is not { IsActive: true };

    void IDragHandler.OnBeginDrag(PointerEvent pointer) => _pushed = 0;

    void IDragHandler.OnDrag(PointerEvent pointer)
    {
        _pushed = Math.Max(_pushed, Vector2.Dot(pointer.Travel, Way));
        Node.AnchoredPosition = _home + Way * _pushed;
    }

    void IDragHandler.OnEndDrag(PointerEvent pointer)
    {
        var passed = _pushed > Threshold;
        _flight = passed ? Node.Move(_home + _along * Stage.Size, LeaveSeconds) : Node.Move(_home, ReturnSeconds);
        OnEndDrag?.Invoke(passed);
    }

    protected override void OnStart() => _home = Node.AnchoredPosition;
}
