using SkiaSharp;

namespace Velvetine;

/// <summary>A view that fills the canvas and lives on the <see cref="ScreenManager"/>'s stack.</summary>
public abstract class BaseScreen : Node
{
    static readonly SKPaint RoomPaint = new() { Color = Look.Room };

    readonly TaskCompletionSource<bool> _closed = new();
    bool? _isFullscreenOpaque;
    Tween? _entrance;

    protected BaseScreen() => Attach(new FirstFrame(Open));

    /// <summary>The screen has left the stack.</summary>
    public event Action? OnClose;

    /// <summary>Ends when the screen has left the stack, whichever way.</summary>
    public Task<bool> ClosedAsync => _closed.Task;

    public string Id => GetScreenId(GetType());

    public bool IsVisible { get; protected set; } = true;

    public bool IsSleeping { get; protected set; }

    /// <summary>Whether a hidden screen is switched off, or only made invisible so that its routines run on.</summary>
    public virtual bool DisableGameObjectOnSleep => true;

    public virtual bool KeepScreenBelowInteractable => false;

    /// <summary>The one that all others lead back to.</summary>
    public virtual bool IsMain => false;

    /// <summary>Whoever follows a toast from here finds this screen again on the way back.</summary>
    public virtual bool IsReturnedTo => false;

    /// <summary>See <see cref="ScreenManager.ShowUnasked"/>.</summary>
    public bool IsUnasked { get; internal set; }

    /// <summary>Whatever opens from now on opens below this screen.</summary>
    public bool StaysOnTop { get; set; }

    /// <summary>What analytics hears of this screen when gems are spent on it.</summary>
    public virtual IEnumerable<EventParameter> SpendingParameters => [];

    /// <summary>What the player is in the middle of for as long as this screen is open.</summary>
    public virtual Moment Moment => Moment.Free;

    /// <summary>An opaque screen stands in the room and hides all screens below it.</summary>
    public bool IsFullscreenOpaque
    {
        get => _isFullscreenOpaque ?? IsFullscreenOpaqueInitialValue;
        protected set
        {
            if (value == IsFullscreenOpaque)
                return;
            _isFullscreenOpaque = value;
            Invalidate();
            Game.ScreenManager.FullscreenOpaqueChanged();
        }
    }

    protected virtual bool IsFullscreenOpaqueInitialValue => true;

    /// <summary>False for a screen that makes its own entrance.</summary>
    protected virtual bool SlidesIn => IsFullscreenOpaque;

    protected override SKRect DrawBounds => IsFullscreenOpaque ? Box : SKRect.Empty;

    /// <summary>The name by which lock rules, settings and events speak of a screen: its class's name without "VN".</summary>
    public static string GetScreenId(Type screen) => screen.Name.EndsWith("VN") ? screen.Name[..^2] : screen.Name;

    public virtual void CloseScreen() => Game.ScreenManager.CloseScreen(this);

    /// <summary>The screen has been shown, or is on top again. The first call follows <see cref="Behaviour.OnStart"/>.</summary>
    public virtual void OnScreenFocusEnter() => SendFocusEnterEvent();

    /// <summary>The screen is about to be covered or closed.</summary>
    public virtual void OnScreenFocusLeave() { }

    public virtual void Sleep(bool stayVisible)
    {
        _entrance?.Complete();
        SetState(isSleeping: true, stayVisible);
    }

    public virtual void WakeUp() => SetState(isSleeping: false, isVisible: true);

    /// <summary>Whoever taps to be rid of the screen may be late, and means nothing below it.</summary>
    protected void LeaveByItself()
    {
        CloseScreen();
        Game.UILayers.SettleIn();
    }

    internal void AnnounceClose() => Log.Guard(OnClose);

    internal void ReleaseWaiters() => _closed.TrySetResult(true);

    protected virtual void SendOpenEvent() => SendScreenEvent(EventNames.ScreenOpen);

    protected virtual void SendFocusEnterEvent() => SendScreenEvent(EventNames.ScreenFocusEnter);

    protected override void Draw(SKCanvas canvas)
    {
        if (IsFullscreenOpaque)
            canvas.DrawRect(Box, RoomPaint);
    }

    protected virtual void Open()
    {
        SettleIn();
        SendOpenEvent();
        if (SlidesIn && !IsSleeping)
            _entrance = this.SlideIn();
        OnScreenFocusEnter();
    }

    void SetState(bool isSleeping, bool isVisible)
    {
        IsSleeping = isSleeping;
        IsVisible = isVisible;
        BlocksTouches = !isSleeping;
        if (DisableGameObjectOnSleep)
            IsActive = isVisible;
        else
            Alpha = isVisible ? 1 : 0;
    }

    void SendScreenEvent(string name) => Game.AnalyticsController.SendEvent(name, ParameterNames.ScreenName, GetType());
}
