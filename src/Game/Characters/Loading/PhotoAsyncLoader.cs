namespace Velvetine;

/// <summary>Loads a character's photos; the avatar counts as one but needs no bundle of its own.</summary>
public sealed class PhotoAsyncLoader(CharacterInfo character) : AssetAsyncLoader<Sprite>
{
    protected override Task<Sprite?> Load(string assetId, ContentLoader loader) =>
        assetId == CharacterInfo.AvatarId
            ? Task.FromResult(character.Avatar)
            : loader.LoadAssetAsync<Sprite>(BundlePathConstructor.GetCharacterPhotoPath(character.Id, assetId), assetId);
}
