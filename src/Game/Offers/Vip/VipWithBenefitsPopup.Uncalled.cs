namespace Velvetine;

/// <summary>Lists what a VIP gets.</summary>
public sealed class VipWithBenefitsPopup : PopupScreen
{
    public VipWithBenefitsPopup(string bodyText) => Children = [
        Ui.Popup(close: null, [
            Ui.PopupTitle("vip_screen_title"),
            Ui.PopupBody().Showing(bodyText),
            new BenefitsWidget().Sized(height: 440),
            Ui.Buttons([Ui.Button("popup_OK_button", CloseScreen).AsWayOut()]),
        ], new Presentation(Occasion.Vip, Icons.Crown)),
    ];
}
