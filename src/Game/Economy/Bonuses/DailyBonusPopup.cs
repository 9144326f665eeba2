namespace Velvetine;

/// <summary>Says that a bonus is waiting, and offers the VIP pass, or the special gem pack to those who have the pass.</summary>
public sealed class DailyBonusPopup : PopupScreen
{
    public const string Source = "daily bonus popup";

    readonly Node _offer = new();

    public DailyBonusPopup()
    {
        Children = [
            Ui.Popup(CloseScreen, [
                Ui.PopupTitle("daily_bonus_popup_title"),
                Ui.PopupBody("daily_bonus_popup_body"),
                Ui.Space(8),
                _offer,
            ], new Presentation(Occasion.Gift, Art.GemPack(3))),
        ];
        this.ShowCounters(CurrencyType.Gems);
    }

    static bool IsDue => Game.GameBalance.DailyBonus.shouldBeShownPopupAtStartup
        && (Game.RewardController.IsDailyRewardReady || Game.RewardController.IsNightyRewardReady);

    public static BaseScreen? ShowIfDue() => IsDue ? Game.ScreenManager.ShowUnasked(() => new DailyBonusPopup()) : null;

    protected override void OnEnable()
    {
        Game.BenefitsManager.OnBenefitsChanged += ShowOffer;
        ShowOffer();
    }

    protected override void OnDisable() => Game.BenefitsManager.OnBenefitsChanged -= ShowOffer;

    void ShowOffer() => _offer.Children = CreateOffer() is { } offer ? [offer] : [];

    static StoreItem? CreateOffer()
    {
        if (!Game.BenefitsManager.IsVip)
            return new StoreVipPopupItem(Source, Source);
        if (Store.FindStoreDataByProductId(Game.GameBalance.SpecialBonusConfig.Sku) is not { } item)
            return null;
        return Game.BankController.GetProduct(item.Sku) is { } product ? new StorePurchaseItem(item, product, new(Source)) : null;
    }
}
