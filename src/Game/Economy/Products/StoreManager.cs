namespace Velvetine;

/// <summary>Knows whom to ask whether a product may be offered.</summary>
public sealed class StoreManager(Storage storage)
{
    readonly List<IProductAvailabilityProvider> _providers = [];

    public IEnumerable<IProductAvailabilityProvider> ProductAvailabilityProviders => _providers;

    public void Init() => storage.RemoveSaveIfContains<ViewedOffersData>();

    public void RegisterProductAvailabilityProvider(IProductAvailabilityProvider provider) =>
        _providers.AddIfNotPresent(provider);

    public bool IsProductAvailableForPurchase(string sku) =>
        _providers.TrueForAll(provider => !provider.IsResponsible(sku) || provider.IsProductAvailableForPurchase(sku));

    /// <summary>Old saves hold an item of this name.</summary>
    sealed class ViewedOffersData;
}
