namespace Velvetine;

/// <summary>Shows one photo across its width, and pages to a neighbour when that is dragged or flung in.</summary>
public sealed partial class HorizontalGalleryViewer : Node, IDragHandler
{
    const float Spacing = Look.Margin, Elasticity = 0.1f, MoveToSeconds = 0.33f;
    const float PercentageForSwipe = 0.275f, SpeedForSwipe = 0.5f;

    readonly IReadOnlyList<string> _photoIds;
    readonly CharacterPhoto _second;
    Vector2 _panAtPress, _previousPan, _velocity;
    Tween? _paging;
    bool _isReturning;

    public HorizontalGalleryViewer(CharacterInfo character, IReadOnlyList<string> photoIds, int index)
    {
        _photoIds = photoIds;
        CurrentIndex = index;
        CatchesTouches = true;
        Children = [
            Main = new CharacterPhoto(character) { Focus = Look.WideFaceFocus }.Pin(Align.Center).Show(photoIds[index]),
            _second = new CharacterPhoto(character).Pin(Align.Center).Hidden(),
        ];
        Main.OnStateChanged += PlacePhotos;
        _second.OnStateChanged += PlacePhotos;
    }

    public event Action<int>? OnCurrentIndexWillChanged;

    /// <summary>A drag or a page move has begun or ended, or another photo has become the current one.</summary>
    public event Action? OnChanged;

    public int CurrentIndex { get; private set; }

    public CharacterPhoto Main { get; }

    /// <summary>From the middle of the viewer to the middle of the photo.</summary>
    public Vector2 Pan { get; private set; }

    /// <summary>Height over width of the frame that crops the photo while it grows out of one.</summary>
    public float? FrameAspect
    {
        get;
        set
        {
            field = value;
            PlacePhotos();
        }
    }

    public bool IsDragging { get; private set; }

    public bool IsPaging => _paging is { IsActive: true };

    Vector2 PhotoSize => new Vector2(1, Main.Aspect) * Width * Zoom;

    float PageDistance => Spacing + Width * (Zoom + 1) / 2;

    public void MoveTo(int index)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual((uint)index, (uint)_photoIds.Count, nameof(index));
        if (index == CurrentIndex || IsPaging || IsZooming)
            return;

        OnCurrentIndexWillChanged?.Invoke(index);
        Reveal(index);
        var (start, end) = (Pan, new Vector2(Math.Sign(CurrentIndex - index) * PageDistance, 0));
        _isReturning = false;
        _velocity = Vector2.Zero;
        _paging = this.Animate(() => 0, 1, MoveToSeconds, share => SetPan(Vector2.Lerp(start, end, share)))
            .OnComplete(() => Arrive(index));
        OnChanged?.Invoke();
    }

    /// <summary>An upright drag of a photo that isn't zoomed is left to the screen.</summary>
    bool IDragHandler.AcceptsDrag(PointerEvent pointer) =>
        !pointer.IsWheel && !IsPaging && !IsZooming && (IsZoomed || pointer.IsHorizontal);

    void IDragHandler.OnBeginDrag(PointerEvent pointer)
    {
        IsDragging = true;
        _isReturning = false;
        _panAtPress = Pan;
        _previousPan = Pan;
        _velocity = Vector2.Zero;
        OnChanged?.Invoke();
    }

    void IDragHandler.OnDrag(PointerEvent pointer)
    {
        var wanted = _panAtPress + pointer.Travel;
        var beyond = wanted - Inside(wanted);
        var size = PhotoSize;
        Reveal(CurrentIndex - Math.Sign(beyond.X));
        var held = wanted - new Vector2(Easing.RubberBand(beyond.X, size.X), Easing.RubberBand(beyond.Y, size.Y));
        SetPan(size.Y < Height ? held with { Y = 0 } : held);
    }

    void IDragHandler.OnEndDrag(PointerEvent pointer)
    {
        IsDragging = false;
        _isReturning = true;
        var beyond = (Pan - Inside(Pan)).X;
        var isFlung = !IsZoomed && Math.Abs(_velocity.X) > SpeedForSwipe * Math.Min(Width, Height);
        var fling = isFlung ? _velocity.X : 0;
        var way = Math.Abs(beyond) >= Width * PercentageForSwipe ? beyond : fling;
        var target = CurrentIndex - Math.Sign(way);
        if (Has(target))
            MoveTo(target);
        OnChanged?.Invoke();
        Stage.RequestFrame();
    }

    protected override void OnStart() => PlacePhotos();

    protected override void OnRectChanged() => SetPan(Inside(Pan));

    protected override void OnDisable()
    {
        IsDragging = false;
        _isReturning = true;
    }

    protected override void OnLateUpdate()
    {
        if (IsDragging && Time.Delta > 0)
            _velocity = Vector2.Lerp(_velocity, (Pan - _previousPan) / Time.Delta, Math.Min(1, Time.Delta * 10));
        else if (IsZooming)
            ApproachZoom();
        else if (_isReturning && !IsPaging)
            SpringBack();
        _previousPan = Pan;
    }

    bool Has(int index) => index >= 0 && index < _photoIds.Count;

    /// <summary>The nearest pan at which the photo leaves no gap, or is centred where it is too small for that.</summary>
    Vector2 Inside(Vector2 pan)
    {
        var room = Vector2.Max(Vector2.Zero, PhotoSize - Size) / 2;
        return Vector2.Clamp(pan, -room, room);
    }

    void SpringBack()
    {
        var home = Inside(Pan);
        _isReturning = Vector2.Distance(home, Pan) > 0.5f;
        SetPan(!_isReturning ? home : new Vector2(
            Easing.SmoothDamp(Pan.X, home.X, ref _velocity.X, Elasticity, Time.Delta),
            Easing.SmoothDamp(Pan.Y, home.Y, ref _velocity.Y, Elasticity, Time.Delta)));
        Stage.RequestFrame();
    }

    void Reveal(int index)
    {
        _second.IsActive = index != CurrentIndex && Has(index);
        if (_second.IsActive && _second.PhotoId != _photoIds[index])
            _second.Show(_photoIds[index]);
    }

    void Arrive(int index)
    {
        CurrentIndex = index;
        Pan = Vector2.Zero;
        _second.IsActive = false;
        _paging = null;
        _targetZoom = 1;
        SetZoom(1);
        Main.Show(_photoIds[index]);
        OnChanged?.Invoke();
    }

    void SetPan(Vector2 pan)
    {
        Pan = pan;
        PlacePhotos();
    }

    void PlacePhotos()
    {
        var width = Width;
        Main.Sized(width, width * (FrameAspect ?? Main.Aspect));
        _second.Sized(width, width * _second.Aspect);
        Main.AnchoredPosition = Pan;
        Main.Scale = new Vector2(Zoom);
        _second.X = Pan.X + (Pan.X >= 0 ? -PageDistance : PageDistance);
    }
}
