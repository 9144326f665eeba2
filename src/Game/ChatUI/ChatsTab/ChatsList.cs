namespace Velvetine;

/// <summary>The player's chats, awake or asleep, narrowed by the search and sorted by what needs them most.</summary>
public sealed class ChatsList : Node
{
    readonly RecyclingList _scroll;
    readonly ChatsSearch _search = new();
    readonly TabToggle _chatsToggle;
    readonly Node _empty, _emptySearch;
    readonly TextLocalizer _emptyTitle = Ui.Heading().Centered(), _emptyBody = Ui.Body().Soft().Centered();
    readonly List<CharacterInfo> _unnamed = [];
    List<CharacterInfo> _characters = [];

    public ChatsList()
    {
        _scroll = new RecyclingList(() => _characters.Count, _ => OpenChatButton.RowHeight, RowAt)
        {
            Spacing = 16,
            Padding = (Look.Margin, 0, Look.Margin, 56),
        };
        var tabs = Ui.Tabs([
            _chatsToggle = Ui.Tab("chats_awake", () => SetState(State.Chats)),
            Ui.Tab("chats_asleep", () => SetState(State.Offline)),
        ]);
        Children = [
            _empty = Ui.CenteredColumn(Look.Gap, [Ui.Sign(Icons.ChatsCircle), _emptyTitle, _emptyBody]).Fill((120, 0)).Hidden(),
            _emptySearch = Ui.EmptyState(Ui.Sign(Icons.MagnifyingGlass), "chats_not_found", "chats_not_found_desc").Hidden(),
            _search,
            tabs,
            _scroll,
        ];
        ChatSearchFolder = Attach(new ChatSearchFolder(_search, tabs, _scroll));
        _search.OnQueryChanged += Refresh;
    }

    public enum State { Chats, Offline }

    public event Action? OnStateChange;

    public State CurrentState { get; private set; }

    public ChatSearchFolder ChatSearchFolder { get; }

    /// <summary>The rows, from the top.</summary>
    public IReadOnlyList<CharacterInfo> AllCharacters => _characters;

    static ChatsManager Chats => Game.ChatsManager;

    /// <summary>Null while that row is out of sight.</summary>
    public OpenChatButton? TryGetButton(int index) => _scroll.ViewAt(index) as OpenChatButton;

    public void Refresh()
    {
        var isAwake = CurrentState == State.Chats;
        var query = _search.Query;
        var before = _characters;
        _characters = isAwake ? Chats.GetNotOfflineCharacters() : Chats.GetOfflineCharacters();
        WaitForNamesOf(query == "" ? [] : _characters);
        _characters.RemoveAll(character => !character.CharName.Contains(query, StringComparison.CurrentCultureIgnoreCase));
        CharacterSortUtils.SortForChatsTab(_characters);
        _scroll.Reload(isInOrder: _characters.SequenceEqual(before));

        _empty.IsActive = _characters.Count == 0 && query == "";
        _emptySearch.IsActive = _characters.Count == 0 && query != "";
        _emptyTitle.Localize(isAwake ? "chats_none_awake" : "chats_none_asleep");
        _emptyBody.Localize(isAwake ? "chats_none_awake_desc" : "chats_none_asleep_desc");
    }

    protected override void OnCreate() => _chatsToggle.SetWithoutNotify(true);

    protected override void OnEnable()
    {
        Chats.OnChatStatusChanged += Refresh;
        Game.CutsceneManager.OnDataStateUpdated += FollowCutscenes;
    }

    protected override void OnDisable()
    {
        Chats.OnChatStatusChanged -= Refresh;
        Game.CutsceneManager.OnDataStateUpdated -= FollowCutscenes;
        WaitForNamesOf([]);
    }

    static void OpenChat(CharacterInfo character)
    {
        if (!Chats.IsChatLoading)
            ChatScreen.LoadAndOpen(character, nameof(OpenChatButton)).Forget();
    }

    static void OpenProfile(CharacterInfo character) => ProfileScreen.Show(character);

    static void AskToUnmatch(CharacterInfo character) =>
        Game.ScreenManager.Show(new UnmatchConfirmPopup(character)).OnConfirm += Chats.Unmatch;

    OpenChatButton RowAt(int index) => _scroll.Reuse(NewRow).SetupChatButton(_characters[index]);

    OpenChatButton NewRow()
    {
        var row = new OpenChatButton();
        row.OnClick += OpenChat;
        row.OnIconClick += OpenProfile;
        row.OnPinToggleRequest += TogglePin;
        row.OnUnmatchRequest += AskToUnmatch;
        row.OnStateChange += () => CloseRowsExcept(row);
        return row;
    }

    void CloseRowsExcept(OpenChatButton dragged)
    {
        foreach (var row in _scroll.Views.OfType<OpenChatButton>().Where(row => row != dragged && row.IsOpen))
            row.SwitchState(OpenChatButton.ButtonState.Normal);
    }

    void TogglePin(CharacterInfo character)
    {
        Chats.TogglePin(character.Id);
        Refresh();
        _scroll.SettleIn(); // somebody else's row is under the pointer now
    }

    void SetState(State state)
    {
        if (state == CurrentState)
            return;
        CurrentState = state;
        Refresh();
        OnStateChange?.Invoke();
    }

    void FollowCutscenes(ChatsManager.DataType type)
    {
        if (type == ChatsManager.DataType.Cutscenes)
            Refresh();
    }

    /// <summary>A search can't judge a name that is still loading, so it runs again when the name arrives.</summary>
    void WaitForNamesOf(List<CharacterInfo> characters)
    {
        _unnamed.ForEach(character => character.OnLocalizedInfoUpdated -= Refresh);
        _unnamed.Clear();
        _unnamed.AddRange(characters.Where(character => character.CharName == ""));
        _unnamed.ForEach(character => character.OnLocalizedInfoUpdated += Refresh);
    }
}
