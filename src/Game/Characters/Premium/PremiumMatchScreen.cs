namespace Velvetine;

/// <summary>The match with a premium character, who opens to a pass or to a VIP.</summary>
public sealed class PremiumMatchScreen(CharacterInfo character, PremiumCharacterMatchSource source)
    : SpecialMatchScreen(character, new PremiumPassPanel(character, source), Premium.ViewedCharactersManager)
{
    const float FadeSeconds = 0.18f;

    static PremiumCharactersManager Premium => Game.PremiumCharactersManager;

    protected override void OnEnable()
    {
        Game.BenefitsManager.OnBenefitsChanged += Refresh;
        Premium.OnPremiumCharacterStatusChanged += SwitchIfMine;
    }

    protected override void OnDisable()
    {
        Game.BenefitsManager.OnBenefitsChanged -= Refresh;
        Premium.OnPremiumCharacterStatusChanged -= SwitchIfMine;
    }

    protected override void CheckOwnership() => Premium.CheckHasUnblocked(Character, source);

    protected override Tween CrossFade() =>
        OfferPanel.Fade(0, FadeSeconds, Ease.Linear).Then(MatchPanel.Fade(1, FadeSeconds, Ease.Linear));

    protected override void OnSwitchedToMatch() => this.HideCounters(CurrencyType.Gems);

    void SwitchIfMine(string characterId, PremiumCharacterMatchSource _)
    {
        if (characterId == Character.Id)
            SwitchToMatch();
    }
}
