namespace Velvetine;

/// <summary>A voice message to buy, play and wind. All share one player, and each watches whether it is on.</summary>
public sealed class VoiceMessage : Plate
{
    const float HotRing = 6, ButtonSide = 104;

    readonly AudioSourcePlayer _player = Game.AudioManager.GetAudioMessagesSourcePlayer();
    readonly ChatsManager _chats = Game.ChatsManager;
    readonly CharacterInfo _character;
    readonly MediaLoadingView<AudioClip> _loading;
    readonly Waveform _waveform = new();
    readonly AudioWaveAnimation _levels = new();
    readonly Image _flames = Ui.Icon(Icons.Fire, 36).Colored(Look.Ember);
    readonly PlateButton _playOrPause;
    readonly UnlockButtons _buttons;
    readonly Column _content;
    Color _progressColor = Look.Cherry, _levelsColor = Look.Faint;
    string _id = "";
    AudioClip? _clip;
    bool _isHot, _showsPause;

    public VoiceMessage(CharacterInfo character, AssetAsyncLoader<AudioClip> loader, Func<PurchaseSourceInfo> source)
        : base(Tone.Seat, Look.Corner)
    {
        _character = character;
        StrokeColor = Look.Ember;
        Children = [
            _content = Ui.Column(Look.Gap, [
                Ui.Row(24, [
                    _playOrPause = Ui.Button("", PlayOrPause).WithIcon(Icons.Play).AsIcon(ButtonSide, ButtonSide / 2),
                    Ui.Column(6, [
                        _waveform.Sized(height: 64),
                        Ui.Row(12, [Ui.Tiny().Soft().Showing(() => TimerText), Ui.Spring(), _levels.Sized(56, 30), _flames]),
                    ]).Grow(),
                ]),
                _buttons = new UnlockButtons((voice, currency) => voice.Buy(currency, source(), GetInParents<BaseScreen>())),
            ]).Fill((Look.Gap, Look.Gap, 36, Look.Gap)),
            _loading = new MediaLoadingView<AudioClip>(loader, ShowClip),
        ];
        _waveform.Pressed += () => _player.SetDraggingPauseState(IsPlaying);
        _waveform.ValueChanged += Seek;
        _waveform.Released += () => _player.SetDraggingPauseState(false);
    }

    public bool IsBought => !_chats.IsAudioMessageNotBought(_character, _id);
    public bool IsPlaying => IsInPlayer && _player.IsPlayingState;

    public string TimerText => _clip is null ? ""
        : IsPlaying || _waveform.Value > 0 ? $"{Clock(_clip.Length * _waveform.Value)} / {Clock(_clip.Length)}"
        : Clock(_clip.Length);

    float PlayedShare => _player.Source.Position / _player.CurrentClipTotalTime;
    bool IsInPlayer => _clip is not null && _player.Source.Clip == _clip;

    /// <summary>Null empties it.</summary>
    public void Show(string? audioId)
    {
        _id = audioId ?? "";
        _loading.Request(audioId);
    }

    public void Dress(ChatThemeConfig theme)
    {
        Tone = Tone with { Fill = theme.InBubbleBackgroundColor, Soft = theme.InBubbleTextColor.WithAlpha(0.8f) };
        _progressColor = theme.InBubbleAudioProgressColor;
        _levelsColor = theme.InBubbleAudioAnimationColor;
        RefreshStatus();
    }

    protected override void OnEnable() => _chats.OnDataStateUpdated += FollowData;
    protected override void OnDisable() => _chats.OnDataStateUpdated -= FollowData;

    protected override void OnUpdate()
    {
        if (IsPlaying && _player.Source.IsPlaying)
            _waveform.ShowProgress(PlayedShare);
        _levels.Source = IsPlaying ? _player.Source : null;

        var showsPause = IsPlaying || (IsInPlayer && _player.IsDraggingPauseState && !_player.IsCompleted);
        if (showsPause == _showsPause)
            return;

        _showsPause = showsPause;
        _playOrPause.WithIcon(showsPause ? Icons.Pause : Icons.Play);
        _playOrPause.With(button => button.Rotation = 90).Rotate(0, ChatObject.AppearSeconds);
        if (IsInPlayer && _player.IsCompleted)
            _waveform.ShowProgress(1);
    }

    static string Clock(float seconds) => $"{(int)seconds / 60:D2}:{(int)seconds % 60:D2}";

    void ShowClip(AudioClip? clip)
    {
        _content.Alpha = clip is null ? 0 : 1;
        _content.BlocksTouches = clip is not null;
        if (clip != _clip)
        {
            _clip = clip;
            var voice = clip is null ? null : PaidMedia.Voice(_character, _id, clip);
            _isHot = voice is { IsHot: true };
            if (voice is not null)
                _buttons.Show(voice);
            _waveform.ShowClip(clip).Forget();
            _waveform.ShowProgress(IsInPlayer && !_player.IsCompleted ? PlayedShare : 0);
        }
        RefreshStatus();
    }

    void FollowData(ChatsManager.DataType type)
    {
        if (type == ChatsManager.DataType.AudioMessages)
            RefreshStatus();
    }

    void RefreshStatus()
    {
        var (isBought, accent) = (IsBought, _isHot ? Look.Ember : _progressColor);
        _buttons.IsActive = !isBought;
        _playOrPause.Interactable = isBought;
        _waveform.BlocksTouches = isBought;
        _flames.IsActive = _isHot;
        StrokeWidth = _isHot ? HotRing : 0;
        _playOrPause.Tone = isBought ? Tone.Cherry with { Fill = accent } : Tone.Seat2;
        _waveform.SetColors(played: accent, rest: Tone.Soft.WithAlpha(isBought ? 0.65f : 0.3f));
        _levels.Color = _isHot ? Look.Ember : _levelsColor;
    }

    void PlayOrPause()
    {
        if (IsPlaying)
            _player.Pause();
        else
            _player.ChangeClip(_clip, fromProgress: _waveform.Value);
    }

    void Seek(float progress)
    {
        if (IsInPlayer && _player.IsDraggingPauseState)
            _player.SetProgress(progress);
    }
}
