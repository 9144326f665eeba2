using SDL;
using static SDL.SDL3;

namespace Velvetine.Engine;

/// <summary>The sound device. Until it is open, and on a machine without one, everything plays silently.</summary>
static unsafe class Speakers
{
    const double LongestWithoutRefill = Voice.SecondsAhead / 2.0;

    static readonly List<Voice> Voices = [];
    static SDL_AudioDeviceID _device;
    static Alarm? _refill;

    static Speakers()
    {
        Stage.Animating += Update;
        Stage.Unloaded += StopAll;
    }

    public static void Open()
    {
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
            _device = SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, null);
        if (_device == 0)
            Log.Info($"No sound device ({SDL_GetError()}), playing silently");
    }

    public static void Close()
    {
        StopAll();
        if (_device != 0)
            SDL_CloseAudioDevice(_device);
        _device = 0;
    }

    static void StopAll()
    {
        Voices.ForEach(voice => voice.Dispose());
        Voices.Clear();
    }

    public static void Update()
    {
        Voices.RemoveAll(voice => !voice.Update());

        // Loops are queued only a few seconds ahead, and would run dry if no frame came.
        _refill?.Cancel();
        _refill = Voices.Count > 0 ? Time.After(LongestWithoutRefill, Update) : null;
    }

    public static Voice? Play(AudioSource source, AudioClip clip, float volume, bool loop, Func<int> position)
    {
        if (_device == 0 || clip.SampleCount == 0)
            return null;
        var voice = new Voice(_device, source, clip, volume, loop);
        Voices.Add(voice);
        Update();
        voice.StartWhenDecoded(position).Forget();
        return voice;
    }
}
