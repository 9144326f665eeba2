namespace Velvetine;

/// <summary>The wheel of a live event. When the event ends, it shows what was won and only then closes.</summary>
public abstract class LiveOpsWheelOfFortuneScreen : WheelScreen
{
    const float RotationTime = 4.5f, ZeroSpinsAlpha = 0.5f;

    readonly string _eventId;
    readonly TextLocalizer _spinsLeft;
    readonly TimerTag _timer;
    readonly PlateButton _batchButton;
    bool _eventIsOver;

    protected LiveOpsWheelOfFortuneScreen(string eventId) : base($"{eventId}_title", $"{eventId}_joke")
    {
        _eventId = eventId;
        _timer = new TimerTag().Introduced("ui_ends_in");
        Status.Holding(_spinsLeft = Ui.Strong("ticketwheel_spins_left"), Ui.Spring(), _timer);
        _batchButton = Ui.Button("ticketwheel_spins_num", TryMultipleSpins, Tone.Paper).Grand(isOneOfTwo: true);
        _batchButton.Label.Filling("num", Manager.GetMultipleSpinsAmount(eventId));
        Buttons.Add(_batchButton.Grow(1.1f));
    }

    static LiveOpsWheelOfFortuneManager Manager => Game.LiveOpsWheelOfFortuneManager;

    protected override SpinType? NextSpin => Manager.HasSpinsAvailable(_eventId) ? ShownType : null;

    protected override string AdPlacement => Manager.GetAdPlacement(_eventId);

    SpinType ShownType => Manager.GetAvailableSpinType(_eventId, out _);

    protected override float PickSpinSeconds() => RotationTime;

    protected override IReadOnlyList<RewardWithIndex> Draw(SpinType type, bool single, DateTime day) =>
        Manager.TrySpin(_eventId, single);

    protected override void OnCreate()
    {
        Game.EventManager.OnEventEnded += EndIfMine;
        _timer.Launch(Game.EventManager.CountdownToEnd(_eventId));
    }

    protected override void OnDestroy() => Game.Find<EventManager>()?.OnEventEnded -= EndIfMine;

    protected override void OnReady()
    {
        if (_eventIsOver)
        {
            CloseScreen();
            return;
        }

        Wheel.Show(Manager.GetRewardsWithProbability(_eventId, ShownType));
        Wheel.Alpha = _spinsLeft.Alpha = NextSpin is null ? ZeroSpinsAlpha : 1;
        _batchButton.Costing(Manager.GetSpinPrice(_eventId, single: false));
        PaidButton.Grand(isOneOfTwo: _batchButton.IsActive).Costing(Manager.GetSpinPrice(_eventId, single: true));
    }

    protected override void UpdateView()
    {
        base.UpdateView();
        _batchButton.IsActive = Manager.NeedToShowMultipleSpinsButton(_eventId);
        _spinsLeft.IsActive = Manager.NeedsToShowSpinsLeft(_eventId);
        _spinsLeft.Filling("num", Manager.GetSpinsLeftDisplayValue(_eventId));
    }

    void TryMultipleSpins() => TrySpin(single: false);

    void EndIfMine(string eventId)
    {
        _eventIsOver |= eventId == _eventId;
        if (_eventIsOver && IsReady)
            CloseScreen();
    }
}

public sealed class LiveOpsWheelOfFortunePhotoScreen() : LiveOpsWheelOfFortuneScreen(GameEventIds.WheelOfFortunePhoto);

public sealed class LiveOpsWheelOfFortuneVoiceScreen() : LiveOpsWheelOfFortuneScreen(GameEventIds.WheelOfFortuneVoice);
