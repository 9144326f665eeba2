namespace Velvetine;

/// <summary>Class and field names are keys in the save file.</summary>
public sealed class ShareTutorialData
{
    public int viewedCount;
}

/// <summary>Darkens the profile for a moment, all but one button, and says what that is for. A tap ends it early.</summary>
public sealed class ProfileHint : Node
{
    const float FadeSeconds = 0.3f;

    readonly Node _target, _spot;

    /// <param name="runOut">Not called when the player has ended the hint.</param>
    public ProfileHint(Node target, Sprite icon, Action action, string key, float seconds, Action? runOut = null)
    {
        _target = target;
        Alpha = 0;
        Children = [
            new Button(Destroy).Holding(new Shape(Look.Scrim)),
            _spot = Ui.IconButton(icon, Use).With(button => button.Tone = Tone.Paper).Pin(Align.Center).Holding(
                Ui.Icon(Icons.HandTap, 104).Floating().Pin(Align.Top, 16, 96),
                Ui.Plate(Tone.Paper, Ui.Strong(key), 32).Floating().Sized(width: 720).Pin(Align.TopRight, 0, 220)),
        ];
        this.Fade(1, FadeSeconds).ThenWait(seconds - 2 * FadeSeconds).Then(this.Fade(0, FadeSeconds))
            .BoundTo(this).OnComplete(Destroy).OnComplete(() => runOut?.Invoke());

        void Use()
        {
            Destroy();
            action();
        }
    }

    protected override void OnLateUpdate() => _spot.Center = _target.Center;
}
