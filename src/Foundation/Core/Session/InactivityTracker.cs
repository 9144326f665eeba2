namespace Velvetine;

[BalanceConfig(FirebaseNames.InactivityTrackerConfig)]
public sealed class InactivityTrackerConfig : ConfigBase
{
    /// <summary>0 or less switches the restart off.</summary>
    public float inactivityTimeMinutes;
}

/// <summary>Starts the game anew for a player who comes back after a long time, unless a purchase or an offer is open.</summary>
public sealed partial class InactivityTracker
{
    readonly ITimeManager _clock;
    readonly Func<bool> _isBusy;
    float _thresholdMinutes;
    DateTime? _leftAt;

    public InactivityTracker(GameBalance balance, ITimeManager clock, Func<bool> isBusy)
    {
        _clock = clock;
        _isBusy = isBusy;
        _thresholdMinutes = balance.InactivityTrackerConfig.inactivityTimeMinutes;
        Game.Instance.OnApplicationFocusChanged += OnFocusChanged;
    }

    /// <summary>After so long that the game starts anew, and before it does.</summary>
    public event Action<TimeSpan>? OnReturned;

    void OnFocusChanged(bool focus)
    {
        if (!focus)
        {
            _leftAt ??= _clock.UtcNow;
            return;
        }

        var absence = _clock.UtcNow - _leftAt;
        _leftAt = null;
        if (_thresholdMinutes > 0 && absence?.TotalMinutes >= _thresholdMinutes && !_isBusy())
            Restart(absence.Value);
    }

    void Restart(TimeSpan absence)
    {
        Game.AnalyticsController.SendEvent(EventNames.AppRelaunchAfterBackground, (ParameterNames.Duration, absence.TotalMinutes));
        OnReturned.RaiseGuarded(absence);

        // A window without focus keeps running, so there may be more to keep than when it was left.
        Game.Instance.SaveAllToStorage();
        Game.Reload();
    }
}
