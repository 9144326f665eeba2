namespace Velvetine;

/// <summary>Asks for a pass or for VIP when a premium story has stopped, and leaves as soon as it has either.</summary>
public sealed class PremiumCharacterAccessScreen : CeremonyScreen
{
    readonly CharacterInfo _character;

    public PremiumCharacterAccessScreen(CharacterInfo character, PremiumCharacterMatchSource source)
    {
        _character = character;
        Content.Children = [
            new CharacterPoster(character).Above(SpecialMatchScreen.PanelHeight).With(poster => poster.PreviewButton.Hidden()),
            new PremiumPassPanel(character, source).DockBottom(SpecialMatchScreen.PanelBottom, Look.Margin),
        ];
        ShowGemCounter();
    }

    /// <summary>It must hear of a VIP pass that is bought on the screen above.</summary>
    public override bool DisableGameObjectOnSleep => false;

    protected override void OnEnable()
    {
        Game.BenefitsManager.OnBenefitsChanged += CloseIfVip;
        Game.PremiumCharactersManager.OnPremiumCharacterStatusChanged += CloseIfMine;
    }

    protected override void OnDisable()
    {
        Game.BenefitsManager.OnBenefitsChanged -= CloseIfVip;
        Game.PremiumCharactersManager.OnPremiumCharacterStatusChanged -= CloseIfMine;
    }

    void CloseIfVip()
    {
        if (PremiumCharactersManager.HasVipAccess)
            CloseScreen();
    }

    void CloseIfMine(string characterId, PremiumCharacterMatchSource _)
    {
        if (characterId == _character.Id)
            CloseScreen();
    }
}
