namespace Velvetine;

/// <summary>Lets a player in California forbid or allow the sale of their data. Hidden for everybody else.</summary>
public sealed class CCPAButton : Node
{
    readonly PlateButton _button;

    public CCPAButton() => Children = [_button = Ui.GhostButton("", SwitchPreference)];

    static IPrivacyAgreement Privacy => Game.Platform.PrivacyAgreement;

    static bool IsSharing => Privacy.Ccpa == CcpaPreference.Share;

    protected override void OnCreate()
    {
        IsActive = Privacy.ShouldShowCcpaButton;
        ShowLabel();
    }

    void SwitchPreference()
    {
        Privacy.Ccpa = IsSharing ? CcpaPreference.NotSharing : CcpaPreference.Share;
        Game.AnalyticsController.SendEvent(EventNames.UserChangedCcpaPreferences, (ParameterNames.Condition, $"{Privacy.Ccpa}"));
        ShowLabel();
    }

    void ShowLabel() => _button.Label.Localize(IsSharing ? "ccpa_dont_sell" : "ccpa_sell");
}
