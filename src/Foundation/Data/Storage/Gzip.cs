using System.IO.Compression;
using System.Text;

namespace Velvetine;

/// <summary>
/// Gzip for saves and uploads. Texts that were compressed apart may stand one after the other and read as one, so a save
/// compresses only what has changed.
/// </summary>
public static partial class Gzip
{
    static readonly byte[] End = Compress(EndMark);

    static ReadOnlySpan<byte> EndMark => "\0end"u8;

    /// <summary>Throws for a stream that is damaged, or cut short within one of its texts.</summary>
    public static string DecompressBase64(string text)
    {
        // The framework takes a text that breaks off for a whole one, but then it never finds the next.
        using var gzip = new GZipStream(
            new MemoryStream([.. Convert.FromBase64String(text), .. End]), CompressionMode.Decompress);
        using var stream = new MemoryStream();
        gzip.CopyTo(stream);

        var plain = stream.GetBuffer().AsSpan(0, (int)stream.Length);
        return plain.EndsWith(EndMark)
            ? Encoding.UTF8.GetString(plain[..^EndMark.Length])
            : throw new InvalidDataException("The gzip stream is damaged or cut short");
    }

    public static byte[] Compress(string text) => Compress(Encoding.UTF8.GetBytes(text));

    static byte[] Compress(ReadOnlySpan<byte> plain)
    {
        using var stream = new MemoryStream();
        using (var gzip = new GZipStream(stream, CompressionLevel.Optimal))
            gzip.Write(plain);
        return stream.ToArray();
    }
}
