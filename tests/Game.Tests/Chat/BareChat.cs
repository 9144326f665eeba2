using Velvetine.Ink;
using Message = Velvetine.ChatHistoryManager.Message;

namespace Velvetine.Tests;

/// <summary>A chat screen without a picture: it serves the runner as the real one does, and a test is the player.</summary>
sealed class BareChat : IChatScreen
{
    readonly TestGame _game;
    readonly IChatResourceLoader _resources;
    readonly Node _node = Stage.Root.Add(new Node());
    ChatHistoryLoaderResult _loaded;
    MessageMetadata _offerTags;

    BareChat(TestGame game, CharacterInfo character, IChatResourceLoader resources)
    {
        (_game, Character, _resources) = (game, character, resources);
        Loader = new ChatHistoryLoader(character, resources);
        _loaded = game.Await(Loader.LoadChatHistory());
        SetCurrentSessionNumber(_loaded.CurrentSessionId);
        Runner = _node.Attach(new ChatRunner(character, this));
        _ = new BlowKissProgressBarController(character, this, Runner, KissBar.Add);

        if (ResetStatus != ChapterResetStatus.NoReset)
            Game.ChatsManager.SetNewChatStatus(character, ChatState.Online);
        ChatState = Game.ChatsManager.GetCharacterState(character);
        Runner.SetStoryBlocked(ChatState != ChatState.Online);
        Runner.Run();
    }

    public CharacterInfo Character { get; }
    public ChatHistoryLoader Loader { get; }
    public ChatRunner Runner { get; }
    public ChatHistoryManager History => Game.ChatHistories.For(Character);
    public ChapterResetStatus ResetStatus => _loaded.ResetStatus;
    public IReadOnlyList<InkChoiceVO> Offered { get; private set; } = [];
    public List<float> KissBar { get; } = [];

    /// <summary>What the runner asked to be done with emojis.</summary>
    public List<string> Emojis { get; } = [];

    public List<string> Transcript => [.. History.ChatHistory.Select(message => $"{message}")];

    public Story Story => _loaded.CurrentStory;
    public StoryChapterManifest StoryChapterManifest => _loaded.Manifest;
    public int CurrentChapterNumber => _loaded.CurrentChapterNumber;
    public int CurrentSessionNumber { get; private set; }
    public ChatState ChatState { get; set; }

    /// <summary>Without resources, the character's shipped story is played from its bundles.</summary>
    public static BareChat Open(TestGame game, IChatResourceLoader? resources = null, string characterId = "mei")
    {
        var character = Game.GameBalance.Characters.GetCharInfoById(characterId) ?? throw new ArgumentException(characterId);
        Game.ChatsManager.InitChat(characterId);
        var content = game.Await(Game.ChatContentLoader.LoadLastChapterContent(character));
        return new(game, character, resources ?? new ChatResourceLoader(Game.BundlesManager, character, content?.Bundles ?? []));
    }

    public void Close()
    {
        Runner.SaveManager.SaveData(synchronizeImmediately: false);
        Loader.Dispose();
        _node.Destroy();
    }

    public BareChat Reopen()
    {
        Close();
        return new BareChat(_game, Character, _resources);
    }

    /// <summary>Lets so little happen that at most one message arrives.</summary>
    public void Advance() => _game.Pass(TimeSpan.FromSeconds(3));

    /// <summary>Lets the character write until it is the player's turn or the session is over.</summary>
    public BareChat Listen()
    {
        for (var steps = 0; steps == 0 || !(Runner.IsWaitForUserChoice || Runner.IsStoryBlocked); steps++)
        {
            Assert.That(steps, Is.LessThan(2000), "The chat hangs");
            Advance();
        }
        Advance();
        return this;
    }

    public BareChat Answer(params string[] answers)
    {
        foreach (var answer in answers)
            Accept(Listen().Offered.Single(choice => choice.Answer == answer));
        return Listen();
    }

    public void Accept(InkChoiceVO choice)
    {
        Offered = [];
        Runner.AcceptChoice(choice, _offerTags);
    }

    public BareChat BlowKiss()
    {
        Game.ChatsManager.SetWait(Character, until: default);
        Game.ChatsManager.SetNewChatStatus(Character, ChatState = ChatState.Online);
        History.SetSessionTransition(CurrentSessionNumber, SessionTransitionType.BlowKissPurchased);
        History.AppendMessageToHistory(new Message(MessageType.BlowKiss));
        Runner.SetStoryBlocked(false);
        return this;
    }

    public void ScrollToTop()
    {
        for (var chapter = CurrentChapterNumber; chapter > 1; chapter--)
        {
            Loader.TryRequestPreviousMessages();
            _game.Wait(0.5);
        }
    }

    public void SetCurrentSessionNumber(int number) =>
        Game.ChatsManager.SetCurrentSessionNumber(Character, CurrentSessionNumber = number);

    public async Task<NextChapterLoadResult> TryLoadNextStoryChapter()
    {
        if (CurrentChapterNumber >= Character.ChaptersAmount)
            return NextChapterLoadResult.Fail;
        if (await Loader.TryLoadNextChapterIfExists(CurrentChapterNumber + 1) is not { } next)
            return NextChapterLoadResult.Error;

        _loaded = next;
        return NextChapterLoadResult.Success;
    }

    public void ProcessStoryCompletion()
    {
        Runner.SetStoryBlocked(true);
        Game.ChatsManager.SetNewChatStatus(Character, ChatState = ChatState.Completed);
    }

    public void SetupOptionButtons(IReadOnlyList<InkChoiceVO> choices, IReadOnlySet<string> paidChoiceIds) =>
        (Offered, _offerTags) = (choices, default);

    public void SetUpSingleOptionChoice(InkChoiceVO choice, MessageMetadata metadata) =>
        (Offered, _offerTags) = ([choice], metadata);

    public void CheckCutsceneAndSetup(MessageMetadata metadata)
    {
        Game.CutsceneManager.GetOrNew(Character, metadata[MessageMetadata.CutsceneId]!).SetCompleteUtcTime(Game.TimeManager.UtcNow);
        Runner.SkipCutscene();
    }

    public void AddPlayerEmoji(Message message, string arguments) => Emojis.Add($"picker on {message.Text}");

    public void RemoveEmoji(string saveId) => Emojis.Add($"none on {saveId}");

    public void AddCharEmoji(Message answer, CharEmojiData emoji, bool isNew) =>
        Emojis.Add($"{emoji.EmojiName} on {answer.Text}");

    public void StartCharIsOnlineCheck() { }
    public void HideBottomMenu() { }
    public void BlockInputFor(float seconds) { }
    public void EndSession() { }
}
