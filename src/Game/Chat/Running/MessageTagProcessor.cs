using System.Globalization;
using Message = Velvetine.ChatHistoryManager.Message;

namespace Velvetine;

/// <summary>
/// Does what a line's tags say: begins and ends sessions, pauses, reacts with emojis and gives points.
/// A status line runs again when the chat is reopened right before it, so the history tells whether its wait has begun.
/// </summary>
public sealed class MessageTagProcessor(CharacterInfo character, IChatScreen screen, ChatRunner runner)
{
    const string LogChannel = nameof(MessageTagProcessor);

    readonly ChatsManager _chats = Game.ChatsManager;
    readonly ChatHistoryManager _history = Game.ChatHistories.For(character);

    public event Action? OnStatusOnlineAchieved;
    public event Action? OnStatusInactiveAchieved;
    public event Action? OnStatusOfflineAchieved;

    int Chapter => screen.CurrentChapterNumber;
    int Session => screen.CurrentSessionNumber;

    /// <summary>The player has been further before: nobody waits twice for the same session.</summary>
    bool IsOldSession => _history.GetAchievedSessionId() > Session;

    /// <summary>Whoever gets to the end of the session again has sat it out.</summary>
    bool HasWaitBegun =>
        _history.NextOnlineDate != default || _history.Data.FindSessionTransition(Chapter, Session) is not null;

    public void ProcessServiceMessageTags(MessageMetadata metadata)
    {
        foreach (var (key, argument) in metadata.Tags)
        {
            switch (key)
            {
                case MessageMetadata.StatusOnline:
                    BeginSession();
                    break;
                case MessageMetadata.StatusInactive:
                    EndSession(argument);
                    break;
                case MessageMetadata.StatusOffline:
                    EndChapter();
                    break;
                case MessageMetadata.StartCutscene:
                    screen.CheckCutsceneAndSetup(metadata);
                    break;
                case MessageMetadata.Pause when float.TryParse(argument, CultureInfo.InvariantCulture, out var seconds):
                    runner.Typist.Pause(seconds);
                    break;
            }
        }
    }

    /// <summary>The character's reaction to the player's last answer.</summary>
    public void ProcessLastOutMessageTags(MessageMetadata metadata, bool isLive)
    {
        if (CharEmojiData.From(metadata) is not { } emoji)
            return;
        if (_history.ChatHistory.LastOrDefault(message => message.Type == MessageType.UserChoice) is not { } answer)
        {
            Tessel.LogError("Previous UserChoice message is not found", LogChannel);
            return;
        }

        if (isLive)
        {
            runner.Progress.TryAddProgressForCharEmoji(emoji);
            runner.After(runner.Typist.RemainingDelay + Game.GameBalance.ChatSettings.CharReactionDelaySec, React);
        }
        else
        {
            React();
        }

        void React()
        {
            // From its tags the answer's view restores the emoji after it was scrolled away.
            answer.Metadata = metadata;
            screen.AddCharEmoji(answer, emoji, isLive);
        }
    }

    public void ProcessNewMessage(Message message)
    {
        var isAnswer = message.Type == MessageType.UserChoice;
        if (!isAnswer && message.Metadata.TryGetArgumentForTag(MessageMetadata.PlayerEmoji, out var offer))
            screen.AddPlayerEmoji(message, offer);
        runner.Progress.TryUpdateProgressOnFillBar(message.Metadata[MessageMetadata.FillBar]);
        if (isAnswer)
            CloseOldPickers();
    }

    void CloseOldPickers()
    {
        foreach (var picker in _history.GetOldPlayerEmojies())
        {
            _history.SaveEmoji(picker.id, null);
            screen.RemoveEmoji(picker.id);
        }
    }

    void BeginSession()
    {
        screen.ChatState = ChatState.Online;
        _chats.SetNewChatStatus(character, ChatState.Online);
        _chats.RemoveCharacterFromBecameOnlineList(character.Id);
        _chats.SetWait(character, until: default);
        if (TagsUtil.TryParseSessionId(screen.Story, out var session))
        {
            screen.SetCurrentSessionNumber(session);
            _history.Data.SetAchievedSessionId(session);
        }
        runner.TimeTracker.StartTrackTimePerMinute();

        // A kiss that was blown just now is already there.
        var notice = Message.Opening(_history.Data, Chapter, Session);
        if (notice is not null && _history.ChatHistory.LastOrDefault()?.Type != notice.Type)
            _history.AppendMessageToHistory(notice);

        AnalyticsForChatScreen.SendAnalyticsSessionStart(character.Id, Chapter, Session);
        OnStatusOnlineAchieved?.Invoke();
    }

    void EndSession(string? wait)
    {
        if (_chats.IsCharacterBecameOnlineProcessAndReset(character.Id) || IsOldSession || HasWaitBegun)
            return;

        using var together = Game.Storage.HoldSaves();
        AnalyticsForChatScreen.SendAnalyticsSessionEnd(character.Id, Chapter, Session);
        Leave(ChatState.Inactive, ReturnTime(wait));
        screen.EndSession();
        runner.TimeTracker.StopTrackTimePerMinute();
        OnStatusInactiveAchieved?.Invoke();
    }

    void EndChapter()
    {
        if (HasWaitBegun)
            return;
        if (_chats.IsCharacterBecameOnlineProcessAndReset(character.Id))
        {
            if (screen.ChatState != ChatState.Inactive)
                _history.AppendMessageToHistory(new Message(MessageType.CharacterIsBack));
            runner.TimeTracker.StopTrackTimePerMinute();
            return;
        }

        using var together = Game.Storage.HoldSaves();
        _chats.RegisterChatAction(ChatActionType.ChatSessionCompleted);
        AnalyticsForChatScreen.SendAnalyticsSessionEnd(character.Id, Chapter, Session);
        _history.SaveChapterCompleted(Game.TimeManager.Now);

        if (_chats.ChatContinuationController.IsNextStoryChapterAvailable(character))
            WaitForNextChapter();
        else if (screen.StoryChapterManifest.isLastChapter)
            screen.ProcessStoryCompletion();
        else
            GoOffline();
    }

    void WaitForNextChapter()
    {
        OnStatusOfflineAchieved?.Invoke();
        if (!IsOldSession)
            Leave(ChatState.Inactive, ReturnTime(TagsUtil.InactiveTimeTagBetweenChapters));
    }

    void GoOffline()
    {
        Leave(ChatState.Offline, Game.TimeManager.Now.AddYears(TagsUtil.OfflineYearsOffset));
        screen.EndSession();
        _history.AppendMessageToHistory(new Message(MessageType.CharacterOffline));
    }

    DateTime ReturnTime(string? wait) =>
        Game.GameBalance.StoryTimings.TryGetCharOfflineTime(character.GroupId, Session, out var minutes)
            ? Game.TimeManager.Now.AddMinutes(minutes)
            : TagsUtil.ParseNextOnlineTime(wait);

    void Leave(ChatState state, DateTime returnTime)
    {
        runner.SetStoryBlocked(true);
        screen.ChatState = state;
        _chats.SetNewChatStatus(character, state);
        _chats.SetWait(character, returnTime);
        _chats.InvokeChatReachedBlowAKiss(character.Id, state);
        runner.SaveManager.SaveData(synchronizeImmediately: false);
        screen.StartCharIsOnlineCheck();
    }
}
