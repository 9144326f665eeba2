namespace Velvetine;

/// <summary>Set a stake and spin. For as long as the button is held, one spin follows the other.</summary>
public sealed class SlotMachineScreen : BaseScreen, IHasMusic
{
    const float BusyAlpha = 0.5f, ClosedAlpha = 0.2f, ClickSeconds = 0.4f;

    readonly SlotMachineCabinet _cabinet;
    readonly StakeSelector _stake;
    readonly PlateButton _close, _paidFace, _freeFace;
    readonly HoldableButton _spinButton;
    readonly TextLocalizer _spinsLeft;
    readonly Node _holdHint, _outOfSpins;
    readonly LocalizedTimer _resetTimer;
    bool _resetStakeOnScreenFocus;
    bool _holdsPaidSpin;

    public SlotMachineScreen()
    {
        var timeLeft = Ui.Heading();
        _resetTimer = new(timeLeft);
        Children = [
            new Curtain(),
            GameArt.Booth([
                _cabinet = new SlotMachineCabinet(),
                _stake = new StakeSelector(SlotMachineManager.SourceInfo).Sized(688, 104).At(232, 1490),
            ]),
            Ui.Row(Look.Gap, [
                _close = Ui.Back(CloseScreen).OverPicture(),
                Ui.IconButton(Icons.Info, ShowRewardsInfo).OverPicture(),
            ]).InLeftCorner(),
            Ui.Row(12, [
                _spinsLeft = Ui.Strong("luckyslots_spins_left"),
                Ui.Spring(),
                _holdHint = Ui.Row(12, [Ui.Icon(Icons.HandTap, 44).Soft(), Ui.Small("luckyslots_hold_hint").Soft()]),
            ]).DockBottom(296, 64),
            _spinButton = new HoldableButton { IsSilent = true }.Sized(height: GameButtons.Height).AsMainAction().Holding(
                _paidFace = ButtonFace("luckyslots_spin_btn", Tone.Cherry),
                _freeFace = ButtonFace("luckyslots_free_spin_caps", Tone.Mint)),
            _outOfSpins = GameButtons.Notice([Ui.Heading("luckyslots_opens_in").Soft(), timeLeft]).AsMainAction(),
        ];
        _spinButton.OnStartedHolding += () =>
        {
            _holdsPaidSpin = IsPaidSpinState;
            OnStartSpinningPressed();
        };
        _stake.OnValueChanged += () => _paidFace.Costing(_stake.Stake);
        this.ShowCounters(CurrencyType.Gems);
    }

    public enum ScreenState { ReadyForPaidSpin, PaidSpinInProgress, ReadyForFreeSpin, FreeSpinInProgress, OutOfSpins }

    public BackgroundMusicType Music => BackgroundMusicType.Games;

    public override Moment Moment => IsAnimatingState ? Moment.Bound : Moment.Busy;

    public ScreenState State { get; private set; }

    static SlotMachineManager Manager => Game.SlotMachineManager;

    static ScreenState RestingState =>
        Manager.HasFreeSpin() ? ScreenState.ReadyForFreeSpin
        : Manager.HasSpinsAvailable() ? ScreenState.ReadyForPaidSpin
        : ScreenState.OutOfSpins;

    bool IsPaidSpinState => State is ScreenState.ReadyForPaidSpin or ScreenState.PaidSpinInProgress;
    bool IsFreeSpinState => State is ScreenState.ReadyForFreeSpin or ScreenState.FreeSpinInProgress;
    bool IsAnimatingState => State is ScreenState.PaidSpinInProgress or ScreenState.FreeSpinInProgress;
    bool CanSpinState => State is ScreenState.ReadyForPaidSpin or ScreenState.ReadyForFreeSpin;

    public override void OnScreenFocusEnter()
    {
        base.OnScreenFocusEnter();
        if (_resetStakeOnScreenFocus && Game.Player.Gems < _stake.Stake && !Manager.HasFreeSpin())
            _stake.SetStake(Game.Player.Gems, checkIfPlayerHasGems: false);
        _resetStakeOnScreenFocus = false;
    }

    public override void OnScreenFocusLeave() => _spinButton.ForceRelease();

