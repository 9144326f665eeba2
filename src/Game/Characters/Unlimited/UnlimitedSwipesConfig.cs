namespace Velvetine;

/// <summary>Who swipes for nothing, and which discount on unlimited swipes a sale gives to whom.</summary>
[BalanceConfig(FirebaseNames.UnlimitedSwipesConfig)]
public sealed class UnlimitedSwipesConfig : ConfigBase
{
    public bool isFreeSwipesBeforeFirstMatchEnable;
    public List<UnlimitedSwipesRangeConfig>? rangeConfig;

    /// <summary>The item of the highest range that the player has reached, if any.</summary>
    public string? FindStoreItemName(int matchedPercentage) =>
        rangeConfig?.OrderBy(range => range.minValue).LastOrDefault(range => range.minValue <= matchedPercentage)?.storeItemName;
}

/// <summary>The store item for players who have matched at least this percentage of the characters.</summary>
public sealed record UnlimitedSwipesRangeConfig(string storeItemName, float minValue);
