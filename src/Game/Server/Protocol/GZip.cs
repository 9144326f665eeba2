using System.IO.Compression;

namespace Velvetine;

/// <summary>Packs bytes that are whole in memory.</summary>
public static class GZip
{
    public static byte[] Compress(byte[] bytes)
    {
        using var packed = new MemoryStream();
        using (var gzip = new GZipStream(packed, CompressionMode.Compress))
            gzip.Write(bytes);
        return packed.ToArray();
    }
}
