namespace Velvetine;

/// <summary>The plain messages and questions of synchronization.</summary>
public static class SyncPopups
{
    /// <summary>A popup that only its caller can close.</summary>
    public static UniversalPopUpView Wait(string subType)
    {
        var popup = Game.ScreenManager.Show(new UniversalPopUpView(subType) { IsBinding = true });
        popup.SetImage(Icons.Hourglass);
        popup.SetBodyText("notification_wait".Localize());
        return popup;
    }

    /// <summary>Ends when the popup has closed.</summary>
    public static Task Tell(string subType, string body, string? headerKey = null, bool enableCloseButton = false) =>
        UniversalPopUpView.ShowWarning(subType, body, headerKey, canClose: enableCloseButton).ClosedAsync;

    public static YesNoQuestion Question(string subType, string body) =>
        new(subType, body, "conflict_prompt".Localize()) { HasCloseButton = true };
}
