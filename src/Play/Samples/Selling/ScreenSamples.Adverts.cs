namespace Velvetine.Play;

public static partial class ScreenSamples
{
    static NoAdsOfferPopup NoAdsOffer(TestGame _) => new(Game.BankController.GetProduct(NoAdsManager.Sku)!, NoAdsOfferPopup.FirstSource);

    static TicketsForAdPopup TicketsForAd(TestGame _) => new(AdPlacements.ChatExit);

    static AdBonusOfferPopup AdBonusOffer(TestGame _) => new(Game.BankController.GetProduct(Game.AdBonusManager.OfferSku)!);

    static AdBonusInfoPopup AdBonusInfo(TestGame _)
    {
        Game.Storage.GetOrNew<AdBonusData>().adBonusFinishDateUtc = Game.TimeManager.UtcNow.AddHours(100);
        return new();
    }

    [Shipped(FirebaseNames.AdCarouselConfig)]
    static AdCarouselScreen AdCarousel(TestGame game)
    {
        game.Pass(TimeSpan.FromDays(2));
        for (var item = 0; item < 2; item++)
        {
            Game.AdCarouselManager.ClaimSelectedItem().Reveal();
            game.Pass(TimeSpan.FromMinutes(1));
        }
        return new();
    }

    [Shipped(FirebaseNames.AdCarouselConfig)]
    static AdCarouselIntroductoryPopup AdCarouselIntroduction(TestGame game)
    {
        game.Pass(TimeSpan.FromDays(2));
        return new();
    }
}
