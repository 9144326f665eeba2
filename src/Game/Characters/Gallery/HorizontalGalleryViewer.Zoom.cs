namespace Velvetine;

// Clicks and zoom: the wheel zooms by steps, a double click all the way in or out.
public sealed partial class HorizontalGalleryViewer : IPressHandler, IClickHandler, IWheelHandler
{
    const float ClickTime = 0.3f, ZoomThreshold = 5, MaxZoom = 2, ZoomPerNotch = 0.25f;

    float _targetZoom = 1, _zoomVelocity;
    Vector2 _zoomPivot;
    Routine? _pendingClick;
    bool _isSecondPress;

    /// <summary>Only once it is certain that no second click follows.</summary>
    public event Action? OnClick;

    public event Action? OnZoomEntered, OnZoomExited;

    public float Zoom { get; private set; } = 1;

    public bool IsZoomed => Zoom > 1;

    public bool CanZoom => Main is { IsBlurred: false, State: LoadingState.Ready }
        && !IsPaging && Vector2.Distance(Pan, Inside(Pan)) < ZoomThreshold;

    bool IsZooming => Zoom != _targetZoom;

    bool IClickHandler.HearsEveryClick => true;

    void IPressHandler.OnPress(PointerEvent pointer)
    {
        _isSecondPress = _pendingClick is { IsDone: false } && CanZoom;
        _pendingClick?.Stop();
        if (_isSecondPress)
            ZoomTo(IsZoomed ? 1 : MaxZoom, pointer);
    }

    void IPressHandler.OnRelease(PointerEvent pointer) { }

    void IClickHandler.OnClick(PointerEvent pointer)
    {
        _pendingClick?.Stop(); // Escape clicks without a press
        _pendingClick = _isSecondPress ? null : After(ClickTime, () => OnClick?.Invoke());
        _isSecondPress = false;
    }

    void IWheelHandler.OnWheel(PointerEvent pointer, float notches)
    {
        if (CanZoom)
            ZoomTo(Math.Clamp(_targetZoom + notches * ZoomPerNotch, 1, MaxZoom), pointer);
    }

    void ZoomTo(float zoom, PointerEvent pointer)
    {
        _targetZoom = zoom;
        _zoomPivot = ToLocal(pointer.Position) - LocalRect.Center;
        Stage.RequestFrame();
    }

    // The point under the pointer stays where it is, as far as the photo's edges allow.
    void ApproachZoom()
    {
        var before = Zoom;
        var next = Easing.SmoothDamp(Zoom, _targetZoom, ref _zoomVelocity, Elasticity, Time.Delta);
        SetZoom(Math.Abs(next - _targetZoom) < 0.002f ? _targetZoom : Math.Clamp(next, 1, MaxZoom));
        SetPan(Inside(_zoomPivot + (Pan - _zoomPivot) * Zoom / before));
        Stage.RequestFrame();
    }

    void SetZoom(float zoom)
    {
        var wasZoomed = IsZoomed;
        Zoom = zoom;
        if (IsZoomed != wasZoomed)
            (IsZoomed ? OnZoomEntered : OnZoomExited)?.Invoke();
    }
}
