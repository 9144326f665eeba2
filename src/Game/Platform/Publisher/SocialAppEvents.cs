namespace Velvetine;

/// <summary>The social network's app events, which the publisher measures its advertising by.</summary>
public sealed class SocialAppEvents(AnalyticsFile log)
{
    const string Service = "social";

    public bool IsInitialized { get; private set; }

    public void Initialize()
    {
        IsInitialized = true;
        log.Write(Service, "initialized");
    }

    public void ActivateApp() => log.Write(Service, "activated");

    public void LogPurchase(float amount, string currency, string sku) =>
        log.Write(Service, $"purchase {amount} {currency} sku={sku}");
}
