namespace Velvetine;

/// <summary>The packs that come with a bonus during the super sale.</summary>
[BalanceConfig(FirebaseNames.SuperSaleConfig)]
public sealed class SuperSaleConfig : ConfigBase
{
    public bool isEnabled;

    /// <summary>An offer's Discount is its bonus in percent of its rewards: 50, not 0.5 as in an instant offer.</summary>
    public List<StoreData> offers = [];
}

/// <summary>Class and field names are keys in the save file.</summary>
public sealed class SuperSaleData
{
    public DateTime lastLiveOpsPurchaseDate;
}
