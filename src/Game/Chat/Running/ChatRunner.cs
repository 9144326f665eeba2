using Velvetine.Ink;
using Message = Velvetine.ChatHistoryManager.Message;

namespace Velvetine;

/// <summary>Plays a chat's story line by line, offers its choices and takes the answers. It sleeps while it waits.</summary>
public sealed class ChatRunner : Component
{
    const string LogChannel = nameof(ChatRunner);

    readonly ChatSettings _settings = Game.GameBalance.ChatSettings;
    readonly CharacterInfo _character;
    readonly IChatScreen _screen;
    readonly ChatHistoryManager _history;
    Routine? _playing;
    bool _isRunning;
    bool _isNextChapterDue;

    // Until the first answer, a reaction belongs to an answer from before the chat was opened.
    bool _hasAnswered;

    public ChatRunner(CharacterInfo character, IChatScreen screen)
    {
        _character = character;
        _screen = screen;
        _history = Game.ChatHistories.For(character);
        Typist = new Typist(_settings);
        TimeTracker = new ChatTimeTracker(this);
        SaveManager = new ChatSaveManager(character, screen);
        Progress = new CharacterProgressHelper(character);
        TagProcessor = new MessageTagProcessor(character, screen, this);
    }

    public event Action<InkChoiceVO>? OnChoiceAccepted;
    public event Action? OnCutsceneFinished;

    public Typist Typist { get; }
    public ChatTimeTracker TimeTracker { get; }
    public ChatSaveManager SaveManager { get; }
    public CharacterProgressHelper Progress { get; }
    public MessageTagProcessor TagProcessor { get; }

    public bool IsStoryBlocked { get; private set; }
    public bool IsWaitForUserChoice { get; private set; }

    /// <summary>The number of choice points so far, for analytics.</summary>
    public int CurrentSelectNumber { get; set; }

    Story Story => _screen.Story;

    public void Run()
    {
        if (_isRunning)
            Tessel.LogError("Unexpected Run invocation", LogChannel);

        _isRunning = true;
        Resume();
    }

    /// <summary>A message that was still being typed when the player left gives its points now that it is seen.</summary>
    public void DeliverUnreadMessage()
    {
        if (!Game.ChatsManager.IsLastMessageRead(_character) && _history.ChatHistory is [.., var unread])
            Progress.TryUpdateProgressOnFillBar(unread.Metadata[MessageMetadata.FillBar]);
        Game.ChatsManager.SetNewLastMessage(_character, TranslateLastMessage(), isLastMessageRead: true);
    }

    /// <summary>Drops all that was under way or waited for, so that <see cref="Run"/> can begin with another story.</summary>
    public void Stop()
    {
        StopAllRoutines();
        Typist.Stop();
        _isRunning = _isNextChapterDue = _hasAnswered = false;
        IsStoryBlocked = IsWaitForUserChoice = false;
        SaveManager.LastMessageText = null;
    }

    public void SetStoryBlocked(bool isBlocked)
    {
        IsStoryBlocked = isBlocked;
        if (!isBlocked)
            Resume();
    }

    public void RetryLoadNextChapter() => Resume();

    /// <summary>Passes over the cutscene whose first line was just read. It counts like a played one.</summary>
    public void SkipCutscene()
    {
        var id = new MessageMetadata(Story.CurrentTags)[MessageMetadata.CutsceneId];
        InkStoryUtil.SkipCutscene(Story);
        FinishCutscene(id);
    }

    /// <summary>The story stands behind a cutscene, played or not.</summary>
    public void FinishCutscene(string? id)
    {
        _history.HandleCutsceneFinish(id);
        OnCutsceneFinished?.Invoke();
    }

    /// <summary>The player has tapped an answer, and paid for it if it has a price.</summary>
    public void AcceptChoice(InkChoiceVO choice, MessageMetadata metadata = default)
    {
        if (!IsWaitForUserChoice)
            return;

        using var together = Game.Storage.HoldSaves();
        IsWaitForUserChoice = false;
        _hasAnswered = true;
        if (choice.IsRealInkChoice)
        {
            Progress.LastChoiceId = choice.Id ?? "";
            Story.Choose(choice.ChoiceIndex);
            _history.SaveUserChoiceToHistory(choice.HistoryId);
        }

        var answer = Message.Answer(choice, metadata);
        Typist.Read(choice.Answer);
        Record(answer);
        Show(answer);
        RegisterAnswer(choice);
        TagProcessor.ProcessLastOutMessageTags(metadata, isLive: true);
        ReadReaction();
        OnChoiceAccepted?.Invoke(choice);

        SaveManager.SaveData(synchronizeImmediately: false);
        Resume();
    }

