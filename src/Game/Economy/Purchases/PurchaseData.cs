using Newtonsoft.Json;

namespace Velvetine;

/// <summary>One purchase as the game sees it. <paramref name="Rewards"/> is the catalog's own list.</summary>
public sealed record PurchaseData(
    string ProductID, ProductType Type, bool IsPending, DateTime PurchaseTime, BankPurchaseResult Purchase, List<Reward>? Rewards)
{
    [JsonIgnore]
    public List<Reward> ProcessedRewards => Rewards.ProcessConversion() ?? [];

    /// <summary>What the catalog gives for a consumable. The bank grants it.</summary>
    [JsonIgnore]
    public Payout Goods => new(ProcessedRewards, BoosterUnits.Hours);

    public override string ToString() => Json.Write(this);
}
