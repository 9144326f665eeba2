namespace Velvetine;

/// <param name="MaximumPrice">For a thousand impressions.</param>
public sealed record UserWaterfallSegment(string Name, float MaximumPrice);

/// <summary>Tiers of players, by the price of the videos they are offered.</summary>
[BalanceConfig(FirebaseNames.UsersWaterfallConfig)]
public sealed class UsersWaterfallConfig : ConfigBase
{
    public bool IsEnabled;
    public List<UserWaterfallSegment>? UserWaterfallSegments;
    public UserWaterfallSegment DefaultUserWaterfallSegment = new("Default", 0);

    public UserWaterfallSegment GetSegmentByPrice(float price) =>
        UserWaterfallSegments?.Where(tier => IsEnabled && price <= tier.MaximumPrice).MinBy(tier => tier.MaximumPrice)
        ?? DefaultUserWaterfallSegment;
}

/// <summary>Class and field names are keys in the save file.</summary>
public sealed class IronSourceData
{
    /// <summary>The price that assigned the last tier.</summary>
    public float Revenue;
}
