namespace Velvetine;

public enum BackgroundMusicType { None, Background, Chat, Cutscene, Games }

/// <summary>A screen that brings its own music. The topmost one decides; popups above it change nothing.</summary>
public interface IHasMusic
{
    BackgroundMusicType Music { get; }
}

/// <summary>Plays the effects, the music of the open screen and the voice messages. Effects work before start-up.</summary>
public sealed class AudioManager : IDisposable
{
    const string LogChannel = nameof(AudioManager);
    const float MixerTransition = 1.5f;
    const float TransitionToVoice = 0.3f;
    const float MusicUnderVoice = 0.25f;

    readonly Dictionary<BackgroundMusicType, MusicChannel> _music = new()
    {
        [BackgroundMusicType.Background] = new(AnotherMainTrack),
        [BackgroundMusicType.Chat] = new(_ => SoundPack.Find(SoundEffectEnum.ChatBackgroundMusic)),
        [BackgroundMusicType.Cutscene] = new(_ => SoundPack.Find(SoundEffectEnum.CutSceneMusic)),
        [BackgroundMusicType.Games] = new(_ => SoundPack.GamesMusic),
    };

    readonly AudioMixer _mixer = new();
    readonly AudioSourcePlayer _voice = new();
    CancellationTokenSource? _playing;
    BackgroundMusicType _screenMusic = BackgroundMusicType.Background;
    bool _isMusicOn;
    bool _areSoundsOn = true;
    bool _isVideoPlaying;

    public AudioManager() => _voice.OnChangeStateEvent += MakeRoomForVoice;

    public event Action<SoundEffectEnum>? SoundEffectPlayed;

    public BackgroundMusicType CurrentMusic { get; private set; }

    public AudioSource Effects { get; } = new();

    public AudioSource SourceOf(BackgroundMusicType type) => _music[type].Source;

    public AudioSourcePlayer GetAudioMessagesSourcePlayer() => _voice;

    public void InitOnStart(bool isMusicOn, bool areSoundsOn)
    {
        SetSoundsActive(areSoundsOn);
        SetMusicActive(isMusicOn);
    }

    public void PlaySoundEffect(SoundEffectEnum sound, float volume = 1)
    {
        if (SoundPack.Find(sound) is not { } clip)
        {
            Tessel.LogError($"Can't find sound: {sound} in dictionary!", LogChannel);
            return;
        }
        PlaySoundEffect(clip, volume);
        SoundEffectPlayed.RaiseGuarded(sound);
    }

    public void PlaySoundEffect(AudioClip clip, float volume = 1) => Effects.PlayOneShot(clip, volume);

    public void SetMusicActive(bool active)
    {
        _isMusicOn = active;
        ApplySwitches();
    }

    public void SetSoundsActive(bool active)
    {
        _areSoundsOn = active;
        ApplySwitches();
    }

    /// <summary>Told of each change of the screen stack, with the screens from the bottom up.</summary>
    public void FollowScreens(IEnumerable<object> screens)
    {
        var before = _screenMusic;
        _screenMusic = screens.OfType<IHasMusic>().LastOrDefault()?.Music ?? BackgroundMusicType.Background;
        if (_screenMusic != before)
            _voice.Pause(); // the player has left for a date or a game, or has come back from there
        ApplySwitches();
    }

    /// <summary>Silences everything while an advert or the start video plays. A voice message stays paused.</summary>
    public void SetVideoPlaying(bool playing)
    {
        if (playing == _isVideoPlaying)
            return;
        _isVideoPlaying = playing;
        if (playing)
            PauseAll();
        else if (_music.TryGetValue(CurrentMusic, out var channel))
            channel.Loop(TaskUtil.RefreshToken(ref _playing)).Forget();
        ApplySwitches();
    }

    public void SetBackgroundMusicQuieter(float duration, float volume, bool ignoreIfSoundIsOff = true)
    {
        if (!_areSoundsOn && ignoreIfSoundIsOff)
            return;
        _music[BackgroundMusicType.Background].Duck(volume, duration);
        _music[BackgroundMusicType.Games].Duck(volume, duration);
    }

    public void PlayBackgroundMusic(BackgroundMusicType type)
    {
        if (type == CurrentMusic)
            return;
        CurrentMusic = type;
        ChangeMusic(TaskUtil.RefreshToken(ref _playing)).Forget();
    }

    public void Dispose()
    {
        _playing.CancelAndDisposeIfNotNull();
        _voice.StopAndClear();
        foreach (var channel in _music.Values)
            channel.Stop();
    }

    async Task ChangeMusic(CancellationToken cancellation)
    {
        await Task.WhenAll(_music.Values.Where(old => old.Source.IsPlaying).Select(old => old.FadeAway(cancellation)));
        cancellation.ThrowIfCancellationRequested();
        if (!_music.TryGetValue(CurrentMusic, out var channel))
            return;
        channel.PickTrack();
        await channel.Loop(cancellation);
    }

    void PauseAll()
    {
        _voice.Pause();
        _playing.CancelAndDisposeIfNotNull();
        foreach (var (type, channel) in _music)
        {
            if (type != CurrentMusic)
                channel.Stop();
            else if (channel.Source.IsPlaying)
                channel.Source.Pause();
            else
                channel.PickTrack();
        }
    }

    void ApplySwitches()
    {
        var isMusicHeard = _isMusicOn && !_isVideoPlaying;
        Effects.Mute = !_areSoundsOn || _isVideoPlaying;
        foreach (var channel in _music.Values)
            channel.Source.Mute = !isMusicHeard;
        if (isMusicHeard)
            PlayBackgroundMusic(_screenMusic);
    }

    void MakeRoomForVoice()
    {
        if (_voice.IsPlayingState)
        {
            var (main, chat) = (SourceOf(BackgroundMusicType.Background), SourceOf(BackgroundMusicType.Chat));
            _mixer.TransitionTo(new() { [main] = MusicUnderVoice, [chat] = MusicUnderVoice }, TransitionToVoice);
        }
        else if (!_voice.IsDraggingPauseState)
            _mixer.TransitionTo([], MixerTransition);
    }

    static AudioClip? AnotherMainTrack(AudioClip? last) =>
        SoundPack.BackgroundMusic.Where(track => track != last).ToList().GetRandomElement() ?? last;
}
