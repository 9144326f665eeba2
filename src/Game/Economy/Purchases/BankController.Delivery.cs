namespace Velvetine;

// The goods and the purchase's id reach the disk in one write, then the server, and only then does the store hear of it.
// Whether the game dies or the server's save replaces this one, the next start finds the id or is told of the purchase again.
public sealed partial class BankController
{
    public void OnReceiveSuccessfulPurchase(BankPurchaseResult report)
    {
        if (report.IsRestored)
            Game.Player.CommitRestoredPurchase();
        if (_data.GrantedPurchaseIds.Contains(report.PurchaseId))
        {
            if (!report.IsRestored)
                AcknowledgeOnceSafe(report).Forget();
            return;
        }

        try
        {
            Deliver(Describe(report, isPending: false));
        }
        finally
        {
            EndPurchase(report.ProductIdentifier);
        }
    }

    void Deliver(PurchaseData data)
    {
        if (!IsKnown(data.ProductID) && FindFormerSeller(data.ProductID) is null)
        {
            Tessel.LogError($"Nothing can be granted for {data.ProductID}; the store will report it again", LogChannel);
            if (Game.GameStateHandler.HasSessionStarted)
                Store.ShowFailedPurchasePopup(UngrantableCode);
            return;
        }

        using (_storage.HoldSaves())
        {
            _data.GrantedPurchaseIds.Add(data.Purchase.PurchaseId);
            var isNew = TakePossession(data);
            if (!data.Purchase.IsRestored)
                CommitSale(data, isNew);
        }
        if (!data.Purchase.IsRestored)
            ConcludeSale(data);
    }

    async Task AcknowledgeOnceSafe(BankPurchaseResult report)
    {
        if (_storage.Save() && await Game.Synchronization.TrySecureStateAsync())
            _bank.Acknowledge(report.PurchaseId);
    }

    /// <summary>Records what is owned from now on. False for what the player has already.</summary>
    bool TakePossession(PurchaseData data)
    {
        var sku = data.ProductID;
        var isNew = data.Type switch
        {
            ProductType.Subscription => !Game.SubscriptionManager.HasSubscription(sku),
            ProductType.NonConsumable => _data.OwnedProducts.Add(sku),
            _ => true,
        };
        if (data.Type == ProductType.Subscription)
            Log.Guard(() => Game.SubscriptionManager.AddSubscription(data));
        else if (data.Type == ProductType.NonConsumable && isNew)
            Log.Guard(() => SellerOf<INonConsumablePurchaseHandler>(sku)?.PurchaseDataUpdated());
        return isNew;
    }

    /// <summary>All that a restored purchase has had before: its goods and gift, its revenue, and whoever counts it.</summary>
    void CommitSale(PurchaseData data, bool isNew)
    {
        var sku = data.ProductID;
        if (data.Type == ProductType.Consumable)
            data.Goods.Grant(SelectGemsSource(sku)?.Name ?? SourceInfo.Source);
        else if (data.Type == ProductType.NonConsumable && isNew)
            Log.Guard(() => SellerOf<INonConsumablePurchaseHandler>(sku)?.GrantGift(sku));

        if (isNew)
            BankAnalytics.SendPurchaseSuccess(sku, SourceInfo, isSubscription: data.Type == ProductType.Subscription);
        if (data.Type == ProductType.Consumable && IsHalvornBank())
            BankAnalytics.SendWebViewPurchase(data, SourceInfo);
        if (isNew || data.Type == ProductType.Subscription)
            Log.Guard(() => Game.Player.CommitPurchase(data));

        OnPurchaseSuccessReceived.RaiseGuarded(data);
        OnAnyPurchaseSuccess.RaiseGuarded();
    }

    void ConcludeSale(PurchaseData data)
    {
        AcknowledgeOnceSafe(data.Purchase).Forget();

        if (data is { Type: not ProductType.Subscription, Purchase.Product: { } product })
            Game.FbController.SendPurchaseAnalytics(product.Sku, product.PriceMicros, product.Currency);
        if (Game.GameStateHandler.HasSessionStarted)
            ShowSuccessPopup(data);
        else
            Game.CountersManager.UpdateDisplayValues();
    }

    void ShowSuccessPopup(PurchaseData data)
    {
        void Closed() => OnPurchaseSuccessPopupClosed.RaiseGuarded(data);

        if (SellerOf<IPurchaseSuccessPopupHandler>(data.ProductID) is { } seller)
        {
            seller.ShowSuccessPurchasePopup(Closed, data);
        }
        else if (data.Type == ProductType.Subscription)
        {
            if (_balance.SubscriptionsConfig.GetSubscription(data.ProductID) is { } subscription)
                Store.ShowSuccessfulSubscriptionPopup(subscription.Benefits, Closed);
        }
        else
        {
            Store.ShowSuccessfulPurchasePopup(Closed, data);
        }
    }
}
