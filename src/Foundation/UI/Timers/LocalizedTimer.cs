namespace Velvetine;

/// <summary>Counts down on a label, in the units of the player's language. It rests while the label is hidden.</summary>
public sealed class LocalizedTimer : Component
{
    readonly Text _label;
    Func<TimeSpan>? _timeLeft;
    Action? _onCompleted;
    Action<TimeSpan>? _onTimerUpdate;
    TimeSpan? _shown;

    public LocalizedTimer(Text label)
    {
        _label = label;
        label.Attach(this);
    }

    public int MinCounters { get; init; } = 1;

    public int MaxCounters { get; init; } = 2;

    public TimerMode Mode { get; init; } = TimerMode.Short;

    public bool IsLaunched => _timeLeft != null;

    /// <summary>Replaces whatever was being counted, without completing it.</summary>
    public void Launch(Func<TimeSpan> timeLeft, Action? onCompleted = null, Action<TimeSpan>? onTimerUpdate = null)
    {
        _timeLeft = timeLeft;
        _onCompleted = onCompleted;
        _onTimerUpdate = onTimerUpdate;
        _shown = null;
        if (IsEnabled)
            OnUpdate();
    }

    public void Stop() => _timeLeft = null;

    public void SetTimer(TimeSpan span)
    {
        _shown = span;
        _label.Value = General.GetLocalizedTimer(span, Mode, MinCounters, MaxCounters);
    }

    protected override void OnEnable()
    {
        LocalizationManager.OnLocalized += Rewrite;
        Rewrite();
    }

    protected override void OnDisable() => LocalizationManager.OnLocalized -= Rewrite;

    // The hub's tick brings a frame each second, so all timers turn together and none wakes the game for itself.
    protected override void OnUpdate()
    {
        if (_timeLeft?.Invoke() is not { } exact)
            return;

        var left = TimeSpan.FromSeconds(Math.Max(0, Math.Ceiling(exact.TotalSeconds)));
        if (left == _shown)
            return;

        SetTimer(left);
        _onTimerUpdate?.Invoke(left);
        if (left == TimeSpan.Zero)
        {
            Stop();
            _onCompleted?.Invoke();
        }
    }

    void Rewrite()
    {
        if (_shown is { } span)
            SetTimer(span);
    }
}
