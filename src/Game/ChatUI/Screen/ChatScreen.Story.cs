using Velvetine.Ink;

namespace Velvetine;

// Putting a story into the screen: on opening, after starting over, and when a chapter ends.
public sealed partial class ChatScreen
{
    const string LogChannel = nameof(ChatScreen);

    ChatHistoryLoader? _loader;
    ChatHistoryLoaderResult? _chapter;
    BlowKissProgressBarController? _kissProgress;

    /// <summary>The history was replayed and the list shows it: after opening, and again after starting over.</summary>
    public event Action? OnHistoryLoaded;

    public bool IsLoaded => _chapter is not null;
    public IChatResourceLoader Resources => _resources;
    public Story Story => Chapter.CurrentStory;
    public StoryChapterManifest StoryChapterManifest => Chapter.Manifest;

    ChatHistoryLoaderResult Chapter => _chapter ?? throw new InvalidOperationException("Story is null, id = " + CharacterInfo.Id);

    public void SetCurrentSessionNumber(int number)
    {
        CurrentSessionNumber = number;
        _chats.SetCurrentSessionNumber(CharacterInfo, number);
    }

    public async Task<NextChapterLoadResult> TryLoadNextStoryChapter()
    {
        if (_loader is not { } loader || CurrentChapterNumber >= CharacterInfo.ChaptersAmount)
            return NextChapterLoadResult.Fail;

        BottomMenu.IsLoading = true;
        var next = await loader.TryLoadNextChapterIfExists(CurrentChapterNumber + 1);
        if (IsDestroyed || loader != _loader)
            return NextChapterLoadResult.Error;

        BottomMenu.IsLoading = false;
        if (next is null)
        {
            BottomMenu.ShowLoadErrorWidget(RetryLoadNextChapter);
            return NextChapterLoadResult.Error;
        }

        Adopt(next);
        HideBottomMenu();
        if (ChatState == ChatState.Inactive && CurrentSessionNumber >= History.GetAchievedSessionId())
            EndSession();
        else
            Runner.SetStoryBlocked(false);
        return NextChapterLoadResult.Success;
    }

    /// <summary>Null when the screen is gone, or has closed because the chat can't be loaded.</summary>
    async Task<ChapterResetStatus?> TryLoadChatHistory()
    {
        _loader?.Dispose();
        var loader = _loader = new ChatHistoryLoader(CharacterInfo, _resources);
        ShowSpinner(true);
        try
        {
            var loaded = await loader.LoadChatHistory();
            if (IsDestroyed || loader != _loader)
                return null;

            Show(loaded, loader);
            return loaded.ResetStatus;
        }
        catch (Exception e)
        {
            if (IsDestroyed || loader != _loader)
                return null;

            Tessel.LogError("Unexpected story null ref, message = " + e.Message, LogChannel);
            ChatPopupHelper.ShowErrorPopup();
            CloseScreen();
            return null;
        }
    }

    void Show(ChatHistoryLoaderResult loaded, ChatHistoryLoader loader)
    {
        Adopt(loaded);
        SetCurrentSessionNumber(loaded.CurrentSessionId);
        Runner.CurrentSelectNumber = loaded.CurrentSelectNumber;
        ShowSpinner(false);
        Messages.LoadLastMessages(loader);
        OnHistoryLoaded?.Invoke();
    }

    /// <summary>While a first chapter is fetched for starting over, the old messages and their buttons must be gone.</summary>
    void ShowSpinner(bool isShown)
    {
        _mainSpinner.IsActive = isShown;
        Messages.Alpha = isShown ? 0 : 1;
        Messages.BlocksTouches = !isShown;
    }

    void Adopt(ChatHistoryLoaderResult chapter)
    {
        _chapter = chapter;
        CurrentChapterNumber = chapter.CurrentChapterNumber;
        chapter.CurrentStory.OnError +=
            (type, message) => Game.CrashReporting.Log($"Ink error : error type {type} message {message}");
    }

    void RetryLoadNextChapter()
    {
        ShowAnswers();
        Runner.RetryLoadNextChapter();
    }

    void OnBeforeStoryReset(CharacterInfo character)
    {
        if (character.Id != CharacterInfo.Id)
            return;

        Runner.Stop();
        _onlineCheck?.Stop();
        _chapter = null;
        ChatState = ChatState.Online;
        BottomMenu.IsLoading = false;
        ShowAnswers();
    }

    void OnStoryReset(CharacterInfo character)
    {
        if (character.Id == CharacterInfo.Id)
            ResetStory().Forget();
    }

    async Task ResetStory()
    {
        if (await TryLoadChatHistory() is null || _isOpenedForTheme)
            return;

        _kissProgress?.SetPercentageToZero();
        Runner.Run();
    }
}