    protected override void OnCreate()
    {
        Manager.OnSpinsReset += OnSpinsReset;
        Manager.SkipIntroduction();
        var stake = Manager.HasFreeSpin() ? Manager.GetFreeSpinStake() : Manager.GetInitialStake();
        _stake.SetStake(stake, checkIfPlayerHasGems: false);
        OnSpinsReset();
    }

    /// <summary>
    /// Spins on while the button is held, if it had a price when it was pressed. A click during which the drums happen to stop
    /// is too short for that.
    /// </summary>
    protected override void OnUpdate()
    {
        var isHeld = _spinButton.IsHeld && _spinButton.Contains(Pointer.Position);
        if (isHeld && _holdsPaidSpin && Time.Real - Pointer.PressedAt > ClickSeconds)
            OnStartSpinningPressed();
    }

    protected override void OnDestroy() => Game.Find<SlotMachineManager>()?.OnSpinsReset -= OnSpinsReset;

    static PlateButton ButtonFace(string key, Tone tone) =>
        new PlateButton(key, null) { Tone = tone, BlocksTouches = false }.Grand();

    static void ShowRewardsInfo() => Game.ScreenManager.CreateScreen<SlotMachineRewardsInfoPopup>();

    void OnSpinsReset()
    {
        _resetTimer.Launch(Manager.GetResetTimer);
        if (!IsAnimatingState)
            SetState(RestingState);
    }

    void OnStartSpinningPressed()
    {
        _stake.EndEditing();
        if (!CanSpinState || IsSleeping)
            return;

        if (Manager.TrySpin(_stake.Stake) is not { } spin)
        {
            _resetStakeOnScreenFocus = true;
            return;
        }

        spin.Win.HoldBackWhile(this);
        if (IsPaidSpinState)
            _paidFace.Plate.TearOff();
        SetState(IsFreeSpinState ? ScreenState.FreeSpinInProgress : ScreenState.PaidSpinInProgress);
        _cabinet.SpinWithResult(spin.ResultIndex).OnComplete(() => OnSpinAnimationEnded(spin));
    }

    void OnSpinAnimationEnded(SlotMachineSpin spin)
    {
        SetState(RestingState);
        if (!IsVisible) // a reminder has led the player elsewhere
        {
            spin.Win.Reveal();
            return;
        }

        spin.Win.Fly(from: _cabinet.Chute, darken: false);
        _cabinet.AnimateSpinResult(spin.ResultIndex, Manager.Config.MultiplierOf(spin.ResultIndex));
        if (State == ScreenState.ReadyForPaidSpin && Game.Player.Gems == 0)
        {
            _resetStakeOnScreenFocus = true;
            MinistorePopup.ShowShortfall(CurrencyType.Gems, _stake.Stake, SlotMachineManager.SourceInfo);
        }
    }

    void SetState(ScreenState state)
    {
        var isClosed = state == ScreenState.OutOfSpins;
        if (isClosed != (State == ScreenState.OutOfSpins))
            _cabinet.SetClosed(isClosed);
        State = state;
        this.LimitCounters(IsAnimatingState ? CounterInteractivity.BlockAll : CounterInteractivity.BlockCountersPanel);
        _close.Interactable = !IsAnimatingState;
        _outOfSpins.IsActive = isClosed && Manager.IsActive; // or it would promise to open again
        _stake.Interactable = State == ScreenState.ReadyForPaidSpin;
        _stake.Alpha = isClosed ? ClosedAlpha : 1;
        _stake.SetLocked(IsFreeSpinState);
        ShowSpinButton();
        ShowNumbers();
    }

    void ShowSpinButton()
    {
        _spinButton.IsActive = State != ScreenState.OutOfSpins;
        _spinButton.Alpha = IsAnimatingState ? BusyAlpha : 1;
        _spinButton.NeedsAim = IsPaidSpinState;
        _paidFace.IsActive = _holdHint.IsActive = IsPaidSpinState;
        _freeFace.IsActive = IsFreeSpinState;
    }

    /// <summary>While the drums turn, neither number may tell how they will stop.</summary>
    void ShowNumbers()
    {
        _spinsLeft.Filling("num", IsAnimatingState ? Manager.GetPaidSpinsLeft() : Manager.GetTotalSpinsLeft());
        if (!IsAnimatingState)
            _cabinet.ShowLastWin(Manager.GetPreviousWinGems());
    }
}
