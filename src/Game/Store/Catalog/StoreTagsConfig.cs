namespace Velvetine;

public enum StoreTagPrefab
{
    SaleBadge,
    HeartBadge,
    SaleOrangeBadge,
    SaleYellowBadge,
    PopularBadge,
    XxlBadge,
    SuperSaleYellowBadge,
    SuperSaleOrangeBadge,
    SuperSaleRedBadge,
    SuperSaleDiscountBadge,
}

/// <param name="labelText">The key of its words.</param>
public sealed record StoreTagConfig(
    string id, StoreTagPrefab prefabType, string labelText, string? labelColor, string? backgroundColor);

/// <summary>The ribbons that tiles can wear.</summary>
[BalanceConfig(FirebaseNames.StoreTagsConfig)]
public sealed class StoreTagsConfig : ConfigBase
{
    public List<StoreTagConfig>? items;
}
