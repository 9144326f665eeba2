namespace Velvetine;

// The character leaves, comes back, and in the end says goodbye.
public sealed partial class ChatScreen
{
    const float OnlineCheckSeconds = 5;

    Routine? _onlineCheck;

    public ChatState ChatState { get; set; }

    // PENDING(ChatSessionTransitionController): its IsNextSessionPaid()
    bool IsNextSessionPaid => _chats.IsNextSessionPaid(CharacterInfo);

    public void ShowSessionTransitionWidget() => ShowSessionTransitionWidget(afterWait: null);

    public void ShowOfflinePopup()
    {
        // PENDING(CharWentOfflinePopup): InputBlocker.BlockForSeconds(ChatSettings.DelayBeforeOfflinePopup), then the popup
    }

    public void StartCharIsOnlineCheck()
    {
        _onlineCheck?.Stop();
        _onlineCheck = StartRoutine(WatchForReturn());
    }

    /// <summary>The player has ended the wait, or has sat it out in front of the offer.</summary>
    public void ContinueStory(SessionTransitionType type, Action? afterWait)
    {
        _onlineCheck?.Stop();
        History.SaveNextOnlineDate(default);
        _chats.SetNextSessionPaidFlag(CharacterInfo, false, stateUpdate: false);
        _chats.SetCharacterOnlineTime(CharacterInfo, default);
        _chats.SetNewChatStatus(CharacterInfo, ChatState.Online);
        History.SetSessionTransition(CurrentSessionNumber, type);
        History.AppendMessageToHistory(
            new(type == SessionTransitionType.PaidSessionPurchased ? MessageType.PaidSessionPurchased : MessageType.BlowKiss));
        afterWait?.Invoke();
        GoOnline();
    }

    public void ProcessStoryCompletion()
    {
        Runner.SetStoryBlocked(true);
        _chats.SetNewChatStatus(CharacterInfo, ChatState = ChatState.Completed);
        HideBottomMenu();
        // PENDING(ChatStoryCompletedScreen): claimed: the completed panel. Else fade _root out (1 s), open the screen, fade back (0.3 s) on its close; collecting registers ChatStoryCompleted, claims, shows the panel, sends "character_ending"
    }

    void ShowSessionTransitionWidget(Action? afterWait)
    {
        // PENDING(ChatSessionTransitionController): unless IsSelectThemeMode, BottomMenu.SetActiveBottomMenuType(type, panel) with the premium, paid or kiss panel; success calls ContinueStory(type, afterWait)
    }

    IEnumerator WatchForReturn()
    {
        while (_chats.GetCharacterState(CharacterInfo) != ChatState.Online)
            yield return Seconds(OnlineCheckSeconds);
        if (!Runner.IsStoryBlocked)
            yield break;

        if (ChatState == ChatState.Offline)
            History.AppendMessageToHistory(new(MessageType.CharacterIsBack));
        GoOnline();
    }

    void GoOnline()
    {
        ChatState = ChatState.Online;
        ShowAnswers();
        Runner.SetStoryBlocked(false);
    }
}
