namespace Velvetine;

/// <summary>Says that the web shop gives more gems for the same money.</summary>
public sealed class TopUpDiscountPopup : TopUpNotificationPopup
{
    public TopUpDiscountPopup(TopUpNotificationShowPoint showPoint, int percent) : base(showPoint) => Children = [
        Ui.Popup(CloseScreen, [
            Ui.PopupTitle("topup_discount_title"),
            Ui.PopupBody("topup_discount_body"),
            Ui.Buttons([
                Ui.Button("topup_visit", () => Visit(Game.GameBalance.TopUpsConfig.showcaseUrl, "top_up_discount_popup")),
            ]),
        ], new Presentation(Occasion.Shop, Art.GemPack(2), $"+{percent.AsPercent()}")),
    ];
}
