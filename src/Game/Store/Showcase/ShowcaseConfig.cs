using System.Diagnostics.CodeAnalysis;

namespace Velvetine;

/// <param name="items">The names of its plates.</param>
public sealed record ShowcaseTabConfig(string id, string? localizationKey, List<string>? items);

/// <summary>The tabs of the showcase, from left to right.</summary>
[BalanceConfig(FirebaseNames.ShowcaseConfig)]
public sealed class ShowcaseConfig : ConfigBase
{
    public List<ShowcaseTabConfig>? tabsList;

    public bool TryFindTabConfig(string id, [NotNullWhen(true)] out ShowcaseTabConfig? result) =>
        (result = tabsList?.Find(tab => tab.id == id)) != null;
}
