namespace Velvetine;

/// <summary>Holds a premium character's chat until a pass, the character or a golden ticket for the story is bought.</summary>
public sealed class PremiumCharacterAccessWidget : TrayPanel
{
    readonly CharacterInfo _character;
    readonly Action _onUnlocked;
    readonly BenefitsManager _benefits = Game.BenefitsManager;
    readonly PremiumCharactersManager _premium = Game.ChatsManager.PremiumCharactersManager;

    public PremiumCharacterAccessWidget(CharacterInfo character, Action onUnlocked)
        : base(character, Icons.Crown, "premium_chat_title", "premium_chat_body")
    {
        _character = character;
        _onUnlocked = onUnlocked;
        Add(Ui.Button("premium_chat_continue", OpenOffer).WithIcon(Icons.LockKeyOpen)
            .Holding(new SurroundingParticlesController()));
    }

    protected override void OnEnable()
    {
        _benefits.OnBenefitsChanged += FollowBenefits;
        _premium.OnPremiumCharacterStatusChanged += FollowStatus;
        Game.ChatsManager.OnGoldenTicketChanged += GoOnIfMine;
    }

    protected override void OnDisable()
    {
        _benefits.OnBenefitsChanged -= FollowBenefits;
        _premium.OnPremiumCharacterStatusChanged -= FollowStatus;
        Game.ChatsManager.OnGoldenTicketChanged -= GoOnIfMine;
    }

    void OpenOffer() =>
        Game.ScreenManager.Show(new PremiumCharacterAccessScreen(_character, PremiumCharacterMatchSource.CHAT_SCREEN));

    void FollowStatus(string characterId, PremiumCharacterMatchSource source) => GoOnIfMine(characterId);

    void GoOnIfMine(string characterId)
    {
        if (characterId == _character.Id && !IsDestroyed)
            _onUnlocked();
    }

    void FollowBenefits()
    {
        if (_benefits.HasPerk(VipPerk.PremiumMatches) && !IsDestroyed)
            _onUnlocked();
    }
}
