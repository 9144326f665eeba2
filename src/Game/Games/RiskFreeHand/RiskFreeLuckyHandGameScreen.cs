namespace Velvetine;

/// <summary>Leilani's table. It locks at each new level, until that is paid or the game begun again.</summary>
public sealed class RiskFreeLuckyHandGameScreen : MetaGameTableScreen
{
    const float BesideClose = 164;

    readonly Node _pileCaption, _pileSide, _lockSide;

    public RiskFreeLuckyHandGameScreen() : base(Manager, new PileView(Look.PageWidth, isLow: false))
    {
        MakeRoomForCounter(false);
        Add(Ui.IconButton(Icons.X, Leave).OverPicture().Named("close").AsWayOut().InLeftCorner());
        Tray.Children = [
            _pileSide = Ui.Column(16, [
                _pileCaption = Ui.Label("metagame_pile").Soft().Centered().ShownIf(!Manager.Pile.IsEmpty),
                Pile.Sized(height: PrizeWell.TallSize),
            ]).DockTop(28, Look.Margin),
            _lockSide = new Node().Hidden(),
        ];
    }

    static RiskFreeLuckyHandManager Manager => Game.RiskFreeLuckyHandManager;

    protected override IEnumerator PlayRound()
    {
        if (Manager.IsLocked)
            yield return WaitForPayment();

        CountRound();
        Table.ShowHint(Manager.Round == 0);
        yield return Table.Deal(Manager.Level);
        Table.IsReadyToSelect = true;
    }

    protected override IEnumerator OpenSelectedCardAnimation(int place)
    {
        var cards = new Queue<RiskFreeLuckyHandReward>(Manager.PlayRound());
        var drawn = cards.Dequeue();
        MakeRoomForCounter(false); // not at the payment: the counter stays a while to count down
        yield return Table.Cards[place].Reveal(FaceOf(drawn));
        CollectReward(Table.Cards[place], drawn.isMultiplier);
        TurnOverTheRest(_ => FaceOf(cards.Dequeue()));
        yield return EndRound();
    }

    protected override IEnumerator OnLevelReached()
    {
        MakeRoomForCounter(true);
        return ShowDealerIn(() => new FinalLevelPopup(RestartGame));
    }

    protected override MetaGameWinPopup CreateWinPopup() => new RiskFreeLuckyHandWinPopup();

    protected override MetaGameFinalScreen CreateFinalScreen() => new RiskFreeLuckyHandFinalScreen();

    static Node FaceOf(RiskFreeLuckyHandReward card) =>
        card.isMultiplier ? CardFaces.Multiplier(card.multiplier) : CardFaces.Prize(card.reward);

    void CollectReward(LuckyHandCard card, bool isMultiplier)
    {
        card.WinCardOpenAnimation(isMultiplier ? Look.Paper : Look.Butter);
        Table.Dealer.React(isMultiplier ? Pose.Surprised : Pose.Happy);
        _pileCaption.IsActive = !Manager.Pile.IsEmpty;
        Pile.GrowTo(Manager.Pile);
        if (isMultiplier)
            Pile.Hop();
    }

    IEnumerator WaitForPayment()
    {
        var paid = new TaskCompletionSource();
        _lockSide.Children = [
            Ui.Heading("riskfree_lucky_locked").Filling("level", Manager.Level).Centered().DockTop(36, Look.Margin),
            new LevelChoice(paid.SetResult, RestartGame).AsMainAction(),
        ];
        MakeRoomForCounter(true);
        ShowLock(true);
        yield return paid.Task;
        ShowLock(false);
    }

    void ShowLock(bool isLocked)
    {
        Table.ShowLock(isLocked);
        _lockSide.IsActive = isLocked;
        _pileSide.IsActive = !isLocked;
        Game.CountersManager.RequestGlobalCounter(Kind.Currency, this, isLocked);
    }

    void MakeRoomForCounter(bool isNeeded) => PlaceBar(left: BesideClose, right: isNeeded ? BesideCounter : Look.Margin);

    void RestartGame() => MakeWayFor(Manager.ContinueGame);

    void Leave()
    {
        Manager.Leave();
        GoToLobby();
    }
}
