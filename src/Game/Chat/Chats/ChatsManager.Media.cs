namespace Velvetine;

// Which photos and audio messages a chat has, and which of them the player owns.
public sealed partial class ChatsManager
{
    public enum DataType
    {
        Any,
        Photo,
        AudioMessages,
        Cutscenes,
    }

    public event Action<DataType>? OnDataStateUpdated;

    /// <summary>In the order in which they became known; empty without a chat.</summary>
    public IReadOnlyList<ChatPhotoData> GetCharPhotos(CharacterInfo character) => Find(character)?.Photos ?? [];

    public IReadOnlyList<AudioMessageData> GetCharAudioMessages(CharacterInfo character) => Find(character)?.AudioMessages ?? [];

    public void FillAllExistingCharacterPhotos(CharacterInfo character, IEnumerable<PhotoInfo> photos)
    {
        if (photos.Count(photo => TryAddPhoto(character, photo.photoId, photo.isFree)) > 0)
            NotifyDataUpdated(DataType.Photo);
        foreach (var photo in photos)
            FindPhoto(character, photo.photoId)?.isHot = photo.isHot;
    }

    public void FillAllExistingCharacterAudioMessages(CharacterInfo character, IEnumerable<AudioMessageVO> messages)
    {
        if (messages.Count(message => message.ExistsInCurrentLanguage() && TryAddAudioMessage(character, message.id)) > 0)
            NotifyDataUpdated(DataType.AudioMessages);
        foreach (var message in messages)
            FindAudioMessage(character, message.id)?.isHot = message.type == AudioMessageType.Hot;
    }

    public void AddNewBlurredPhoto(CharacterInfo character, string imageId)
    {
        if (TryAddPhoto(character, imageId, isFree: false))
            NotifyDataUpdated(DataType.Photo);
    }

    public void AddNewNotBoughtAudioMessage(CharacterInfo character, string audioId)
    {
        if (TryAddAudioMessage(character, audioId))
            NotifyDataUpdated(DataType.AudioMessages);
    }

    public void OpenBlurredPhoto(CharacterInfo character, string imageId)
    {
        if (FindPhoto(character, imageId) is not { IsBlurred: true } photo)
            return;

        photo.status = photo.IsBlurredFree ? ChatPhotoStatus.OpenedFree : ChatPhotoStatus.OpenedPaid;
        NotifyDataUpdated(DataType.Photo);
    }

    public void BuyAudioMessage(CharacterInfo character, string audioId)
    {
        if (FindAudioMessage(character, audioId) is not { status: AudioMessageStatus.NotBought } message)
            return;

        message.status = AudioMessageStatus.Bought;
        NotifyDataUpdated(DataType.AudioMessages);
    }

    public bool IsChatPhotoBlurred(CharacterInfo character, string imageId) =>
        FindPhoto(character, imageId) is { IsBlurred: true };

    /// <summary>A message that the chat doesn't list counts as not bought, unless it lists none at all.</summary>
    public bool IsAudioMessageNotBought(CharacterInfo character, string audioId) =>
        GetCharAudioMessages(character).Count > 0
        && FindAudioMessage(character, audioId) is null or { status: AudioMessageStatus.NotBought };

    public bool HasNotBoughtAudioMessages(CharacterInfo character) =>
        GetCharAudioMessages(character).Any(message => message.status == AudioMessageStatus.NotBought);

    /// <summary>Photos that were free don't count.</summary>
    public int GetAllOpenedPhotosCount() =>
        ChatToState.Values.Sum(chat => chat.Photos.Count(photo => photo.status == ChatPhotoStatus.OpenedPaid));

    public int GetAllOpenedAudiosCount() =>
        ChatToState.Values.Sum(chat => chat.AudioMessages.Count(message => message.status == AudioMessageStatus.Bought));

    /// <summary>The manifests may have been read before there was a chat, and what a chat doesn't list has no price.</summary>
    void FillKnownMedia(CharacterInfo character)
    {
        foreach (var id in character.PhotoIds)
        {
            TryAddPhoto(character, id, character.FreePhotos.Contains(id));
            FindPhoto(character, id)?.isHot = character.HotPhotos.Contains(id);
        }
        FillAllExistingCharacterAudioMessages(character, character.AudioMessages);
    }

    void NotifyDataUpdated(DataType dataType) => OnDataStateUpdated.RaiseGuarded(dataType);

    ChatPhotoData? FindPhoto(CharacterInfo character, string id) => Find(character)?.Photos.Find(photo => photo.name == id);

    AudioMessageData? FindAudioMessage(CharacterInfo character, string id) =>
        Find(character)?.AudioMessages.Find(message => message.id == id);

    bool TryAddPhoto(CharacterInfo character, string id, bool isFree)
    {
        if (Find(character) is not { } chat || FindPhoto(character, id) is not null)
            return false;

        chat.Photos.Add(new() { name = id, status = isFree ? ChatPhotoStatus.BlurredFree : ChatPhotoStatus.BlurredPaid });
        return true;
    }

    bool TryAddAudioMessage(CharacterInfo character, string id)
    {
        if (Find(character) is not { } chat || FindAudioMessage(character, id) is not null)
            return false;

        chat.AudioMessages.Add(new() { id = id, status = AudioMessageStatus.NotBought });
        return true;
    }
}
