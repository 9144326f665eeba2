namespace Velvetine;

/// <summary>Reports each start of the game and each store purchase to the social network.</summary>
public sealed class FacebookController(ISocialAppEvents events)
{
    const string LogChannel = "FacebookHelper";

    public void InitOnStart()
    {
        if (!events.IsInitialized)
            events.Initialize();
        events.ActivateApp();
    }

    /// <summary>Never fails the purchase.</summary>
    public void SendPurchaseAnalytics(string sku, float priceMicros, string currency)
    {
        try
        {
            events.LogPurchase(priceMicros / 1_000_000, currency, sku);
        }
        catch (Exception e)
        {
            Tessel.LogError($"Error while try to send facebook purchase {e.Message}", LogChannel);
        }
    }
}
