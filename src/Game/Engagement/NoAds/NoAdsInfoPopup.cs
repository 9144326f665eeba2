namespace Velvetine;

/// <summary>Says exactly which adverts the purchase ends.</summary>
public sealed class NoAdsInfoPopup : PopupScreen
{
    public NoAdsInfoPopup() => Children = [
        Ui.HangTag(NoAdsManager.Casting, CloseScreen, [
            Ui.Small("no_ads_details").Centered(),
            Ui.Goods(Game.NoAdsManager.Gift.Rewards),
            Ui.MainButton("popup_OK_button", CloseScreen),
        ]),
    ];
}
