namespace Velvetine;

/// <summary>The products that are sold for real money, with their prices in US dollars.</summary>
[BalanceConfig(FirebaseNames.BankProductsConfig, FirebaseNames.StoreNonConsumableItemsConfig)]
public sealed class ProductsConfig : ConfigBase, IInitializable
{
    const string LogChannel = nameof(ProductsConfig);

    readonly Dictionary<string, Product> _bySku = [];

    public Product[] Products = [];

    public void Initialize()
    {
        _bySku.Clear();
        foreach (var product in Products)
        {
            if (!_bySku.TryAdd(product.Sku, product))
                Tessel.LogError($"Duplicated sku = {product.Sku}", LogChannel);
        }
    }

    public Product? GetProduct(string sku) => _bySku.GetValueOrDefault(sku);

    public double GetProductPrice(string id)
    {
        if (GetProduct(id) is { } product)
            return Math.Round(product.ActualPrice, 2);

        Tessel.LogError($"Not found product with id {id}", LogChannel);
        return 0;
    }

    public sealed class Product
    {
        public string Sku = "";

        /// <summary>The key of its name.</summary>
        public string Name = "";

        /// <summary>Off hides the product in the store screen; the platform's store is still asked for it.</summary>
        public bool IsEnabled = true;

        public ProductType Type;
        public double Price;
        public List<PlatformSpecificPrice>? PlatformSpecificPrice;

        [Newtonsoft.Json.JsonIgnore]
        public double ActualPrice => (PlatformSpecificPrice ?? [])
            .Where(entry => entry.targetPlatform == PlatformServices.Target).Select(entry => entry.price).FirstOrDefault(Price);
    }
}
