namespace Velvetine;

/// <summary>A character's photos. The game reads only <see cref="photoInfos"/>, which is in display order.</summary>
public sealed class CharacterPhotoManifest
{
    public string characterId = "";
    public string[] photoIds = [];
    public string[] hotPhotoIds = [];
    public List<PhotoInfo> photoInfos = [];
}

/// <summary>One photo of a character.</summary>
public sealed class PhotoInfo
{
    public string photoId = "";
    public bool isHot;
    public bool isFree;
}
