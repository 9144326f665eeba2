namespace Velvetine;

/// <summary>A character's name and descriptions in one language.</summary>
public sealed class CharacterLocalizedInfoVO
{
    public string language = "";
    public string characterId = "";
    public string characterName = "";
    public string characterNameShort = "";
    public string descriptionShort = "";
    public string descriptionLong = "";
}
