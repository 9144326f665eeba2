namespace Velvetine;

/// <summary>Whom a shelf can show, and what the button on their card says.</summary>
public interface IStoreCharacterItemFactory
{
    bool Supports(CharacterInfo character);

    /// <summary>Asked in every frame.</summary>
    string ButtonKeyOf(CharacterInfo character);
}

public sealed class StoreEpicCharacterItemFactory : IStoreCharacterItemFactory
{
    public bool Supports(CharacterInfo character) => Game.EpicCharactersManager.IsValid(character);

    public string ButtonKeyOf(CharacterInfo character) => "store_character_meet";
}
