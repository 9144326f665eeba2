using static Velvetine.Tests.Shopping;

namespace Velvetine.Tests;

public partial class PurchaseCutTests
{
    static IEnumerable<Purchase> TimedOffers =>
    [
        new("starter offer", _ => BuyInStore(Game.SegmentOfferManagers.StarterOfferManager.Sku), _ => StoreOrders,
            () => Game.SegmentOfferManagers.StarterOfferManager.IsActive ? -GemsGained : GemsGained / 1000f)
        {
            Setup = () => new() { Shipped = [FirebaseNames.StarterOfferConfig] },
            Prepare = game => game.Restart(),
        },
        OnTheLadder(Claim("ladder's free pack", _ => Ladder.ClaimFreePack(),
            () => Ladder.AvailablePackIndex == 1, () => GemsGained / 5f), packsTaken: 0),
        OnTheLadder(new("ladder's paid pack", _ => BuyInStore(Ladder.Sku), _ => StoreOrders,
            () => Ladder.AvailablePackIndex == 2 ? GemsGained / 350f : -GemsGained), packsTaken: 1),
        OnTheLadder(Claim("ladder's gift", _ => Ladder.ClaimSpecialGift(),
            () => Ladder.SpecialGiftCollected, () => GemsGained / 720f), packsTaken: 3),
        new("instant offer", _ => BuyInStore("com.dunmarch.velvetine.instant_small"), _ => StoreOrders, () => GemsGained / 700f),
        new("perpetual pass on offer", _ => BuyInStore(PerpetualSubscriptionOfferManager.Sku),
            _ => StoreOrders, () => IsVip ? GemsGained / 1000f : -GemsGained),
        new("double offer", BuySmallCoupon, _ => StoreOrders, () => GemsGained / (2f * SmallPackGems))
        {
            Setup = () => new() { Sections = [PackOfferTests.DoubleOn] },
            Prepare = StartDoubleOffer,
        },
        new("cashback offer with its plan", BuySmallCoupon, _ => StoreOrders,
            () => Game.CashbackOfferManager.HasPlans ? GemsGained / (float)SmallPackGems : -GemsGained)
        {
            Setup = () => new() { Sections = [PackOfferTests.CashbackOn] },
            Prepare = OpenCashbackWindow,
        },
        Claim("cashback offer's day", _ => Game.CashbackOfferManager.CollectReward(),
            () => Game.CashbackOfferManager.GetCollectableReward() == 0, () => GemsGained / 184f) with
        {
            Setup = () => new() { Sections = [PackOfferTests.CashbackOn] },
            Prepare = BuyWithCashback,
        },
        new("prolonged offer", _ => BuyInStore(StoreOfferTests.SmallDays), _ => StoreOrders,
            () => Game.ProlongedOfferManager.Schedule.Count / 3f),
        Claim("prolonged offer's day", _ => Game.ProlongedOfferManager.ClaimReward(),
            () => Game.ProlongedOfferManager.Schedule[0].isClaimed, () => GemsGained / 200f) with
        {
            Prepare = game => game.Buy(StoreOfferTests.SmallDays),
        },
    ];

    static ReconversionOfferManager Ladder => Game.SegmentOfferManagers.ReconversionOfferManager;

    static Purchase OnTheLadder(Purchase purchase, int packsTaken) => purchase with
    {
        Setup = () => new() { Sections = [new ReconversionOfferConfig()] },
        Prepare = game =>
        {
            SegmentOfferTests.ReachTheLadder(game);
            Game.Storage.GetOrNew<ReconversionOfferManagerData>().AvailablePackIndex = packsTaken;
        },
    };

    static void BuySmallCoupon(TestGame game)
    {
        Game.Platform.Store.Outcome = PurchaseOutcome.Succeed;
        game.Click("SmallCoupon");
    }

    static void StartDoubleOffer(TestGame game)
    {
        game.Pass(TimeSpan.FromHours(1));
        Game.DoubleOfferManager.StartIfReady();
    }

    static void OpenCashbackWindow(TestGame game)
    {
        game.Pass(TimeSpan.FromHours(61));
        Game.CashbackOfferManager.ShowGuaranteedCashbackPopupIfNeed();
    }

    static void BuyWithCashback(TestGame game)
    {
        OpenCashbackWindow(game);
        game.Buy(SmallPack);
    }
}
