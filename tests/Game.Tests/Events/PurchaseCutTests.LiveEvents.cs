namespace Velvetine.Tests;

public partial class PurchaseCutTests
{
    static IEnumerable<Purchase> LiveEvents =>
    [
        new("super sale with its bonus", BuyInSuperSale, _ => StoreOrders,
            () => Game.SuperSaleManager.IsEventAvailable ? -GemsGained : GemsGained / 1500f)
        {
            Setup = () => new() { Sections = TestEvents.Running(GameEventIds.SuperSaleLiveOps) },
        },
        Claim("cashback event", _ => Game.EventManager.CashbackLiveOpsManager.ClaimReward(),
            () => !Game.EventManager.CashbackLiveOpsManager.HasUnclaimedReward(), () => GemsGained / 80f) with
        {
            Setup = () => new() { Sections = TestEvents.Running(GameEventIds.CashbackLiveOps) },
            Prepare = game =>
            {
                CashbackEventTests.Spend(400);
                game.Pass(TimeSpan.FromHours(25));
            },
        },
    ];

    static void BuyInSuperSale(TestGame game)
    {
        Game.Platform.Store.Outcome = PurchaseOutcome.Succeed;
        Game.SuperSaleManager.Purchase(Game.SuperSaleManager.Config.offers[0], new("test"));
    }
}
