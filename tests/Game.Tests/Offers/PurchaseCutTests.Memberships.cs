namespace Velvetine.Tests;

public partial class PurchaseCutTests
{
    static IEnumerable<Purchase> Memberships =>
    [
        new("silver membership", _ => Game.SilverVipMembershipManager.TryActivating(new(price: 900, days: 3), null),
            _ => -GemsGained / 900f, () => Game.SilverVipMembershipManager.GetTotalActiveDays() / 3f),
        new("gems subscription", _ => BuyInStore(GemsSubscriptionTests.Basket),
            _ => StoreOrders, () => GemsGained / (float)GemsSubscriptionTests.Monthly),
        Claim("daily gems of a subscription", _ => Game.GemsSubscriptionManager.ClaimDailyBonus(),
            () => !Game.GemsSubscriptionManager.CanClaimDailyBonus(), () => GemsGained / (float)GemsSubscriptionTests.Daily) with
        {
            Prepare = game => game.Buy(GemsSubscriptionTests.Basket),
        },
    ];
}
