namespace Velvetine;

// How the gallery grows out of a photo, is pulled away, and leads to the chat.
public sealed partial class CharacterGalleryScreen : IDragHandler
{
    const float ShiftForHide = 250, ReturnSeconds = 0.2f, FaintestBackdrop = 0.2f;

    readonly Rect? _from;
    bool _isOpeningChat;

    protected override bool IsFullscreenOpaqueInitialValue => false;

    protected override bool SlidesIn => false;

    bool IDragHandler.AcceptsDrag(PointerEvent pointer) =>
        !pointer.IsWheel && !pointer.IsHorizontal && _stage.Interactable && !Viewer.IsZoomed;

    void IDragHandler.OnBeginDrag(PointerEvent pointer) => ShowControls(false);

    void IDragHandler.OnDrag(PointerEvent pointer) => Shift(pointer.Travel.Y);

    void IDragHandler.OnEndDrag(PointerEvent pointer)
    {
        if (Math.Abs(_stage.Y) >= ShiftForHide)
        {
            CloseScreen();
            return;
        }
        this.Animate(() => _stage.Y, 0, ReturnSeconds, Shift, Ease.Linear);
        ShowControls(true);
    }

    protected override void OnStart()
    {
        var (scale, offset) = _from is { } from ? (from.Width / Width, from.Center - Center) : (1, Vector2.Zero);
        _stage.Interactable = false;
        Grow(0);
        this.Animate(() => 0, 1, FadeSeconds, Grow, Ease.Linear).OnComplete(() => Shift(0));

        void Grow(float share)
        {
            Viewer.FrameAspect = _from is { } frame && share < 1
                ? float.Lerp(frame.Height / frame.Width, Viewer.Main.Aspect, share)
                : null;
            _stage.Scale = new Vector2(float.Lerp(scale, 1, share));
            _stage.AnchoredPosition = offset * (1 - share);
            _backdrop.Alpha = share;
            _controls.Alpha = share;
            _stage.Alpha = _from is null ? share : 1;
        }
    }

    void Shift(float distance)
    {
        _stage.Y = distance;
        _backdrop.Alpha = float.Lerp(1, FaintestBackdrop, Math.Min(1, Math.Abs(distance) / ShiftForHide));
        IsFullscreenOpaque = _stage.Interactable = distance == 0;
    }

    async Task CloseAndOpenChat()
    {
        if (_isOpeningChat)
            return;

        var screens = Game.ScreenManager;
        var profile = screens.GetScreenByIndexFromTop(1) as ProfileScreen;
        _isOpeningChat = true;
        if (screens.HasScreen<ChatScreen>() || await ChatScreen.LoadAndOpen(_character, nameof(CharacterGalleryScreen)) != null)
        {
            CloseScreen();
            profile?.CloseScreen();
        }
        _isOpeningChat = false;
    }
}
