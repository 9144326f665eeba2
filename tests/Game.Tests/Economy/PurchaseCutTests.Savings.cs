namespace Velvetine.Tests;

public partial class PurchaseCutTests
{
    static IEnumerable<Purchase> Savings =>
    [
        new("deposit", _ => Game.DepositManager.TryStartDeposit(Game.DepositManager.Config.deposits![0], 200, null),
            _ => -GemsGained / 200f, () => HasDeposit ? 1 : 0),
        Claim("matured deposit", _ => Game.DepositManager.TryToFinishDeposit(DepositType.Day),
            () => !HasDeposit, () => GemsGained / 105f) with
        {
            Prepare = game =>
            {
                DepositTests.Start(DepositType.Day);
                game.Pass(TimeSpan.FromDays(1));
            },
        },
        new("gem pack with its loyalty bonus", _ => BuyInStore(Shopping.SmallPack), _ => StoreOrders, () => GemsGained / 605f)
        {
            Setup = () => new() { Sections = [LoyaltyTests.Levels] },
        },
    ];

    static bool HasDeposit => Game.DepositManager.IsActiveDepositType(DepositType.Day);
}