    /// <summary>The replay has just found out what was said last in the player's new language.</summary>
    string? TranslateLastMessage() =>
        Game.ChatsManager.IsLastMessageForeign(_character) && _history.ChatHistory.LastOrDefault(it => it.IsCounted) is { } last
            ? MediaMessageHelper.PreviewOf(last, _character)
            : null;

    /// <summary>It stands on an empty line behind the answer, and its points are saved with that.</summary>
    void ReadReaction()
    {
        while (Story.CanContinue && Story.LookAhead(StoryLine.ReadNext).Kind == StoryLineKind.Empty)
            TagProcessor.ProcessLastOutMessageTags(StoryLine.ReadNext(Story).Metadata, isLive: true);
    }

    void RegisterAnswer(InkChoiceVO choice)
    {
        if (!choice.IsPremium)
        {
            Game.ChatsManager.RegisterChatAction(ChatActionType.FreeMessageSent);
        }
        else if (!_history.IsChoiceAlreadyPurchased(choice.HistoryId))
        {
            Progress.TryUpdateProgressOnPremiumOption();
            _history.AddPaidChoiceId(choice.HistoryId);
            Game.ChatsManager.RegisterChatAction(ChatActionType.PremiumMessageSent);
        }
    }

    void Resume()
    {
        if (_isRunning && _playing is not { IsDone: false })
            _playing = StartRoutine(Play());
    }

    IEnumerator Play()
    {
        // Whoever woke the story finishes their own business first.
        yield return null;

        while (true)
        {
            // Also behind a block: the wait before the next chapter is offered once that chapter is there.
            if (_isNextChapterDue)
                yield return LoadNextChapter();
            if (_isNextChapterDue || IsStoryBlocked || IsWaitForUserChoice)
                yield break;

            _history.SelectChapter(_screen.CurrentChapterNumber);
            if (Story.CanContinue)
                yield return PlayLine(StoryLine.ReadNext(Story));
            else if (Story.CurrentChoices.Count > 0)
                OfferChoices();
            _isNextChapterDue = !IsWaitForUserChoice && !Story.CanContinue && Story.CurrentChoices.Count == 0;
        }
    }

    IEnumerator PlayLine(StoryLine line)
    {
        switch (line.Kind)
        {
            case StoryLineKind.Empty:
                TagProcessor.ProcessLastOutMessageTags(line.Metadata, isLive: _hasAnswered);
                break;
            case StoryLineKind.Service:
                TagProcessor.ProcessServiceMessageTags(line.Metadata);
                break;
            case StoryLineKind.Player:
                IsWaitForUserChoice = true;
                _screen.SetUpSingleOptionChoice(BaseChoicesParser.Parse(line.Dialogue), line.Metadata);
                break;
            case StoryLineKind.Media:
                yield return SendMedia(Message.From(line));
                break;
            case StoryLineKind.Character:
                yield return SendText(Message.From(line));
                break;
        }
    }

    void OfferChoices()
    {
        IsWaitForUserChoice = true;
        _screen.SetupOptionButtons(BaseChoicesParser.Parse(Story.CurrentChoices), _history.GetPaidChoices());
        CurrentSelectNumber++;
    }

    IEnumerator SendText(Message message)
    {
        Record(message);

        // Counted while it is still being typed: whoever leaves now finds it unread, with its points still to come.
        SaveManager.IsLastMessageRead = !message.IsCounted;
        yield return Typist.Type(message.Text);
        Show(message);
    }

    IEnumerator SendMedia(Message message)
    {
        var delay = message.Type == MessageType.Photo ? _settings.DelayBeforePhoto : _settings.DelayBeforeAudioMessage;
        _screen.BlockInputFor(delay);
        yield return Seconds(delay);
        Record(message);
        Show(message);
    }

    void Record(Message message)
    {
        SaveManager.LastMessageText = MediaMessageHelper.PreviewOf(message, _character);
        _history.RegisterMessageIfRequired(message);
    }

    void Show(Message message)
    {
        SaveManager.IsLastMessageRead = true;
        _history.AppendMessageToHistory(message);
        TagProcessor.ProcessNewMessage(message);
    }

    IEnumerator LoadNextChapter()
    {
        var load = _screen.TryLoadNextStoryChapter();
        yield return load;

        var result = load.IsCompletedSuccessfully ? load.GetAwaiter().GetResult() : NextChapterLoadResult.Error;
        _isNextChapterDue = result == NextChapterLoadResult.Error;
        if (result != NextChapterLoadResult.Fail)
            yield break;

        IsStoryBlocked = true;
        AnalyticsForChatScreen.SendAnalyticsCharacterCompleted(_character, _screen.CurrentChapterNumber);
        if (_screen.ChatState != ChatState.Completed)
            _screen.HideBottomMenu();
    }
}
