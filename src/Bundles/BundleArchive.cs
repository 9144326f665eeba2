using System.IO.Compression;
using System.Text;

namespace Velvetine.Archives;

/// <summary>
/// An open bundle, whose assets can be read one by one from any thread. Damage of any kind, found on opening or on
/// reading, is an <see cref="InvalidDataException"/>.
/// </summary>
public sealed class BundleArchive : IDisposable
{
    readonly ZipArchive _zip;
    readonly OrderedDictionary<string, (AssetKind Kind, ZipArchiveEntry Entry)> _assets = [];
    readonly Lock _reading = new();

    BundleArchive(Stream stream)
    {
        _zip = new ZipArchive(stream, ZipArchiveMode.Read);
        if (_zip.Entries.Count > BundleFormat.MaxAssets)
            throw new InvalidDataException($"it holds more than {BundleFormat.MaxAssets} assets");

        long size = 0;
        foreach (var entry in _zip.Entries)
        {
            var (kind, name) = BundleFormat.ParseEntryName(entry.FullName);
            size += entry.Length;
            if (entry.Length is < 0 or > BundleFormat.MaxAssetBytes || size > BundleFormat.MaxBundleBytes)
                throw new InvalidDataException($"\"{name}\" is too large");
            if (!_assets.TryAdd(name, (kind, entry)))
                throw new InvalidDataException($"\"{name}\" occurs twice");
        }
        Name = _zip.Comment;
    }

    /// <summary>The bundle's id, such as "stories/mei/manifests/1".</summary>
    public string Name { get; }

    /// <summary>In the order in which they were packed.</summary>
    public IReadOnlyList<string> AssetNames => _assets.Keys;

    /// <summary>Keeps the file open until disposed; it may be deleted or replaced by a move meanwhile.</summary>
    public static BundleArchive Open(string path) =>
        Open(new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete), path);

    public static BundleArchive Open(byte[] bytes) => Open(new MemoryStream(bytes, writable: false), "in memory");

    static BundleArchive Open(Stream stream, string where)
    {
        try
        {
            return new BundleArchive(stream);
        }
        catch (Exception e) when (IsDamage(e))
        {
            stream.Dispose();
            throw new InvalidDataException($"The bundle {where} is damaged: {e.Message}", e);
        }
    }

    public bool Contains(string name) => _assets.ContainsKey(name);

    public AssetKind? KindOf(string name) => _assets.TryGetValue(name, out var asset) ? asset.Kind : null;

    /// <summary>One after the other, each read when its turn comes.</summary>
    public IEnumerable<Asset> ReadAssets() =>
        _assets.Select(asset => new Asset(asset.Key, asset.Value.Kind, ReadBytes(asset.Key)));

    public string ReadText(string name) => Encoding.UTF8.GetString(ReadBytes(name)).TrimStart('\uFEFF');

    public byte[] ReadBytes(string name)
    {
        if (!_assets.TryGetValue(name, out var asset))
            throw new KeyNotFoundException($"The bundle {Name} has no asset \"{name}\"");

        try
        {
            var bytes = Unpack(asset.Entry);
            return Crc32.Of(bytes) == asset.Entry.Crc32 ? bytes : throw new InvalidDataException("its checksum is wrong");
        }
        catch (Exception e) when (IsDamage(e))
        {
            throw new InvalidDataException($"The asset \"{name}\" of the bundle {Name} is damaged: {e.Message}", e);
        }
    }

    public void Dispose()
    {
        lock (_reading)
            _zip.Dispose();
    }

    // Never reads past the declared size, however much the entry would inflate to.
    byte[] Unpack(ZipArchiveEntry entry)
    {
        var bytes = new byte[entry.Length];
        lock (_reading)
        {
            using var stream = entry.Open();
            stream.ReadExactly(bytes);
        }
        return bytes;
    }

    static bool IsDamage(Exception e) => e is InvalidDataException or IOException or ArgumentException or NotSupportedException;
}
