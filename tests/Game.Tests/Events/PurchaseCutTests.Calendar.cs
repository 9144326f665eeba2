namespace Velvetine.Tests;

public partial class PurchaseCutTests
{
    static IEnumerable<Purchase> Calendar =>
    [
        Claim("calendar day", _ => Game.DailyCalendarManager.ClaimReward(Game.DailyCalendarManager.Today, withAds: false),
            () => Game.DailyCalendarManager.IsDayRewardClaimed(Game.DailyCalendarManager.Today), () => GemsGained / 15f),
        new("calendar pass", _ => BuyInStore(Game.DailyCalendarManager.GetSubscriptionSku(discount: false)),
            _ => StoreOrders, () => DailyCalendarManager.HasActivePass() ? 1 : 0),
    ];
}
