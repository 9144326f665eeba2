namespace Velvetine;

/// <summary>Asks whom the player would like to meet.</summary>
public sealed class OnboardingGenderSelector : OnboardingSelector
{
    readonly GenderToggle _genders = new();
    Gender _answered = Game.Player.PreferredGender; // before the game was closed, until there is a newer answer

    public OnboardingGenderSelector() : base("startscreen_velvet_gender", "onboarding_gender_prompt", "btn_continue")
    {
        _genders.OnAnyToggleSelected += Refresh;
        SetAnswers([_genders]);
    }

    public override bool IsReady => _genders.Selected != Gender.None;

    public override void ApplySkipParameters() => Game.Player.SetPreferredGender(Gender.Female);

    protected override void OnEnable()
    {
        var config = Game.GameBalance.GenderConfig;
        if (_answered == Gender.None)
            Game.Player.IsLgbtPreferred = config.isOnboardingLgbtActive;
        _genders.SetupGenderToggles(_answered == Gender.None ? config.onBoardingGenderByDefault : _answered);
        Refresh();
    }

    protected override void Save()
    {
        _genders.SaveSelectedGender();
        _answered = Gender.None;
    }
}
