namespace Velvetine;

/// <summary>Says that a bonus is waiting, and offers the VIP pass, or the special gem pack to those who have the pass.</summary>
public sealed class DailyBonusPopup : PopupScreen
{
    public const string Source = "daily bonus popup";

    public DailyBonusPopup()
    {
        Children = [
            Ui.Popup(CloseScreen, [
                Ui.PopupTitle("daily_bonus_popup_title"),
                Ui.PopupBody("daily_bonus_popup_body"),
                // PENDING(MiniStore): store: the VIP offer tile; with the VIP pass the tile of the store item whose SKU is SpecialBonusConfig.Sku (if any); both with Source, swapped on the benefits manager's change event
            ], new RewardPicture(CurrencyType.Gems)),
        ];
        this.ShowCounters(CurrencyType.Gems);
    }
}
