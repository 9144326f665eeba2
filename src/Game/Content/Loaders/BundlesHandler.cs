namespace Velvetine;

/// <summary>Takes over the bundles loaded for a screen, finds assets in them and gives them back when the screen goes.</summary>
public sealed class BundlesHandler : Component
{
    const string LogChannel = "BundlesHandler";

    readonly List<LoadedBundle> _bundles = [];

    public IReadOnlyList<LoadedBundle> Bundles => _bundles;

    public void FillBundlesList(IEnumerable<LoadedBundle> bundles)
    {
        foreach (var bundle in bundles)
        {
            if (bundle.IsLoaded)
                _bundles.Add(bundle);
            else
                Tessel.LogError($"[Bundles handler] Bundle {bundle.Name}, not yet loaded!", "DefaultLogChannel");
        }
    }

    public LoadedBundle? GetBundleByAsset(string assetName) => _bundles.Find(bundle => bundle.HasAsset(assetName));

    public async Task<T?> LoadAssetAsync<T>(string assetName) where T : class
    {
        if (GetBundleByAsset(assetName) is { } bundle)
            return await bundle.LoadAssetAsync<T>(assetName);
        Tessel.LogError("error loading asset from bundle with asset name: " + assetName, LogChannel);
        return null;
    }

    protected override void OnDestroy() => Game.BundlesManager.UnloadBundles(_bundles);
}
