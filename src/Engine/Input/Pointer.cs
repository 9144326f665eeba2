namespace Velvetine.Engine;

/// <summary>The one pointer: turns its raw movements into presses, clicks and drags.</summary>
public static class Pointer
{
    /// <summary>How far a press may wander before it is a drag.</summary>
    public const float DragThreshold = 16;

    /// <summary>How long the second half of a double click may keep one waiting.</summary>
    public const float DoubleClickSeconds = 0.4f;

    /// <summary>Where the player clicks through, whoever doesn't read what comes up presses sooner than this.</summary>
    public const float ReadingSeconds = 1.8f;

    const float UnitsPerNotch = 220;
    const float WheelShareEachFrame = 0.3f;

    static Node? _touched;
    static IPressHandler? _pressed;
    static IClickHandler? _clicked;
    static IDragHandler? _dragged;
    static IHoverHandler? _hovered;
    static PointerEvent _last;
    static Vector2 _wheelLeft, _answeringAt;
    static double _liftedAt = double.NegativeInfinity;
    static bool _isAimed;

    /// <summary>Every press, whatever it lands on, but for the second half of a double click.</summary>
    public static event Action<PointerEvent>? Pressed;

    /// <summary>On the canvas, with y upwards.</summary>
    public static Vector2 Position { get; private set; }

    public static bool IsDown { get; private set; }

    public static bool IsDragging => _dragged != null;

    /// <summary>Whoever is answering a press or a click at this very moment.</summary>
    public static IClickHandler? Clicked { get; private set; }

    /// <summary>On the clock of <see cref="Time.Real"/>; long ago when there was none.</summary>
    public static double PressedAt { get; private set; } = double.NegativeInfinity;

    /// <summary>For how many seconds the hand had held nothing before that.</summary>
    public static double RestBeforePress { get; private set; } = double.PositiveInfinity;

    /// <summary>Neither before this press nor before the last was there time to read what had come up.</summary>
    public static bool IsInHaste { get; private set; }

    /// <summary>Whether a click here would reach a handler, or soon will.</summary>
    internal static bool IsOverClickable { get; private set; }

    /// <summary>Whoever will be clicked if the press ends where it began.</summary>
    static Node? Answering => _clicked as Node ?? (_clicked as Component)?.Node;

    public static Node? NodeAt(Vector2 onCanvas, Predicate<Node>? accepts = null)
    {
        Stage.Root.LayOutTree();
        return Stage.Root.HitTest(new SKPoint(onCanvas.X, Stage.Size.Y - onCanvas.Y), accepts);
    }

    /// <summary>
    /// Asked by whoever takes something from the player, before it does: a click that was not aimed takes nothing, even if its
    /// button has not said that it needs aim.
    /// </summary>
    public static bool MayTake()
    {
        if (Clicked is null || _isAimed)
            return true;

        Tell(Clicked, it => it.OnStrayPress());
        return false;
    }

    /// <summary>
    /// Who would hear an event of that kind on that node now; nobody when the nearest is not interactable. A press or click is
    /// refused also by what has only just come up, and by what takes something and has not been aimed at.
    /// </summary>
    public static T? HandlerOf<T>(Node? node, Func<T, bool>? accepts = null) where T : class, IPointerHandler =>
        Find(node, accepts) is var (handler, owner) && IsMeant<T>(owner, handler) ? handler : null;

    /// <summary>Clicks on a node in the player's place. False where a click in its middle would not reach it.</summary>
    /// <param name="accepts">What may be in its way; anything else is looked through.</param>
    public static bool TryClick(Node node, Predicate<Node>? accepts = null)
    {
        if (HandlerOf<IClickHandler>(NodeAt(node.Center, accepts)) is not { } handler || handler != node)
            return false;

        _isAimed = true;
        Click(handler, new PointerEvent(node.Center, Vector2.Zero, node.Center));
        return true;
    }

    /// <summary>Gives the running drag to another handler, which begins it anew. The old one hears no more of it.</summary>
    public static void RedirectDrag(IDragHandler handler)
    {
        _dragged = handler;
        Tell(handler, it => it.OnBeginDrag(_last));
    }

    /// <summary>Sees what the last frame has shown, before anything is done to it.</summary>
    internal static void Look()
    {
        if (!IsDown || IsDragging)
            Aim.Look(Position, FindAimedAt(), isScrolling: IsDragging);
    }

