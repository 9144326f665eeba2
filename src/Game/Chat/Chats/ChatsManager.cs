namespace Velvetine;

/// <summary>Knows every chat of the player. It changes the saved records in place; its callers write the save file.</summary>
public sealed partial class ChatsManager : IDisposable
{
    /// <summary>The usage link under which a listed chat keeps its character's pictures.</summary>
    public const string CharacterUsageReference = "ChatsManager.CharacterUsageRef";

    internal const string LogChannel = nameof(ChatsManager);

    readonly Storage _storage;
    readonly GameBalance _balance;
    readonly ITimeManager _clock;
    readonly ChatsManagerData _data;
    readonly CharacterInfoDB _characters;
    readonly HiddenCharactersMigration _migration;
    readonly HashSet<ChatLoadHandler> _loads = [];

    public ChatsManager(Storage storage, GameBalance balance, ITimeManager clock)
    {
        (_storage, _balance, _clock) = (storage, balance, clock);
        _data = storage.GetOrNew<ChatsManagerData>();
        _characters = balance.Characters;
        _migration = new HiddenCharactersMigration(this, _data);
        ChatContinuationController = new ChatsContinuationController(this, _characters, balance.StoryTimings);
        ContentViewsController = new ChatContentViewsController(this);
        PremiumCharactersManager = new PremiumCharactersManager(storage, balance, clock);
    }

    public event Action? OnChatStatusChanged;
    public event Action? OnChatStarted;

    public ChatsContinuationController ChatContinuationController { get; }
    public ChatContentViewsController ContentViewsController { get; }
    public PremiumCharactersManager PremiumCharactersManager { get; }
    public IReadOnlyDictionary<string, ChatData> ChatToState => _data.chatStates;
    public IReadOnlyDictionary<string, ChatData> UnmatchedStates => _data.unmatchedStates;
    public bool IsChatLoading => _loads.Count > 0;

    /// <summary>Brings the saved chats in line with the matches, the published stories and the time that has passed.</summary>
    public void InitOnStart()
    {
        foreach (var chat in _data.chatStates.Values.Concat(_data.unmatchedStates.Values))
            chat.chatStartedCount = Math.Max(1, chat.chatStartedCount);
        Game.SwipesManager.RepairStates(_data.chatStates.Keys);
        foreach (var character in Game.SwipesManager.GetCharacters(CharacterState.Matched))
            InitChat(character.Id);

        PremiumCharactersManager.InitOnStart();
        FitWaitsToClock();
        ChatContinuationController.ProcessPotentialContinuation();
        _characters.OnStoriesDataChanged += ChatContinuationController.ProcessPotentialContinuation;
        _characters.OnCharactersListChanged += _migration.MigrateHiddenCharacters;
        new PremiumCharacterStateUpdateController(_storage, this).Init();
        _migration.MigrateHiddenCharacters();
        UpdateCharsOnlineStatus();
    }

    public void Dispose()
    {
        _characters.OnStoriesDataChanged -= ChatContinuationController.ProcessPotentialContinuation;
        _characters.OnCharactersListChanged -= _migration.MigrateHiddenCharacters;
    }

    /// <summary>The character's chat: the running one, else the one left at an unmatch, else a new one.</summary>
    public ChatData InitChat(string characterId)
    {
        if (Find(characterId) is { } running)
            return running;

        var chat = _data.unmatchedStates.Remove(characterId, out var unmatched) ? unmatched : new ChatData();
        chat.chatStartedCount++;
        return _data.chatStates[characterId] = chat;
    }

    public void AddNewChat(CharacterInfo character, ChatState state = ChatState.Online)
    {
        InitChat(character.Id).State = state;
        FillKnownMedia(character);
        NotifyStatusChanged();
        OnChatStarted.RaiseGuarded();
    }

    public void NoteBlindDate(CharacterInfo character) => Find(character)?.isBlindDate = true;

    public bool IsBlindDate(CharacterInfo character) => Find(character) is { isBlindDate: true };

    public void SetNewChatStatus(CharacterInfo character, ChatState state, bool notify = true)
    {
        if (Find(character) is not { } chat)
            return;

        chat.State = state;

        // The time of the last wait lies in the past, and would wake the finished story up again.
        if (state == ChatState.Completed)
            chat.OnlineTime = default;
        if (notify)
            NotifyStatusChanged();
    }

    public void NotifyStatusChanged() => OnChatStatusChanged.RaiseGuarded();

    /// <summary>Null keeps the old text.</summary>
    public void SetNewLastMessage(CharacterInfo character, string? message, bool isLastMessageRead)
    {
        if (Find(character) is not { } chat)
            return;

        chat.IsLastMessageRead = isLastMessageRead;
        if (message != null)
            (chat.LastMessage, chat.LastMessageLanguage) = (message, Game.LocalizationManager.CurrentLanguageCode);
    }

    public void SetCurrentSessionNumber(CharacterInfo character, int number) => Find(character)?.CurrentSessionNumber = number;

    public void SetLastOpenedDate(CharacterInfo character, DateTime time) => Find(character)?.LastOpenedTime = time;

    /// <summary>A character without a chat counts as offline.</summary>
    public ChatState GetCharacterState(CharacterInfo character) => Find(character)?.State ?? ChatState.Offline;

