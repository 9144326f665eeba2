using System.Globalization;

namespace Velvetine;

/// <summary>One run of the game at the stand-in store. Its web view sells only consumables.</summary>
sealed class DesktopStoreSession(DesktopStore store, IBankDelegate receiver, bool isWebView) : IBankProxy
{
    static readonly BankError Unavailable = new(3, "The store is not available", nameof(DesktopStore));
    static readonly BankError UnknownProduct = new(4, "The store doesn't sell this product", nameof(DesktopStore));
    static readonly BankError Declined = new(6, "The payment was declined", nameof(DesktopStore));

    readonly Dictionary<string, ProductType> _products = [];

    public string CurrencyCode => store.Currency;

    static DateTime Now => Game.TimeManager.UtcNow;

    public Task<BankProductsResponse> RequestProductsInfo(BankProductsRequest request)
    {
        if (!store.IsAvailable)
            return Task.FromResult(new BankProductsResponse(null, Error: Unavailable));

        var asked = request.Products.Where(product => !isWebView || product.Value == ProductType.Consumable)
            .ToLookup(product => !store.UnknownSkus.Contains(product.Key));
        foreach (var (sku, type) in asked[true])
            _products[sku] = type;
        var valid = asked[true].Select(product => Describe(product.Key, product.Value)).ToList();
        return Task.FromResult(new BankProductsResponse(valid, [.. asked[false].Select(product => product.Key)]));
    }

    /// <summary>Described anew each time, because the player may have changed the language.</summary>
    public BankProduct? GetProduct(string sku) => _products.TryGetValue(sku, out var type) ? Describe(sku, type) : null;

    public void PurchaseProduct(string sku, string? payload) => Sell(sku, payload).Forget();

    public void RestorePurchases()
    {
        var due = store.Orders.FindAll(order => !order.IsAcknowledged || IsStillOwned(order));
        due.ForEach(ReportOncePaid);
    }

    public IEnumerable<BankPurchaseResult> GetUnacknowledgedPurchases() =>
        store.Orders.Where(order => !order.IsAcknowledged).Select(ReportOf);

    public void Acknowledge(string purchaseId)
    {
        if (Find(purchaseId) is not { IsAcknowledged: false } order)
            return;
        order.IsAcknowledged = true;
        if (!order.IsRenewing)
            order.PaidAt = Now; // the term of a pass begins as the game hands it over
        store.Save();
    }

    public DateTime? GetExpirationDate(string purchaseId) => Find(purchaseId) is { } order ? ReportOf(order).ExpirationDate : null;

    public async Task OpenSubscriptionManager()
    {
        var subscriptions = store.Orders
            .Where(order => order.Product.ProductType == ProductType.Subscription && order.PaidAt <= Now)
            .Reverse().DistinctBy(order => order.Product.Sku).ToList();
        while (await DesktopStoreDialogs.AskWhichToChange(subscriptions, EndOf) is { } order)
        {
            if (order.IsRenewing)
                Unsubscribe(order.Product.Sku);
            else
                Renew(order);
            store.Save();
        }
    }

    /// <summary>One that renews by itself is only taken up again, unless it has run out.</summary>
    void Renew(StoreOrder order)
    {
        var isRunning = EndOf(order) > Now;
        order.IsRenewing = store.Goods.RenewsByItself(order.Product.Sku);
        if (!(isRunning && order.IsRenewing))
            order.ExpirationDate = Extend(order, isRunning ? EndOf(order) : Now);
    }

    bool IsStillOwned(StoreOrder order) => order.Product.ProductType switch
    {
        ProductType.NonConsumable => true,
        ProductType.Subscription => EndOf(order) > Now,
        _ => false,
    };

    /// <summary>Renewals are not written down: should the clock go back, so does the end.</summary>
    DateTime EndOf(StoreOrder order)
    {
        var end = order.ExpirationDate ?? Extend(order, order.PaidAt);
        while (end <= Now && order.IsRenewing && store.Goods.RenewsByItself(order.Product.Sku))
            end = Extend(order, end);
        return end;
    }

    DateTime Extend(StoreOrder order, DateTime date) => store.Goods.Extend(order.Product.Sku, date);

