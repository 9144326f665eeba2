namespace Velvetine;

public sealed class StorePremiumCharacterItemFactory : IStoreCharacterItemFactory
{
    public bool Supports(CharacterInfo character) => character.IsPremium;

    public string ButtonKeyOf(CharacterInfo character) =>
        PremiumCharactersManager.HasVipAccess || Game.PremiumCharactersManager.IsPurchased(character)
            ? "match_start_chat"
            : "premium_unlock";
}
