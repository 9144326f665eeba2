namespace Velvetine;

/// <summary>Says that a gift waits in the web shop.</summary>
public sealed class TopUpFreeGiftPopup : TopUpNotificationPopup
{
    public TopUpFreeGiftPopup(TopUpNotificationShowPoint showPoint) : base(showPoint) => Children = [
        Ui.Popup(CloseScreen, [
            Ui.PopupTitle("topup_gift_title"),
            Ui.PopupBody("topup_gift_body"),
            Ui.Buttons([
                Ui.RewardButton("topup_gift_get", () => Visit(Game.GameBalance.TopUpsConfig.url, "top_up_free_gift_popup")),
            ]),
        ], new Presentation(Occasion.Shop, Art.GemPack(4))),
    ];
}
