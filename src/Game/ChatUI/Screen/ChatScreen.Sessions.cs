namespace Velvetine;

// The character leaves, comes back, and in the end says goodbye.
public sealed partial class ChatScreen
{
    const float OnlineCheckSeconds = 5, LastLineSeconds = 5;

    Routine? _onlineCheck;
    Action? _postponedOffer;

    public ChatState ChatState { get; set; }

    bool IsNextSessionPaid => _transitions.IsNextSessionPaid();

    public void ShowSessionTransitionWidget() => ShowSessionTransitionWidget(beforeKiss: null);

    public void ShowOfflinePopup() => AfterPopupDelay(() => StartRoutine(AnnounceOffline()));

    /// <summary>Leaves the player a moment to read the last line, in which touches are ignored, and a new level's reward.</summary>
    public void AfterPopupDelay(Action show)
    {
        var seconds = Game.GameBalance.ChatSettings.DelayBeforeOfflinePopup;
        InputBlocker.BlockForSeconds(seconds);
        After(seconds, () => AfterReward(show));
    }

    /// <summary>At once, unless the reward for a new level is waiting to be collected.</summary>
    public void AfterReward(Action action)
    {
        if (Game.ScreenManager.FindScreen<DialogRewardScreen>() is { } reward)
            reward.OnRewardingAnimationDone += () => After(0, action);
        else
            action();
    }

    /// <summary>None covers the offer that the same end of a session has brought.</summary>
    public void RequestInterstitial() => AfterReward(() =>
    {
        if (!Game.ScreenManager.HasScreen<LuckyChanceScreen>())
            Game.AdManager.Interstitials.Request(InterstitialPlacements.ChatSessionEndedInterstitial);
    });

    public void StartCharIsOnlineCheck()
    {
        _onlineCheck?.Stop();
        _onlineCheck = StartRoutine(WatchForReturn());
    }

    /// <summary>The player has ended the wait, or has sat it out in front of the offer.</summary>
    public void ContinueStory(SessionTransitionType type)
    {
        _onlineCheck?.Stop();
        _chats.SetNextSessionPaidFlag(CharacterInfo, false, stateUpdate: false);
        _chats.SetWait(CharacterInfo, until: default);
        _chats.SetNewChatStatus(CharacterInfo, ChatState.Online);
        History.SetSessionTransition(CurrentSessionNumber, type);
        History.AppendMessageToHistory(
            new(type == SessionTransitionType.PaidSessionPurchased ? MessageType.PaidSessionPurchased : MessageType.BlowKiss));
        GoOnline();
    }

    public void ProcessStoryCompletion()
    {
        Runner.SetStoryBlocked(true);
        ChatState = ChatState.Completed;
        _chats.SetNewChatStatus(CharacterInfo, ChatState);
        HideBottomMenu();
        if (_chats.IsStoryCompletionRewardClaimed(CharacterInfo))
            ShowStoryCompletedWidget();
        else
            StartRoutine(LingerOnLastLine());
    }

    /// <summary>The last line may still be given an emoji, which may bring a level, and its photo may be looked at.</summary>
    IEnumerator LingerOnLastLine()
    {
        do
            yield return Seconds(LastLineSeconds);
        while (Game.ScreenManager.GetTopScreen() is not (ChatScreen or DialogRewardScreen));
        AfterReward(() => StartRoutine(CelebrateEnding()));
    }

    IEnumerator AnnounceOffline()
    {
        var question = Game.NotificationManager.ShowPushNotificationsPopupIfNeed(PushPopupSource.CharacterOffline);
        if (!question.IsCompleted)
            yield return question;
        Game.ScreenManager.Show(new CharWentOfflinePopup(CharacterInfo));
    }

    IEnumerator CelebrateEnding()
    {
        _root.Fade(0, 1);
        yield return Game.ScreenManager.Show(new ChatStoryCompletedScreen(CharacterInfo, LeaveEnding)).ClosedAsync;
        _root.FadeAnew(1, 0.3f);
    }

    void LeaveEnding()
    {
        ShowStoryCompletedWidget();
        Game.AnalyticsController.SendEvent(EventNames.CharacterEnding, ParameterNames.CharacterId, CharacterInfo.Id);
    }

    void ShowStoryCompletedWidget() =>
        BottomMenu.SetActiveBottomMenuType(ChatBottomMenuType.StoryCompleted, new StoryCompletedWidget(this));

    void ShowSessionTransitionWidget(Action? beforeKiss)
    {
        if (IsSelectThemeMode)
            _postponedOffer = () => ShowSessionTransitionWidget(beforeKiss);
        else
            _transitions.ShowSessionTransitionWidget(ContinueStory, beforeKiss);
    }

    /// <summary>The session may have ended under the theme selector.</summary>
    void ShowPostponedOffer()
    {
        if (ChatState == ChatState.Inactive)
            _postponedOffer?.Invoke();
        _postponedOffer = null;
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
