namespace Velvetine.Engine;

public enum Axis { Vertical, Horizontal }

/// <summary>A window on a content that is dragged and flung along one axis.</summary>
public partial class ScrollView : Node, IDragHandler
{
    const float SpeedKeptEachSecond = 0.135f;
    const float SlowestSpeed = 12;
    const float SpringSeconds = 0.1f;
    const float HorizontalRatio = 1.5f;

    float _pulled;
    float _draggedTo;
    float _draggedThisFrame;
    float _reported;
    bool _isCoasting;

    /// <summary>
    /// The content starts at the top or left. Dock it elsewhere afterwards, and it keeps to that edge as it grows.
    /// </summary>
    public ScrollView(Node content, Axis axis = Axis.Vertical)
    {
        Content = content;
        Axis = axis;
        ClipsChildren = true;
        Add(IsVertical ? content.DockTop() : content.DockLeft()).Attach(new ResizeWatcher(this));
    }

    public event Action<PointerEvent>? OnBeginDragEvent, OnDragEvent, OnEndDragEvent;

    /// <summary>
    /// Once in each frame in which the content has moved, whoever moved it. A listener's own moves don't count.
    /// </summary>
    public event Action? Scrolled;

    /// <summary>Code has set <see cref="NormalizedPosition"/>.</summary>
    public event Action? OnNormalizedPositionChanged;

    public Node Content { get; }

    public Axis Axis { get; }

    /// <summary>Off, the view leaves its content alone and lets drags pass, while code may still move it.</summary>
    public bool CanScroll { get; set; } = true;

    public bool IsElastic { get; set; } = true;

    public bool HasInertia { get; set; } = true;

    public bool IsDragging { get; private set; }

    /// <summary>Of the content, in units a second; positive upwards or to the right.</summary>
    public float Velocity { get; private set; }

    internal override float ScrollSpeed => Math.Max(Math.Abs(Velocity), base.ScrollSpeed);

    /// <summary>How much longer the content is than the view.</summary>
    public float HiddenLength => Math.Max(0, Along(Content.Size - Size));

    /// <summary>
    /// How far it is scrolled from the top or left; negative while pulled past it. A drag goes on from a new value.
    /// </summary>
    public float Offset
    {
        get => IsVertical ? ContentPosition - Limits.Min : Limits.Max - ContentPosition;
        set => ContentPosition = IsVertical ? Limits.Min + value : Limits.Max - value;
    }

    /// <summary>0 at the bottom or left, 1 at the top or right.</summary>
    public float NormalizedPosition
    {
        get => HiddenLength > 0 ? (Limits.Max - ContentPosition) / HiddenLength : ContentPosition < Limits.Max ? 1 : 0;
        set
        {
            StopMovement();
            ContentPosition = Limits.Max - value * HiddenLength;
            OnNormalizedPositionChanged?.Invoke();
        }
    }

    protected bool IsVertical => Axis == Axis.Vertical;

    float ContentPosition
    {
        get => Along(Content.AnchoredPosition);
        set => Content.AnchoredPosition = IsVertical ? new(Content.X, value) : new(value, Content.Y);
    }

    (float Min, float Max) Limits
    {
        get
        {
            var hidden = HiddenLength;
            var max = hidden * Along(Content.Pivot);
            return (max - hidden, max);
        }
    }

    public void StopMovement() => Velocity = 0;

    /// <summary>A view inside another one takes only the drags along its own axis.</summary>
    bool IDragHandler.AcceptsDrag(PointerEvent pointer)
    {
        if (!CanScroll)
            return false;
        var isAlongAxis = Math.Abs(pointer.Travel.X) > HorizontalRatio * Math.Abs(pointer.Travel.Y) != IsVertical;
        return isAlongAxis
            || (!pointer.IsWheel && Pointer.HandlerOf<IDragHandler>(Parent, outer => outer.AcceptsDrag(pointer)) is null);
    }

