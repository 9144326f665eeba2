namespace Velvetine;

/// <summary>The main screen's page of new matches and ongoing chats. It also decides when the list explains itself.</summary>
public sealed class ChatsTab : BaseTab
{
    const int HintRow = 2, ChatsForSearchHint = 4;

    readonly MatchesList _matches = new();
    ChatsHint? _hint;

    public ChatsTab() => Children = [
        Ui.Header("nav_chats"),
        Ui.GemCounter(),
        Ui.Column(0, [_matches, new ChatsTabPlatesRoot(), List.Grow()]).Fill(new Insets(Top: Look.TabsTop - 8)),
        Ui.ListFade(),
    ];

    public ChatsList List { get; } = new();

    static bool IsOnTop => Game.ScreenManager.GetTopScreen() is MainScreenVN;

    static int AwakeChats => Game.ChatsManager.GetNotOfflineCharacters().Count;

    public override void OnTabFocusEnter()
    {
        base.OnTabFocusEnter();

        // The search and the order need to know about the rows that are out of sight, too.
        Game.ChatsManager.GetAllChats().ForEach(character => character.LoadLocalization().Forget());
        Game.ChatsManager.GetNotOfflineCharacters().ForEach(Game.CutsceneManager.ProcessCutsceneManifests);
        _matches.Refresh();
        List.Refresh();
        TryShowTutorials();
    }

    protected override void OnEnable()
    {
        List.OnStateChange += TryShowTutorials;
        Game.ScreenManager.OnScreensStackChanged += TryShowTutorials;
    }

    protected override void OnDisable()
    {
        List.OnStateChange -= TryShowTutorials;
        Game.ScreenManager.OnScreensStackChanged -= TryShowTutorials;
    }

    void TryShowTutorials()
    {
        if (!IsOnTop || List.CurrentState != ChatsList.State.Chats || Game.ChatsManager.IsChatLoading || _hint.Exists())
            return;

        var knowsRows = Game.Player is { PinOnboardingCompleted: true, UnmatchOnboardingCompleted: true };
        if (!knowsRows && AwakeChats > HintRow && List.TryGetButton(HintRow) is { } row)
            _hint = Add(new PinUnmatchHint(row)).With(hint => hint.OnFinish += TryShowSearchHint);
        else
            TryShowSearchHint();
    }

    void TryShowSearchHint()
    {
        if (IsOnTop && !Game.Player.SearchUnfoldingOnboardingCompleted && AwakeChats >= ChatsForSearchHint)
            _hint = Add(new SearchUnfoldHint(List.ChatSearchFolder));
    }
}
