using Newtonsoft.Json;

namespace Velvetine;

/// <summary>One purchase as the game sees it. <paramref name="Rewards"/> is the catalog's own list.</summary>
public sealed record PurchaseData(
    string ProductID, ProductType Type, bool IsPending, DateTime PurchaseTime, BankPurchaseResult Purchase, List<Reward>? Rewards)
{
    [JsonIgnore]
    public List<Reward> ProcessedRewards => Rewards.ProcessConversion() ?? [];

    public override string ToString() => Json.Write(this);
}
