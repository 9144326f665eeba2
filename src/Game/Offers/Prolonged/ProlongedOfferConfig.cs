namespace Velvetine;

/// <param name="rewards">One for each day; a booster counts in minutes.</param>
public sealed record ProlongedOffer(string sku, List<Reward>? rewards);

/// <summary>The products whose goods come day by day. Each cohort names one of them.</summary>
[BalanceConfig(FirebaseNames.ProlongedOfferConfig)]
public sealed class ProlongedOfferConfig : ConfigBase
{
    public bool isEnabled;
    public List<ProlongedOffer> prolongedOffers = [];

    public List<Reward> GetRewardsBySku(string? sku) =>
        prolongedOffers.Find(offer => string.Equals(offer.sku, sku, StringComparison.OrdinalIgnoreCase))?.rewards ?? [];
}
