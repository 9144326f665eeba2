namespace Velvetine;

/// <summary>Loads the audio messages of a character's story in the current language.</summary>
public sealed class AudioAsyncLoader(CharacterInfo character) : AssetAsyncLoader<AudioClip>
{
    protected override Task<AudioClip?> Load(string assetId, ContentLoader loader) =>
        loader.LoadAssetAsync<AudioClip>(BundlePathConstructor.GetAudioMessagePath(character.GroupId, assetId), assetId);
}
