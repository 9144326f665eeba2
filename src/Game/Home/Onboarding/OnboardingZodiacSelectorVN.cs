namespace Velvetine;

/// <summary>Asks for the player's sign.</summary>
public sealed class OnboardingZodiacSelectorVN : OnboardingSelector
{
    readonly ZodiacSelector _signs;

    public OnboardingZodiacSelectorVN() : base("startscreen_velvet_zodiac", "onboarding_zodiac_prompt", "btn_continue") =>
        SetAnswers([_signs = new ZodiacSelector(Refresh)]);

    public override bool IsReady => _signs.Choices.HasPick;

    public override void ApplySkipParameters() => Game.Player.Zodiacs = Enum.GetValues<Zodiacs>().GetRandomElement();
}
