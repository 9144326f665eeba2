using Velvetine.Ink;

namespace Velvetine;

/// <summary>Rebuilds the visible chat by replaying chapters: on opening, on scrolling up, and when the next one begins.</summary>
public sealed class ChatHistoryLoader(CharacterInfo character, IChatResourceLoader resources) : IDisposable
{
    internal const string LogChannel = nameof(ChatHistoryLoader);

    // With fewer messages than this, a chapter doesn't fill the screen, and the one before it is shown too.
    const int RequestPreviousChapterMessageCount = 30;
    const int LoadChunkSize = 50;

    readonly ChatHistoryManager _history = Game.ChatHistories.For(character);
    readonly CancellationTokenSource _disposal = new();
    Task _lastOperation = Task.CompletedTask;
    int _oldestChapter = 1;
    bool _isLoadingPrevious;

    /// <summary>Raised around the loading of an earlier chapter.</summary>
    public event Action<LoadingState>? OnChapterLoading;

    public enum LoadingState
    {
        Started,
        Finished,
    }

    /// <summary>Replays the chapter in which the player left the chat. Throws when it can't be loaded.</summary>
    public Task<ChatHistoryLoaderResult> LoadChatHistory() => InTurn(async () =>
    {
        var number = Math.Max(1, Math.Min(_history.GetPlayedChaptersCount(), character.ChaptersAmount));
        var chapter = _history.Data.EnsureChapter(number);
        _history.Clear();
        _history.SelectChapter(number);
        _oldestChapter = number;

        var earlierChoices = 0;
        if (number > 1 && chapter.lastMessageIndex < RequestPreviousChapterMessageCount)
            earlierChoices = await LoadEarlierChapter(MessageSource.NextChapterLoad);

        var result = await LoadCurrentChapter(number);
        return result with { CurrentSelectNumber = earlierChoices + result.CurrentSelectNumber };
    });

    /// <summary>Makes the chapter ready to be played; null, after logging why, when that fails.</summary>
    public async Task<ChatHistoryLoaderResult?> TryLoadNextChapterIfExists(int number)
    {
        try
        {
            return await InTurn(() => LoadCurrentChapter(number));
        }
        catch (Exception e)
        {
            ContentLoaderErrorHandler.LogException(e);
            return null;
        }
    }

    /// <summary>Starts to load the chapter before the oldest one shown, if there is one.</summary>
    public void TryRequestPreviousMessages()
    {
        if (!_isLoadingPrevious && _oldestChapter > 1)
            LoadPreviousMessages().Forget();
    }

    public StoryChapterManifest? GetChapterManifest(int number) =>
        number > character.ChaptersAmount ? null : resources.GetChapterManifest(number);

    /// <summary>Loads that are still under way end without touching the history.</summary>
    public void Dispose() => _disposal.Cancel();

    async Task LoadPreviousMessages()
    {
        _isLoadingPrevious = true;
        OnChapterLoading?.Invoke(LoadingState.Started);
        try
        {
            await InTurn(() => LoadEarlierChapter(MessageSource.PreviousChapterLoad));
        }
        catch (Exception e)
        {
            if (!_disposal.IsCancellationRequested)
                Tessel.LogError("Error during TryRequestPreviousMessages, message = " + e.Message, LogChannel);
        }
        _isLoadingPrevious = false;
        OnChapterLoading?.Invoke(LoadingState.Finished);
    }

    /// <summary>Gives the number of choices in it.</summary>
    async Task<int> LoadEarlierChapter(MessageSource source)
    {
        var number = _oldestChapter - 1;
        var replay = await Replay(number, await LoadStory(number), ChoiceProcessorType.CompletedChapter, source);
        _oldestChapter = number;
        return replay.ChoicesTaken;
    }

