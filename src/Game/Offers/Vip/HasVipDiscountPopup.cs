namespace Velvetine;

/// <summary>Tells a VIP that the discount is already in the price.</summary>
public sealed class HasVipDiscountPopup : PopupScreen
{
    public HasVipDiscountPopup(int discount) => Children = [
        Ui.Popup(close: null, [
            Ui.PopupTitle("vip_has_discount_title"),
            Ui.PopupBody("vip_has_discount_body").Filling("coefficient", discount),
            Ui.Buttons([Ui.Button("popup_OK_button", CloseScreen).AsWayOut()]),
        ], new Presentation(Occasion.Vip, Icons.Crown, $"-{discount.AsPercent()}")),
    ];
}
