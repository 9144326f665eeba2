using static Velvetine.Tests.DatingPassTests;

namespace Velvetine.Tests;

public partial class PurchaseCutTests
{
    static IEnumerable<Purchase> DatingPass =>
    [
        new("DatingPass bought", _ => BuyInStore(CrushSku),
            _ => StoreOrders, () => Game.DatingPassManager.IsPurchased(Crush) ? 1 : 0)
        {
            Setup = () => new() { Sections = [With(Gems(10))] },
        },
        ClaimFromPass("DatingPass gems", Gems(10), () => GemsGained / 10f),
        ClaimFromPass("DatingPass character", Epic, () => Game.ChatsManager.ChatsCount()),
    ];

    static Purchase ClaimFromPass(string name, DatingPassReward reward, Func<float> goods) =>
        Claim(name, _ => Game.DatingPassManager.ClaimReward(Crush, 0).Forget(),
            () => Game.DatingPassManager.GetRewardState(Crush, 0) == DatingPassManager.RewardState.Claimed, goods) with
        {
            Setup = () => new()
            {
                Sections = [With(reward, Gems(1)), new AdultContentPopupConfig { adultContentPopupShowingType = default }],
            },
            Prepare = _ => Game.Storage.GetOrNew<DatingPassData>().crushPassData!.isPurchased = true,
        };
}
