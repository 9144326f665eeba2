using NVorbis;

namespace Velvetine.Engine;

/// <summary>An Ogg Vorbis sound. Its length is known at once; it is decoded on a worker when needed.</summary>
public sealed class AudioClip
{
    /// <summary>The samples of a longer clip, 10 MB a minute of music, stay only while it plays.</summary>
    const float LongestKeptSeconds = 30;

    readonly byte[] _file;
    readonly WeakReference<short[]?> _decoded = new(null);
    readonly Lock _decoding = new();
    short[]? _kept;

    /// <exception cref="InvalidDataException">The bytes are no Ogg Vorbis file.</exception>
    public AudioClip(string name, byte[] file)
    {
        (Name, _file) = (name, file);
        try
        {
            using var reader = new VorbisReader(new MemoryStream(file));
            Channels = reader.Channels;
            SampleRate = reader.SampleRate;
            SampleCount = (int)reader.TotalSamples;
        }
        catch (Exception exception)
        {
            throw new InvalidDataException($"The sound {name} can't be read.", exception);
        }
    }

    public string Name { get; }
    public int Channels { get; }
    public int SampleRate { get; }

    /// <summary>Samples of one channel.</summary>
    public int SampleCount { get; }

    /// <summary>Seconds.</summary>
    public float Length => (float)SampleCount / SampleRate;

    /// <summary>Interleaved and pinned, for the sound device's thread; null unless decoded.</summary>
    internal short[]? Samples => _kept ?? (_decoded.TryGetTarget(out var samples) ? samples : null);

    public static AudioClip Load(string path) => new(Path.GetFileNameWithoutExtension(path), File.ReadAllBytes(path));

    /// <summary>All samples between −1 and 1, channels interleaved. Decodes on the spot if it must.</summary>
    public float[] ReadSamples() => Array.ConvertAll(Decode(), sample => sample / (float)short.MaxValue);

    internal Task<short[]> DecodeAsync() => Task.Run(Decode);

    internal void ReadSpectrum(int position, Span<float> bands)
    {
        var samples = Decode();
        var window = Math.Min(2 * bands.Length, SampleCount - position);
        for (var band = 0; band < bands.Length; band++)
        {
            var sum = Vector2.Zero;
            for (var i = 0; i < window; i++)
            {
                var (sin, cos) = float.SinCosPi((float)band * i / bands.Length);
                sum += new Vector2(cos, sin) * samples[(position + i) * Channels];
            }
            bands[band] = sum.Length() / short.MaxValue / bands.Length;
        }
    }

    short[] Decode()
    {
        lock (_decoding)
        {
            var samples = Samples ?? ReadFile();
            _decoded.SetTarget(samples);
            _kept = Length <= LongestKeptSeconds ? samples : null;
            return samples;
        }
    }

    short[] ReadFile()
    {
        var samples = GC.AllocateArray<short>(SampleCount * Channels, pinned: true);
        using var reader = new VorbisReader(new MemoryStream(_file));
        var buffer = new float[4096 * Channels];
        for (int at = 0, count; at < samples.Length && (count = reader.ReadSamples(buffer, 0, buffer.Length)) > 0;)
        {
            for (var i = 0; i < count && at < samples.Length; i++)
                samples[at++] = (short)(Math.Clamp(buffer[i], -1, 1) * short.MaxValue);
        }
        return samples;
    }
}
