using SDL;
using static SDL.SDL3;

namespace Velvetine.Engine;

/// <summary>One clip on its way to the sound device, which reads the clip's samples in place.</summary>
sealed class Voice(SDL_AudioDeviceID device, AudioSource source, AudioClip clip, float volume, bool loop) : IDisposable
{
    public const int SecondsAhead = 3;

    unsafe SDL_AudioStream* _stream;
    short[]? _samples;
    bool _disposed;

    int BytesPerSample => clip.Channels * sizeof(short);

    public async Task StartWhenDecoded(Func<int> position)
    {
        _samples = clip.Samples ?? await clip.DecodeAsync();
        if (!_disposed)
            Start(position());
    }

    /// <summary>Follows the source's volume and keeps a loop fed. False once there is nothing left to play.</summary>
    public unsafe bool Update()
    {
        if (_stream == null)
            return !_disposed;

        SDL_SetAudioStreamGain(_stream, source.Gain * volume);
        while (loop && SDL_GetAudioStreamQueued(_stream) < SecondsAhead * clip.SampleRate * BytesPerSample && Queue(0))
        {
        }
        if (SDL_GetAudioStreamAvailable(_stream) <= 0)
            Dispose();
        return !_disposed;
    }

    public unsafe void Dispose()
    {
        if (_stream != null)
            SDL_DestroyAudioStream(_stream);
        _stream = null;
        _disposed = true;
    }

    unsafe void Start(int position)
    {
        var format = new SDL_AudioSpec
        {
            format = SDL_AudioFormat.SDL_AUDIO_S16LE,
            channels = clip.Channels,
            freq = clip.SampleRate,
        };
        _stream = SDL_CreateAudioStream(&format, &format);
        Queue(Math.Min(position, clip.SampleCount - 1));
        if (!loop)
            SDL_FlushAudioStream(_stream);
        if (Update())
            SDL_BindAudioStream(device, _stream);
    }

    unsafe bool Queue(int position)
    {
        var bytes = (clip.SampleCount - position) * BytesPerSample;
        fixed (short* samples = _samples)
            return SDL_PutAudioStreamDataNoCopy(_stream, (nint)(samples + position * clip.Channels), bytes, null, 0);
    }
}
