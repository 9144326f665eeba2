using Velvetine.Archives;

namespace Velvetine;

/// <summary>An open bundle that hands out its assets, each decoded once and off the main thread.</summary>
public sealed class LoadedBundle(string name, BundleArchive archive)
{
    const string LogChannel = "AssetBundleReader";

    readonly Dictionary<string, Task<object?>> _decoded = [];

    /// <summary>The bundle's id.</summary>
    public string Name => name;

    public bool IsLoaded { get; private set; } = true;
    public IReadOnlyList<string> AssetNames => archive.AssetNames;

    public bool HasAsset(string assetName) => archive.Contains(assetName);

    public string ReadText(string assetName) => archive.ReadText(assetName);

    /// <summary>Reads a text as JSON. Throws when the bundle has no such asset.</summary>
    public T? ReadText<T>(string assetName) where T : class => Json.ReadOrNull<T>(ReadText(assetName));

    /// <summary>Reads the first asset as JSON.</summary>
    public T? ReadText<T>() where T : class
    {
        if (AssetNames is [var first, ..])
            return ReadText<T>(first);
        Tessel.LogError("AssetBundle is empty - " + Name, LogChannel);
        return null;
    }

    /// <summary>A <see cref="Sprite"/>, an <see cref="AudioClip"/> or a string; null when the bundle has no such asset.</summary>
    public async Task<T?> LoadAssetAsync<T>(string assetName) where T : class
    {
        if (!_decoded.TryGetValue(assetName, out var asset))
            _decoded[assetName] = asset = Decode(assetName);
        return await asset as T;
    }

    /// <summary>Assets that were taken out stay usable, and are collected when their last user lets go.</summary>
    internal void Unload()
    {
        IsLoaded = false;
        _decoded.Clear();
        archive.Dispose();
    }

    async Task<object?> Decode(string assetName) => !IsLoaded ? null : archive.KindOf(assetName) switch
    {
        null => null,
        AssetKind.Picture => await Sprite.DecodeAsync(archive.ReadBytes(assetName), assetName),
        AssetKind.Sound => await DecodeSound(assetName, archive.ReadBytes(assetName)),
        _ => ReadText(assetName),
    };

    static Task<AudioClip> DecodeSound(string name, byte[] bytes) => Work.Run(() => new AudioClip(name, bytes));
}
