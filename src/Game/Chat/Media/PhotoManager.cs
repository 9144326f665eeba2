namespace Velvetine;

/// <summary>The photos of one character's chat: their order and their prices.</summary>
public sealed partial class PhotoManager(CharacterInfo character)
{
    /// <summary>In the chat's order, without those that the character no longer has.</summary>
    public List<ChatPhotoData> GetPhotoData() =>
        [.. Game.ChatsManager.GetCharPhotos(character).Where(photo => character.PhotoIds.Contains(photo.name))];

    /// <summary>-1 for a photo that isn't listed.</summary>
    public int GetPhotoIndex(string photoId) => GetPhotoData().FindIndex(photo => photo.name == photoId);

    public bool IsHot(string photoId) => character.HotPhotos.Contains(photoId);

    public PhotoPrice GetPhotoPrice(string photoId)
    {
        var prices = IsHot(photoId) ? Game.GameBalance.SuperHotPhotoPrices : Game.GameBalance.PhotoPricesConfig;
        return character.FreePhotos.Contains(photoId) ? default : prices.GetPrice(photoId, character.Id, GetPhotoIndex(photoId));
    }
}
