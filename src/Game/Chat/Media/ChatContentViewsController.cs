using DataType = Velvetine.ChatsManager.DataType;

namespace Velvetine;

/// <summary>Counts how often a chat's photos, audio messages and cutscenes were looked at, for the "new" badges.</summary>
public sealed class ChatContentViewsController(ChatsManager chats)
{
    public event Action<DataType>? OnViewsDataUpdated;

    public bool HasUnviewedPhotos(CharacterInfo character) => chats.GetCharPhotos(character).Any(photo => photo.viewed == 0);

    public bool HasUnviewedAudioMessages(CharacterInfo character) =>
        AudibleMessages(character).Any(message => message.viewed == 0);

    // PENDING(CutsceneManager): HasUnviewedCutscenes(character): a record never completed, with viewedCount <= 0 and a manifest in this language.
    // PENDING(CutsceneManager): SetCutsceneViewed(character, cutsceneId): viewedCount++ and OnViewsDataUpdated(Cutscenes), if there is a record.

    public void SetPhotoMessageViewed(CharacterInfo character, string photoId)
    {
        if (chats.GetCharPhotos(character).FirstOrDefault(photo => photo.name == photoId) is not { } photo)
            return;

        photo.viewed++;
        OnViewsDataUpdated?.Invoke(DataType.Photo);
    }

    public void SetAllPhotoMessageViewed(CharacterInfo character)
    {
        foreach (var photo in chats.GetCharPhotos(character))
            photo.viewed++;
        OnViewsDataUpdated?.Invoke(DataType.Photo);
    }

    public void SetAudioMessageViewed(CharacterInfo character, string audioId) =>
        CountView(AudibleMessages(character).Where(message => message.id == audioId));

    public void SetAllAudioMessagesViewed(CharacterInfo character) => CountView(AudibleMessages(character));

    void CountView(IEnumerable<AudioMessageData> messages)
    {
        foreach (var message in messages)
        {
            message.viewed++;
            OnViewsDataUpdated?.Invoke(DataType.AudioMessages);
        }
    }

    IEnumerable<AudioMessageData> AudibleMessages(CharacterInfo character) => chats.GetCharAudioMessages(character)
        .IntersectBy(character.AudioMessagesForCurrentLanguage.Select(audio => audio.id), message => message.id);
}
