namespace Velvetine;

/// <summary>A store that takes real money. It reports a paid purchase at every start until it is acknowledged.</summary>
public interface IBankProxy
{
    string CurrencyCode { get; }

    Task<BankProductsResponse> RequestProductsInfo(BankProductsRequest request);

    /// <summary>Null for a product that no answer has described.</summary>
    BankProduct? GetProduct(string sku);

    /// <summary>Ends in one report to the <see cref="IBankDelegate"/>; a pending one is followed by a success.</summary>
    void PurchaseProduct(string sku, string? payload);

    /// <summary>Reports what earlier runs have left unacknowledged, running subscriptions and what is owned for good.</summary>
    void RestorePurchases();

    /// <summary>Pending ones too, also those of earlier runs.</summary>
    IEnumerable<BankPurchaseResult> GetUnacknowledgedPurchases();

    void Acknowledge(string purchaseId);

    /// <summary>Null while the store has no date of its own: then the subscription runs for the period that was bought.</summary>
    DateTime? GetExpirationDate(string purchaseId);

    /// <summary>Ends when the player is back in the game.</summary>
    Task OpenSubscriptionManager();
}

/// <summary>Hears from a store how a purchase has ended.</summary>
public interface IBankDelegate
{
    void OnReceiveSuccessfulPurchase(BankPurchaseResult report);
    void OnReceiveFailedPurchase(BankPurchaseResult report);
    void OnReceivePendingPurchase(BankPurchaseResult report);
    void OnReceiveCancelledPurchase(BankPurchaseResult report);
}