    internal static void Press()
    {
        var rolling = _last.IsWheel ? _dragged as Node : null;
        EndTouch();
        Look();
        IsDown = true;
        _last = new PointerEvent(Position, Vector2.Zero, Position);
        NoteTime();
        _touched = NodeAt(Position);
        var meant = FindMeant();
        if (DoubleClick.EndsWithPress(Position, HandlerOf<IClickHandler>(meant)))
            return; // it may still begin a drag

        var goods = Find<IClickHandler>(meant)?.Handler is { NeedsAim: true } handler ? handler : null;
        if (meant != null && IsGliding(meant, takesSomething: goods != null, rolling))
        {
            meant.GetInParents<ScrollView>()?.SettleIn(); // a double click, too, only stops the list
            meant = null;
        }
        (_pressed, _clicked) = (HandlerOf<IPressHandler>(meant), HandlerOf<IClickHandler>(meant));
        _answeringAt = Answering?.Center ?? default;
        if (_clicked is null)
            Tell(goods, it => it.OnStrayPress());
        _isAimed = Answering is not { } answering || Aim.IsTakenAt(answering);
        Aim.NotePress(Position, _isAimed);
        Keyboard.NotePress(meant);
        Log.Guard(() => Pressed?.Invoke(_last));
        Clicked = _clicked;
        Tell(_pressed, it => it.OnPress(_last));
        Clicked = null;
    }

    internal static void Move(Vector2 position)
    {
        Position = position;
        DoubleClick.NoteMove(position);
        if (!IsDown)
        {
            Hover();
            return;
        }

        // Until the drag begins the movement adds up, so that what is dragged stays under the pointer.
        _last = _last with { Position = position, Delta = position - (IsDragging ? _last.Position : _last.PressPosition) };
        if (!IsDragging && _last.Travel.Length() > DragThreshold)
            TryBeginDrag(_touched);
        if (!IsDragging)
            Aim.NoteMove(Position, FindAimedAt());
        Drag();
    }

    internal static void Release()
    {
        if (!IsDown)
            return;

        var (clicked, at) = (_clicked, _last);
        var glided = (Answering?.Center ?? default) - _answeringAt; // in a chat, from under a hand that is still pressing
        EndTouch();
        _liftedAt = Time.Real;
        if (clicked is null || clicked != HandlerOf<IClickHandler>(FindMeant(glided)))
            return;

        DoubleClick.NoteClick(clicked);
        Click(clicked, at);
    }

    internal static void Wheel(Vector2 notches)
    {
        if (IsDown)
            return;

        var node = NodeAt(Position);
        if (HandlerOf<IWheelHandler>(node) is { } handler)
        {
            Tell(handler, it => it.OnWheel(new PointerEvent(Position, Vector2.Zero, Position, IsWheel: true), notches.Y));
            return;
        }

        var way = -notches * UnitsPerNotch;
        // Most wheels turn one way only, so a view that scrolls sideways takes that way too.
        var sideways = new Vector2(-way.Y, 0);
        if (IsDragging)
            _wheelLeft += _wheelLeft.Y == 0 && way.X == 0 ? sideways : way;
        else if (!TryBeginWheel(node, way) && way.X == 0)
            TryBeginWheel(node, sideways);
    }

    internal static void Update()
    {
        if (_dragged is Behaviour { IsEnabled: false })
            (_dragged, _touched, _wheelLeft) = (null, null, Vector2.Zero);
        if (!IsDragging)
            return;

        Stage.RequestFrame();
        if (_last.IsWheel)
            RollWheel();
    }

    /// <summary>What lies in that node makes way for something else, which a press that has begun there does not mean.</summary>
    internal static void DropClick(Node place)
    {
        if (Answering?.IsInside(place) == true)
            _clicked = null;
    }

    /// <summary>Ends whatever the pointer holds, without a click.</summary>
    internal static void EndTouch()
    {
        var (pressed, dragged) = (_pressed, _dragged);
        IsDown = false;
        _touched = null;
        _pressed = null;
        _clicked = null;
        _dragged = null;
        _wheelLeft = Vector2.Zero;
        _last = _last with { Delta = Vector2.Zero };
        Tell(pressed, it => it.OnRelease(_last));
        Tell(dragged, it => it.OnEndDrag(_last));
    }

