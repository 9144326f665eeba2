namespace Velvetine;

/// <summary>The empty card: pay for another pick, or leave without the pile.</summary>
public sealed class LuckyHandFailPopup : DealerPopup
{
    public LuckyHandFailPopup()
    {
        var kind = Manager.Kind;
        Node[] props = [Dealer(kind, Pose.Sad, x: 0), CardFaces.Posed(CardFaces.Empty(), scale: 1.1f, angle: -8).At(590, 42)];
        Children = [
            Paper(close: null, Baize(kind), props, [
                Ui.PopupTitle("luckyhand_fail_title"),
                Ui.PopupBody("luckyhand_fail_body"),
                PrizeRow.InPopup(Manager.Pile),
                Ui.Buttons([
                    Ui.QuietButton("luckyhand_give_up", Warn).AsWayOut(),
                    Ui.Button("luckyhand_pick_again", Pay).ForTokensBeside(Manager.FailurePrice, kind),
                ]),
            ]),
        ];
        this.ShowCounters(kind.Currency);
    }

    static LuckyHandManager Manager => Game.LuckyHandManager;

    void Pay()
    {
        if (Manager.TryPayForAnotherPick())
            CloseScreen();
    }

    // Not a yes-or-no question: closing the warning must not count as giving up.
    void Warn() => UniversalPopUpView.Create(UniversalPopUpView.LuckyHandWarningPopup).ShowErrorPopupTwoButtons(
        "luckyhand_abort_subtitle".Localize(), "leave_btn".Localize(), GiveUp, "luckyhand_back_btn".Localize(), null,
        "luckyhand_abort".Localize(), enableCloseButton: true);

    void GiveUp()
    {
        Manager.ExitGameAndResetProgress();
        CloseImmediately();
    }
}
