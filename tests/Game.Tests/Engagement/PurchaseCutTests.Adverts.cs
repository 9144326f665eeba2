namespace Velvetine.Tests;

public partial class PurchaseCutTests
{
    static IEnumerable<Purchase> Adverts =>
    [
        new("no adverts", _ => BuyInStore(NoAdsManager.Sku),
            _ => StoreOrders, () => Game.NoAdsManager.HasNoAdsBeenPaid() ? GemsGained / 300f : -GemsGained)
        {
            Setup = () => new() { Shipped = [FirebaseNames.InterstitialAdsConfig] },
        },
        new("advert bonus", _ => BuyInStore(Game.AdBonusManager.OfferSku),
            _ => StoreOrders, () => (float)Math.Round(Game.AdBonusManager.GetTimer() / Game.AdBonusManager.Duration)),
        Claim("matinee ticket", _ => Game.AdCarouselManager.ClaimSelectedItem(),
            () => Game.AdCarouselManager.GetCarouselItems()[0].isClaimed, () => GemsGained / 10f) with
        {
            Setup = () => new() { Sections = [AdCarouselTests.Config(items: 1)] },
        },
        Claim("matinee's silver", _ => Game.AdCarouselManager.ClaimSelectedItem(),
            () => !Game.AdCarouselManager.IsAnyCarouselItemUnclaimed(), () => Game.BenefitsManager.IsSilverVip ? 1 : 0) with
        {
            Setup = () => new() { Sections = [AdCarouselTests.Config(items: 1)] },
            Prepare = _ => Game.AdCarouselManager.ClaimSelectedItem(),
        },
    ];
}
