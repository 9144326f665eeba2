using System.Text;

namespace Velvetine.Archives;

public enum AssetKind
{
    /// <summary>UTF-8 text, mostly JSON.</summary>
    Text,

    /// <summary>An encoded picture: WebP, PNG or JPEG.</summary>
    Picture,

    /// <summary>Ogg Vorbis.</summary>
    Sound,

    /// <summary>A JSON object whose fields may name other assets of the same bundle.</summary>
    Record,
}

/// <summary>One named thing on its way into a bundle.</summary>
public sealed record Asset(string Name, AssetKind Kind, byte[] Bytes)
{
    public static Asset Text(string name, string text) => new(name, AssetKind.Text, Encoding.UTF8.GetBytes(text));
}
