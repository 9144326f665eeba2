namespace Velvetine;

/// <summary>Jin's table. Between two picks the pile can be taken home.</summary>
public sealed class LuckyHandGameScreen : MetaGameTableScreen
{
    const float CaptionWidth = 140;

    readonly Node _box, _pileCaption;
    readonly PlateButton _claimAndLeave;

    public LuckyHandGameScreen() : base(Manager, new PileView(Look.PageWidth - CaptionWidth - Look.Gap, isLow: true))
    {
        PlaceBar(left: Look.Margin, right: BesideCounter);
        Tray.Children = [
            Ui.Row(Look.Gap, [
                _pileCaption = Ui.Label("metagame_pile").Soft().Sized(width: CaptionWidth),
                Pile.Sized(height: PrizeWell.LowHeight).Grow(),
            ]).DockTop(Look.Gap, Look.Margin),
            _claimAndLeave = Ui.RewardButton("luckyhand_claim_and_leave", () => AskToLeave().Forget()).AsMainAction(),
        ];
        var boxes = Ui.CenteredRow(6, [
            _box = Ui.Icon(GameArt.Named("box-closed"), 88),
            Ui.Strong().Showing($"×{Manager.LootBoxesCount}"),
        ]);
        var bonus = Ui.Tap(ShowBonusInfo, Ui.Plate(Tone.Night, boxes, corner: Look.IconCorner)).Named("boxes");
        Add(bonus.Sized(208, 104).InRightCorner());
        _claimAndLeave.LooksOnWhenOff = true;
        UpdateTray();
    }

    static LuckyHandManager Manager => Game.LuckyHandManager;

    protected override IEnumerator PlayRound()
    {
        if (!Manager.HasOpenRound)
        {
            Manager.DealRound();
            CountRound();
        }

        var emptyPlace = Manager.SavedRound.ToList().FindIndex(card => card.isOpen);
        Table.TakesPicks = emptyPlace < 0;
        Table.ShowHint(emptyPlace < 0 && Manager.GetProgress() == 1);
        yield return Table.Deal(Manager.Level);
        if (emptyPlace >= 0)
            yield return OpenCard(emptyPlace);
    }

    protected override IEnumerator OpenCard(int place)
    {
        Manager.OpenCard(place);
        _claimAndLeave.Interactable = false;
        yield return Table.Cards[place].Reveal(FaceOf(place));
        UpdateTray();
        yield return Manager.SavedRound[place].IsEmpty ? Fail(Table.Cards[place]) : Collect(Table.Cards[place]);
    }

    protected override MetaGameWinPopup CreateWinPopup() => new LuckyHandWinPopup();

    protected override MetaGameFinalScreen CreateFinalScreen() => new LuckyHandFinalScreen();

    static Node FaceOf(int place) =>
        Manager.SavedRound[place].IsEmpty ? CardFaces.Empty() : CardFaces.Prize(Manager.SavedRound[place].reward);

    static void ShowBonusInfo() => Game.ScreenManager.Show(new LuckyHandBonusInfoPopup());

    IEnumerator Collect(PlayingCard card)
    {
        card.Cheer(Look.Butter);
        Table.Dealer.React(Pose.Happy);
        Pile.GrowTo(Manager.Pile);
        if (Manager.GetProgress() == 1)
            _box.ScaleTo(1.3f, 0.2f).Loop(4, yoyo: true);
        TurnOverTheRest(FaceOf);
        yield return EndRound();
    }

    IEnumerator Fail(PlayingCard card)
    {
        Table.Dealer.React(Pose.Sad);
        yield return card.Disappoint();
        while (Manager.IsWaitingForPayment)
            yield return ShowDealerIn(() => new LuckyHandFailPopup());

        if (Manager.IsGameInProgress)
            AllowAnotherPick();
        else
            GoToLobby();
    }

    void AllowAnotherPick()
    {
        Table.TakesPicks = true;
        Table.ShowHint(true);
    }

    void UpdateTray()
    {
        _pileCaption.IsActive = !Manager.Pile.IsEmpty;
        _claimAndLeave.IsActive = Manager.CanClaimAndLeave;
        _claimAndLeave.Interactable = true;
    }

    async Task AskToLeave()
    {
        var question = Game.ScreenManager.Show(new LuckyHandClaimAndLeavePopup());
        await question.ClosedAsync;
        if (!question.WantsToLeave || !Manager.CanClaimAndLeave)
            return;

        var prize = Manager.ClaimAndLeave();
        GoToLobby();
        GameSound.RewardClaim.Play();
        prize.Fly();
    }
}
