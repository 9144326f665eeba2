namespace Velvetine;

/// <summary>The game's side of buying with real money: the catalog, the store's products, and each purchase to its end.</summary>
public sealed partial class BankController : IBankDelegate
{
    const string LogChannel = "Bank";
    const string StoreAfterRestart = "store_after_restart";

    readonly Dictionary<string, StoreItem> _storeItems = [];
    readonly Storage _storage;
    readonly GameBalance _balance;
    readonly ITimeManager _clock;
    readonly BankData _data;
    readonly IBankProxy _billing;
    IBankProxy _bank;

    public BankController(Storage storage, GameBalance balance, ITimeManager clock)
    {
        _storage = storage;
        _balance = balance;
        _clock = clock;
        _data = storage.GetOrNew<BankData>();
        _bank = _billing = Game.Platform.Store.ConnectBilling(this);
    }

    /// <summary>Whether the web-view store has taken the billing store's place.</summary>
    public bool IsHalvornBank() => _bank != _billing;

    public BankProduct? GetProduct(string sku)
    {
        var product = FindProduct(sku);
        if (product is null)
            Tessel.LogError($"Product with sku: {sku} isn't loaded!", LogChannel);
        return product;
    }

    /// <summary>Without an error line, for whoever asks again and again and can do without the product.</summary>
    public BankProduct? FindProduct(string sku) =>
        _bank.GetProduct(sku)
        ?? (_billing.GetProduct(sku) is { ProductType: not ProductType.Consumable } lasting ? lasting : null);

    /// <summary>
    /// Null for what can't be bought now: the web view refuses all that lasts. An offer asks before it is due, or it would
    /// count down to nothing.
    /// </summary>
    public BankProduct? FindForSale(string? sku) => sku is null ? null : _bank.GetProduct(sku);

    /// <summary>In the configured order, without those that the store doesn't know.</summary>
    public IEnumerable<BankProduct> GetAvailableSubscriptions(SubscriptionBenefits benefits)
    {
        var config = _balance.SubscriptionsConfig;
        return config.Availables.Where(sku => config.GetSubscription(sku)?.Benefits == benefits)
            .Select(_billing.GetProduct).OfType<BankProduct>();
    }

    public async Task OpenSubscriptionManager()
    {
        await _bank.OpenSubscriptionManager();
        RefreshSubscriptions();
    }

    /// <summary>The first registration of a product wins.</summary>
    public void RegisterStoreItem(StoreItem item)
    {
        if (IsStoreItemRegistered(item.Sku))
            Refuse("it's already registered");
        else if (_balance.ProductsConfig.GetProduct(item.Sku) is null)
            Refuse("sku not presented in Game.GameBalance.ProductsConfig");
        else
            _storeItems[item.Sku] = item;

        void Refuse(string reason) =>
            Tessel.LogError($"Can't register store item with sku {item.Sku}, because {reason}", LogChannel);
    }

    public void RegisterStoreItemList(IEnumerable<StoreItem> items)
    {
        foreach (var item in items)
            RegisterStoreItem(item);
    }

    public bool IsStoreItemRegistered(string sku) => _storeItems.ContainsKey(sku);

    public StoreItem GetStoreItem(string sku)
    {
        if (_storeItems.TryGetValue(sku, out var item))
            return item;

        Tessel.LogError($"GetStoreItem: item does't exist {sku}", LogChannel);
        return new("");
    }

    /// <summary>Asks the store how long the subscriptions run.</summary>
    public void RefreshSubscriptions() => Game.SubscriptionManager.RefreshExpirationDates(_billing.GetExpirationDate);

    /// <summary>A product of the catalog, with the goods that it gives if it is a consumable.</summary>
    public readonly record struct StoreItem(
        string Sku, ProductType ProductType = ProductType.Consumable, List<Reward>? Rewards = null);
}
