namespace Velvetine;

/// <summary>Shows how much of a currency is missing and sells it on the spot.</summary>
public sealed class MinistorePopup : StoreItemsBasePopup
{
    const string LogChannel = nameof(MinistorePopup);

    readonly CurrencyType _currency;
    readonly int _needed;
    readonly TextLocalizer _verdict = Ui.Body("ministore_missing").Soft();
    readonly CurrencyItem _shortfall;

    public MinistorePopup(Reward shortfall, string windowName, PurchaseSourceInfo source)
    {
        _currency = shortfall.currency;
        _needed = Game.CurrenciesManager.GetAmount(_currency) + shortfall.amount;
        var (tab, getMoreKey) = Game.GameBalance.StorePopupConfig.GetPopupSettings(_currency);
        Children = [
            Ui.Popup(CloseScreen, [
                Ui.PopupTitle("ministore_title"),
                Ui.CenteredRow(Look.Gap, [_verdict, _shortfall = new(shortfall, BoosterUnits.Hours)]),
                new MiniStore(windowName, source),
                Ui.Buttons([Ui.QuietButton(getMoreKey ?? "ministore_go_to_store", () => GoToStore(tab))]),
            ]),
        ];
        this.ShowCounters(_currency);
        this.LimitCounters(CounterInteractivity.Inherit);
    }

    public static void ShowShortfall(CurrencyType currency, int amount, PurchaseSourceInfo source)
    {
        if (GetConfigId(currency) is { } window)
            Game.ScreenManager.Show(new MinistorePopup(new(currency, amount), window, source));
        else
            Tessel.LogError($"Currency type {currency} is not supported by MinistorePopup", LogChannel);
    }

    public static string? GetConfigId(CurrencyType currency)
    {
        var topUp = Game.TopUpsManager.IsReminderAvailable ? "TopUp" : "";
        return currency switch
        {
            CurrencyType.Gems => $"NotEnoughGems{topUp}",
            CurrencyType.GoldenTicketTier1 => $"NotEnoughGoldenTicketsTier1{topUp}",
            CurrencyType.GoldenTicketTier2 => $"NotEnoughGoldenTicketsTier2{topUp}",
            CurrencyType.BlowAKissTickets or CurrencyType.PhotoTickets or CurrencyType.HotPhotoTickets
                or CurrencyType.VoiceTickets or CurrencyType.HotVoiceTickets => $"NotEnough{currency}",
            _ => null,
        };
    }

    protected override void OnUpdate()
    {
        var missing = Math.Max(0, _needed - Game.CurrenciesManager.GetAmount(_currency));
        if (missing == _shortfall.Reward.amount)
            return;

        _shortfall.SetReward(new(_currency, missing));
        _verdict.Localize(missing > 0 ? "ministore_missing" : "ministore_enough");
    }
}
