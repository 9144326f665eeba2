namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public sealed partial class ChatsManager
{
    /// <summary>Starts over as if the two had never met, without anything that was bought.</summary>
    public void CleanChat(CharacterInfo character)
    {
        _data.chatStates.Remove(character.Id);
        _data.unmatchedStates.Remove(character.Id);
        InitChat(character.Id);
        FillKnownMedia(character);
        NotifyStatusChanged();
    }

    /// <summary>Whether the two were matched only once. Null without a chat.</summary>
    public bool? IsFirstTimeChat(string characterId) => Find(characterId) is { } chat ? chat.chatStartedCount == 1 : null;

    public bool HasCharacterUnmatchedState(string characterId) => UnmatchedStates.ContainsKey(characterId);

    public bool HasBlurredPictures(CharacterInfo character) => GetCharPhotos(character).Any(photo => photo.IsBlurred);

    public bool TryFindBlurredPhotoForCharacter(CharacterInfo character, out string? imageId)
    {
        imageId = GetCharPhotos(character).FirstOrDefault(photo => photo.IsBlurred && !photo.name.IsNullOrEmpty())?.name;
        return imageId is not null;
    }
}
