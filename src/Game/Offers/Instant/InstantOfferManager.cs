namespace Velvetine;

/// <summary>Answers a purchase on the store's gems tab with a second, cheaper pack: once in a scoring period at most.</summary>
public sealed class InstantOfferManager(Storage storage, GameBalance balance, ITimeManager clock)
    : IStoreItemsProvider
{
    readonly InstantOfferConfig _config = balance.InstantOfferConfig;
    readonly InstantOfferData _data = storage.GetOrNew<InstantOfferData>();

    public CatalogPlace CatalogPlace => CatalogPlace.InstantOffer;

    public void Init()
    {
        Game.BankController.Register(this);
        Game.BankController.OnPurchaseSuccessPopupClosed += _ => TryShowInstantOffer();
    }

    // Also while the offer is switched off: a payment may still be on its way.
    public IEnumerable<BankController.StoreItem> GetAllStoreItems() => _config.offers.Select(offer => offer.ToStoreItem());

    static bool IsGemsTabOpen() =>
        Game.ScreenManager.FindScreen<StoreScreen>() is { IsVisible: true } store && store.GetActualTab() == StoreTabId.Gems;

    bool IsOfferReady() => _config.isEnabled
        && Stamps.Since(_data.showOfferTimeStamp, clock.UtcNow) > balance.SolvencyCohortConfig.ScoringPeriodTimeSpan;

    void TryShowInstantOffer()
    {
        if (!IsOfferReady() || !IsGemsTabOpen()
            || !Game.SolvencyCohortManager.TryGetCurrentCohort(GameEventIds.InstantOffer, out var cohort))
            return;
        if (FindOffer(cohort.instantOfferSku) is not { } offer || Game.BankController.FindForSale(offer.Sku) is not { } product)
            return;

        Game.ScreenManager.ShowUnasked(Create, () => IsOfferReady() && IsGemsTabOpen());

        InstantOfferPopup Create()
        {
            _data.showOfferTimeStamp = clock.UtcNow;
            Game.AnalyticsController.SendEvent(EventNames.OfferShown,
                (ParameterNames.Offer, $"instant_offer_{cohort.solvencyRateId.ToLowerInvariant()}"),
                (ParameterNames.Sku, offer.Sku), (ParameterNames.Source, Game.BankController.SourceInfo.Source));
            return new InstantOfferPopup(offer, product);
        }
    }

    StoreData? FindOffer(string? sku)
    {
        var offer = _config.offers.Find(entry => entry.Sku == sku);
        if (offer is null && !sku.IsNullOrEmpty())
            Tessel.LogError($"The cohort names {sku}, which is no instant offer, so none is shown", nameof(InstantOfferManager));
        return offer;
    }
}

/// <summary>Class and field names are keys in the save file.</summary>
public sealed class InstantOfferData
{
    public DateTime showOfferTimeStamp;
}

[BalanceConfig(FirebaseNames.InstantOfferConfig)]
public sealed class InstantOfferConfig : ConfigBase, IInitializable
{
    public bool isEnabled = true;

    public List<StoreData> offers = [];

    /// <summary>Unlike the shelf, the section states fractions.</summary>
    public void Initialize() => offers = offers.ConvertAll(offer => offer.WithDiscount(unit: 100));
}
