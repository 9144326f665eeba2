namespace Velvetine;

[BalanceConfig(FirebaseNames.NoAdsOfferConfig)]
public sealed class NoAdsOfferConfig : ConfigBase
{
    // In hours. The remote configuration spells it this way.
    public int PopoupShownInterval = 72;
}

/// <summary>Class and field names are keys in the save file.</summary>
public sealed class NoAdsPurchaseData
{
    public bool HasNoAdsPaid;

    /// <summary>When the offer last came.</summary>
    public DateTime NoAdsPopupShownDate;
}

/// <summary>Sells the end of interstitials. They end because the buyer is a payer from then on.</summary>
public sealed class NoAdsManager(Storage storage, GameBalance balance, ITimeManager clock)
    : IProductAvailabilityProvider, IPurchaseDeliverer, IOneTimeGoodsSeller
{
    public const string Sku = "com.orvelle.mirevale.no_ads";

    public static readonly Casting Casting =
        new("no_ads_title", "no_ads_joke", Stock.Blush, "rafael", Pose.Smile, Backdrop.Snapshot("cat_in_tree"));

    readonly NoAdsOfferConfig _config = balance.NoAdsOfferConfig;
    readonly NoAdsPurchaseData _data = storage.GetOrNew<NoAdsPurchaseData>();

    public StoreData? Item => balance.StoreConfig.TryGetItem(StoreAndShowcaseItemNames.NoAds, out var item) ? item : null;

    /// <summary>What comes on top of the quiet.</summary>
    public Payout Gift => new(Item?.ProcessedRewards, BoosterUnits.Hours);

    public bool IsOnOffer =>
        !_data.HasNoAdsPaid && !Game.Player.HasBoughtSomething && Game.AdManager.Interstitials.IsInterstitialEnabled();

    public void Initialize()
    {
        Game.BankController.Register(this);
        Game.ItemFactory.Register(StoreAndShowcaseItemNames.NoAds, CreateTile);
    }

    public bool HasNoAdsBeenPaid() => _data.HasNoAdsPaid;

    public bool IsResponsible(string sku) => sku == Sku;

    public bool IsProductAvailableForPurchase(string sku) => IsOnOffer;

    public object? GoodsOf(string sku, string? payload) => IsResponsible(sku) ? this : null;

    public void Deliver(PurchaseData purchase) => _data.HasNoAdsPaid = true;

    public bool CanShowNoAdsPopup() => IsOnOffer && !Game.ScreenManager.HasScreen<NoAdsOfferPopup>()
        && Stamps.Since(_data.NoAdsPopupShownDate, clock.UtcNow).TotalHours > _config.PopoupShownInterval;

    public void TryShowNoAdsPopup()
    {
        if (CanShowNoAdsPopup() && Game.BankController.GetProduct(Sku) is { } product)
            Game.ScreenManager.ShowUnasked(() => CreatePopup(product), CanShowNoAdsPopup);
    }

    NoAdsOfferPopup CreatePopup(BankProduct product)
    {
        var source = _data.NoAdsPopupShownDate == default ? NoAdsOfferPopup.FirstSource : "regular";
        _data.NoAdsPopupShownDate = clock.UtcNow;
        return new NoAdsOfferPopup(product, source);
    }

    StorePurchaseItemNoAds? CreateTile(PurchaseSourceInfo source) =>
        IsOnOffer && Item is { } item && Game.BankController.GetProduct(Sku) is { } product
            ? new(item, product, source) { IsOnOffer = () => IsOnOffer }
            : null;
}
