namespace Velvetine;

/// <summary>Writes the social network's app events into the analytics file.</summary>
public sealed class DesktopSocialAppEvents(AnalyticsFile log) : ISocialAppEvents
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
