namespace Velvetine;

/// <summary>After an interstitial: the way never to see another.</summary>
public sealed class NoAdsOfferPopup : OfferPopup
{
    public const string FirstSource = "after_first_ad_view";
    const string OfferName = "no_ads_offer";

    readonly PurchaseSourceInfo _purchaseInfo = new(FirstSource);
    readonly string _source;

    public NoAdsOfferPopup(BankProduct product, string source)
    {
        _source = source;
        Children = [
            Ui.HangTag(NoAdsManager.Casting, CloseScreen, [
                Ui.Strong("no_ads_facts").Centered(),
                Ui.Goods(Offer.Gift.Rewards),
                Ui.MainButton("no_ads_buy", Buy).Priced(product.Price),
                Ui.GhostButton("no_ads_to_store", BrowseStore),
            ]),
        ];
    }

    protected override bool IsOver => Game.Player.HasBoughtSomething;

    static NoAdsManager Offer => Game.NoAdsManager;

    protected override void OnStart() => Report(EventNames.OfferShown);

    protected override void OnEnable() => Game.BankController.OnPurchaseSuccessReceived += ReportIfMine;

    protected override void OnDisable() => Game.BankController.OnPurchaseSuccessReceived -= ReportIfMine;

    void Report(string name) => Game.AnalyticsController.SendEvent(name,
        (ParameterNames.Sku, NoAdsManager.Sku), (ParameterNames.Source, _source),
        (ParameterNames.Offer, OfferName));

    void Buy()
    {
        Report(EventNames.OfferSelected);
        Game.BankController.PurchaseProduct(NoAdsManager.Sku, _purchaseInfo);
    }

    void BrowseStore()
    {
        CloseImmediately();
        Game.ScreenManager.Show(new StoreScreen(StoreTabId.Deals, _purchaseInfo));
    }

    void ReportIfMine(PurchaseData purchase)
    {
        if (Offer.IsResponsible(purchase.ProductID))
            Report(EventNames.OfferVerification);
    }
}
