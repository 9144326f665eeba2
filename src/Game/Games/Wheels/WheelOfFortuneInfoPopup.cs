namespace Velvetine;

/// <summary>Says what the prize on a field is good for.</summary>
public sealed class WheelOfFortuneInfoPopup : PopupScreen
{
    public WheelOfFortuneInfoPopup(CurrencyType currency)
    {
        var settings = CurrenciesSettings.Get(currency);
        Children = [
            Ui.Popup(CloseScreen, [
                Ui.PopupTitle(settings.nameKey),
                Ui.PopupBody(settings.wheelOfFortuneDescriprionKey),
                Ui.Buttons([Ui.Button("popup_OK_button", CloseScreen)]),
            ], new Presentation(Occasion.Gift, settings.defaultSprite)),
        ];
        this.LimitCounters(CounterInteractivity.Inherit);
    }
}
