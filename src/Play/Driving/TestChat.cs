namespace Velvetine.Play;

/// <summary>An open chat in a <see cref="TestGame"/>, played by real clicks.</summary>
public sealed class TestChat : IDisposable
{
    readonly bool _ownsGame;

    TestChat(TestGame game, string characterId, bool ownsGame)
    {
        Device = game;
        CharacterId = characterId;
        _ownsGame = ownsGame;
        Game.ChatsManager.InitChat(characterId);
        Screen = OpenScreen();
    }

    /// <summary>Characters whose stories are made for tests; each has the name of its folder.</summary>
    public static string Content => Path.Combine(AppContext.BaseDirectory, "TestContent");

    public TestGame Device { get; }
    public string CharacterId { get; }
    public ChatScreen Screen { get; private set; }

    public CharacterInfo Character => Cast.Character(CharacterId);

    public List<string> Transcript => [.. Screen.History.ChatHistory.Select(message => $"{message}")];
    public List<ChatOptionButton> Answers => [.. Screen.BottomMenu.OptionButtons.Buttons];

    /// <summary>Starts a game and opens the chat with a shipped character, or one of the <see cref="Content"/>.</summary>
    public static TestChat Open(string story = "mei", int gems = 0, TestSetup? setup = null)
    {
        var game = TestGame.Start((setup ?? new()) with { ExtraContent = setup?.ExtraContent ?? Content });
        try
        {
            Game.Player.Gems = gems;
            Game.CountersManager.UpdateDisplayValue(CurrencyType.Gems);
            return new TestChat(game, story, ownsGame: true);
        }
        catch
        {
            game.Dispose();
            throw;
        }
    }

    /// <summary>Opens a chat in a game that is already running.</summary>
    public static TestChat Open(TestGame game, string story = "mei") => new(game, story, ownsGame: false);

    /// <summary>Records that the player has read so many messages of each chapter of a story without choices.</summary>
    public static void SetProgress(string story, params int[] messagesRead)
    {
        Game.ChatsManager.InitChat(story);
        var history = Game.ChatHistories.For(Cast.Character(story));
        history.ResetHistory();
        foreach (var (index, count) in messagesRead.Index())
            history.Data.EnsureChapter(index + 1).lastMessageIndex = count;
    }

    /// <summary>Lets the character write until it is the player's turn or the story stands still.</summary>
    public TestChat Listen()
    {
        for (var steps = 0; steps == 0 || Screen.Runner is { IsWaitForUserChoice: false, IsStoryBlocked: false }; steps++)
        {
            if (steps == 5000)
                throw new PlayException($"The chat hangs after {Transcript.LastOrDefault()}");
            Device.Pass(TimeSpan.FromSeconds(2));
        }
        Device.Pass(TimeSpan.FromSeconds(2));
        Device.Settle(atMost: 1);
        return CollectLevelReward();
    }

    /// <summary>Takes the gems for a new relationship level, if their screen has come up.</summary>
    public TestChat CollectLevelReward()
    {
        if (Device.TopScreen is DialogRewardScreen)
        {
            Device.Click("reward_collect");
            Device.Settle(atMost: 3);
        }
        return this;
    }

    /// <summary>Waits for each answer that holds these words, taps it, and listens to the reply.</summary>
    public TestChat Answer(params string[] answers)
    {
        foreach (var words in answers)
        {
            Device.Click(Listen().Answers.Find(button => button.Choice.Answer.Contains(words))
                ?? throw new PlayException($"\"{words}\" is not among {string.Join(", ", Answers.Select(it => it.Choice))}"));
        }
        return Listen();
    }

    /// <summary>Takes the first answer until the goal is reached or none is offered any more.</summary>
    public TestChat PlayUntil(Func<bool>? goal = null)
    {
        while (Listen().Answers is [var first, ..] && goal?.Invoke() != true)
            Device.Click(first);
        return this;
    }

    public TestChat BlowKiss()
    {
        Device.Click("blow_kiss_button");
        return this;
    }

    public void Close() => Device.Click("ChatHeader/back");

    /// <summary>After <see cref="Close"/>, or after the game was started again.</summary>
    public TestChat Reopen()
    {
        Screen = OpenScreen();
        return this;
    }

    public TestChat CloseAndReopen()
    {
        Screen.CloseScreen();
        return Reopen();
    }

    /// <summary>Opens the chat on bundles that are in memory, without asking the server what is new.</summary>
    public TestChat CloseAndReopenFrom(List<string> bundleNames)
    {
        Screen.CloseScreen();
        Screen = Loaded(ChatScreen.Open(Character, Device.Await(Game.BundlesManager.Load([.. bundleNames]))));
        return this;
    }

    public void Dispose()
    {
        if (_ownsGame)
            Device.Dispose();
    }

    ChatScreen OpenScreen() => Loaded(Device.Await(ChatScreen.LoadAndOpen(Character, nameof(TestChat))));

    ChatScreen Loaded(ChatScreen? opened)
    {
        var screen = opened ?? throw new PlayException("The chat won't open");
        Device.WaitUntil(() => screen.IsLoaded || screen.IsDestroyed, "the history");
        return screen;
    }
}
