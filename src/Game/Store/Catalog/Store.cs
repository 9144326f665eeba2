namespace Velvetine;

/// <summary>What all sellers share: finding a product's item, and the popups at the end of a purchase.</summary>
public static partial class Store
{
    const string LogChannel = "StoreHelper";

    public static StoreData? FindStoreDataByProductId(string productID) =>
        Game.GameBalance.StoreConfig.Items.Concat(Game.GameBalance.StoreEpicCharactersConfig.Items)
            .FirstOrDefault(item => item.Sku == productID);

    /// <param name="discount">A fraction.</param>
    public static string GetRoundedToFivePercentDiscountText(float discount) =>
        $"-{(MathF.Round(discount * 20) * 5).AsPercent()}";

    public static void ShowSuccessfulPurchasePopup(Action? onCloseAction, PurchaseData data) =>
        ShowThanks(UniversalPopUpView.SuccessfulPurchasePopup, data.Goods, onLanded: null).OnClose += onCloseAction;

    /// <summary>The goods fly into the counters when the popup closes. One that is still open is for these as well.</summary>
    public static UniversalPopUpView ShowThanks(string subType, Payout goods, Action? onLanded)
    {
        var popup = Game.ScreenManager.FindScreen<UniversalPopUpView>(
            it => it.SubType is UniversalPopUpView.SuccessfulPurchasePopup or UniversalPopUpView.SuccessfulTopUpPopup)
            ?? OpenThanks(subType, goods);
        popup.OnClose += () => goods.Fly(onLanded);
        return popup;
    }

    public static void ShowSuccessfulSubscriptionPopup(SubscriptionBenefits benefits, Action? onDestroyAction)
    {
        if (benefits == SubscriptionBenefits.VipPass)
            Game.ScreenManager.Show(new GoldVipStatusReceivedPopup()).OnClose += onDestroyAction;
        else if (benefits == SubscriptionBenefits.DailyCalendar)
            Game.ScreenManager.Show(new DailyCalendarPurchasedPopup()).OnClose += onDestroyAction;
        else if (benefits == SubscriptionBenefits.SilverVipPass)
            Tessel.LogError($"Can't create a screen for unknown subscription benefits type {benefits}", "DefaultLogChannel");
    }

    public static void ShowFailedPurchasePopup(string code) =>
        UniversalPopUpView.ShowWarning(
            UniversalPopUpView.FailedPurchasePopup, "purchase_error_body".Localize("code", code), "purchase_error_caption");

    static UniversalPopUpView OpenThanks(string subType, Payout goods)
    {
        var popup = Game.ScreenManager.Show(new UniversalPopUpView(subType)
        {
            IsBinding = true,
            StaysOnTop = Game.ChatsManager.IsChatLoading,
        });
        popup.LimitCounters(CounterInteractivity.Inherit);
        popup.ShowImageMessagePopup(goods.Rewards is [var first, ..] ? Art.Of(first.currency) : Icons.Heart,
            "purchase_ok_body".Localize(), ButtonType.YesLong, "popup_OK_button".Localize(),
            headerText: "purchase_ok_caption".Localize());
        return popup;
    }
}