    public virtual void OnBeginDrag(PointerEvent pointer)
    {
        Tween.KillAll(_glide);
        IsDragging = true;
        Velocity = 0;
        _draggedThisFrame = 0;
        _pulled = ContentPosition;
        _draggedTo = ContentPosition;
        OnBeginDragEvent?.Invoke(pointer);
    }

    public virtual void OnDrag(PointerEvent pointer)
    {
        if (!IsDragging || !CanScroll)
            return;

        var movement = Along(ToLocal(pointer.Position) - ToLocal(pointer.Position - pointer.Delta));
        _pulled += movement + ContentPosition - _draggedTo; // code may have shifted the content since
        if (!IsElastic || pointer.IsWheel)
            _pulled = Inside(_pulled);
        _draggedThisFrame += pointer.IsWheel ? 0 : movement;
        ContentPosition = _draggedTo = Inside(_pulled) + Easing.RubberBand(_pulled - Inside(_pulled), Along(Size));
        OnDragEvent?.Invoke(pointer);
    }

    public virtual void OnEndDrag(PointerEvent pointer)
    {
        if (!IsDragging)
            return;
        if (_draggedThisFrame != 0)
            FollowDragSpeed();
        (IsDragging, _isCoasting) = (false, true);
        OnEndDragEvent?.Invoke(pointer);
    }

    /// <summary>Runs before <see cref="Scrolled"/>.</summary>
    protected virtual void OnScrolled() { }

    protected override void OnRectChanged() => KeepInside();

    protected override void OnDisable()
    {
        IsDragging = false;
        Velocity = 0;
        _isCoasting = false;
        KeepInside();
    }

    protected sealed override void OnLateUpdate()
    {
        if (IsDragging)
            FollowDragSpeed();
        else if (_isCoasting)
            Coast();

        if (ContentPosition == _reported)
            return;
        OnScrolled();
        Log.Guard(Scrolled);
        _reported = ContentPosition;
    }

    /// <summary>Ends the fling and the spring back from past an edge.</summary>
    protected void StopCoasting() => (Velocity, _isCoasting) = (0, false);

    protected float Along(Vector2 vector) => IsVertical ? vector.Y : vector.X;

    float Inside(float place) => Math.Clamp(place, Limits.Min, Limits.Max);

    void FollowDragSpeed()
    {
        if (Time.Delta > 0)
            Velocity = float.Lerp(Velocity, _draggedThisFrame / Time.Delta, Math.Min(1, Time.Delta * 20));
        _draggedThisFrame = 0;
    }

    void Coast()
    {
        var (place, inside, velocity) = (ContentPosition, Inside(ContentPosition), Velocity);
        var isPressed = Pointer.IsDown || Pointer.PressedAt >= Time.Now; // a tap may be over within a frame
        var isHeld = isPressed && Contains(Pointer.Position);
        if (Math.Abs(place - inside) > 0.5f && IsElastic)
        {
            place = Easing.SmoothDamp(place, inside, ref velocity, SpringSeconds, Time.Delta);
        }
        else if (HasInertia && !isHeld && Math.Abs(velocity) > SlowestSpeed)
        {
            velocity *= MathF.Pow(SpeedKeptEachSecond, Time.Delta);
            place += velocity * Time.Delta;
            if (!IsElastic && place != Inside(place))
                (place, velocity) = (Inside(place), 0);
        }
        else
        {
            place = inside;
            velocity = 0;
            _isCoasting = false;
        }

        if (CanScroll)
            (ContentPosition, Velocity) = (place, velocity);
        else
            StopCoasting();
        Stage.RequestFrame();
    }

    void KeepInside()
    {
        if (CanScroll && !IsDragging && !_isCoasting)
            ContentPosition = Inside(ContentPosition);
    }

    sealed class ResizeWatcher(ScrollView view) : Component
    {
        protected override void OnRectChanged() => view.KeepInside();
    }
}
