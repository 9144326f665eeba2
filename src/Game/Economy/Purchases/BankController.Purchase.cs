namespace Velvetine;

// One purchase, from the tap on its price to the store's report.
public sealed partial class BankController
{
    const int InternetCheckWaitTimeMS = 15000;
    const string PendingCode = "1000", UngrantableCode = "1001";

    string? _productIdInProcessing;

    public event Action? OnAnyPurchaseStarted;

    /// <summary>What a listener grants is saved in the same write as the purchase. It must not await before it has.</summary>
    public event Action<PurchaseData>? OnPurchaseSuccessReceived;

    public event Action? OnAnyPurchaseSuccess;
    public event Action<PurchaseData>? OnPurchaseSuccessPopupClosed;
    public event Action<PurchaseData>? OnPendingPurchaseReceived;
    public event Action<BankPurchaseResult>? OnFailedPurchaseReceived;
    public event Action<BankPurchaseResult>? OnCanceledPurchaseReceived;

    /// <summary>A payment has been left pending, or the start has learnt of those that still are.</summary>
    public event Action? OnOpenOrdersChanged;

    /// <summary>Tells its product, however it has ended.</summary>
    public event Action<string>? OnAnyPurchaseEnded;

    /// <summary>Where the last purchase was started.</summary>
    public PurchaseSourceInfo SourceInfo { get; private set; } = new(StoreAfterRestart);

    public bool IsAnyPurchaseInProcessing => !_productIdInProcessing.IsNullOrEmpty();

    IEnumerable<BankPurchaseResult> OpenOrders =>
        _bank.GetUnacknowledgedPurchases().Where(order => !_data.GrantedPurchaseIds.Contains(order.PurchaseId));

    public bool IsProductOrdered(string sku) => OpenOrders.Any(order => order.ProductIdentifier == sku);

    public bool IsCharacterOrdered(string characterId) =>
        OpenOrders.Any(order => CharactersOf(order.ProductIdentifier, order.DeveloperPayload).Contains(characterId));

    /// <summary>Returns at once; the outcome arrives through the events, with the payload unchanged.</summary>
    public void PurchaseProduct(string sku, PurchaseSourceInfo info, string? payload = null)
    {
        if (!Pointer.MayTake())
            return;
        if (IsHalvornBank() && FindForSale(sku) is null)
        {
            Refuse("payment_unavailable", "payment_unavailable_subtitle");
            return;
        }
        if (IsAlreadyOrdered(sku, payload))
        {
            Refuse("payment_under_way", "payment_under_way_subtitle");
            return;
        }

        NoteSeller(sku);
        _productIdInProcessing = sku;
        SourceInfo = info;
        OnAnyPurchaseStarted.RaiseGuarded();
        Game.UIBlocker.Block(this);
        AskTheStore(sku, payload).Forget();
    }

    public void OnReceiveFailedPurchase(BankPurchaseResult report)
    {
        BankAnalytics.SendPurchaseError(report.ProductIdentifier, SourceInfo);
        Store.ShowFailedPurchasePopup($"{report.Error?.Code ?? 0}");
        OnFailedPurchaseReceived.RaiseGuarded(report);
        EndPurchase(report.ProductIdentifier);
    }

    public void OnReceivePendingPurchase(BankPurchaseResult report)
    {
        var data = Describe(report, isPending: true);
        if (data.Type == ProductType.Subscription)
            Game.SubscriptionManager.AddSubscription(data);
        OnPendingPurchaseReceived.RaiseGuarded(data);
        OnOpenOrdersChanged.RaiseGuarded();
        Store.ShowFailedPurchasePopup(report.Error?.Code.ToString() ?? PendingCode);
        EndPurchase(report.ProductIdentifier);
    }

    public void OnReceiveCancelledPurchase(BankPurchaseResult report)
    {
        BankAnalytics.SendPurchaseCancel(report.ProductIdentifier, SourceInfo);
        OnCanceledPurchaseReceived.RaiseGuarded(report);
        EndPurchase(report.ProductIdentifier);
    }

    static void Refuse(string headerKey, string bodyKey) =>
        UniversalPopUpView.ShowWarning(
            UniversalPopUpView.PurchaseNotAvailablePopup, bodyKey.Localize(), headerKey, canClose: true);

    /// <summary>A pending payment leaves its offer standing, and a second one would be money for nothing.</summary>
    bool IsAlreadyOrdered(string sku, string? payload) =>
        CharactersOf(sku, payload).Any(IsCharacterOrdered)
        || (OneTimeGoodsOf(sku, payload) is { } goods
            && OpenOrders.Any(order => goods.Equals(OneTimeGoodsOf(order.ProductIdentifier, order.DeveloperPayload))));

    async Task AskTheStore(string sku, string? payload)
    {
        if (await TrySynchronizeState())
        {
            BankAnalytics.SendTryPurchase(sku, SourceInfo);
            _bank.PurchaseProduct(sku, payload);
            return;
        }

        UniversalPopUpView.ShowWarning(
            UniversalPopUpView.BankConnectionErrorPopup, "txt_connection_error".Localize(), "title_warning", "btn_continue");
        EndPurchase(sku);
    }

    /// <summary>Nobody pays into a state that the server has yet to accept. A slow upload is left to finish by itself.</summary>
    static async Task<bool> TrySynchronizeState()
    {
        var upload = Game.Synchronization.SendPartialStateImmediatelyAsync();
        upload.Forget();
        await Task.WhenAny(upload, Time.Delay(InternetCheckWaitTimeMS / 1000f));
        return upload.IsCompletedSuccessfully && await upload;
    }

    /// <summary>The late report of an earlier purchase doesn't end the one that is under way.</summary>
    void EndPurchase(string sku)
    {
        if (IsAnyPurchaseInProcessing && sku != _productIdInProcessing)
            return;
        _productIdInProcessing = null;
        Game.UIBlocker.Unblock(this);
        OnAnyPurchaseEnded.RaiseGuarded(sku);
    }

    PurchaseData Describe(BankPurchaseResult report, bool isPending)
    {
        var sku = report.ProductIdentifier;
        var item = FindFormerSeller(sku) is null ? GetStoreItem(sku) : new(sku);
        return new(sku, report.Product?.ProductType ?? item.ProductType, isPending,
            report.PurchaseData ?? _clock.UtcNow, report, item.Rewards);
    }
}
