namespace Velvetine;

// From the tap on a chat to its first view.
public sealed partial class ChatScreen
{
    /// <summary>Loads the chat's content and opens it. Null when that failed; the player has been told why.</summary>
    /// <param name="source">See <see cref="ChatOpening"/>.</param>
    public static async Task<ChatScreen?> LoadAndOpen(CharacterInfo character, string? source, bool selectThemeMode = false)
    {
        using var opening = new ChatOpening(character, source);
        return await opening.Load() is { } content ? opening.Open(content, selectThemeMode) : null;
    }

    /// <summary>Takes over the bundles. Null when another screen forbids the chat; they are given back then.</summary>
    public static ChatScreen? Open(CharacterInfo character, List<LoadedBundle> bundles, bool selectThemeMode = false)
    {
        if (!Game.ScreenManager.CanOpenScreen(nameof(ChatScreen)))
        {
            Game.BundlesManager.UnloadBundles(bundles);
            character.Unload(ChatContentLoader.CharacterUsageReference);
            return null;
        }

        var screen = Game.ScreenManager.Show(new ChatScreen(character, bundles, selectThemeMode));
        screen.SetSelectThemeMode(selectThemeMode);
        if (!selectThemeMode)
        {
            Game.Player.FirstChatStarted = true;
            Game.ReminderManager.RemoveAllRemindersForCharacter(character.Id);
        }
        if (Game.ChatsManager.GetCharacterState(character) == ChatState.Offline)
            ChatPopupHelper.ProposeEnglishIfStoryGoesOn(character);
        return screen;
    }

    async Task Initialize()
    {
        ChatState = _chats.GetCharacterState(CharacterInfo);
        HideBottomMenu();
        if (await TryLoadChatHistory() is not { } reset)
            return;

        _kissProgress = new BlowKissProgressBarController(CharacterInfo, this, Runner, BottomMenu.KissBar.UpdateProgressBar);
        History.Data.TryMigrate(CurrentSessionNumber);
        ChatState = _chats.GetCharacterState(CharacterInfo);
        if (ChatState == ChatState.Offline && reset == ChapterResetStatus.NoReset)
            History.AppendMessageToHistory(new(MessageType.CharacterOffline));
        if (!_isOpenedForTheme)
            ReportOpening();

        if (reset != ChapterResetStatus.NoReset && ChatState != ChatState.Completed)
            await AnnounceChapterReset();
        if (IsDestroyed || _isOpenedForTheme)
            return;

        if (ChatState == ChatState.Completed)
            ProcessStoryCompletion();
        else
            StartStory();
    }

    void ReportOpening()
    {
        var isFirst = !_chats.WasChatOpenedAtAll(CharacterInfo.Id);
        _chats.SetLastOpenedDate(CharacterInfo, Game.TimeManager.UtcNow);
        AnalyticsForChatScreen.SendAnalyticsChatStart(CharacterInfo.Id, CurrentChapterNumber, CurrentSessionNumber);
        if (!History.IsNewChat)
            return;

        AnalyticsForChatScreen.SendAnalyticsCharacterStart(CharacterInfo, CurrentChapterNumber);
        if (!isFirst)
            return;

        if (_chats.IsBlindDate(CharacterInfo))
            _chats.RegisterChatAction(ChatActionType.BlindDateChatStarted);
        if (CharacterInfo.IsEpic)
            _chats.RegisterChatAction(ChatActionType.EpicChatStarted, CharacterInfo.Id);
        else if (CharacterInfo.IsPremium)
            _chats.RegisterChatAction(ChatActionType.PremiumChatStarted, CharacterInfo.Id);
        else if (CharacterInfo.IsUltimate)
            _chats.RegisterChatAction(ChatActionType.UltimateChatStarted, CharacterInfo.Id);
    }

    async Task AnnounceChapterReset()
    {
        ChatState = ChatState.Online;
        _chats.SetNewChatStatus(CharacterInfo, ChatState);
        await ChatPopupHelper.ShowChapterResetPopup(CharacterInfo).ClosedAsync;
    }

    void StartStory()
    {
        CheckIfStateRefreshRequired();
        _chats.SetNextSessionPaidFlag(CharacterInfo, IsNextSessionPaid, stateUpdate: true);
        ChatState = _chats.GetCharacterState(CharacterInfo);
        ShowAnswers();
        if (ChatState != ChatState.Online)
        {
            Runner.SetStoryBlocked(true);
            StartCharIsOnlineCheck();
        }

        if (ChatState == ChatState.Inactive)
            OfferToGoOn(isReopened: true);
        Runner.TimeTracker.StartTrackTimePerMinute();
        Runner.DeliverUnreadMessage();
        Runner.Run();
    }

    /// <summary>New content has revived the chat while it was closed.</summary>
    void CheckIfStateRefreshRequired()
    {
        if (!_chats.IsRefreshRequired(CharacterInfo.Id))
            return;

        _chats.SetRefreshRequired(CharacterInfo.Id, false);
        var backAt = _chats.GetCharacterOnlineTime(CharacterInfo);
        var isWaitOver = backAt <= Game.TimeManager.Now && !IsNextSessionPaid && !_chats.IsPremiumCharacterLocked(CharacterInfo);
        if (backAt == default || isWaitOver)
            _chats.SetNewChatStatus(CharacterInfo, ChatState.Online);
    }
}
