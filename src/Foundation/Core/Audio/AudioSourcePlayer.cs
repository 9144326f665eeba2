namespace Velvetine;

/// <summary>The one player of voice messages: plays, pauses, seeks and changes clips with fades.</summary>
public sealed partial class AudioSourcePlayer
{
    public enum State { Paused, Playing, DraggingPause }

    Tween? _timeRefresh;
    Tween? _fade;
    float _targetVolume = 1;
    NextClip? _next;

    /// <summary>The position in seconds, once a frame while playing.</summary>
    public event Action<float>? OnChangeCurrentTimeEvent;

    public event Action<bool>? OnChangeIsCompletedEvent;
    public event Action? OnAudioHasReachedTheEndEvent;
    public event Action? OnChangeStateEvent;

    public AudioSource Source { get; } = new();
    public State CurrentState { get; private set; }
    public bool IsCompleted { get; private set; }
    public bool IsPlayingState => CurrentState == State.Playing;
    public bool IsDraggingPauseState => CurrentState == State.DraggingPause;
    public float CurrentClipTotalTime => Source.Clip?.Length ?? 0;
    public int MaxTimeSamples => Source.Clip?.SampleCount - 1 ?? 0;

    public void Play()
    {
        if (IsPlayingState)
            return;
        Source.Play();
        SetCurrentState(State.Playing);
    }

    public void Pause()
    {
        if (!IsPlayingState)
            return;
        Source.Pause();
        SetCurrentState(State.Paused);
    }

    public void Stop()
    {
        Pause();
        Source.Stop();
    }

    public void StopAndClear()
    {
        _fade?.Kill();
        _next = null;
        Stop();
        Source.Clip = null;
    }

    /// <summary>Seeks to a share of the clip. Its very end completes it.</summary>
    public void SetProgress(float progress)
    {
        var sample = (int)((Source.Clip?.SampleCount ?? 0) * (double)Math.Clamp(progress, 0, 1));
        if (sample < MaxTimeSamples)
            Source.SamplePosition = sample;
        SetIsCompleted(sample >= MaxTimeSamples);
    }

    /// <summary>Holds the sound while the slider is dragged, and plays on afterwards unless it was dragged to the end.</summary>
    public void SetDraggingPauseState(bool isDragging)
    {
        if (isDragging == IsDraggingPauseState)
            return;
        if (isDragging)
        {
            Source.Pause();
            SetCurrentState(State.DraggingPause);
        }
        else if (IsCompleted)
            SetCurrentState(State.Paused);
        else
            Play();
    }

    /// <summary>While an earlier change still fades out, this only replaces the clip that it will start.</summary>
    public void ChangeClip(
        AudioClip? newClip, float fadeOutDuration = 0, float fadeInDuration = 0, float fromProgress = 0, bool loop = false)
    {
        if (newClip == null)
            return;
        var isFadingOut = _next != null;
        _next = new(newClip, fadeInDuration, fromProgress, loop);
        if (!isFadingOut)
            Fade(0, fadeOutDuration, then: StartNextClip);
    }

    void StartNextClip()
    {
        if (_next is not { } next)
            return;
        _next = null;
        Pause();
        Source.Clip = next.Clip;
        Source.Loop = next.Loop;
        SetProgress(next.FromProgress);
        if (IsCompleted)
            SetProgress(0);
        Play();
        Fade(_targetVolume, next.FadeIn);
    }

    void Fade(float volume, float duration, Action? then = null)
    {
        _fade?.Kill();
        _fade = Source.Fade(volume, duration * Math.Abs(volume - Source.Volume), Ease.Linear).OnComplete(() => then?.Invoke());
        if (duration <= 0)
            _fade.Complete();
    }

    void SetCurrentState(State state)
    {
        CurrentState = state;
        _timeRefresh?.Kill();
        _timeRefresh = IsPlayingState ? Tween.Wait(1).Loop().OnUpdate(RefreshTime) : null;
        OnChangeStateEvent?.Invoke();
    }

    void SetIsCompleted(bool isCompleted)
    {
        if (isCompleted == IsCompleted)
            return;
        IsCompleted = isCompleted;
        if (isCompleted)
        {
            Stop();
            Source.SamplePosition = MaxTimeSamples;
        }
        OnChangeIsCompletedEvent?.Invoke(isCompleted);
    }

    void RefreshTime()
    {
        if (Source.IsPlaying)
        {
            OnChangeCurrentTimeEvent?.Invoke(Source.Position);
            return;
        }
        Pause();
        SetIsCompleted(true);
        OnAudioHasReachedTheEndEvent?.Invoke();
    }

    sealed record NextClip(AudioClip Clip, float FadeIn, float FromProgress, bool Loop);
}
