namespace Velvetine;

/// <summary>Holds a button and, while that cools down, shows in its place a bar that fills and the time left.</summary>
public sealed class ButtonWithCooldown : Node
{
    readonly Node _button;
    readonly Plate _cooldown;
    readonly Shape _fill;
    readonly LocalizedTimer _timer;

    public ButtonWithCooldown(Node button, Corners? corners = null)
    {
        var time = Ui.Label().OneLine();
        _timer = new(time);
        _fill = new Shape(Color.Clear).Colored(tone => tone.Well);
        _cooldown = new Plate(Tone.Seat, corners ?? Look.Corner) { ClipsChildren = true, IsCurtain = true }
            .Dressed(under => under.Quiet).Hidden();
        Children = [
            _button = button.Fill(),
            _cooldown.Holding(_fill, Ui.CenteredRow(10, [Ui.Icon(Icons.Clock, 42), time]).Padded((16, 0))),
        ];
        PreferredHeight = button.PreferredHeight;
    }

    public bool IsCoolingDown => _cooldown.IsActive;

    /// <summary>Replaces a running cooldown and its callback.</summary>
    public void SetTimeLeft(TimeSpan timeLeft, TimeSpan cooldownTime, Action? onEnded = null)
    {
        var end = Game.TimeManager.UtcNow + timeLeft;
        _timer.Launch(() => end - Game.TimeManager.UtcNow, End, ShowFill);
        if (timeLeft > TimeSpan.Zero)
            ShowCooldown(true);
        else if (_timer.IsLaunched)
            End();

        void ShowFill(TimeSpan left) =>
            _fill.AnchorMax = new Vector2(left < cooldownTime ? 1 - (float)(left / cooldownTime) : 0, 1);

        void End()
        {
            SetAvailable();
            onEnded?.Invoke();
        }
    }

    public void SetAvailable()
    {
        _timer.Stop();
        ShowCooldown(false);
    }

    /// <summary>The button only loses its looks, so that whoever waits for it already aims at it.</summary>
    void ShowCooldown(bool isShown)
    {
        _cooldown.IsActive = isShown;
        foreach (var part in _button.Children)
            part.Alpha = isShown ? 0 : 1;
    }
}
