using System.Buffers.Binary;
using System.IO.Compression;
using System.Text;

namespace Velvetine;

/// <summary>
/// Gzip streams put together from separately compressed pieces, so that a save compresses only what has changed.
/// The result is one ordinary stream (RFC 1952).
/// </summary>
public static class Gzip
{
    const int TrailerLength = 8;
    const uint Polynomial = 0xEDB88320;
    const uint One = 1u << 31;

    static ReadOnlySpan<byte> Header => [0x1F, 0x8B, 8, 0, 0, 0, 0, 0, 0, 0xFF];
    static ReadOnlySpan<byte> EmptyLastBlock => [3, 0];

    /// <param name="Blocks">Deflate blocks that end on a byte boundary and refer to nothing before them.</param>
    /// <param name="Shift">What appending this piece multiplies the checksum before it by.</param>
    public sealed record Piece(byte[] Blocks, int Length, uint Checksum, uint Shift);

    public static string CompressBase64(string text) => Convert.ToBase64String(Join([Compress(text)]));

    /// <summary>Throws for a stream that is damaged or cut short.</summary>
    public static string DecompressBase64(string text)
    {
        var bytes = Convert.FromBase64String(text);
        using var gzip = new GZipStream(new MemoryStream(bytes), CompressionMode.Decompress);
        using var plain = new MemoryStream();
        gzip.CopyTo(plain);

        // The framework verifies the checksum only when it reaches it.
        if (bytes.Length < TrailerLength || BinaryPrimitives.ReadUInt32LittleEndian(bytes.AsSpan(^4)) != plain.Length)
            throw new InvalidDataException("The gzip stream is cut short");
        return Encoding.UTF8.GetString(plain.GetBuffer(), 0, (int)plain.Length);
    }

    public static Piece Compress(string text)
    {
        if (text == "")
            return new([], 0, 0, One);

        var plain = Encoding.UTF8.GetBytes(text);
        var stream = new MemoryStream();
        int blocksEnd;
        using (var gzip = new GZipStream(stream, CompressionLevel.Optimal))
        {
            gzip.Write(plain);
            gzip.Flush();
            blocksEnd = (int)stream.Length;
        }
        var bytes = stream.ToArray();
        var checksum = BinaryPrimitives.ReadUInt32LittleEndian(bytes.AsSpan(^TrailerLength));
        return new(bytes[Header.Length..blocksEnd], plain.Length, checksum, ShiftFor(plain.Length));
    }

    public static byte[] Join(IReadOnlyList<Piece> pieces)
    {
        var bytes = new byte[Header.Length + pieces.Sum(piece => piece.Blocks.Length) + EmptyLastBlock.Length + TrailerLength];
        using var writer = new BinaryWriter(new MemoryStream(bytes));
        var checksum = 0u;
        writer.Write(Header);
        foreach (var piece in pieces)
        {
            writer.Write(piece.Blocks);
            checksum = Multiply(checksum, piece.Shift) ^ piece.Checksum;
        }
        writer.Write(EmptyLastBlock);
        writer.Write(checksum);
        writer.Write(pieces.Sum(piece => piece.Length));
        return bytes;
    }

    /// <summary>x to the power of the number of bits, by repeated squaring.</summary>
    static uint ShiftFor(int byteCount)
    {
        var shift = One;
        for (var square = One >> 8; byteCount > 0; byteCount >>= 1, square = Multiply(square, square))
        {
            if (byteCount % 2 == 1)
                shift = Multiply(shift, square);
        }
        return shift;
    }

    /// <summary>The product of two polynomials modulo that of CRC-32, whose highest bit stands for x to the 0.</summary>
    static uint Multiply(uint a, uint b)
    {
        var product = 0u;
        for (; a != 0; a <<= 1)
        {
            if ((a & One) != 0)
                product ^= b;
            b = (b & 1) == 0 ? b >> 1 : (b >> 1) ^ Polynomial;
        }
        return product;
    }
}