    internal static void Reset()
    {
        EndTouch();
        Aim.Forget();
        (Pressed, _hovered, PressedAt, _liftedAt) = (null, null, double.NegativeInfinity, double.NegativeInfinity);
        DoubleClick.Forget();
    }

    static void NoteTime()
    {
        PressedAt = Time.Real;
        var rest = PressedAt - _liftedAt;
        IsInHaste = Math.Max(rest, RestBeforePress) < ReadingSeconds;
        RestBeforePress = rest;
    }

    /// <summary>
    /// Whoever presses on what glides by may only want to stop it. A quick hand is there before its list has come to rest, which
    /// only what takes something must wait for; that waits for the wheel, too, however slowly it rolls.
    /// </summary>
    static bool IsGliding(Node node, bool takesSomething, Node? rolling)
    {
        const float CaughtSpeed = 200, CaughtGoodsSpeed = 50; // in units a second
        return takesSomething
            ? node.ScrollSpeed > CaughtGoodsSpeed || (rolling != null && node.IsInside(rolling))
            : node.ScrollSpeed > CaughtSpeed;
    }

    static void Click(IClickHandler handler, PointerEvent at)
    {
        Clicked = handler;
        Tell(handler, it => it.OnClick(at));
        Clicked = null;
    }

    static (T Handler, Node Owner)? Find<T>(Node? node, Func<T, bool>? accepts = null) where T : class, IPointerHandler
    {
        for (; node != null; node = node.Parent)
        {
            var handler = node.Components.Prepend<Behaviour>(node).Where(behaviour => behaviour.IsEnabled)
                .OfType<T>().FirstOrDefault(accepts ?? (_ => true));
            if (handler != null && node.IsInteractableInHierarchy)
                return (handler, node);
            // A button that is off swallows its click, but the list it stands in must still scroll.
            if (handler != null && accepts is null)
                return null;
        }
        return null;
    }

    /// <summary>A drag and the wheel are never one click too many.</summary>
    static bool IsMeant<T>(Node owner, T handler) =>
        (typeof(T) != typeof(IPressHandler) && typeof(T) != typeof(IClickHandler))
        || (owner.HasSettled && (handler is not IClickHandler { NeedsAim: true } || Aim.IsTakenAt(owner)));

    static bool TryBeginWheel(Node? node, Vector2 way)
    {
        _last = new PointerEvent(Position, way, Position - way, IsWheel: true);
        _wheelLeft = way;
        return TryBeginDrag(node);
    }

    static void RollWheel()
    {
        if (_wheelLeft.Length() < 1)
        {
            EndTouch();
            return;
        }

        var step = _wheelLeft * WheelShareEachFrame;
        _wheelLeft -= step;
        _last = _last with { Position = _last.Position + step, Delta = step };
        Drag();
    }

    static bool TryBeginDrag(Node? node)
    {
        if (HandlerOf<IDragHandler>(node, handler => handler.AcceptsDrag(_last)) is not { } dragged)
            return false;

        _clicked = null;
        if (_pressed is { } pressed && pressed != dragged)
        {
            _pressed = null;
            Tell(pressed, it => it.OnRelease(_last));
        }
        RedirectDrag(dragged);
        return true;
    }

    static void Drag() => Tell(_dragged, it => it.OnDrag(_last));

    static Node? FindMeant(Vector2 glided = default) => NodeAt(Position + glided, node => !node.YieldsTo(PressedAt));

    static Node? FindAimedAt() => NodeAt(Position, node => !node.IsCurtain && !node.YieldsTo(Time.Real));

    static void Hover()
    {
        var node = NodeAt(Position);
        Aim.NoteMove(Position, FindAimedAt());
        IsOverClickable = Find<IClickHandler>(node) != null;
        var hovered = HandlerOf<IHoverHandler>(node);
        if (hovered == _hovered)
            return;
        Tell(_hovered, it => it.OnHover(false));
        Tell(_hovered = hovered, it => it.OnHover(true));
    }

    static void Tell<T>(T? handler, Action<T> news) where T : class
    {
        try
        {
            if (handler is not (null or Behaviour { IsDestroyed: true }))
                news(handler);
        }
        catch (Exception exception)
        {
            Log.Error(exception);
        }
    }
}
