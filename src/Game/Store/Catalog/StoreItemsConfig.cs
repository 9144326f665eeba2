using System.Diagnostics.CodeAnalysis;

namespace Velvetine;

/// <summary>The items of the store's shelf.</summary>
[BalanceConfig(FirebaseNames.StoreItemsConfig)]
public sealed class StoreItemsConfig : ConfigBase, IInitializable
{
    public List<StoreData> Items = [];

    public void Initialize() => Items = Items.ConvertAll(item => item.WithDiscount());

    /// <summary>Of two items with one name, the later counts.</summary>
    public bool TryGetItem(string name, [NotNullWhen(true)] out StoreData? result) =>
        (result = Items.FindLast(item => item.Name == name)) != null;
}

/// <summary>The products that unlock an epic or ultimate character, with the gems that come with each.</summary>
[BalanceConfig(FirebaseNames.StoreEpicCharactersConfig)]
public sealed class StoreEpicCharactersConfig : ConfigBase
{
    public List<StoreData> Items = [];
}
