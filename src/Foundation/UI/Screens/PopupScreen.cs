namespace Velvetine;

/// <summary>A screen that grows out of the middle, over a scrim that keeps touches from the screens below.</summary>
public abstract class PopupScreen : BaseScreen
{
    public const float ShowPopupDuration = 0.4f, HidePopupDuration = 0.2f;

    bool _isHiding;
    Tween? _showing;

    // The scrim stands beside the popup and not inside it, so that it keeps its size while the popup scales.
    protected PopupScreen() => Attach(new ScrimKeeper(Scrim));

    /// <summary>After the popup has left the stack, with or without its animation.</summary>
    public event Action? OnPopupClose;

    /// <summary>The hide animation has ended and the popup has left the stack.</summary>
    protected event Action? OnHide;

    protected Shape Scrim { get; } = new(Look.Scrim) { Name = nameof(Scrim), Alpha = 0 };

    protected virtual bool PlaysAppearSound => true;

    protected virtual bool PlaysCloseSound => true;

    public override Moment Moment => IsSleeping ? Moment.Free : Moment.Busy;

    /// <summary>Tells analytics which of a class's many uses this is.</summary>
    public string? SubType { get; protected set; }

    /// <summary>What analytics calls it.</summary>
    protected virtual Type ReportedClass => GetType();

    protected override bool IsFullscreenOpaqueInitialValue => false;

    protected override bool SlidesIn => false;

    public override void CloseScreen()
    {
        if (_isHiding || IsDestroyed)
            return;

        _isHiding = true;
        Interactable = false;
        if (PlaysCloseSound)
            UiSounds.Play(SoundEffectEnum.PopupClose);
        _showing?.Kill();
        Scrim.FadeAnew(0, HidePopupDuration);
        StartHideTween().BoundTo(this).OnComplete(() => Leave(OnHide));
    }

    public void CloseImmediately() => Leave(hidden: null);

    protected virtual Tween StartShowTween()
    {
        Scale = Vector2.Zero;
        return AsOnePicture(this.ScaleTo(1, ShowPopupDuration, Ease.OutBack));
    }

    protected virtual Tween StartHideTween() => AsOnePicture(this.ScaleTo(0, HidePopupDuration, Ease.InQuart));

    /// <summary>The show animation has ended.</summary>
    protected virtual void OnScreenShowed() { }

    protected override void SendOpenEvent()
    {
        List<EventParameter> parameters = [(ParameterNames.Name, ReportedClass)];
        if (!SubType.IsNullOrEmpty())
            parameters.Add(ParameterNames.SubType, SubType);
        Game.AnalyticsController.SendEvent(EventNames.CreatePopup, parameters);
    }

    protected override void SendFocusEnterEvent() { }

    protected override void Open()
    {
        base.Open();
        if (_isHiding || IsDestroyed)
            return;

        if (PlaysAppearSound)
            UiSounds.Play(SoundEffectEnum.PopupAppear);
        Scrim.Fade(1, HidePopupDuration);
        _showing = StartShowTween().BoundTo(this).OnComplete(OnScreenShowed);
        SettleIn(_showing.Duration);
    }

    Tween AsOnePicture(Tween scaling)
    {
        IsCached = true;
        return scaling.OnComplete(() => IsCached = false);
    }

    void Leave(Action? hidden)
    {
        if (IsDestroyed)
            return;
        Game.ScreenManager.CloseScreen(this);
        Log.Guard(hidden);
        Log.Guard(OnPopupClose);
    }

    sealed class ScrimKeeper(Shape scrim) : Component
    {
        protected override void OnEnable() => Node.Parent?.Insert(Node.SiblingIndex, scrim);

        protected override void OnDisable() => scrim.RemoveFromParent();

        protected override void OnDestroy() => scrim.Destroy();

        protected override void OnLateUpdate() => scrim.IsActive = ((BaseScreen)Node).IsVisible;
    }
}
