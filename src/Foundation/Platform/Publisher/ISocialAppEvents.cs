namespace Velvetine;

/// <summary>The social network's app events, which the publisher measures its advertising by.</summary>
public interface ISocialAppEvents
{
    bool IsInitialized { get; }

    void Initialize();

    void ActivateApp();

    void LogPurchase(float amount, string currency, string sku);
}
