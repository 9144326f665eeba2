namespace Velvetine;

public sealed class StorePremiumCharacterItemFactory : IStoreCharacterItemFactory
{
    public bool Supports(CharacterInfo character) => character.IsPremium;

    public string ButtonKeyOf(CharacterInfo character) =>
        Game.PremiumCharactersManager.IsPremiumCharacterLocked(character) ? "premium_unlock" : "match_start_chat";
}
