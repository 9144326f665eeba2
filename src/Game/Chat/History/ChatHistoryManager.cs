namespace Velvetine;

/// <summary>One character's history: the open chat's visible messages, and the record that they are replayed from.</summary>
public sealed partial class ChatHistoryManager(string characterId, Storage storage, ChatSettings settings)
{
    readonly List<Message> _messages = [];
    int? _selectedChapter;

    public event Action<Message, MessageSource>? OnMessageAdded;
    public event Action<IReadOnlyList<Message>, MessageSource>? OnMessagesAdded;

    public ChatHistoryData Data { get; } = storage.GetOrNew<ChatHistoryData>("." + characterId);
    public IReadOnlyList<Message> ChatHistory => _messages;

    /// <summary>Until the chat is opened, this is the chapter in which the player left it.</summary>
    public int CurrentChapterNumber => _selectedChapter ?? Math.Max(1, GetPlayedChaptersCount());

    public bool IsNewChat => Chapter.IsNewChat;
    public DateTime StartInactiveDate => Chapter.startInactiveDate;
    public DateTime NextOnlineDate => Chapter.nextOnlineDate;
    public int CurrentMessageIndex => Chapter.lastMessageIndex;

    ChatChapterHistoryData Chapter => Data.EnsureChapter(CurrentChapterNumber);

    public void SelectChapter(int number) => _selectedChapter = number;

    /// <summary>The number of the last chapter in which the player has seen anything.</summary>
    public int GetPlayedChaptersCount() => Data.Chapters.TakeWhile(chapter => !chapter.IsNewChat || chapter.IsCompleted).Count();

    public void AppendMessageToHistory(Message message, MessageSource source = MessageSource.Chat)
    {
        _messages.Add(message);
        OnMessageAdded.RaiseGuarded(message, source);
    }

    public void AppendMessagesToHistory(IReadOnlyList<Message> messages, MessageSource source)
    {
        _messages.InsertRange(source == MessageSource.PreviousChapterLoad ? 0 : _messages.Count, messages);
        OnMessagesAdded.RaiseGuarded(messages, source);
    }

    public void Clear() => _messages.Clear();

    /// <summary>Counts a live message, and opens its emoji picker if it has one.</summary>
    public void RegisterMessageIfRequired(Message message)
    {
        if (!message.IsCounted)
            return;

        Chapter.Count(message.SaveId);
        if (!message.Metadata.TryGetArgumentForTag(MessageMetadata.PlayerEmoji, out var offer))
            return;

        var earlierPicks = Chapter.FindEmoji(message.SaveId)?.choices;
        var answerId = Chapter.ChoiceIds.LastOrDefault("");
        Chapter.SetEmoji(new(message.SaveId, CurrentMessageIndex, offer, choices: earlierPicks, answerId: answerId));
    }

    /// <summary>A cutscene counts as one message, whether it was played or skipped.</summary>
    public void HandleCutsceneFinish(string? id) => Chapter.Count(id);

    public void SaveInkState(string json, bool synchronizeImmediately)
    {
        Chapter.incState = json;
        RequireUpload(synchronizeImmediately);
    }

    public void SaveUserChoiceToHistory(string choiceId) => Chapter.SaveUserChoice(choiceId);

    public IReadOnlySet<string> GetPaidChoices() => Chapter.PaidChoiceIds;

    public bool IsChoiceAlreadyPurchased(string choiceId) => GetPaidChoices().Contains(choiceId);

    public void AddPaidChoiceId(string choiceId) => Chapter.AddPaidChoiceId(choiceId);

    public void SaveChapterCompleted(DateTime date) => Chapter.SaveChapterCompletedDate(date);

    /// <inheritdoc cref="ChatChapterHistoryData.SaveNextOnlineDate"/>
    public void SaveNextOnlineDate(DateTime date) => Chapter.SaveNextOnlineDate(date);

    public void SetSessionTransition(int sessionNumber, SessionTransitionType type) =>
        Chapter.SetSessionTransition(new(sessionNumber, type));

    public int GetAchievedSessionId() => Data.achievedSessionId;

    /// <summary>Whether the player is past all that they saw before starting the chapter over.</summary>
    public bool ShouldProgressBeGivenDependsOnMessageIndex() =>
        Chapter.maxAchivedMessageIndex == 0 || Chapter.maxAchivedMessageIndex < Chapter.lastMessageIndex;

    public void ResetHistory()
    {
        foreach (var chapter in Data.Chapters)
            chapter.Reset();
        _selectedChapter = null;
        RequireUpload(immediately: false);
    }

    public DynamicEmojiMessageData? GetDynamicEmojiDataById(string saveId) => ChapterOfEmoji(saveId)?.FindEmoji(saveId);

    public bool HasEmojiPreviousChoices(string saveId) => GetDynamicEmojiDataById(saveId)?.HasPreviousChoices() ?? false;

    /// <summary>Closes a message's picker with the picked emoji, or with none.</summary>
    public void SaveEmoji(string saveId, string? emojiName)
    {
        if (ChapterOfEmoji(saveId) is not { } chapter || chapter.FindEmoji(saveId) is not { } picker)
            return;

        if (emojiName.IsNullOrEmpty() && !picker.HasPreviousChoices())
            chapter.RemoveEmoji(picker);
        else
            chapter.SetEmoji(picker.WithEmoji(emojiName));
    }

    /// <summary>The pickers that the player has left open for too many messages.</summary>
    public List<DynamicEmojiMessageData> GetOldPlayerEmojies() => [.. Chapter.Emojis.Where(picker =>
        !picker.emojiChoiceArguments.IsNullOrEmpty()
        && CurrentMessageIndex - picker.messageIndex > settings.MessagesUntilEmojiExpires)];

    // Earlier chapters are on the screen too, with their emojis.
    ChatChapterHistoryData? ChapterOfEmoji(string saveId) =>
        Data.Chapters.LastOrDefault(chapter => chapter.Number <= CurrentChapterNumber && chapter.FindEmoji(saveId) is not null);

    void RequireUpload(bool immediately) =>
        Game.Synchronization.RequireSynchronization(immediately, $"{nameof(ChatHistoryData)}.{characterId}");
}
