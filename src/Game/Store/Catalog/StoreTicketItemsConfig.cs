using System.Diagnostics.CodeAnalysis;

namespace Velvetine;

/// <summary>A pack of tickets that is sold for gems.</summary>
public sealed record StoreTicketItem
{
    public string name = "";

    /// <summary>The size of its tile, by name.</summary>
    public string? prefabId;

    /// <summary>The currency that it pictures, by name; otherwise the first of its rewards.</summary>
    public string? iconId;

    public List<Reward> rewards = [];
    public int gemsPrice;
    public int crossedOutGemsPrice;
    public string? nameLocalizationKey;

    /// <summary>In percent.</summary>
    public int discount;

    public string? tagId;
    public int boosterHours;
}

/// <summary>All ticket packs.</summary>
[BalanceConfig(FirebaseNames.StoreTicketItemsConfig)]
public sealed class StoreTicketItemsConfig : ConfigBase
{
    public List<StoreTicketItem>? _items;

    public bool TryGetItem(string name, [NotNullWhen(true)] out StoreTicketItem? item) =>
        (item = _items?.Find(pack => pack.name == name)) != null;
}
