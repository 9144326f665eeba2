namespace Velvetine;

/// <summary>An hourglass, a bar and the seconds that are left. It moves once a second and lets the game rest between.</summary>
public sealed class MiniGameTimer : Row
{
    const string LogChannel = nameof(MiniGameTimer);
    const float TurnEverySeconds = 5, TurnSeconds = 0.4f;

    readonly Image _hourglass;
    readonly ProgressBar _progressBar;
    readonly Text _timeText;
    float _seconds;
    Action? _onExpired;
    Tween[] _running = [];

    public MiniGameTimer()
    {
        Spacing = 24;
        Children = [
            _hourglass = Ui.Icon(Icons.Hourglass, 56),
            _progressBar = new ProgressBar(32).Grow(),
            _timeText = Ui.Title().OneLine().Sized(132, 78),
        ];
        _timeText.Alignment = Align.Right;
    }

    public bool IsLaunched => _running is not [];

    public void Setup(float seconds, Action onExpired)
    {
        _seconds = seconds;
        _onExpired = onExpired;
        Show(seconds);
    }

    public void Launch()
    {
        if (IsLaunched)
        {
            Tessel.LogError("Mini game timer is already launched!", LogChannel);
            return;
        }

        var countdown = Tween.After(_seconds, Expire);
        foreach (var left in Enumerable.Range(0, (int)Math.Ceiling(_seconds)))
            countdown = countdown.Insert(_seconds - left, () => Show(left));
        var turning = Tween.Wait(TurnEverySeconds - TurnSeconds)
            .Then(Tween.Value(0, -180, TurnSeconds, angle => _hourglass.Rotation = angle, Ease.InOutQuad))
            .Then(() => _hourglass.Rotation = 0)
            .Loop();
        _running = [countdown.BoundTo(this), turning.BoundTo(this)];
    }

    public void Pause() => Array.ForEach(_running, tween => tween.Pause());

    public void Resume() => Array.ForEach(_running, tween => tween.Resume());

    public void Stop()
    {
        Array.ForEach(_running, tween => tween.Kill());
        _running = [];
        _hourglass.Rotation = 0;
    }

    void Expire()
    {
        Show(0);
        Stop();
        _onExpired?.Invoke();
    }

    void Show(float left)
    {
        _progressBar.Value = left / _seconds;
        _timeText.Value = left.Written("0.#");
    }
}
