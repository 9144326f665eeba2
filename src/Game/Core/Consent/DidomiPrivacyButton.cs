namespace Velvetine;

/// <summary>Reopens the choice of adverts. Hidden for players who never had to make it.</summary>
public sealed class DidomiPrivacyButton : Node
{
    const string Placement = "privacy_button_on_click";

    public DidomiPrivacyButton() =>
        Children = [Ui.GhostButton("consent_privacy_button", () => Game.DidomiController.ShowPreferences(Placement))];

    protected override void OnCreate() => IsActive = Game.DidomiController.IsConsentRequired;
}
