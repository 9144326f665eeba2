namespace Velvetine;

public enum SpinType { Free, Ads, Gems }

/// <summary>A prize that has been granted, and the field of the wheel that it lies on.</summary>
public sealed record RewardWithIndex(Payout Reward, int Index);

/// <summary>A wheel before the curtain. It shows prizes that the player already has, one spin for each.</summary>
public abstract class WheelScreen : BaseScreen, IHasMusic
{
    const float OverlayFadeDuration = 0.3f;

    readonly UITransitionCircle _overlay;
    readonly PlateButton _back, _freeButton, _adsButton;
    readonly Node _spinText, _outOfSpins;
    SpinType? _lastSpin;
    double _readySince;

    protected WheelScreen(string titleKey, string jokeKey)
    {
        Wheel.Attach(new WheelSwiper(Wheel, Pull));
        Children = [
            new Curtain(),
            GameArt.Booth([
                GameArt.Headline(titleKey, jokeKey, top: 212),
                Wheel.At(56, 510),
            ]),
            _back = Ui.Back(CloseScreen).OverPicture().InLeftCorner(),
            Status.DockBottom(296, Look.Margin),
            Ui.Stack([
                Buttons.Holding(
                    _freeButton = Ui.Button("wheel_free_spin", TrySingleSpin, Tone.Mint).Grand().Grow(),
                    _adsButton = Ui.VideoButton("wheel_video_spin", TrySingleSpin).Grand().Grow(),
                    PaidButton = Ui.Button("wheel_spin_btn", TrySingleSpin).Grand().Grow()),
                _spinText = Ui.Heading("wheel_spinning").Soft().Centered(),
                _outOfSpins = GameButtons.Notice([Ui.Heading("wheel_out_of_spins")]),
            ]).Sized(height: GameButtons.Height).AsMainAction(),
            _overlay = new UITransitionCircle { BlocksTouches = false }.Holding(new Shape(Look.Night)),
        ];
    }

    public enum WheelOfFortuneState { ReadyToSpin, Spin, Reward }

    public BackgroundMusicType Music => BackgroundMusicType.Games;

    public override Moment Moment => IsReady ? Moment.Busy : Moment.Bound;

    public WheelOfFortuneState State { get; private set; }

    protected bool IsReady => State == WheelOfFortuneState.ReadyToSpin;

    protected Wheel Wheel { get; } = new();

    /// <summary>The line above the buttons.</summary>
    protected Row Status { get; } = Ui.CenteredRow(16, []);

    protected Row Buttons { get; } = Ui.Row(Look.Gap, []);

    protected PlateButton PaidButton { get; }

    protected override bool SlidesIn => false;

    /// <summary>How the next spin is had; null when none is left.</summary>
    protected abstract SpinType? NextSpin { get; }

    protected abstract string AdPlacement { get; }

    /// <summary>Whoever has flung it for nothing so far must first see that it costs gems now.</summary>
    bool IsPriceNews => NextSpin == SpinType.Gems && _lastSpin != SpinType.Gems
        && (Pointer.IsInHaste || Pointer.PressedAt < _readySince + Pointer.ReadingSeconds);

    public void TrySingleSpin() => TrySpin(single: true);

    // Unlimited swipes, bought in the store meanwhile, turn a field into gems.
    public override void WakeUp()
    {
        base.WakeUp();
        if (IsReady)
            OnReady();
    }

    protected abstract float PickSpinSeconds();

    /// <summary>Asks the wheel's manager for a spin. Empty when it was refused.</summary>
    /// <param name="day">On which the player asked for it, before its video.</param>
    protected abstract IReadOnlyList<RewardWithIndex> Draw(SpinType type, bool single, DateTime day);

    /// <summary>The wheel stands and waits for the player: at first, after each go, and on coming back to it.</summary>
    protected abstract void OnReady();

    protected override void OnStart()
    {
        _overlay.FadeOut(OverlayFadeDuration);
        SetState(WheelOfFortuneState.ReadyToSpin);
    }

    protected void TrySpin(bool single)
    {
        if (IsReady && NextSpin is { } type)
            Play(type, single).Forget();
    }

    protected virtual void UpdateView()
    {
        var next = NextSpin;
        Buttons.IsActive = State != WheelOfFortuneState.Spin; // so that the player can aim while the prize still flies
        _freeButton.IsActive = next == SpinType.Free;
        _adsButton.IsActive = next == SpinType.Ads;
        PaidButton.IsActive = next == SpinType.Gems;
        _spinText.IsActive = State == WheelOfFortuneState.Spin;
        _outOfSpins.IsActive = IsReady && next is null;
    }

    void Pull()
    {
        if (IsPriceNews)
            PaidButton.OnStrayPress();
        else
            TrySingleSpin();
    }

    async Task Play(SpinType type, bool single)
    {
        var day = Game.TimeManager.Today;
        _lastSpin = type;
        SetState(WheelOfFortuneState.Spin);
        if (type != SpinType.Ads || await HasEarnedVideoSpin())
            await SpinAnimation(Draw(type, single, day));
        if (this.Exists())
            SetState(WheelOfFortuneState.ReadyToSpin);
    }

    /// <summary>A video that is missing or fails is not the player's fault.</summary>
    async Task<bool> HasEarnedVideoSpin() =>
        !Game.AdManager.IsPlacementReadyAndAvailable(AdPlacement)
        || await Game.AdManager.ShowRewardedVideo(AdPlacement) != AdvertisementResult.Canceled;

    async Task SpinAnimation(IReadOnlyList<RewardWithIndex> prizes)
    {
        foreach (var (prize, _) in prizes)
            prize.HoldBackWhile(this);

        foreach (var (prize, index) in prizes.TakeWhile(_ => this.Exists()))
        {
            SetState(WheelOfFortuneState.Spin);
            await Wheel.Spin(index, PickSpinSeconds());
            if (this.Exists())
                await ShowReward(prize);
        }
    }

    async Task ShowReward(Payout prize)
    {
        SetState(WheelOfFortuneState.Reward);
        if (Game.ScreenManager.GetTopScreen() == this)
            await prize.Celebrate();
        else
            prize.Reveal();
    }

    void SetState(WheelOfFortuneState state)
    {
        State = state;
        _back.Interactable = Wheel.Interactable = IsReady;
        Game.CountersManager.RequestGlobalCounter(CurrencyType.Gems, this, enabled: IsReady);
        UpdateView();
        if (!IsReady)
            return;
        _readySince = Time.Real;
        OnReady();
    }
}
