using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;

namespace Velvetine.Archives;

/// <summary>A bundle is a ZIP archive: its comment is the bundle's name, and each asset an entry "kind/name".</summary>
public static class BundleFormat
{
    public const int MaxAssets = 4096;
    public const int MaxAssetBytes = 64 << 20;
    public const int MaxBundleBytes = 256 << 20;

    static readonly string[] Folders = ["text", "picture", "sound", "record"];
    static readonly DateTimeOffset FixedTime = new(2000, 1, 1, 0, 0, 0, TimeSpan.Zero);

    /// <summary>The same name and assets always give the same bytes.</summary>
    public static byte[] Write(string name, IEnumerable<Asset> assets)
    {
        var bytes = new MemoryStream();
        using (var zip = new ZipArchive(bytes, ZipArchiveMode.Create) { Comment = name })
        {
            var names = new HashSet<string>();
            foreach (var asset in assets)
            {
                if (!IsPlainName(asset.Name) || !names.Add(asset.Name))
                    throw new ArgumentException($"Bundle {name}: \"{asset.Name}\" is repeated or not a plain name");
                Add(zip, asset);
            }
        }
        return bytes.ToArray();
    }

    /// <summary>Follows from the name and the assets alone: not from file times, nor from how a system compresses.</summary>
    public static string Hash(string name, IEnumerable<Asset> assets)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (var asset in assets)
        {
            hash.AppendData(Encoding.UTF8.GetBytes($"{name}\n{asset.Kind}\n{asset.Name}\n{asset.Bytes.Length}\n"));
            hash.AppendData(asset.Bytes);
        }
        return Convert.ToHexStringLower(hash.GetHashAndReset(), 0, 16);
    }

    static void Add(ZipArchive zip, Asset asset)
    {
        var isCompressedAlready = asset.Kind is AssetKind.Picture or AssetKind.Sound;
        var entry = zip.CreateEntry($"{Folders[(int)asset.Kind]}/{asset.Name}",
            isCompressedAlready ? CompressionLevel.NoCompression : CompressionLevel.Optimal);
        entry.LastWriteTime = FixedTime;
        using var stream = entry.Open();
        stream.Write(asset.Bytes);
    }

    internal static (AssetKind Kind, string Name) ParseEntryName(string entry) =>
        entry.Split('/') is [var folder, var name] && Array.IndexOf(Folders, folder) is >= 0 and var kind && IsPlainName(name)
            ? ((AssetKind)kind, name)
            : throw new InvalidDataException($"\"{entry}\" is not the name of an asset");

    static bool IsPlainName(string name) =>
        name is not ("" or "." or "..") && !name.Any(c => c is '/' or '\\' or ':' || char.IsControl(c));
}