    async Task<ChatHistoryLoaderResult> LoadCurrentChapter(int number)
    {
        var story = await LoadStory(number);
        var manifest = GetChapterManifest(number) ?? throw new InvalidDataException($"Chapter {number} has no manifest");
        var chapter = _history.Data.EnsureChapter(number);
        var isFinished = chapter.IsCompleted || Game.ChatsManager.GetCharacterState(character) == ChatState.Completed;
        var isWiped = !isFinished && AdoptVersion(chapter, manifest.version);
        var type = isFinished ? ChoiceProcessorType.CompletedChapter : ChoiceProcessorType.CurrentChapter;
        var replay = await Replay(number, story, type, MessageSource.NextChapterLoad);
        var reset = isWiped ? ChapterResetStatus.Full
            : replay.IsCutShort ? ChapterResetStatus.Partial
            : ChapterResetStatus.NoReset;
        if (reset != ChapterResetStatus.NoReset)
            Game.CutsceneManager.LeaveVerge(character.Id);
        return new(story, manifest, number, replay.SessionNumber, replay.ChoicesTaken, reset);
    }

    /// <summary>A chapter that was begun in an older version, and not finished, starts over. Tells whether it did.</summary>
    bool AdoptVersion(ChatChapterHistoryData chapter, Version published)
    {
        var isOutdated = !chapter.IsNewChat && chapter.version < published;
        if (isOutdated)
        {
            chapter.Reset();
            Game.AnalyticsController.SendEvent(EventNames.ChatHistoryWiped,
                (ParameterNames.CharacterId, character.Id),
                (ParameterNames.GroupId, character.GroupId),
                (ParameterNames.ChapterNumber, chapter.chapterId),
                (ParameterNames.OldVersion, chapter.version.ToString()),
                (ParameterNames.NewVersion, published.ToString()));
        }
        if (chapter.IsNewChat)
            chapter.version = published;
        return isOutdated;
    }

    async Task<Story> LoadStory(int number)
    {
        var json = await resources.LoadStoryAssetAsync(number);
        _disposal.Token.ThrowIfCancellationRequested();

        var story = new Story(json);
        story.OnError += (type, message) => Tessel.LogError($"Ink error, error type = {type}, message = {message}", LogChannel);
        ChatInkVariablesKeys.SetNames(story, character);
        return story;
    }

    async Task<ChapterReplay> Replay(int number, Story story, ChoiceProcessorType type, MessageSource source)
    {
        var replay = new ChapterReplay(character, _history.Data, number, story, type);
        for (var pauseAt = LoadChunkSize; replay.TryStep();)
        {
            // The player is scrolling meanwhile.
            if (source == MessageSource.PreviousChapterLoad && replay.Messages.Count >= pauseAt)
            {
                pauseAt += LoadChunkSize;
                await Time.NextFrame(_disposal.Token);
            }
        }
        _disposal.Token.ThrowIfCancellationRequested();
        replay.Finish();
        _history.AppendMessagesToHistory(replay.Messages, source);
        return replay;
    }

    async Task<T> InTurn<T>(Func<Task<T>> operation)
    {
        var (previous, turn) = (_lastOperation, new TaskCompletionSource());
        _lastOperation = turn.Task;
        try
        {
            await previous;
            return await operation();
        }
        finally
        {
            turn.SetResult();
        }
    }
}

/// <summary>A chapter's story, standing where the player left it.</summary>
/// <param name="CurrentSessionId">0 when nothing was replayed.</param>
/// <param name="CurrentSelectNumber">The number of choices that were taken again.</param>
public sealed record ChatHistoryLoaderResult(
    Story CurrentStory,
    StoryChapterManifest Manifest,
    int CurrentChapterNumber,
    int CurrentSessionId,
    int CurrentSelectNumber,
    ChapterResetStatus ResetStatus);

public enum ChapterResetStatus
{
    NoReset,

    /// <summary>A stored answer is no longer offered, and the chapter goes on from before it.</summary>
    Partial,

    /// <summary>The chapter was published anew and starts over.</summary>
    Full,
}
