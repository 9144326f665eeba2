namespace Velvetine;

/// <summary>Tells the store of the platform what the settings say of a product.</summary>
public sealed class StoreGoods(GameBalance balance) : IStoreGoods
{
    public string NameOf(string sku) =>
        balance.ProductsConfig.GetProduct(sku) is { Name: not "" and var key } ? key.Localize() : sku;

    public double PriceOf(string sku) => balance.ProductsConfig.GetProductPrice(sku);

    public bool RenewsByItself(string sku) => balance.SubscriptionsConfig.Subscriptions
        .Exists(entry => entry.Sku == sku && entry is { Benefits: SubscriptionBenefits.GemsSubscription, Duration: > 0 });

    public DateTime Extend(string sku, DateTime date) =>
        balance.SubscriptionsConfig.GetSubscription(sku)?.Extend(date) ?? date;
}
