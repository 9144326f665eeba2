namespace Velvetine.Engine;

/// <summary>Where the pointer is and how it has just moved, in canvas units with y upwards.</summary>
public readonly record struct PointerEvent(Vector2 Position, Vector2 Delta, Vector2 PressPosition, bool IsWheel = false)
{
    /// <summary>The way since the press.</summary>
    public Vector2 Travel => Position - PressPosition;

    public bool IsHorizontal => Math.Abs(Travel.X) > Math.Abs(Travel.Y);
}

/// <summary>A node or component that hears the pointer. An event goes to the nearest one from the touched node up.</summary>
public interface IPointerHandler;

public interface IPressHandler : IPointerHandler
{
    void OnPress(PointerEvent pointer);

    /// <summary>The press is over: the pointer was lifted, or somebody else has begun a drag with it.</summary>
    void OnRelease(PointerEvent pointer);
}

public interface IClickHandler : IPointerHandler
{
    /// <summary>Whether the click takes something, and must not be had by merely clicking on: see <see cref="Aim"/>.</summary>
    bool NeedsAim => false;

    /// <summary>
    /// For what is clicked again and again, such as a plus. Everything else hears a double click as one, also when its first half
    /// has brought up something new in that place.
    /// </summary>
    bool HearsEveryClick => false;

    /// <summary>A press that was refused because it was not aimed.</summary>
    void OnStrayPress() { }

    /// <summary>Pressed and lifted over the same handler, with no drag in between.</summary>
    void OnClick(PointerEvent pointer);
}

public interface IDragHandler : IPointerHandler
{
    /// <summary>A no hands the drag on to the next handler above. The wheel is offered as a drag, too.</summary>
    bool AcceptsDrag(PointerEvent pointer) => !pointer.IsWheel;

    void OnBeginDrag(PointerEvent pointer);

    void OnDrag(PointerEvent pointer);

    void OnEndDrag(PointerEvent pointer);
}

/// <summary>Takes the wheel for something other than scrolling.</summary>
public interface IWheelHandler : IPointerHandler
{
    /// <summary>Notches are positive away from the player.</summary>
    void OnWheel(PointerEvent pointer, float notches);
}

public interface IHoverHandler : IPointerHandler
{
    void OnHover(bool isOver);
}
