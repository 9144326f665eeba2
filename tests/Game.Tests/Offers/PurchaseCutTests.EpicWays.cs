namespace Velvetine.Tests;

public partial class PurchaseCutTests
{
    static IEnumerable<Purchase> EpicWays =>
    [
        new("legendary offer", _ => Pay(Game.LegendaryCharacterConversionOfferManager.PurchaseOffer),
            _ => StoreOrders, () => (Game.ChatsManager.ChatsCount() + GemsGained / 550f) / 2)
        {
            Setup = () => EpicOffersTests.Offering(),
            Prepare = EpicOffersTests.WaitForAllOffers,
        },
        new("cardpack", _ => Pay(BuyFirstPack), _ => StoreOrders, () => (Game.ChatsManager.ChatsCount() + GemsGained / 550f) / 4)
        {
            Setup = () => EpicOffersTests.Offering(),
            Prepare = EpicOffersTests.WaitForAllOffers,
        },
        new("streak restored", _ => Pay(Game.EpicRetentionEventManager.PurchaseRestore),
            _ => StoreOrders, () => Game.EpicRetentionEventManager.Data.streak)
        {
            Setup = () => StreakEventTests.Running(),
            Prepare = StreakEventTests.MissDay,
        },
    ];

    static void BuyFirstPack() =>
        Game.CharactersCardsPackManager.PurchasePack(Game.CharactersCardsPackManager.GetAvailablePacks()[0]);

    static void Pay(Action purchase)
    {
        Game.Platform.Store.Outcome = PurchaseOutcome.Succeed;
        purchase();
    }
}
