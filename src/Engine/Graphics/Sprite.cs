using System.Text.RegularExpressions;

namespace Velvetine.Engine;

/// <summary>A picture to show: pixels, or an outline that takes any colour and size.</summary>
public sealed partial class Sprite : IDestroyable
{
    const long FileCacheBytes = 8 << 20;

    static readonly Dictionary<string, WeakReference<Sprite>> Files = [];
    static readonly List<Sprite> UsedLast = [];
    static readonly Dictionary<string, Sprite> Outlines = [];

    volatile Lazy<SKImage>? _pixels;
    long _weight;

    public Sprite(SKImage picture, string name = "") : this(new Vector2(picture.Width, picture.Height), name) =>
        _pixels = new(Weigh(picture));

    public Sprite(SKPath outline, Vector2 size, string name = "") : this(size, name) => Outline = outline;

    internal Sprite(Vector2 size, string name, Func<SKImage> paint) : this(size, name) => Take(paint);

    Sprite(Vector2 size, string name) => (Size, Name) = (size, name);

    ~Sprite()
    {
        if (_weight > 0)
            GC.RemoveMemoryPressure(_weight);
    }

    public string Name { get; }

    public Vector2 Size { get; }

    /// <summary>Null for an outline, while a file is being decoded, and once destroyed.</summary>
    public SKImage? Picture => _pixels?.Value;

    public SKPath? Outline { get; }

    /// <summary>Ends when the pixels of a file are there.</summary>
    public Task Ready { get; private set; } = Task.CompletedTask;

    public bool IsDestroyed { get; private set; }

    internal Lazy<SKImage>? Pixels => _pixels;

    /// <summary>Decodes on a worker. Bytes that are no picture fail with an <see cref="InvalidDataException"/>.</summary>
    public static Task<Sprite> DecodeAsync(byte[] encoded, string name = "") =>
        Work.Run(() => new Sprite(SizeOf(encoded), name, () => Decode(encoded, name)));

    /// <summary>
    /// Answers at once; the pixels follow from a worker, and an <see cref="Image"/> shows them when they do.
    /// The paths of an .svg file become one outline. A file that is in use or was used lately is not read again.
    /// </summary>
    public static Sprite FromFile(string path)
    {
        if (Path.GetExtension(path) == ".svg")
            return Outlines.GetValueOrDefault(path) ?? (Outlines[path] = ReadOutline(path));

        if (!Files.TryGetValue(path, out var known) || !known.TryGetTarget(out var sprite) || sprite.IsDestroyed)
            Files[path] = new(sprite = ReadPixels(path));

        UsedLast.Remove(sprite);
        UsedLast.Add(sprite);
        while (UsedLast.Count > 1 && UsedLast.Sum(kept => kept.Size.X * kept.Size.Y * 4) > FileCacheBytes)
            UsedLast.RemoveAt(0);
        return sprite;
    }

    /// <summary>The pixels are left to the collector: a worker may still be reading them.</summary>
    public void Destroy() => (IsDestroyed, _pixels) = (true, null);

    static Sprite ReadPixels(string path)
    {
        var encoded = File.ReadAllBytes(path);
        var sprite = new Sprite(SizeOf(encoded), Path.GetFileNameWithoutExtension(path));
        sprite.Ready = Task.Run(() => sprite.Take(() => Decode(encoded, path)));
        return sprite;
    }

    /// <summary>Zero for bytes that are no picture.</summary>
    static Vector2 SizeOf(byte[] encoded)
    {
        var info = SKBitmap.DecodeBounds(encoded);
        return new Vector2(info.Width, info.Height);
    }

    static Sprite ReadOutline(string path)
    {
        var svg = File.ReadAllText(path);
        var box = ViewBox().Match(svg);
        var outline = SKPath.ParseSvgPathData(string.Join(' ', PathData().Matches(svg).Select(match => match.Groups[1].Value)));
        if (!box.Success || outline is null)
            throw new InvalidDataException($"{path} holds no outline");

        if (svg.Contains("evenodd"))
            outline.FillType = SKPathFillType.EvenOdd;
        var size = new Vector2(int.Parse(box.Groups[1].Value), int.Parse(box.Groups[2].Value));
        return new Sprite(outline, size, Path.GetFileNameWithoutExtension(path));
    }

    static SKImage Decode(byte[] encoded, string name)
    {
        using var data = SKData.CreateCopy(encoded);
        using var codec = SKCodec.Create(data) ?? throw new InvalidDataException($"{name} is no picture");
        // Any colour type but the platform's own draws many times slower.
        var alpha = codec.Info.AlphaType == SKAlphaType.Opaque ? SKAlphaType.Opaque : SKAlphaType.Premul;
        var format = new SKImageInfo(codec.Info.Width, codec.Info.Height, SKImageInfo.PlatformColorType, alpha);
        using var bitmap = SKBitmap.Decode(codec, format) ?? throw new InvalidDataException($"{name} is damaged");
        bitmap.SetImmutable();
        var picture = SKImage.FromBitmap(bitmap);
        PrepareSmallerCopies(picture);
        return picture;
    }

    /// <summary>Skia makes them when a picture is first drawn small, which for a photo takes longer than a frame.</summary>
    static void PrepareSmallerCopies(SKImage picture)
    {
        using var speck = SKSurface.Create(new SKImageInfo(1, 1));
        speck.Canvas.DrawImage(picture, SKRect.Create(1, 1), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Nearest));
    }

    /// <summary>Where no frames are drawn, few pictures are ever looked at: each is made when it is.</summary>
    void Take(Func<SKImage> paint)
    {
        var canWait = Stage.Host is HeadlessHost { DrawsFrames: false } && Size != Vector2.Zero;
        _pixels = canWait ? new(() => Weigh(paint())) : new(Weigh(paint()));
    }

    SKImage Weigh(SKImage picture)
    {
        GC.AddMemoryPressure(_weight = Math.Max(1, picture.Info.BytesSize64));
        return picture;
    }

    [GeneratedRegex("""viewBox="0 0 (\d+) (\d+)""")]
    private static partial Regex ViewBox();

    [GeneratedRegex("""\sd="([^"]+)""")]
    private static partial Regex PathData();
}
