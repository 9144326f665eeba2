namespace Velvetine;

/// <summary>A toast that tells where locked dates open.</summary>
public sealed class ProfileCutsceneReminder : Plate
{
    const float FadeSeconds = 0.3f;

    public ProfileCutsceneReminder() : base(Tone.Paper, Look.Corner)
    {
        IsActive = false;
        Shadow = Look.Lift;
        PreferredHeight = 152;
        this.DockTop(Look.Margin, Look.Margin).Children = [
            Ui.Row(28, [Ui.Icon(Icons.ChatCircleDots, 72).Colored(Look.Cherry), Ui.Strong("date_reminder").Grow()])
                .Fill((Look.Margin, 0)),
        ];
    }

    public void Show()
    {
        if (IsActive)
            return;
        IsActive = true;
        Alpha = 0;
        this.Fade(1, FadeSeconds).ThenWait(Game.GameBalance.RemindersConfig.reminderShowSeconds).Then(this.Fade(0, FadeSeconds))
            .BoundTo(this, TweenLink.CompleteOnDisable).OnComplete(() => IsActive = false);
    }
}
