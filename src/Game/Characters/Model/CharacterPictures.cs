namespace Velvetine;

/// <summary>A character's icon and avatar, and the hold on the bundle that they came from.</summary>
sealed class CharacterPictures(LoadedBundle bundle, CharacterIconsAsset asset, Sprite? icon) : IDisposable
{
    public Sprite? Icon => icon;

    /// <summary>Ten times the size of the icon, and so decoded only on request.</summary>
    public Sprite? Avatar { get; private set; }

    public bool IsAvatarLoaded { get; private set; }

    public Vector2 AvatarPivot => asset.customAvatarPivot;

    public static async Task<CharacterPictures> Load(string characterId)
    {
        var bundles = Game.BundlesManager;
        var path = BundlePathConstructor.GetCharacterIconsAssetPath(characterId);
        var bundle = await bundles.LoadAndReturnBundleOrNull(path, checkLatestOnlyOncePerSession: true)
            ?? throw new OperationCanceledException();
        try
        {
            var asset = Json.Read<CharacterIconsAsset>(bundle.ReadText(BundlePathConstructor.CharacterIconsAssetName));
            return new CharacterPictures(bundle, asset, await bundle.LoadAssetAsync<Sprite>(asset.icon));
        }
        catch (Exception)
        {
            bundles.UnloadBundle(bundle);
            throw;
        }
    }

    public async Task LoadAvatar()
    {
        Avatar = await bundle.LoadAssetAsync<Sprite>(asset.avatar);
        IsAvatarLoaded = true;
    }

    public void Dispose() => Game.BundlesManager.UnloadBundle(bundle);
}
