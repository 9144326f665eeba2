namespace Velvetine;

// The character leaves, comes back, and in the end says goodbye.
public sealed partial class ChatScreen
{
    const float OnlineCheckSeconds = 5, LastLineSeconds = 5;

    Routine? _onlineCheck;
    Action? _interruption;

    public ChatState ChatState { get; set; }

    bool IsNextSessionPaid => _transitions.IsNextSessionPaid();

    /// <summary>The story may have gone on meanwhile, and the player to another screen or a video.</summary>
    bool IsWaitInSight => ChatState != ChatState.Online && !IsSelectThemeMode && !Game.UIBlocker.IsBlockerActive
        && Game.ScreenManager.GetTopScreen() == this;

    public void EndSession()
    {
        if (ChatState == ChatState.Offline)
            AfterLastLine(() => StartRoutine(AnnounceOffline()));
        else
            OfferToGoOn(isReopened: false);
    }

    /// <summary>At once, unless the reward for a new level is waiting to be collected.</summary>
    public void AfterReward(Action action)
    {
        if (Game.ScreenManager.FindScreen<DialogRewardScreen>() is { } reward)
            reward.OnRewardingAnimationDone += () => After(0, action);
        else
            action();
    }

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
        // Whoever has only sat it out may be reading further up.
        if (type != SessionTransitionType.BlowKissTimeOut)
            Messages.JumpToEnd();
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
            StartRoutine(LingerOnLastLine(LastLineSeconds, () => StartRoutine(CelebrateEnding())));
    }

    /// <summary>
    /// The end of a session, in its order. The reward for a new level and the lesson about kisses always come. After them
    /// comes one thing at most that nobody has asked for, once the last line has been read or the player leaves. What has no
    /// turn tries again at a later end; a wait that is reopened brings only the question about notifications.
    /// </summary>
    void OfferToGoOn(bool isReopened)
    {
        if (_transitions.IsFirstKiss)
        {
            HideBottomMenu();
            AfterLastLine(ExplainKiss);
            return;
        }

        _transitions.ShowSessionTransitionWidget();
        _interruption = isReopened ? () => TryAskAboutNotifications() : BringOneThing;
        AfterReward(() => StartRoutine(InterruptLater()));

        IEnumerator InterruptLater()
        {
            yield return Seconds(LastLineSeconds);
            yield return Until(() => !Pointer.IsDown); // whatever is being pressed comes first
            Interrupt();
        }
    }

    /// <summary>Once for each end.</summary>
    void Interrupt()
    {
        var interruption = _interruption;
        _interruption = null;
        if (IsWaitInSight && !Game.AdManager.IsAtPeace)
            interruption?.Invoke();
    }

    void BringOneThing()
    {
        if (!TryAskAboutNotifications() && !Game.LuckyChanceManager.TryShowForSessions())
            Game.AdManager.Interstitials.Request(InterstitialPlacements.ChatSessionEndedInterstitial);
    }

    /// <summary>Only after a wait for a kiss does anybody come back by themselves.</summary>
    bool TryAskAboutNotifications()
    {
        if (BottomMenu.Type != ChatBottomMenuType.BlowKiss)
            return false;

        var question = Game.NotificationManager.ShowPushNotificationsPopupIfNeed(PushPopupSource.BlowKiss);
        question.Forget();
        return !question.IsCompleted;
    }

    void ExplainKiss()
    {
        Game.ScreenManager.Show(new BlowAKissTutorPopup(CharacterInfo));
        _transitions.ShowSessionTransitionWidget();
    }

    /// <summary>The end of a session after which the story has no next chapter yet. It brings no advert.</summary>
    IEnumerator AnnounceOffline()
    {
        yield return Game.NotificationManager.ShowPushNotificationsPopupIfNeed(PushPopupSource.CharacterOffline);
        yield return Game.ScreenManager.Show(new CharWentOfflinePopup(CharacterInfo)).ClosedAsync;
        yield return Game.ScreenManager.Settled();
        if (IsWaitInSight)
            Game.LuckyChanceManager.TryShowForSessions();
    }

    /// <summary>Touches are ignored while the player reads it.</summary>
    void AfterLastLine(Action goOn)
    {
        var seconds = Game.GameBalance.ChatSettings.DelayBeforeOfflinePopup;
        InputBlocker.BlockForSeconds(seconds);
        StartRoutine(LingerOnLastLine(seconds, goOn));
    }

    /// <summary>The player may look at its photo or go elsewhere, and by then the story may have gone on, or begun anew.</summary>
    IEnumerator LingerOnLastLine(float seconds, Action goOn)
    {
        var state = ChatState;
        do
            yield return Seconds(seconds);
        while (IsSelectThemeMode || Game.ScreenManager.GetTopScreen() is not (ChatScreen or DialogRewardScreen));
        AfterReward(() =>
        {
            if (ChatState == state)
                goOn();
        });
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
        Game.ScreenManager.CloseScreenIfExists<BlowAKissTutorPopup>();
        ChatState = ChatState.Online;
        ShowAnswers();
        Runner.SetStoryBlocked(false);
    }
}
