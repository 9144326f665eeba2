using DataType = Velvetine.ChatsManager.DataType;

namespace Velvetine;

/// <summary>A dot on its parent's corner while a character has photos, audio messages or dates not looked at yet.</summary>
public sealed class CharacterNewContentBadgeView : Node
{
    readonly ChatsManager _chats = Game.ChatsManager;
    readonly CutsceneManager _cutscenes = Game.CutsceneManager;
    readonly CharacterInfo _character;
    readonly DataType _type;
    readonly Badge _dot = Badge.Dot().Hidden();

    public CharacterNewContentBadgeView(CharacterInfo character, DataType type)
    {
        _character = character;
        _type = type;
        IgnoresLayout = true;
        Children = [_dot];
    }

    public bool IsLit { get; private set; }

    protected override void OnCreate()
    {
        if (Covers(DataType.Photo) && _character.PhotoIds is [])
            _character.ProcessPhotoData().Forget();
        if (Covers(DataType.AudioMessages) && _character.AudioMessages is [])
            _character.ProcessAudioMessagesData().Forget();
        if (Covers(DataType.Cutscenes))
            _cutscenes.ProcessCutsceneManifests(_character);
    }

    protected override void OnEnable()
    {
        _character.OnAudioMessagesUpdated += Refresh;
        _chats.ContentViewsController.OnViewsDataUpdated += Refresh;
        _chats.OnDataStateUpdated += Refresh;
        _cutscenes.OnDataStateUpdated += Refresh;
        Refresh();
    }

    protected override void OnDisable()
    {
        _character.OnAudioMessagesUpdated -= Refresh;
        _chats.ContentViewsController.OnViewsDataUpdated -= Refresh;
        _chats.OnDataStateUpdated -= Refresh;
        _cutscenes.OnDataStateUpdated -= Refresh;
    }

    bool Covers(DataType type) => _type == DataType.Any || _type == type;

    void Refresh(DataType changed)
    {
        if (Covers(changed))
            Refresh();
    }

    void Refresh()
    {
        var views = _chats.ContentViewsController;
        var hasNews = (Covers(DataType.Photo) && views.HasUnviewedPhotos(_character))
            || (Covers(DataType.AudioMessages) && views.HasUnviewedAudioMessages(_character))
            || (Covers(DataType.Cutscenes) && views.HasUnviewedCutscenes(_character));
        if (hasNews == IsLit)
            return;

        IsLit = hasNews;
        _dot.SetBadgeActive(hasNews);
    }
}
