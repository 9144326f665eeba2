using static Velvetine.SegmentOfferPopupBase.AnalyticsSource;

namespace Velvetine.Play;

public static partial class ScreenSamples
{
    static SegmentOfferManagers Segments => Game.SegmentOfferManagers;

    [Shipped(FirebaseNames.StarterOfferConfig)]
    static StarterOfferPopup StarterOffer(TestGame game) =>
        (StarterOfferPopup)AfterStarts(game, Segments.StarterOfferManager.OfferName, days: 0);

    [Shipped(FirebaseNames.ConversionOfferConfig)]
    static ConversionOfferPopup ConversionOffer(TestGame game) =>
        (ConversionOfferPopup)AfterStarts(game, Segments.ConversionOfferManager.OfferName, days: 4);

    [Shipped(FirebaseNames.TargetOfferConfig)]
    static TargetOfferPopup TargetOffer(TestGame game)
    {
        Game.Player.CommitTopupPurchase(4.99f);
        return (TargetOfferPopup)AfterStarts(game, Segments.TargetOfferManager.OfferName, days: 0);
    }

    [Shipped(FirebaseNames.ReconversionOfferConfig)]
    static ReconversionOfferPopup ReconversionOffer(TestGame game)
    {
        Game.Player.CommitTopupPurchase(1.99f);
        var popup = (ReconversionOfferPopup)AfterStarts(game, Segments.ReconversionOfferManager.OfferName, days: 4);
        Segments.ReconversionOfferManager.ClaimFreePack();
        return popup;
    }

    static InstantOfferPopup InstantOffer(TestGame _)
    {
        var offer = Game.GameBalance.InstantOfferConfig.offers[0];
        return new(offer, Game.BankController.GetProduct(offer.Sku)!);
    }

    [Shipped(FirebaseNames.PerpetualSubscriptionOfferConfig)]
    static PerpetualSubscriptionOfferPopup PerpetualOffer(TestGame game)
    {
        game.Restart(TimeSpan.FromDays(6));
        return new(Game.PerpetualSubscriptionOfferManager.GetProduct()!, hasRemindToggle: true);
    }

    [Shipped(FirebaseNames.DoubleOfferConfig)]
    static DoubleOfferPopup DoubleOffer(TestGame game)
    {
        game.Pass(TimeSpan.FromMinutes(Game.GameBalance.DoubleOfferConfig.firstPurchasePeriodMinutes));
        Game.DoubleOfferManager.StartIfReady();
        return game.Expect<DoubleOfferPopup>();
    }

    [Shipped(FirebaseNames.CashbackOfferConfig)]
    static GuaranteedCashbackOfferPopup CashbackOffer(TestGame game)
    {
        game.Pass(TimeSpan.FromHours(Game.GameBalance.CashbackOfferConfig.anyPurchasePeriodInHours + 1));
        return (GuaranteedCashbackOfferPopup)Game.CashbackOfferManager.ShowGuaranteedCashbackPopupIfNeed()!;
    }

    [Shipped(FirebaseNames.CashbackOfferConfig)]
    static ShopWithCashbackOfferPopup CashbackPlan(TestGame game)
    {
        CashbackOffer(game);
        Game.Platform.Store.Outcome = PurchaseOutcome.Succeed;
        game.Click("SmallCoupon");
        game.Click("yes");
        var plan = game.Expect<ShopWithCashbackOfferPopup>();
        game.Settle();
        return plan;
    }

    [Shipped(FirebaseNames.ProlongedOfferConfig)]
    static ProlongedOfferPopup ProlongedOffer(TestGame _) => new();

    /// <summary>One start lets the offer before it begin, and a second one some days later brings its own turn.</summary>
    static BaseScreen AfterStarts(TestGame game, string offerName, int days)
    {
        game.Restart();
        if (days > 0)
            game.Restart(TimeSpan.FromDays(days));
        return Segments.All.Single(offer => offer.OfferName == offerName).CreatePopup(autolaunch)!;
    }
}
