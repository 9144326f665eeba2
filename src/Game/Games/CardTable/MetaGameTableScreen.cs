namespace Velvetine;

/// <summary>The course of a game at the table: deal, pick, gather, perhaps a new level, and in the end the win.</summary>
public abstract class MetaGameTableScreen : MetaGameScreen
{
    protected const float TrayHeight = 384, BesideCounter = 268;
    const float OpeningSeconds = 0.25f, ShowSeconds = 1.6f, ShuffleSeconds = 0.35f;
    const float MomentSeconds = 0.25f, TurnGap = 0.04f, BarHeight = 104;

    readonly MetaGameManager _manager;
    readonly ProgressBarSectional _rounds;

    protected MetaGameTableScreen(MetaGameManager manager, PileView pile) : base(manager.Kind)
    {
        _manager = manager;
        _rounds = new ProgressBarSectional().Init(manager.GetLevels(), manager.GetProgress());
        Pile = pile;
        IsClickedThrough = true;
        Children = [
            new Curtain(),
            Table = new CardTable(Kind, OnCardPicked) { Alpha = 0 },
            Tray = new Plate(Tone.Night, new Corners(Look.CardCorner, Look.CardCorner)).DockBottom().Sized(height: TrayHeight),
            Bar = Ui.Plate(Tone.Night, _rounds, (32, 0), Look.IconCorner).Sized(height: BarHeight),
        ];
        Bar.IsCached = Tray.IsCached = true;
        pile.Show(manager.Pile);
    }

    /// <summary>The game waits behind the token store.</summary>
    public override bool DisableGameObjectOnSleep => false;

    protected override bool SlidesIn => false;

    protected CardTable Table { get; }
    protected PileView Pile { get; }
    protected Plate Tray { get; }
    protected Plate Bar { get; }

    protected override void OnStart() => StartRoutine(Opening());

    /// <summary>Deals the next round, or lays out the one that was interrupted.</summary>
    protected abstract IEnumerator PlayRound();

    protected abstract IEnumerator OpenSelectedCardAnimation(int place);

    protected abstract MetaGameWinPopup CreateWinPopup();

    protected abstract MetaGameFinalScreen CreateFinalScreen();

    /// <summary>The next round waits for it.</summary>
    protected virtual IEnumerator? OnLevelReached() => null;

    protected void PlaceBar(float left, float right)
    {
        Bar.DockTop(Look.Margin, sides: (left + right) / 2);
        Bar.X = (left - right) / 2;
    }

    protected void CountRound() => _rounds.SelectNextSection();

    /// <summary>Shows what the player has missed, once their own card has had its moment.</summary>
    protected void TurnOverTheRest(Func<int, Node> faceAt)
    {
        foreach (var (place, card) in Table.Cards.Index().Where(entry => !entry.Item.IsOpen))
            card.Flip(faceAt(place)).Delay(MomentSeconds + place * TurnGap);
    }

    /// <summary>Leaves the open cards on show for a moment, and goes on with the game.</summary>
    protected IEnumerator EndRound()
    {
        yield return Wait.Seconds(ShowSeconds);
        yield return Table.Gather();
        yield return Wait.Seconds(ShuffleSeconds);
        if (_manager.TryPromote())
        {
            yield return Table.ShowLevelIncreaseAnimation(_manager.Level);
            yield return OnLevelReached();
        }
        yield return NextRound();
    }

    /// <summary>Waits for whatever the player is reading. The dealer can't be in two places, and leaves the table.</summary>
    protected IEnumerator ShowDealerIn(Func<PopupScreen> createPopup)
    {
        while (Game.ScreenManager.GetTopScreen() is PopupScreen reading)
            yield return reading.ClosedAsync;

        Table.ShowDealer(false);
        yield return Game.ScreenManager.Show(createPopup()).ClosedAsync;
        Table.ShowDealer(true);
    }

    protected void GoToLobby() => MakeWayFor(() => _manager.ShowLobby());

    IEnumerator Opening()
    {
        Bar.Alpha = Tray.Alpha = 0;
        yield return Bar.Fade(1, OpeningSeconds).With(Tray.Fade(1, OpeningSeconds)).Then(Table.Fade(1, OpeningSeconds));
        yield return NextRound();
    }

    IEnumerator NextRound() => _manager.IsWon ? ShowWinPopup() : PlayRound();

    IEnumerator ShowWinPopup()
    {
        while (_manager.IsWon)
            yield return ShowDealerIn(CreateWinPopup);
        MakeWayFor(() => Game.ScreenManager.Show(CreateFinalScreen()));
    }

    void OnCardPicked(int place)
    {
        Table.IsReadyToSelect = false;
        Table.ShowHint(false);
        StartRoutine(OpenSelectedCardAnimation(place));
    }
}
