namespace Velvetine;

/// <summary>The four offers that go by the player's payments: two before the first of them, and two after.</summary>
public sealed class SegmentOfferManagers : IStoreItemsProvider
{
    public SegmentOfferManagers(Storage storage, GameBalance balance)
    {
        StarterOfferManager = new(storage.GetOrNew<StarterOfferManagerData>(), balance.StarterOfferConfig);
        ConversionOfferManager =
            new(storage.GetOrNew<ConversionOfferManagerData>(), balance.ConversionOfferConfig, StarterOfferManager);
        TargetOfferManager = new(storage.GetOrNew<TargetOfferManagerData>(), balance.TargetOfferConfig);
        ReconversionOfferManager = new(
            storage.GetOrNew<ReconversionOfferManagerData>(), balance.ReconversionOfferConfig, TargetOfferManager);
        All = [StarterOfferManager, ConversionOfferManager, TargetOfferManager, ReconversionOfferManager];
    }

    public StarterOfferManager StarterOfferManager { get; }
    public ConversionOfferManager ConversionOfferManager { get; }
    public TargetOfferManager TargetOfferManager { get; }
    public ReconversionOfferManager ReconversionOfferManager { get; }

    /// <summary>Each stands after the one that it waits for.</summary>
    public IReadOnlyList<SegmentOfferManagerBase> All { get; }

    public CatalogPlace CatalogPlace => CatalogPlace.SegmentOffers;

    public void Initialize()
    {
        Game.BankController.Register(this);
        foreach (var offer in All)
        {
            Game.BankController.Register(offer);
            Game.ShowcaseManager.Register(new($"{offer.OfferName}ShowcasePlate", offer.FindPlate) { Timer = offer });
        }
    }

    /// <summary>Once for each start of the game.</summary>
    public void RefreshActivation()
    {
        foreach (var offer in All)
            offer.RefreshActivation();
    }

    // Of offers that have ended as well: their payment may still be on its way.
    public IEnumerable<BankController.StoreItem> GetAllStoreItems() =>
        All.SelectMany(offer => offer.GetAllStoreItems()).DistinctBy(item => item.Sku);
}