    BankPurchaseResult ReportOf(StoreOrder order) => new(order.Product.Sku, order.Product)
    {
        PurchaseId = order.Id,
        PurchaseData = order.PaidAt,
        ExpirationDate = order.IsRenewing ? EndOf(order) : order.ExpirationDate,
        DeveloperPayload = order.Payload,
        IsRestored = order.IsAcknowledged,
    };

    StoreOrder? Find(string purchaseId) => store.Orders.Find(order => order.Id == purchaseId);

    /// <summary>A subscription that is bought while it still runs begins where the running one ends.</summary>
    DateTime? EndIfAddedToRunning(string sku) =>
        store.Orders.FindLast(order => order.Product.Sku == sku) is { Product.ProductType: ProductType.Subscription } last
        && IsStillOwned(last) ? Extend(last, EndOf(last)) : null;

    async Task Sell(string sku, string? payload)
    {
        var refusal = new BankPurchaseResult(sku, GetProduct(sku)) { DeveloperPayload = payload };
        if (refusal.Product is not { } product)
        {
            receiver.OnReceiveFailedPurchase(refusal with { Error = UnknownProduct });
            return;
        }

        var outcome = store.Outcome == PurchaseOutcome.Ask
            ? await DesktopStoreDialogs.AskToPay(product, isWebView)
            : store.Outcome;
        var isPending = outcome == PurchaseOutcome.Pending;
        var order = new StoreOrder($"{Guid.NewGuid():N}", product, payload, isPending ? Now + DesktopStore.PendingTime : Now)
        {
            IsRenewing = store.Goods.RenewsByItself(sku),
            ExpirationDate = EndIfAddedToRunning(sku),
        };
        if (outcome == PurchaseOutcome.Cancel)
        {
            receiver.OnReceiveCancelledPurchase(refusal);
        }
        else if (outcome == PurchaseOutcome.Fail || !TryBook(order))
        {
            receiver.OnReceiveFailedPurchase(refusal with { Error = Declined });
        }
        else
        {
            if (isPending)
                receiver.OnReceivePendingPurchase(ReportOf(order));
            ReportOncePaid(order);
        }
    }

    bool TryBook(StoreOrder order)
    {
        store.Orders.Add(order);
        if (store.Save())
            return true;

        store.Orders.Remove(order);
        return false;
    }

    void ReportOncePaid(StoreOrder order)
    {
        void Report() => receiver.OnReceiveSuccessfulPurchase(ReportOf(order));

        if (order.PaidAt <= Now)
            Log.Guard(Report);
        else
            Time.After(Math.Min((order.PaidAt - Now).TotalSeconds, DesktopStore.PendingTime.TotalSeconds), Report);
    }

    BankProduct Describe(string sku, ProductType type)
    {
        var dollars = store.Goods.PriceOf(sku);
        var (amount, price) = store.Currency.ToUpperInvariant() switch
        {
            "USD" => (dollars, InDollars(dollars)),
            "EUR" => (dollars, dollars.ToString("0.00 €", CultureInfo.InvariantCulture).Replace('.', ',')),
            "RUB" => (dollars * 100, (dollars * 100).ToString("0 RUB", CultureInfo.InvariantCulture)),
            var code => (dollars, $"{dollars.ToString("0.00", CultureInfo.InvariantCulture)} {code}"),
        };
        return new(sku, type, store.Currency, price, (float)(amount * 1_000_000));
    }

    /// <summary>"$4.99", or "4,99 $" where the player's language puts the sign behind.</summary>
    static string InDollars(double amount)
    {
        var format = (NumberFormatInfo)Game.LocalizationManager.CurrentCulture.NumberFormat.Clone();
        format.CurrencySymbol = "$";
        return amount.ToString("C2", format).Replace(' ', '\u00A0');
    }

    /// <summary>The page shows a plan's newest order, but earlier ones may be renewing too.</summary>
    void Unsubscribe(string sku)
    {
        foreach (var order in store.Orders.Where(order => order.IsRenewing && order.Product.Sku == sku))
        {
            order.ExpirationDate = EndOf(order);
            order.IsRenewing = false;
        }
    }
}
