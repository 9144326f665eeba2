namespace Velvetine;

/// <summary>Lists what a silver member gets.</summary>
public sealed class SilverVipWithBenefitsPopup : PopupScreen
{
    public SilverVipWithBenefitsPopup(string bodyText) => Children = [
        SilverSeat.Card(close: null, [
            Ui.Strong().Showing(bodyText).Centered(),
            SilverSeat.Perks(),
            Ui.Button("popup_OK_button", CloseScreen).AsWayOut(),
        ]),
    ];
}
