namespace Velvetine;

/// <summary>Lists what is in the cashback's gift.</summary>
public sealed class CashbackLiveOpsRewardsPopup : PopupScreen
{
    public CashbackLiveOpsRewardsPopup(Payout rewards, bool isRewardReady) => Children = [
        Ui.Popup(CloseScreen, [
            Ui.CenteredRow(0, [Ui.Icon(CashbackPrize.GiftArt(isRewardReady), 280)]),
            Ui.PopupTitle("cashback_gift_title"),
            new CurrenciesContainer(rewards),
            Ui.Buttons([Ui.Button("popup_OK_button", CloseScreen)]),
        ]),
    ];
}
