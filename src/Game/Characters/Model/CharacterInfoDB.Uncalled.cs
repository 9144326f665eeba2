namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public sealed partial class CharacterInfoDB
{
    public bool RemoveCharacterImmediate(string id)
    {
        if (!_characters.Remove(id))
        {
            Tessel.LogError($"Can't remove {id}! This character is not listed.", LogChannel);
            return false;
        }
        OnCharactersListChanged.RaiseGuarded();
        return true;
    }
}
