namespace Velvetine;

/// <summary>The packs that come with a bonus during the super sale.</summary>
[BalanceConfig(FirebaseNames.SuperSaleConfig)]
public sealed class SuperSaleConfig : ConfigBase, IInitializable
{
    public bool isEnabled;

    public List<StoreData> offers = [];

    public void Initialize() => offers = offers.ConvertAll(offer => offer.WithBonus());
}

/// <summary>Class and field names are keys in the save file.</summary>
public sealed class SuperSaleData
{
    public DateTime lastLiveOpsPurchaseDate;
}
