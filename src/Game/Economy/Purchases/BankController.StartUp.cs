/*
 * Builds the product catalog, then keeps asking the store for product details until enough of them
 * are known. InitOnStart registers the configured and the sellers' items and awaits
 * TryInitUntilSuccess, which runs cycles of attempts and shows a popup between failed cycles. Each
 * attempt sends one request and turns the answer into a status kept in _status, which IsReady
 * reads. What the store has answered is gathered in one KnownProducts that lives through all
 * cycles. Purchases are restored only after success.
 */
namespace Velvetine;

// Start-up waits until the store has described (nearly) every product.
public sealed partial class BankController
{
    const string RequiredStoreKey = "authorization_required_google_play";

    BankInitStatus _status;

    public enum BankInitStatus { Fail, Ok, InProgress, Restart }

    public bool IsReady() => _status == BankInitStatus.Ok;

    public async Task InitOnStart()
    {
        var marker = Game.TimeMarkerManager.StartMarker(TimeMarkerNames.StoreInitialized);
        // RegisterStoreItem keeps the first entry for a sku, so the order of these lists decides
        // which one wins: a sku in both StoreConfig and SubscriptionsConfig keeps its StoreConfig
        // entry.
        RegisterStoreItemList([
            .. _balance.StoreConfig.Items.Select(item => item.ToStoreItem()),
            .. _balance.SubscriptionsConfig.Subscriptions.Select(item => new StoreItem(item.Sku, ProductType.Subscription)),
            .. _balance.StoreNonConsumablesConfig.Products.Select(item => new StoreItem(item.Sku, ProductType.NonConsumable)),
        ]);

        // Afterwards, so that a seller can tell which of its products the catalog has already.
        RegisterStoreItemList(CollectSellersItems());

        if (!await TryInitUntilSuccess())
        {
            marker.Cancel();
            return;
        }
        marker.Finish();
        _bank.RestorePurchases();
        RefreshSubscriptions();
        if (OpenOrders.Any())
            OnOpenOrdersChanged.RaiseGuarded();
    }

    /// <summary>
    /// True once a cycle succeeds, however many that takes. An exception ends the retries with an
    /// error popup and false, while a cancellation passes through to the caller.
    /// </summary>
    async Task<bool> TryInitUntilSuccess()
    {
        try
        {
            var known = new KnownProducts();
            while (!await TryOneCycle(known, _balance.BankControllerConfig))
                await ExplainMissingStore(known);
            return true;
        }
        catch (Exception e) when (e is not OperationCanceledException)
        {
            Tessel.LogError($"Error on loading bank config = {e.Message} ", LogChannel);
            Game.CrashReporting.ReportException(e.Message, e.StackTrace ?? "");
            Bundles.ShowBundlesErrorPopup(BundlesLoadingError.Unknown, retry: false).Forget();
            return false;
        }
    }

    async Task<bool> TryOneCycle(KnownProducts known, BankControllerConfig config)
    {
        for (var attempt = 1; ; attempt++)
        {
            // A restart repeats the request at once, without a pause and without using up an
            // attempt.
            do
                _status = await RequestProductsInfo(known);
            while (_status == BankInitStatus.Restart);

            if (IsReady())
                return true;
            // With maxRetriesCount at 3, a cycle makes three attempts with two pauses, as the last
            // one breaks off before the delay.
            if (attempt >= config.maxRetriesCount)
                break;
            await Time.Delay(config.requestTimeOutSeconds);
        }

        // Judge fails an answer with even one unknown product; here a small share is forgiven.
        // With the default threshold of 0.05, 1 unknown in 40 (0.025) starts the bank and 3 in 40
        // (0.075) does not.
        if (config.initWithInvalidProductsEnabled && known.InvalidRatio <= config.invalidProductsThreshold)
        {
            _status = BankInitStatus.Ok;
            BankAnalytics.SendBankInitWarning(known.Valid?.Count ?? 0, known.Invalid?.Count ?? 0);
        }
        return IsReady();
    }

    /// <summary>Asks for all products, and after that only for those that the store didn't know.</summary>
    async Task<BankInitStatus> RequestProductsInfo(KnownProducts known)
    {
        BankAnalytics.SendTryBankInit();
        _status = BankInitStatus.InProgress;
        // ToDictionary throws on a repeated key, hence one entry per sku.
        var wanted = _balance.ProductsConfig.Products.DistinctBy(product => product.Sku)
            .Where(product => known.Invalid is null or [] || known.Invalid.Contains(product.Sku));
        var response = await _bank.RequestProductsInfo(new(wanted.ToDictionary(product => product.Sku, product => product.Type)));

        if (response.ValidProducts is null)
        {
            BankAnalytics.SendBankInitFail(response.Error);
            return BankInitStatus.Fail;
        }
        if (ShouldSwitchToWebView())
        {
            _bank = Game.Platform.Store.ConnectWebView(this);
            known.Valid = [];
            // Without the list of invalid ones the next request asks the new store for everything
            // again.
            known.Invalid = null;
            return BankInitStatus.Restart;
        }

        (known.Valid ??= []).UnionWith(response.ValidProducts.Select(product => product.Sku));
        // Replaced, not merged: the retry asked only for the products missing before, so this
        // answer covers all that are still missing.
        known.Invalid = response.InvalidProductsIds;
        return Judge(response);
    }

    /// <summary>
    /// False as soon as the web view has replaced billing, which keeps the restart loop from going
    /// round again.
    /// </summary>
    bool ShouldSwitchToWebView() =>
        !IsHalvornBank() && "RUB".Equals(_billing.CurrencyCode, StringComparison.OrdinalIgnoreCase)
        && _balance.WebViewBankConfig.enabled;

    static BankInitStatus Judge(BankProductsResponse response)
    {
        if (response is { Error: null, InvalidProductsIds: null or [] })
        {
            BankAnalytics.SendBankInitOk();
            return BankInitStatus.Ok;
        }

        foreach (var sku in response.InvalidProductsIds ?? [])
        {
            Tessel.LogError($"Invalid product identifier: {sku}", LogChannel);
            BankAnalytics.SendProductInitFail(sku);
        }
        BankAnalytics.SendBankInitFail(response.Error);
        if (response.Error is { } error)
            Tessel.LogError($"Receive products error, code = {error.Code}, description = {error.Description}", LogChannel);
        return BankInitStatus.Fail;
    }

    static async Task ExplainMissingStore(KnownProducts known)
    {
        if (known.Invalid is { Count: > 0 and var count })
        {
            Tessel.LogError("Unable to initialize bank due to invalid products, checking internet and retrying... , "
                + $"invalid products count = {count}", LogChannel);
        }

        if (await Game.Connection.CheckInternetWithPopup())
            UniversalPopUpView.ShowWarning(UniversalPopUpView.StoreLoginErrorPopup, RequiredStoreKey.Localize(), canClose: true);

        // Offline it is the connection's own popup; without waiting, one more would pile up with every cycle.
        if (Game.ScreenManager.GetTopScreen() is UniversalPopUpView popup)
            await popup.ClosedAsync;
    }

    /// <summary>What the store has answered so far.</summary>
    sealed class KnownProducts
    {
        public HashSet<string>? Valid { get; set; }
        public IReadOnlyList<string>? Invalid { get; set; }

        /// <summary>
        /// Counts as 1 before any usable answer, so a store that never replied stays above a
        /// threshold below 1.
        /// </summary>
        public float InvalidRatio =>
            Valid is null ? 1
            : Invalid is null ? 0
            : (float)Invalid.Count / (Invalid.Count + Valid.Count);
    }
}
