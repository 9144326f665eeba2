namespace Velvetine.Tests;

public partial class PurchaseCutTests
{
    static IEnumerable<Purchase> Memberships =>
    [
        new("silver membership", _ => Game.SilverVipMembershipManager.TryActivating(new(price: 900, days: 3), null),
            _ => -GemsGained / 900f, () => Game.SilverVipMembershipManager.GetTotalActiveDays() / 3f),
    ];
}
