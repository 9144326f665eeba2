namespace Velvetine;

/// <summary>The character's voice messages in the current language, to be bought and heard.</summary>
public sealed class ProfileAudioContentTab(CharacterInfo character) : ProfileContentTab(character, Ui.Column(Look.Gap, []),
    Ui.EmptyState(Ui.Icon(Icons.Waveform, 140).Soft(), "character_no_voice_title", "character_no_voice_text"))
{
    readonly AudioSourcePlayer _player = Game.AudioManager.GetAudioMessagesSourcePlayer();
    readonly AssetAsyncLoaderCache<AudioClip> _loaders = Game.AudioAsyncLoaderCache;
    AssetAsyncLoader<AudioClip>? _loader;
    List<string> _ids = [];

    protected override bool ReloadsWhenShown => true;

    protected override Task<bool> Fetch() => Character.ProcessAudioMessagesData();

    protected override IEnumerable<Node> CreateItems()
    {
        _ids = Character.AudioMessagesForCurrentLanguage.ConvertAll(message => message.id);
        var loader = _loader ??= _loaders.Get(Character);
        return _ids.Select(id => new VoiceMessage(Character, loader, () => SourceInfo).With(voice => voice.Show(id)));
    }

    protected override void OnShown() => Game.ChatsManager.ContentViewsController.SetAllAudioMessagesViewed(Character);

    protected override void OnDisable()
    {
        if (_player is { IsPlayingState: true, Source.Clip: { } clip } && _ids.Contains(clip.Name))
            _player.Pause();
    }

    protected override void OnDestroy() => _loaders.Return(_loader);
}
