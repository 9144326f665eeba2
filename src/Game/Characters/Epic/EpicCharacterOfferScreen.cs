namespace Velvetine;

/// <summary>Sells an epic character, and turns into their match once they are owned.</summary>
public class EpicCharacterOfferScreen : SpecialMatchScreen
{
    const float FadeSeconds = 1;

    public EpicCharacterOfferScreen(CharacterInfo character)
        : base(character, new EpicCharacterOfferPanel(character), Epic.ViewedCharactersManager) =>
        this.LimitCounters(CounterInteractivity.BlockScreenChanges);

    static EpicCharactersManager Epic => Game.EpicCharactersManager;

    public static EpicCharacterOfferScreen For(CharacterInfo character) =>
        character.IsUltimate ? new UltimateCharacterOfferScreen(character) : new EpicCharacterOfferScreen(character);

    protected override void OnEnable() => Epic.OnEpicCharacterStatusChanged += SwitchIfOwned;

    protected override void OnDisable() => Epic.OnEpicCharacterStatusChanged -= SwitchIfOwned;

    protected override void CheckOwnership() => Epic.CheckIfPurchasedAndRestore(Character.Id);

    protected override Tween CrossFade()
    {
        Game.AudioManager.PlaySoundEffect(SoundEffectEnum.Match);
        return OfferPanel.Fade(0, FadeSeconds).With(MatchPanel.Fade(1, FadeSeconds));
    }

    // A pending payment may yet fail, and the match panel's button would give the character away.
    void SwitchIfOwned(EpicCharacterStatusChangedData change)
    {
        if (change.CharacterId == Character.Id && !change.IsPending)
            SwitchToMatch();
    }
}

/// <summary>The same offer for an ultimate character, under its own name in analytics.</summary>
public sealed class UltimateCharacterOfferScreen(CharacterInfo character) : EpicCharacterOfferScreen(character);
