using DataType = Velvetine.ChatsManager.DataType;

namespace Velvetine;

/// <summary>Counts how often a chat's photos, audio messages and cutscenes were looked at, for the "new" badges.</summary>
public sealed class ChatContentViewsController(ChatsManager chats)
{
    public event Action<DataType>? OnViewsDataUpdated;

    public bool HasUnviewedPhotos(CharacterInfo character) => chats.GetCharPhotos(character).Any(photo => photo.viewed == 0);

    public bool HasUnviewedAudioMessages(CharacterInfo character) =>
        AudibleMessages(character).Any(message => message.viewed == 0);

    public bool HasUnviewedCutscenes(CharacterInfo character) =>
        Game.CutsceneManager.TryGetAllCutscenesData(character.Id, out var cutscenes) && cutscenes.Any(cutscene =>
            cutscene is { IsFirstTimeComplete: false, viewedCount: <= 0 }
            && Game.CutsceneManager.IsInCurrentLanguage(character.Id, cutscene.cutsceneId));

    public void SetCutsceneViewed(CharacterInfo character, string cutsceneId)
    {
        if (!Game.CutsceneManager.TryGetCutsceneData(character.Id, cutsceneId, out var cutscene))
            return;

        cutscene.viewedCount++;
        OnViewsDataUpdated.RaiseGuarded(DataType.Cutscenes);
    }

    public void SetPhotoMessageViewed(CharacterInfo character, string photoId)
    {
        if (chats.GetCharPhotos(character).FirstOrDefault(photo => photo.name == photoId) is not { } photo)
            return;

        photo.viewed++;
        OnViewsDataUpdated.RaiseGuarded(DataType.Photo);
    }

    public void SetAllPhotoMessageViewed(CharacterInfo character)
    {
        foreach (var photo in chats.GetCharPhotos(character))
            photo.viewed++;
        OnViewsDataUpdated.RaiseGuarded(DataType.Photo);
    }

    public void SetAudioMessageViewed(CharacterInfo character, string audioId) =>
        CountView(AudibleMessages(character).Where(message => message.id == audioId));

    public void SetAllAudioMessagesViewed(CharacterInfo character) => CountView(AudibleMessages(character));

    void CountView(IEnumerable<AudioMessageData> messages)
    {
        foreach (var message in messages)
        {
            message.viewed++;
            OnViewsDataUpdated.RaiseGuarded(DataType.AudioMessages);
        }
    }

    IEnumerable<AudioMessageData> AudibleMessages(CharacterInfo character) => chats.GetCharAudioMessages(character)
        .IntersectBy(character.AudioMessagesForCurrentLanguage.Select(audio => audio.id), message => message.id);
}
