namespace Velvetine;

/// <summary>The players who have lately spent at least so much, and the events and products that they are shown.</summary>
public sealed class SolvencyCohort
{
    public const string AllAvailableTag = "all";

    public string solvencyRateId = "";
    public double spendingThreshold;

    /// <summary>"all" opens every event, but only as the single entry.</summary>
    public List<string> availableGameEventIds = [];

    public List<string>? doubleOfferItemsSku;
    public List<SkuWithCashbackPeriod>? cashbackOfferItemsSku;
    public string? instantOfferSku;
    public string? prolongedOfferItemSku;
    public CashbackLiveOpsConfigItem? cashbackLiveOpsConfigItem;

    public bool Opens(string gameEventId) =>
        Lists(gameEventId) || (availableGameEventIds.Count == 1 && Lists(AllAvailableTag));

    bool Lists(string id) => availableGameEventIds.Contains(id, StringComparer.OrdinalIgnoreCase);
}

public sealed record SkuWithCashbackPeriod(string sku, float durationInHours);

public sealed record CashbackLiveOpsConfigItem(int gemsGoal, List<Reward> reward, List<Reward>? additionalReward);
