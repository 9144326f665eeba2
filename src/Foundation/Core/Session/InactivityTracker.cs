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

    public InactivityTracker(GameBalance balance, ITimeManager clock, Func<bool> isBusy)
    {
        _clock = clock;
        _isBusy = isBusy;
        _thresholdMinutes = balance.InactivityTrackerConfig.inactivityTimeMinutes;
        Game.Instance.OnApplicationFocusChanged += OnFocusChanged;
    }

    void OnFocusChanged(bool focus)
    {
        if (!focus || Game.Instance.AwaySince is not { } leftAt)
            return;

        var minutesAway = (_clock.UtcNow - leftAt).TotalMinutes;
        if (_thresholdMinutes > 0 && minutesAway >= _thresholdMinutes && !_isBusy())
            Restart(minutesAway);
    }

    static void Restart(double minutesAway)
    {
        Game.AnalyticsController.SendEvent(EventNames.AppRelaunchAfterBackground, (ParameterNames.Duration, minutesAway));

        // A window without focus keeps running, so there may be more to keep than when it was left.
        Game.Instance.SaveAllToStorage();
        Game.Reload();
    }
}
