namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public sealed partial class SwipesManager
{
    public void SkipCharacter(CharacterInfo character)
    {
        LastShowedCharacter = character;
        RemoveCharacterFromQueue(character.Id);
    }
}
