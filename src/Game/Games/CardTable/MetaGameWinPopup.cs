namespace Velvetine;

/// <summary>The last card is played: the pile and any bonus, to be claimed.</summary>
public abstract class MetaGameWinPopup : DealerPopup
{
    readonly MetaGameManager _manager;
    readonly WinningHearts _hearts;

    protected MetaGameWinPopup(MetaGameManager manager)
    {
        _manager = manager;
        var (kind, hasBonus) = (manager.Kind, !manager.Bonus.IsEmpty);
        Node[] props = [
            Dealer(kind, Pose.Happy, x: 168),
            CardFaces.Posed(new Image(kind.CardBack(manager.Level)), scale: 0.62f, angle: 12).At(52, 252),
            new Image(GameArt.Named("box-open")).Square(300).At(690, 252).ShownIf(hasBonus),
        ];
        Children = [
            Paper(close: null, Ui.Stack([new Curtain(), Rosette()]), props, [
                Ui.PopupTitle(kind.Key("win_title")),
                Ui.PopupBody(kind.Key("win_joke")),
                Ui.Label("metagame_pile").Centered(),
                PrizeRow.InPopup(manager.Pile),
                Ui.Label("luckyhand_from_boxes").Centered().ShownIf(hasBonus),
                PrizeRow.InPopup(manager.Bonus, isLow: true).ShownIf(hasBonus),
                Ui.Buttons([Ui.RewardButton("metagame_claim_all", Claim).AsWayOut()]),
            ]),
            _hearts = new WinningHearts(),
        ];
    }

    protected override void OnScreenShowed()
    {
        UiSounds.Play(SoundEffectEnum.LevelUp);
        _hearts.Drop();
    }

    static Image Rosette() => new Image(GameArt.Named("rosette")).Square(880).At(56, 30).Floating();

    void Claim()
    {
        var prize = _manager.ClaimWin();
        CloseImmediately();
        GameSound.RewardClaim.Play();
        prize.Fly();
    }
}
