namespace Velvetine;

/// <summary>A character's icon and avatar, and the hold on the bundle that they came from.</summary>
sealed record CharacterPictures(LoadedBundle Bundle, Sprite? Icon, Sprite? Avatar, Vector2 AvatarPivot) : IDisposable
{
    public static async Task<CharacterPictures> Load(string characterId)
    {
        var bundles = Game.BundlesManager;
        var path = BundlePathConstructor.GetCharacterIconsAssetPath(characterId);
        var bundle = await bundles.LoadAndReturnBundleOrNull(path, checkLatestOnlyOncePerSession: true)
            ?? throw new OperationCanceledException();
        try
        {
            var asset = Json.Read<CharacterIconsAsset>(bundle.ReadText(BundlePathConstructor.CharacterIconsAssetName));
            var sprites = await Task.WhenAll(
                bundle.LoadAssetAsync<Sprite>(asset.icon), bundle.LoadAssetAsync<Sprite>(asset.avatar));
            return new CharacterPictures(bundle, sprites[0], sprites[1], asset.customAvatarPivot);
        }
        catch (Exception)
        {
            bundles.UnloadBundle(bundle);
            throw;
        }
    }

    public void Dispose() => Game.BundlesManager.UnloadBundle(Bundle);
}
