namespace Velvetine;

/// <summary>Says that the booster has run out, and offers the packs that hold more.</summary>
public sealed class BoosterExpiredPopup : StoreItemsBasePopup
{
    public BoosterExpiredPopup()
    {
        Children = [
            Ui.Popup(CloseScreen, [
                Ui.Sign(Art.Of(CurrencyType.Booster)),
                Ui.PopupTitle("booster_expired_title"),
                Ui.PopupBody("booster_expired_body"),
                new MiniStore("BoosterExpired", Game.BoosterManager.ExpiredPopupSourceInfo),
                Ui.Buttons([Ui.QuietButton("ministore_go_to_store", () => GoToStore(StoreTabId.Gems))]),
            ]),
        ];
        this.ShowCounters(CurrencyType.Gems);
    }

    protected override bool IsOver => Game.BoosterManager.HasBooster();
}
