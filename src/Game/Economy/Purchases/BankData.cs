namespace Velvetine;

/// <summary>What the store has delivered to this player. Class and field names are keys in the save file.</summary>
public sealed class BankData
{
    public HashSet<string> OwnedProducts = [];

    /// <summary>Written together with the goods, so that a purchase that is reported again is not granted again.</summary>
    public HashSet<string> GrantedPurchaseIds = [];

    /// <summary>By product, the class of whoever sold it: the payment may come when the settings have another product.</summary>
    public Dictionary<string, string> Sellers = [];
}
