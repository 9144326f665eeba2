namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public sealed partial class PhotoManager
{
    public ChatPhotoData? GetPhotoData(string photoId) => GetPhotoData().Find(photo => photo.name == photoId);
}
