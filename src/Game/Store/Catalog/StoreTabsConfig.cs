using System.Diagnostics.CodeAnalysis;

namespace Velvetine;

public sealed record StoreTabConfig(StoreTabId id, List<string>? items);

/// <summary>The names of the items on each tab of the store, from top to bottom.</summary>
[BalanceConfig(FirebaseNames.StoreTabsConfig)]
public sealed class StoreTabsConfig : ConfigBase
{
    public List<StoreTabConfig>? items;

    public bool TryFindTabConfig(StoreTabId id, [NotNullWhen(true)] out StoreTabConfig? result) =>
        (result = items?.Find(tab => tab.id == id)) != null;
}
