namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public static partial class Gzip
{
    public static string CompressBase64(string text) => Convert.ToBase64String(Compress(text));
}
