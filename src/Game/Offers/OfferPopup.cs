namespace Velvetine;

/// <summary>The popup of an offer. It goes when the offer ends, by time or by being bought.</summary>
public abstract class OfferPopup : PopupScreen
{
    protected virtual bool IsOver => false;

    protected PlateButton StoreButton() => Ui.QuietButton("offer_more_packs", () => GoToStore(StoreTabId.Gems)).Medium();

    protected void GoToStore(StoreTabId tab)
    {
        CloseImmediately();
        StoreScreen.OpenOrSelect(tab);
    }

    // Not from under the thanks for its purchase: whatever waits for this popup would come up over those.
    protected override void OnUpdate()
    {
        if (IsOver && Game.ScreenManager.GetTopScreen() == this && !Game.BankController.IsAnyPurchaseInProcessing)
            CloseScreen();
    }
}
