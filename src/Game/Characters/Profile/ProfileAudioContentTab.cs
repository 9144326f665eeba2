namespace Velvetine;

/// <summary>The character's voice messages in the current language, to be bought and heard.</summary>
public sealed class ProfileAudioContentTab(CharacterInfo character) : ProfileContentTab(character, Ui.Column(Look.Gap, []),
    Ui.EmptyState(Ui.Icon(Icons.Waveform, 140).Soft(), "character_no_voice_title", "character_no_voice_text"))
{
    readonly AudioSourcePlayer _player = Game.AudioManager.GetAudioMessagesSourcePlayer();
    List<string> _ids = [];

    protected override bool ReloadsWhenShown => true;

    protected override Task<bool> Fetch() => Character.ProcessAudioMessagesData();

    protected override IEnumerable<Node> CreateItems()
    {
        _ids = Character.AudioMessagesForCurrentLanguage.ConvertAll(message => message.id);
        // PENDING(ChatAudioMessageView): one voice view for each of _ids, with Character and SourceInfo
        return [];
    }

    protected override void OnShown() => Game.ChatsManager.ContentViewsController.SetAllAudioMessagesViewed(Character);

    protected override void OnDisable()
    {
        if (_player is { IsPlayingState: true, Source.Clip: { } clip } && _ids.Contains(clip.Name))
            _player.Pause();
    }
}
