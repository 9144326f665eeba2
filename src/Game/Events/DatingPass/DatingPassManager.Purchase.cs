namespace Velvetine;

// A payment is honoured whether or not the passes are switched on by the time it arrives.
public sealed partial class DatingPassManager : IStoreItemsProvider, ILastingDeliverer, IOneTimeGoodsSeller
{
    public CatalogPlace CatalogPlace => CatalogPlace.DatingPass;

    public bool IsPurchased(PassType pass) => Running(pass) is { isPurchased: true };

    public string? GetSku(PassType pass) => Running(pass)?.config.sku;

    /// <summary>Null while there is nothing to buy, because the player has it or the store doesn't.</summary>
    public BankProduct? GetProduct(PassType pass) => IsPurchased(pass) ? null : Game.BankController.FindForSale(GetSku(pass));

    public void PurchaseDatingPass(PassType pass)
    {
        if (IsPurchased(pass))
            Tessel.LogError($"Dating pass with type {pass} is already purchased", LogChannel);
        else if (Running(pass) is { config.sku: { } sku, activationDate: var start })
            Game.BankController.PurchaseProduct(sku, new PurchaseSourceInfo(), Json.Write(new Payload($"{pass}", start)));
    }

    public IEnumerable<BankController.StoreItem> GetAllStoreItems() =>
        Passes.SelectMany(SkusOf).Distinct().Select(sku => new BankController.StoreItem(sku, Rewards: []));

    public bool IsResponsible(string sku) => Passes.Any(pass => SkusOf(pass).Contains(sku));

    public object? GoodsOf(string sku, string? payload) => PassesBoughtWith(sku, payload) is [var pass, ..] ? pass : null;

    public void Deliver(PurchaseData purchase)
    {
        var payload = purchase.Purchase.DeveloperPayload;
        foreach (var pass in PassesBoughtWith(purchase.ProductID, payload))
        {
            // Its period may have ended since the tap on the price.
            if (Earlier(pass) is { } ended && WasOrderedIn(ended, payload))
                ShowLeftOver(ClaimUnclaimedRewards(ended));

            var period = Saved(pass)!;
            (period.isPurchased, period.purchaseDate) = (true, _clock.UtcNow);
            period.charactersIdsAtPurchase = period.currentCharactersIds.ToDictionary(ids => ids.Key, ids => ids.Value.ToList());
            OnPassPurchased.RaiseGuarded(pass);
            Report(EventNames.DatingPassActivated, pass, period, (ParameterNames.LastCompletedSector, LevelOf(period).Index + 1));
        }
    }

    static bool WasOrderedIn(SingleDatingPassData period, string? payload) =>
        BankExtensions.TryParsePayload(payload, out Payload? order) && order.activationDate == period.activationDate;

    /// <summary>The product of the next period, and the one that the running period began with.</summary>
    IEnumerable<string> SkusOf(PassType pass) =>
        Saved(pass) is { } period ? new[] { Configured(pass)?.sku, period.config.sku }.OfType<string>() : [];

    /// <summary>A pass may have been given a new product since it was ordered, and then only the payload knows it.</summary>
    List<PassType> PassesBoughtWith(string sku, string? payload) => [
        .. Passes.Where(pass => IsResponsible(sku) ? SkusOf(pass).Contains(sku) : OfferPayload.Names(payload, $"{pass}")),
    ];

    /// <summary>An <see cref="OfferPayload"/> that also tells in which period the pass was ordered.</summary>
    sealed record Payload(string id, DateTime activationDate);
}
