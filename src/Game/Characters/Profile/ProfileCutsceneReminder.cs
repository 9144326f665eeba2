namespace Velvetine;

/// <summary>A toast that tells where locked dates open. It leaves with the profile.</summary>
public sealed class ProfileCutsceneReminder : ReminderPlate
{
    public ProfileCutsceneReminder() => Children = [Toast(Symbol(Icons.ChatCircleDots), [Ui.Strong("date_reminder").OneLine()])];

    protected override void OnEnable() => Game.ScreenManager.OnScreensStackChanged += Close;

    protected override void OnDisable() => Game.ScreenManager.OnScreensStackChanged -= Close;
}
