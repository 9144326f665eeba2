namespace Velvetine;

/// <summary>The analytics events of the purchase flow.</summary>
public static class BankAnalytics
{
    static AnalyticsController Analytics => Game.AnalyticsController;

    public static void SendTryBankInit()
    {
        Game.CrashReporting.Log("BankController: try Bank init");
        Analytics.SendEvent(EventNames.BankInitTry);
    }

    public static void SendBankInitOk() => Analytics.SendEvent(EventNames.BankInitOk);

    public static void SendBankInitWarning(int validProductsCount, int invalidProductsCount) =>
        Analytics.SendEvent(EventNames.BankInitWarn,
            (ParameterNames.ValidProductsCount, validProductsCount),
            (ParameterNames.InvalidProductsCount, invalidProductsCount),
            (ParameterNames.TotalProductsCount, validProductsCount + invalidProductsCount));

    public static void SendBankInitFail(BankError? error) => Analytics.SendEvent(EventNames.BankInitFail,
        error is null ? [] : [(ParameterNames.ErrorCode, error.Code), (ParameterNames.Description, error.Description)]);

    public static void SendProductInitFail(string sku) => Analytics.SendEvent(EventNames.ProductFail, ParameterNames.Sku, sku);

    public static void SendTryPurchase(string sku, PurchaseSourceInfo source) => Send(EventNames.PurchaseTry, sku, source);

    public static void SendPurchaseError(string sku, PurchaseSourceInfo source) => Send(EventNames.PurchaseFailed, sku, source);

    public static void SendPurchaseCancel(string sku, PurchaseSourceInfo source) => Send(EventNames.PurchaseCancel, sku, source);

    public static void SendPurchaseSuccess(string sku, PurchaseSourceInfo source, bool isSubscription)
    {
        Send(EventNames.PurchaseOk, sku, source);
        if (Game.GameBalance.Features.IsEnabled(Feature.PurchaseAnalyticsForUA))
            SendMonetization(sku, Game.GameBalance.ProductsConfig.GetProductPrice(sku), isSubscription);
    }

    public static void SendMonetization(string sku, double dollars, bool isSubscription = false)
    {
        var value = AnalyticsForUA.MakeValueParam(dollars);
        Analytics.SendClearEvent(isSubscription ? EventNames.SubscriptionMonetization : EventNames.PurchaseMonetization,
            (ParameterNames.Sku, sku), AnalyticsForUA.CurrencyParam, value);
        AnalyticsForUA.SendTotalMonetizationEventVariant(EventNames.TotalMonetization, value);
        AnalyticsForUA.SendTotalMonetizationEventVariant(EventNames.TotalMonetization5Cent, value);
    }

    public static void SendWebViewPurchase(PurchaseData data, PurchaseSourceInfo source) =>
        Analytics.SendEvent(EventNames.WebviewPurchaseReceived, AnalyticsOptions.All,
            (ParameterNames.AfCurrency, data.Purchase.Product?.Currency),
            (ParameterNames.AfRevenue, data.Purchase.Product?.Price),
            (ParameterNames.Sku, data.ProductID),
            (ParameterNames.Source, source.Source),
            (ParameterNames.KorbUserId, Game.KORBController.UserId));

    static void Send(string name, string sku, PurchaseSourceInfo source) =>
        Analytics.SendEvent(name, (ParameterNames.Source, source.Source), (ParameterNames.Sku, sku));
}
