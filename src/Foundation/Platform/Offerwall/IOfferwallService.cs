namespace Velvetine;

/// <summary>A service that shows a wall of offers, and keeps the currency that the player earns there.</summary>
public interface IOfferwallService
{
    event Action<int>? CurrencyEarned;

    /// <summary>Whether there is anything left to earn.</summary>
    bool HasOffers { get; }

    void SetConsent(bool hasConsent);

    Task<bool> Connect(string sdkKey, CancellationToken cancellation);

    /// <summary>Each showing needs its content loaded anew.</summary>
    Task<bool> RequestContent(string placementId, CancellationToken cancellation);

    /// <summary>Ends when the player has dismissed the wall.</summary>
    Task ShowContent(string placementId);

    Task<int> GetCurrencyBalance(CancellationToken cancellation);

    /// <summary>Asked again with the id of its last spend, it says yes again and takes nothing.</summary>
    Task<bool> SpendCurrency(string spendId, int amount, CancellationToken cancellation);

    void AwardCurrency(int amount);
}
