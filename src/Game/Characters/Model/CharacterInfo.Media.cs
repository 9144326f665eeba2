namespace Velvetine;

// Which photos and audio messages exist. The views that show them load them.
public sealed partial class CharacterInfo
{
    /// <summary>Raised when the audio messages have been read.</summary>
    public event Action? OnAudioMessagesUpdated;

    /// <summary>In display order; empty until <see cref="ProcessPhotoData"/> has succeeded.</summary>
    public List<string> PhotoIds { get; } = [];

    public List<string> HotPhotos { get; } = [];
    public List<string> FreePhotos { get; } = [];

    /// <summary>Empty until <see cref="ProcessAudioMessagesData"/> has succeeded.</summary>
    public IReadOnlyList<AudioMessageVO> AudioMessages { get; private set; } = [];

    public List<AudioMessageVO> AudioMessagesForCurrentLanguage => [.. AudioMessages.Where(m => m.ExistsInCurrentLanguage())];

    /// <summary>Reads the photo manifest into this character and its chat. False for a character without photos.</summary>
    public async Task<bool> ProcessPhotoData(bool isThrowException = false)
    {
        var path = BundlePathConstructor.GetCharacterPhotoManifestPath(Id);
        if (await LoadMediaManifest<CharacterPhotoManifest>(path, isThrowException) is not { photoInfos: [_, ..] photos })
            return false;

        FillPhotosData(photos);
        Game.Find<ChatsManager>()?.FillAllExistingCharacterPhotos(this, photos);
        return true;
    }

    /// <summary>Reads the audio manifest into this character and its chat. A story without any is a success.</summary>
    public async Task<bool> ProcessAudioMessagesData(bool isThrowException = false)
    {
        var path = BundlePathConstructor.GetAudioMessagesManifestPath(GroupId);
        var manifest = await LoadMediaManifest<AudioMessageManifest>(path, isThrowException);
        if (manifest is { audioMessages: [_, ..] messages })
        {
            AudioMessages = messages;
            OnAudioMessagesUpdated.RaiseGuarded();
            Game.Find<ChatsManager>()?.FillAllExistingCharacterAudioMessages(this, messages);
        }
        return manifest is not null;
    }

    void FillPhotosData(IEnumerable<PhotoInfo> photos)
    {
        foreach (var photo in photos)
        {
            if (!PhotoIds.AddIfNotPresent(photo.photoId))
                continue;
            if (photo.isHot)
                HotPhotos.Add(photo.photoId);
            if (photo.isFree)
                FreePhotos.Add(photo.photoId);
        }
    }

    async Task<T?> LoadMediaManifest<T>(string bundleId, bool throwException) where T : class
    {
        try
        {
            return IsDummy ? null : await Game.BundlesManager.LoadManifest<T>(bundleId);
        }
        catch (Exception e) when (!throwException)
        {
            ContentLoaderErrorHandler.LogException(e);
            return null;
        }
    }
}
