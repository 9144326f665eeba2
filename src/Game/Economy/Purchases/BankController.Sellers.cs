namespace Velvetine;

// Who sells what. A seller is asked in each role that it has, in the order of joining.
public sealed partial class BankController
{
    readonly List<ISeller> _sellers = [];

    /// <summary>The one way to join the bank, before <see cref="InitOnStart"/> builds the catalog.</summary>
    public T Register<T>(T seller) where T : class, ISeller
    {
        if (_sellers.Contains(seller))
            return seller;

        _sellers.Add(seller);
        if (seller is INonConsumablePurchaseHandler handler)
            handler.Initialize(_data);
        if (seller is IProductAvailabilityProvider provider)
            Game.StoreManager.RegisterProductAvailabilityProvider(provider);
        if (seller is IPurchaseDeliverer deliverer)
            OnPurchaseSuccessReceived += purchase => HandOver(purchase, deliverer);
        return seller;
    }

    public bool IsRegistered(ISeller seller) => _sellers.Contains(seller);

    public IEnumerable<string> CharactersOf(string sku, string? payload) =>
        _sellers.OfType<ICharacterSeller>().SelectMany(seller => seller.CharactersOf(sku, payload));

    void HandOver(PurchaseData purchase, IPurchaseDeliverer deliverer)
    {
        var sku = purchase.ProductID;
        if (deliverer.IsResponsible(sku) || deliverer == FindFormerSeller(sku))
            deliverer.Deliver(purchase);
    }

    void NoteSeller(string sku)
    {
        if (SellerOf<ILastingDeliverer>(sku)?.GetType().Name is not { } name || _data.Sellers.GetValueOrDefault(sku) == name)
            return;
        _data.Sellers[sku] = name;
        _storage.Save();
    }

    /// <summary>Whoever sold a product that the settings no longer know.</summary>
    ILastingDeliverer? FindFormerSeller(string sku) => IsKnown(sku) ? null : _sellers.OfType<ILastingDeliverer>()
        .FirstOrDefault(seller => seller.GetType().Name == _data.Sellers.GetValueOrDefault(sku));

    /// <summary>Of a consumable without goods of its own, somebody must know what it brings.</summary>
    bool IsKnown(string sku) =>
        (_storeItems.TryGetValue(sku, out var item) && (item.ProductType != ProductType.Consumable || item.Rewards is [_, ..]))
        || SelectGemsSource(sku) != null || SellerOf<IPurchaseResponsible>(sku) != null;

    IEnumerable<StoreItem> CollectSellersItems() => _sellers.OfType<IStoreItemsProvider>()
        .OrderBy(provider => provider.CatalogPlace).SelectMany(provider => provider.GetAllStoreItems());

    T? SellerOf<T>(string sku) where T : IPurchaseResponsible =>
        _sellers.OfType<T>().FirstOrDefault(seller => seller.IsResponsible(sku));

    IGemSource? SelectGemsSource(string sku) =>
        _sellers.OfType<IGemSource>().FirstOrDefault(source => source.IsSourceForItem(sku));

    object? OneTimeGoodsOf(string sku, string? payload) => _sellers.OfType<IOneTimeGoodsSeller>()
        .Select(seller => seller.GoodsOf(sku, payload)).FirstOrDefault(goods => goods != null);
}
