namespace Velvetine.Engine;

/// <summary>
/// Plays one clip at a time, and one-shots on top. Its position follows real time, so it behaves alike without a device.
/// </summary>
public sealed class AudioSource
{
    Voice? _voice;
    double _position;
    double? _playingSince;

    /// <summary>Setting it stops the source.</summary>
    public AudioClip? Clip
    {
        get;
        set
        {
            Stop();
            field = value;
        }
    }

    public float Volume
    {
        get;
        set => Adjust(ref field, Math.Clamp(value, 0, 1));
    } = 1;

    public bool Mute
    {
        get;
        set => Adjust(ref field, value);
    }

    /// <summary>To be set before <see cref="Play"/>.</summary>
    public bool Loop { get; set; }

    public bool IsPlaying => _playingSince != null && Clip != null && (Loop || Elapsed < Clip.Length);

    /// <summary>Seconds into the clip; 0 again once it has run out.</summary>
    public float Position
    {
        get => (float)Seconds;
        set => Seek(value);
    }

    public int SamplePosition
    {
        get => (int)Math.Round(Seconds * (Clip?.SampleRate ?? 0));
        set => Seek((double)value / (Clip?.SampleRate ?? 1));
    }

    /// <summary>The factor that the mixer's snapshots put on the volume.</summary>
    public float MixerVolume
    {
        get;
        internal set => Adjust(ref field, value);
    } = 1;

    internal float Gain => Mute ? 0 : Volume * MixerVolume;

    double Elapsed => _position + (Time.Real - _playingSince ?? 0);

    double Seconds => _playingSince == null ? _position : IsPlaying ? Elapsed % Clip!.Length : 0;

    /// <summary>Goes on from a pause or a position that was set; starts over when it is playing or has run out.</summary>
    public void Play()
    {
        if (_playingSince != null)
            Stop();
        if (Clip == null)
            return;
        _playingSince = Time.Real;
        _voice = Speakers.Play(this, Clip, 1, Loop, () => SamplePosition);
    }

    public void Pause()
    {
        var position = Seconds;
        Stop();
        _position = position;
    }

    public void Stop()
    {
        _voice?.Dispose();
        _voice = null;
        _playingSince = null;
        _position = 0;
    }

    public void PlayOneShot(AudioClip clip, float volume = 1)
    {
        if (!Mute)
            Speakers.Play(this, clip, volume, loop: false, () => 0);
    }

    /// <summary>Fills <paramref name="bands"/> with the strength of each frequency band of what plays now.</summary>
    public void ReadSpectrum(Span<float> bands)
    {
        if (IsPlaying)
            Clip!.ReadSpectrum(SamplePosition, bands);
        else
            bands.Clear();
    }

    public Tween Fade(float volume, float seconds, Ease ease = Ease.OutQuad) =>
        Tween.Value(() => Volume, volume, seconds, value => Volume = value, ease).For(this);

    void Seek(double seconds)
    {
        var wasPlaying = IsPlaying;
        Stop();
        _position = Math.Clamp(seconds, 0, Clip?.Length ?? 0);
        if (wasPlaying)
            Play();
    }

    void Adjust<T>(ref T setting, T value)
    {
        setting = value;
        Speakers.Update();
    }
}
