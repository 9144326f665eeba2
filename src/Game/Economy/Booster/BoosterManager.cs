using System.Diagnostics.CodeAnalysis;

namespace Velvetine;

/// <summary>The booster: a span of time in which relationships grow and swipes return faster.</summary>
public sealed class BoosterManager(Storage storage, GameBalance balance, ITimeManager clock)
{
    readonly BoosterData _data = storage.GetOrNew<BoosterData>();
    readonly BoosterSettings _config = balance.BoosterSettings;
    bool _wasRunning;
    double? _hoursToExplain;

    /// <summary>A grant has started a run; one that only extends a run raises nothing.</summary>
    public event Action? OnActivateBooster;
    public event Action? OnBoosterEnds;

    public float CHAT_PROGRESS_COEFFICIENT => _config.CharProgressCoeficient;
    public float NEW_SWIPES_ACCELERATION => _config.NewSwipesAcceleration;

    public DateTime BoosterStartTime => _data.hasRunEnded ? default : Stamps.Settle(_data.BoosterStartTime, Now);
    public DateTime BoosterEndTime => _data.hasRunEnded ? default
        : Stamps.End(_data.BoosterEndTime, Now, length: _data.BoosterEndTime - _data.BoosterStartTime);
    public bool FirstBoosterCollected => _data.FirstBoosterCollected;
    public double LastBoostHours => _data.LastBoostHours;
    public int BoostNum => _data.BoostNum;

    public bool FirstBoosterTimerInChatShown
    {
        get => _data.FirstBoosterTimerInChatShown;
        set => _data.FirstBoosterTimerInChatShown = value;
    }

    public bool NeedShowBoosterExpiredOnStart => _data.NeedShowBoosterExpiredOnStart && _config.shouldBeShownPopupAtStartup;

    public PurchaseSourceInfo ExpiredPopupSourceInfo { get; } = new("booster expired popup");

    DateTime Now => clock.Now;

    public void InitOnStart()
    {
        Stamps.CatchUp(ref _data.BoosterStartTime, ref _data.BoosterEndTime);

        // A clock that was ahead may have ended the run too early.
        _data.hasRunEnded &= !(_data.BoosterStartTime <= Now && Now < _data.BoosterEndTime);
        _wasRunning = HasBooster();
        _data.NeedShowBoosterExpiredOnStart |= BoosterEndedOffline();
        Game.CountersManager.GetCounterManager(CurrencyType.Booster).OnAddCurrencyAnimationCompleted += ExplainFirstBooster;
    }

    public bool HasBooster() => TimeLeft().IsPositive();

    public bool HadBoosterAt(DateTime time) => BoosterStartTime < time && time < BoosterEndTime;

    /// <summary>A run is over, and no tick has closed it yet.</summary>
    public bool BoosterEndedOffline() => !HasBooster() && BoosterStartTime > DateTime.MinValue;

    /// <summary>Negative after the end. It counts real hours, also in a night with 23 or 25 of them.</summary>
    public TimeSpan TimeLeft() => BoosterEndTime.ToUniversalTime() - clock.UtcNow;

    public bool TryGetTimeLeft(out TimeSpan timeLeft)
    {
        timeLeft = TimeLeft().GetPositiveOrZero();
        return timeLeft.IsPositive();
    }

    public void AddBoosterTime(double hours, bool showTutorialOnFirstBoosterCollected, string source)
    {
        var startsRun = !HasBooster();
        if (startsRun)
            _data.BoosterStartTime = _data.BoosterEndTime = Now;
        _data.BoosterEndTime = _data.BoosterEndTime.ToUniversalTime().AddHours(hours).ToLocalTime();
        _data.hasRunEnded = false;
        _data.LastBoostHours = hours;
        _data.BoostNum++;
        _wasRunning = true;
        _data.NeedShowBoosterExpiredOnStart = false;
        if (showTutorialOnFirstBoosterCollected && !FirstBoosterCollected)
            _hoursToExplain = hours;

        Report(EventNames.BoosterActivate, (ParameterNames.Source, source));
        if (startsRun)
            OnActivateBooster.RaiseGuarded();
    }

    public void ResetBoosterTime() => _data.hasRunEnded = true;

    public void ShowBoosterInfoPopup(double boosterHours) => Game.ScreenManager.ShowUnasked(() =>
    {
        _data.FirstBoosterCollected = true;
        return new BoosterInfoPopup(boosterHours, withTutorial: true);
    });

    public bool TryShowExpiredPopup([NotNullWhen(true)] out BaseScreen? popup)
    {
        popup = Game.ScreenManager.ShowUnasked(() => new BoosterExpiredPopup(), () => !HasBooster());
        if (popup is null)
            return false;
        _data.NeedShowBoosterExpiredOnStart = false;
        return true;
    }

    public BaseScreen? ShowExpiredPopupOnStartIfNeed()
    {
        if (!NeedShowBoosterExpiredOnStart || !TryShowExpiredPopup(out var popup))
            return null;
        Game.CrashReporting.Log("MainScreen: try show SpecialOffer");
        return popup;
    }

    /// <summary>Once a second, after the deck has caught up with a run that ended offline.</summary>
    public void CheckBoosterTime()
    {
        if (_wasRunning && !HasBooster())
            EndRun();
        else if (BoosterEndedOffline())
            ResetBoosterTime();
    }

    void EndRun()
    {
        _wasRunning = false;
        Report(EventNames.BoosterEnded);
        ResetBoosterTime();
        OnBoosterEnds.RaiseGuarded();
        TryShowExpiredPopup(out _);
    }

    void ExplainFirstBooster()
    {
        if (_hoursToExplain is not { } hours)
            return;
        _hoursToExplain = null;
        ShowBoosterInfoPopup(hours);
    }

    void Report(string name, params EventParameter[] more) =>
        Game.AnalyticsController.SendEvent(
            name, [(ParameterNames.Duration, LastBoostHours), (ParameterNames.Number, BoostNum), .. more]);
}
