using System.Text;

namespace Velvetine.Studio;

/// <summary>An asset whose bytes are fetched only when they are needed.</summary>
sealed record AssetSource(string Name, AssetKind Kind, Func<byte[]> Read)
{
    public static AssetSource FromFile(string name, AssetKind kind, FileInfo file) =>
        new(name, kind, () => File.ReadAllBytes(file.FullName));

    public static AssetSource FromJson(string name, object value, AssetKind kind = AssetKind.Text) =>
        new(name, kind, () => Encoding.UTF8.GetBytes(StudioJson.Write(value)));
}

/// <summary>A bundle on offer. It is hashed when somebody asks for it, and packed only when somebody downloads it.</summary>
public sealed class PackedBundle
{
    readonly IReadOnlyList<AssetSource> _assets;
    readonly Lazy<string> _hash;

    internal PackedBundle(string id, IReadOnlyList<AssetSource> assets)
    {
        Id = id;
        _assets = assets;
        _hash = new(() => BundleFormat.Hash(Id, ReadAssets()), LazyThreadSafetyMode.PublicationOnly);
    }

    public string Id { get; }

    public string Hash => _hash.Value;

    public byte[] Pack() => BundleFormat.Write(Id, ReadAssets());

    IEnumerable<Asset> ReadAssets() => _assets.Select(asset => new Asset(asset.Name, asset.Kind, asset.Read()));
}