    public int GetCurrentSessionNumber(CharacterInfo character) => Find(character)?.CurrentSessionNumber ?? 0;

    public string GetCharacterLastMessage(CharacterInfo character) => Find(character)?.LastMessage ?? "";

    /// <summary>The player has changed the language since. What was said is known in the new one once the chat has opened.</summary>
    public bool IsLastMessageForeign(CharacterInfo character) =>
        Find(character)?.LastMessageLanguage is { } language && language != Game.LocalizationManager.CurrentLanguageCode;

    public bool IsLastMessageRead(CharacterInfo character) => Find(character)?.IsLastMessageRead ?? true;

    public DateTime GetLastOpenedDate(CharacterInfo character) => Find(character)?.LastOpenedTime ?? default;

    public bool WasChatOpenedAtAll(string characterId) =>
        FindKept(characterId)?.LastOpenedTime > DateTime.MinValue;

    public bool HasCharacterState(string characterId) => ChatToState.ContainsKey(characterId);

    /// <summary>Also counts chats whose character the current language doesn't have.</summary>
    public int ChatsCount() => ChatToState.Count;

    public int GetTotalFinishedSessions() =>
        ChatToState.Values.Sum(chat => chat.CurrentSessionNumber - (chat.State == ChatState.Online ? 1 : 0));

    /// <summary>Leaves out characters that the current language doesn't have; their chats stay saved.</summary>
    public List<CharacterInfo> GetAllChats() => [.. ChatToState.Keys.Select(_characters.GetCharInfoById).OfType<CharacterInfo>()];

    public List<CharacterInfo> GetChattableCharacters() => PlayableChats(state => state is ChatState.Online);

    public int GetOnlineChatsNumber() => GetChattableCharacters().Count;

    public List<CharacterInfo> GetNotOnlineCharacters() =>
        GetAllChats().FindAll(character => GetCharacterState(character) != ChatState.Online);

    public List<CharacterInfo> GetOfflineCharacters() => PlayableChats(state => state is ChatState.Offline);

    public List<CharacterInfo> GetOnlineOrInactiveCharacters() =>
        PlayableChats(state => state is ChatState.Online or ChatState.Inactive);

    /// <summary>Whether a story is running or could begin. One that has ended can only start over.</summary>
    public bool HasStoriesLeft() => GetOnlineOrInactiveCharacters() is not [] || CanStoryBegin();

    /// <summary>Whether anybody may yet keep the player waiting. Nobody does in a story that has started over.</summary>
    public bool HasWaitsLeft() =>
        GetOnlineOrInactiveCharacters().Exists(character => !IsStoryCompletionRewardClaimed(character)) || CanStoryBegin();

    public List<CharacterInfo> GetNotOfflineCharacters() => PlayableChats(state => state is not ChatState.Offline);

    public StoryState GetStoryState(CharacterInfo character) => GetCharacterState(character) switch
    {
        ChatState.Offline => StoryState.LastMessage,
        ChatState.Completed => IsStoryCompletionRewardClaimed(character) ? StoryState.Completed : StoryState.LastMessage,
        _ when Game.CutsceneManager.IsOnVergeOfCutscene(character.Id) is true => StoryState.Cutscene,
        _ when Game.CutsceneManager.IsOnVergeOfCutscene(character.Id) is null => StoryState.Unknown,
        _ when IsRefreshRequired(character.Id) => StoryState.Unknown,
        _ when IsNextSessionPaid(character) || IsPremiumCharacterLocked(character) => StoryState.NextSessionPaid,
        _ when !IsBlowKissState(character) => StoryState.LastMessage,
        _ when IsKissFree(character) => StoryState.BlowKiss,
        _ => StoryState.PaidBlowKiss,
    };

    /// <summary>Held by whoever opens a chat, while its content loads.</summary>
    public IDisposable RegisterChatLoading()
    {
        var load = new ChatLoadHandler(_loads);
        _loads.Add(load);
        return load;
    }

    bool CanStoryBegin() => Game.SwipesManager.IsAnyPendingMatches() || Game.SwipesManager.IsAnybodyLeftToMeet()
        || !PremiumCharactersManager.GetCharacters().All(PremiumCharactersManager.IsPremiumCharacterLocked);

    bool IsKissFree(CharacterInfo character) => IsGoldenTicketPurchased(character)
        || Game.EventManager.IsEventActualNow(GameEventIds.FreeBlowKissLiveOps)
        || _balance.BlowKissConfig.IsBlowKissFree(Game.Player, GetCurrentSessionNumber(character));

    List<CharacterInfo> PlayableChats(Predicate<ChatState> hasState) =>
        GetAllChats().FindAll(character => character.IsPlayable && hasState(GetCharacterState(character)));

    ChatData? Find(string characterId) => ChatToState.GetValueOrDefault(characterId);

    ChatData? Find(CharacterInfo character) => Find(character.Id);

    /// <summary>Also what an unmatch has left, until the next match.</summary>
    ChatData? FindKept(string characterId) => Find(characterId) ?? UnmatchedStates.GetValueOrDefault(characterId);

    sealed class ChatLoadHandler(HashSet<ChatLoadHandler> loads) : IDisposable
    {
        public void Dispose() => loads.Remove(this);
    }
}
