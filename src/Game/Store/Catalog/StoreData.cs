using Newtonsoft.Json;

namespace Velvetine;

/// <summary>How a tile looks on one screen.</summary>
public sealed record StoreDataStyle(
    string? ParentScreenId, StoreItemBackroundSize BackgroundSize,
    string? SpecialTextKey, string? DescriptionKey, string? GradientColor);

/// <summary>One item that is sold for real money: its product, its goods and the look of its tile.</summary>
public sealed record StoreData
{
    public string Name { get; init; } = "";
    public string Sku { get; init; } = "";

    /// <summary>As the settings state it. Each section knows what it means, and says so in one of the two below.</summary>
    [JsonProperty]
    public float Discount { private get; init; }

    /// <summary>How much less it costs than its goods usually do.</summary>
    [JsonIgnore]
    public float DiscountPercent { get; private init; }

    /// <summary>How much more it gives than usual for its price.</summary>
    [JsonIgnore]
    public float BonusPercent { get; private init; }

    public StoreDataStyle[]? Styles { get; init; }
    public StoreItemBackroundSize BackgroundSize { get; init; }
    public string? TagId { get; init; }

    /// <summary>The key of the tile's title.</summary>
    public string? SpecialText { get; init; }

    public string? DescriptionKey { get; init; }
    public string? GradientColor { get; init; }
    public List<Reward> Rewards { get; init; } = [];
    public List<PlatformSpecificReward>? PlatformSpecificRewards { get; init; }

    [JsonIgnore]
    public List<Reward> ActualRewards =>
        PlatformSpecificRewards?.Find(entry => entry.targetPlatform == PlatformServices.Target).rewards ?? Rewards;

    [JsonIgnore]
    public List<Reward> ProcessedRewards => ActualRewards.ProcessConversion();

    [JsonIgnore]
    public int Gems => ActualRewards.TryGetRewardAmount(CurrencyType.Gems, out var gems) ? gems : 0;

    public StoreDataStyle GetStyle(string? parentScreenId) =>
        Styles?.FirstOrDefault(style => !parentScreenId.IsNullOrEmpty() && style.ParentScreenId == parentScreenId)
        ?? new(null, BackgroundSize, SpecialText, DescriptionKey, GradientColor);

    /// <param name="unit">How many percent a stated 1 is.</param>
    public StoreData WithDiscount(int unit = 1) => this with { DiscountPercent = InPercent(unit) };

    /// <param name="unit">How many percent a stated 1 is.</param>
    public StoreData WithBonus(int unit = 1) => this with { BonusPercent = InPercent(unit) };

    public BankController.StoreItem ToStoreItem() => new(Sku, ProductType.Consumable, ActualRewards);

    // In floats, 0.29 would become 28.999998.
    float InPercent(int unit) => (float)((decimal)Discount * unit);
}
