namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public sealed partial class ChatsContinuationController
{
    public int GetAvailableChaptersCount(CharacterInfo character) => IsCharacterValid(character) ? character.ChaptersAmount : 0;
}
