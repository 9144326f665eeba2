namespace Velvetine;

/// <summary>A character's face and name, and why their chat wants the player. A tap opens it.</summary>
public sealed class ChatReminderPlate : ReminderPlate
{
    readonly ChatsManager _chats = Game.ChatsManager;
    readonly ScreenManager _screens = Game.ScreenManager;
    readonly CharacterInfo _character;
    readonly LoadableIcon _icon = new();
    readonly OnlineIndicator _online = new();
    readonly CharacterNameField _name = new(Ui.Strong());

    public ChatReminderPlate(CharacterInfo character, string messageKey)
    {
        _character = character;
        Tone = character.TypeTone;
        Children = [
            Toast(
                Ui.Stack([_icon, _online]).Square(PictureSize),
                [_name, Ui.Small(messageKey).Filling("char_name", "").Soft().OneLine()],
                Ui.Button("reminder_open", OnTap, character.IsPremium || character.IsEpic ? Tone.Ink : Tone.Cherry).Small()),
        ];
    }

    protected override void OnEnable()
    {
        _chats.OnChatStatusChanged += CloseIfPointless;
        _screens.OnScreensStackChanged += CloseIfPointless;
        _icon.SetupIcon(_character);
        _name.Init(_character);
        _online.UpdateState(_character);
        Report(EventNames.ChatReminderShow);
    }

    protected override void OnDisable()
    {
        _chats.OnChatStatusChanged -= CloseIfPointless;
        _screens.OnScreensStackChanged -= CloseIfPointless;
    }

    protected override void OnTap()
    {
        if (_chats.HasCharacterState(_character.Id) && !_chats.IsChatLoading)
            OpenChat().Forget();
        Close();
    }

    async Task OpenChat()
    {
        var cancellation = Game.Instance.GetCancellationToken();
        var chat = await ChatScreen.LoadAndOpen(_character, nameof(ChatReminderPlate));
        if (cancellation.IsCancellationRequested)
            return;

        if (chat is null)
            Game.MainNavigationBar.ToChats();
        Report(EventNames.ChatReminderPress);
    }

    // Over a chat that was opened meanwhile, a tap would open a second one.
    void CloseIfPointless()
    {
        if (!_chats.HasCharacterState(_character.Id) || CharacterReminder.IsPlayerInAStory)
            Close();
    }

    void Report(string name) => Game.AnalyticsController.SendEvent(name, ParameterNames.CharacterId, _character.Id);
}
