namespace Velvetine;

/// <summary>The source of one kind of music. Fading and ducking multiply, so neither undoes the other.</summary>
public sealed class MusicChannel(Func<AudioClip?, AudioClip?> trackAfter)
{
    public const float FadeIn = 1.5f;
    public const float FadeOut = 1;
    public const float FullVolume = 0.25f;

    float _level;
    float _ducking = 1;
    Tween? _fade;

    public AudioSource Source { get; } = new() { Volume = 0 };

    public void PickTrack() => Source.Clip = trackAfter(Source.Clip);

    /// <summary>Plays the track from where it stands, over and over, with a breath between two plays.</summary>
    public async Task Loop(CancellationToken cancellation)
    {
        while (Source.Clip is { } track)
        {
            Source.Play();
            FadeTo(1, FadeIn);
            await Time.Delay(Math.Max(0, track.Length - Source.Position - FadeOut), cancellation);
            await FadeAway(cancellation);
        }
    }

    public async Task FadeAway(CancellationToken cancellation)
    {
        FadeTo(0, FadeOut);
        await Time.Delay(FadeOut, cancellation);
        Stop();
    }

    public void Stop()
    {
        _fade?.Kill();
        Source.Stop();
        SetLevel(0);
    }

    /// <summary>Goes down to a share of the volume, and starts to come back after so many seconds.</summary>
    public void Duck(float share, float seconds)
    {
        Tween.KillAll(this);
        Tween.Value(_ducking, share, FadeIn, SetDucking)
            .Insert(seconds, Tween.Value(share, 1, FadeOut, SetDucking))
            .Then(() => SetDucking(1))
            .For(this);
    }

    void FadeTo(float level, float seconds)
    {
        _fade?.Kill();
        _fade = Tween.Value(_level, level, seconds, SetLevel);
    }

    void SetLevel(float level)
    {
        _level = level;
        ApplyVolume();
    }

    void SetDucking(float share)
    {
        _ducking = share;
        ApplyVolume();
    }

    void ApplyVolume() => Source.Volume = FullVolume * _level * _ducking;
}
