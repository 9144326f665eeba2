namespace Velvetine;

// The goods and the purchase's id reach the disk in one write, then the server, and only then does the store hear of it.
// Whether the game dies or the server's save replaces this one, the next start finds the id or is told of the purchase again.
public sealed partial class BankController
{
    public void OnReceiveSuccessfulPurchase(BankPurchaseResult report)
    {
        if (_data.GrantedPurchaseIds.Contains(report.PurchaseId))
        {
            if (!report.IsRestored)
                AcknowledgeOnceSafe(report).Forget();
            return;
        }
        if (report.IsRestored)
        {
            Restore(Describe(report, isPending: false));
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

    /// <summary>Brings back ownership only: it is no sale, and its gift was given with the sale.</summary>
    void Restore(PurchaseData data)
    {
        using var hold = _storage.HoldSaves();
        _data.GrantedPurchaseIds.Add(data.Purchase.PurchaseId);
        if (data.Type == ProductType.Subscription)
            Game.SubscriptionManager.AddSubscription(data);
        else if (_data.OwnedProducts.Add(data.ProductID))
            SellerOf<INonConsumablePurchaseHandler>(data.ProductID)?.PurchaseDataUpdated();
    }

    void Deliver(PurchaseData data)
    {
        if (!CanGrant(data.ProductID))
        {
            Tessel.LogError($"Nothing can be granted for {data.ProductID}; the store will report it again", LogChannel);
            if (Game.GameStateHandler.HasSessionStarted)
                Store.ShowFailedPurchasePopup(UngrantableCode);
            return;
        }

        using (_storage.HoldSaves())
        {
            _data.GrantedPurchaseIds.Add(data.Purchase.PurchaseId);
            Grant(data);
            OnPurchaseSuccessReceived.RaiseGuarded(data);
            OnAnyPurchaseSuccess.RaiseGuarded();
        }
        AcknowledgeOnceSafe(data.Purchase).Forget();

        if (data is { Type: not ProductType.Subscription, Purchase.Product: { } product })
            Game.FbController.SendPurchaseAnalytics(product.Sku, product.PriceMicros, product.Currency);
        if (Game.GameStateHandler.HasSessionStarted)
            ShowSuccessPopup(data);
        else
            Game.CountersManager.UpdateDisplayValues();
    }

    async Task AcknowledgeOnceSafe(BankPurchaseResult report)
    {
        if (_storage.Save() && await Game.Synchronization.TrySecureStateAsync())
            _bank.Acknowledge(report.PurchaseId);
    }

    bool CanGrant(string sku) =>
        IsStoreItemRegistered(sku) || SelectGemsSource(sku) != null || SellerOf<IPurchaseResponsible>(sku) != null;

    void Grant(PurchaseData data)
    {
        var sku = data.ProductID;
        switch (data.Type)
        {
            case ProductType.Consumable:
                GrantConsumable(data);
                break;
            case ProductType.Subscription:
                if (!Game.SubscriptionManager.HasSubscription(sku))
                    BankAnalytics.SendPurchaseSuccess(sku, SourceInfo, isSubscription: true);
                Log.Guard(() => Game.SubscriptionManager.AddSubscription(data));
                break;
            case ProductType.NonConsumable:
                if (!_data.OwnedProducts.Add(sku))
                    return;
                Log.Guard(() => SellerOf<INonConsumablePurchaseHandler>(sku)?.PurchaseDataUpdated());
                Log.Guard(() => SellerOf<INonConsumablePurchaseHandler>(sku)?.GrantGift(sku));
                BankAnalytics.SendPurchaseSuccess(sku, SourceInfo, isSubscription: false);
                break;
        }
        Log.Guard(() => Game.Player.CommitPurchase(data));
    }

    void GrantConsumable(PurchaseData data)
    {
        data.Goods.Grant(SelectGemsSource(data.ProductID)?.Name ?? SourceInfo.Source);
        BankAnalytics.SendPurchaseSuccess(data.ProductID, SourceInfo, isSubscription: false);
        if (IsHalvornBank())
            BankAnalytics.SendWebViewPurchase(data, SourceInfo);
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
            if (Game.GameBalance.SubscriptionsConfig.GetSubscription(data.ProductID) is { } subscription)
                Store.ShowSuccessfulSubscriptionPopup(subscription.Benefits, Closed);
        }
        else
        {
            Store.ShowSuccessfulPurchasePopup(Closed, data);
        }
    }
}
