namespace Velvetine;

/// <summary>One entry of the deck's match history. Field names are keys in the save file.</summary>
public sealed class CharacterMatchVO
{
    public string id = "";
    public string groupId = "";
    public CharacterType characterType;
}
