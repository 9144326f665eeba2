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
            _claimAndLeave = Ui.RewardButton("luckyhand_claim_and_leave", () => ShowClaimAndLeavePopup().Forget()).AsMainAction(),
        ];
        var boxes = Ui.CenteredRow(6, [
            _box = Ui.Icon(GameArt.Named("box-closed"), 88),
            Ui.Strong().Showing($"×{Manager.LootBoxesCount}"),
        ]);
        var bonus = Ui.Tap(ShowBonusInfoPopup, Ui.Plate(Tone.Night, boxes, corner: Look.IconCorner)).Named("boxes");
        Add(bonus.Sized(208, 104).InRightCorner());
        _claimAndLeave.AsWayOut().LooksOnWhenOff = true;
        UpdateButtons();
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
        Table.IsReadyToSelect = emptyPlace < 0;
        Table.ShowHint(emptyPlace < 0 && Manager.GetProgress() == 1);
        yield return Table.Deal(Manager.Level);
        if (emptyPlace >= 0)
            yield return OpenSelectedCardAnimation(emptyPlace);
    }

    protected override IEnumerator OpenSelectedCardAnimation(int place)
    {
        Manager.OpenCard(place);
        _claimAndLeave.Interactable = false;
        yield return Table.Cards[place].Reveal(FaceOf(place));
        UpdateButtons();
        yield return Manager.SavedRound[place].IsEmpty ? ShowFailPopup(Table.Cards[place]) : CollectReward(Table.Cards[place]);
    }

    protected override MetaGameWinPopup CreateWinPopup() => new LuckyHandWinPopup();

    protected override MetaGameFinalScreen CreateFinalScreen() => new LuckyHandFinalScreen();

    static Node FaceOf(int place) =>
        Manager.SavedRound[place].IsEmpty ? CardFaces.Empty() : CardFaces.Prize(Manager.SavedRound[place].reward);

    static void ShowBonusInfoPopup() => Game.ScreenManager.Show(new LuckyHandBonusInfoPopup());

    IEnumerator CollectReward(LuckyHandCard card)
    {
        card.WinCardOpenAnimation(Look.Butter);
        Table.Dealer.React(Pose.Happy);
        Pile.GrowTo(Manager.Pile);
        if (Manager.GetProgress() == 1)
            _box.ScaleTo(1.3f, 0.2f).Loop(4, yoyo: true);
        TurnOverTheRest(FaceOf);
        yield return EndRound();
    }

    IEnumerator ShowFailPopup(LuckyHandCard card)
    {
        Table.Dealer.React(Pose.Sad);
        yield return card.FailCardOpenAnimation();
        while (Manager.IsWaitingForPayment)
            yield return ShowDealerIn(() => new LuckyHandFailPopup());

        if (Manager.IsGameInProgress)
            UnblockScreen();
        else
            GoToLobby();
    }

    void UnblockScreen()
    {
        Table.IsReadyToSelect = true;
        Table.ShowHint(true);
    }

    void UpdateButtons()
    {
        _pileCaption.IsActive = !Manager.Pile.IsEmpty;
        _claimAndLeave.IsActive = Manager.CanClaimAndLeave;
        _claimAndLeave.Interactable = true;
    }

    async Task ShowClaimAndLeavePopup()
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
