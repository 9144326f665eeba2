namespace Velvetine;

/// <summary>Reopens the choice of adverts. Hidden for players who never had to make it.</summary>
public sealed class DidomiPrivacyButtonController : Node
{
    const string Placement = "privacy_button_on_click";

    public DidomiPrivacyButtonController() =>
        Children = [Ui.GhostButton("consent_privacy_button", () => Game.DidomiController.ShowPreferences(Placement))];

    protected override void OnCreate() => IsActive = Game.DidomiController.IsConsentRequired;
}
