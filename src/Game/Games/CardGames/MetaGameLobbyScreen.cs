namespace Velvetine;

/// <summary>Before the table: what can be won, the way in, and a tab that sells the tokens.</summary>
public abstract class MetaGameLobbyScreen : MetaGameScreen
{
    const float WipeSeconds = 0.4f;

    readonly MetaGameManager _manager;
    readonly TabToggle _offersTab;
    readonly Node _startButton, _storeButton, _closed;
    readonly UITransitionCircle _wipe;

    /// <param name="prizes">What the cards can bring, row by row.</param>
    protected MetaGameLobbyScreen(MetaGameManager manager, params IReadOnlyList<PrizeWell>[] prizes) : base(manager.Kind)
    {
        _manager = manager;
        var gameTab = Ui.Tab("metagame_tab_table");
        _offersTab = Ui.Tab("metagame_tab_tokens");
        Children = [
            gameTab.Target = Ui.Stack([
                manager.IsGameInProgress ? WaitingGame() : new MetaGamePoster(Kind, Ui.Label("metagame_prizes"), prizes),
                _startButton = StartButton().Grand().AsMainAction(),
                _storeButton = Ui.Button("luckyhand_get_tokens", OpenOffersTab, Tone.Mint).Grand().AsMainAction(),
                _closed = GameButtons.Notice([Ui.Heading("metagame_closed")]).AsMainAction(),
            ]),
            _offersTab.Target = new MetaGameStore(manager).Fill(new Insets(Top: Look.ContentTop - StoreRows.RibbonRoom)),
            Ui.Row(Look.Gap, [Ui.Back(CloseScreen), Ui.IconButton(Icons.Info, ShowInfoPopup)]).InLeftCorner(),
            Ui.Tabs([gameTab, _offersTab]).DockTop(Look.TabsTop, Look.Margin),
            _wipe = new UITransitionCircle().Holding(new Curtain()).Hidden(),
        ];
        gameTab.IsOn = true;
        this.ShowCounters(Kind.Currency);
    }

    public override void OnScreenFocusEnter()
    {
        base.OnScreenFocusEnter();
        if (_manager.IsInfoPopupShowed)
            return;
        _manager.IsInfoPopupShowed = true;
        ShowInfoPopup();
    }

    protected override void OnUpdate()
    {
        var isPackWaiting = !_manager.IsStarterPackCollected;
        _offersTab.Badge.Count = isPackWaiting ? 1 : 0;
        _storeButton.IsActive = isPackWaiting && !_manager.IsGameInProgress;
        _closed.IsActive = !_manager.CanPlay;
        _startButton.IsActive = !_storeButton.IsActive && !_closed.IsActive;
    }

    protected abstract void ShowInfoPopup();

    MetaGamePoster WaitingGame()
    {
        var rounds = "riskfree_lucky_levels".Localize(
            new LocPair("current", $"{_manager.GetProgress()}"), new LocPair("max", $"{_manager.GetTotalRoundsCount()}"));
        return new(Kind, Ui.Label().Showing(rounds), PrizeRow.WellsOf(_manager.Pile.Rewards));
    }

    PlateButton StartButton() => _manager.IsGameInProgress
        ? Ui.Button("btn_continue", StartAnimation)
        : Ui.Button(Kind.Key("start"), StartGame).ForTokens(_manager.GetStartGamePrice(), Kind);

    void OpenOffersTab() => _offersTab.IsOn = true;

    void StartGame()
    {
        if (_manager.TryStartGame())
            StartAnimation();
    }

    void StartAnimation()
    {
        BlocksTouches = false;
        _wipe.IsActive = true;
        _wipe.FadeIn(WipeSeconds, () => MakeWayFor(_manager.ContinueGame));
    }
}
