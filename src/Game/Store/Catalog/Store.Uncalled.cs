using System.Diagnostics.CodeAnalysis;

namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public static partial class Store
{
    public static bool TryGetStoreItemNameByProductId(string? productID, [NotNullWhen(true)] out string? storeItemName)
    {
        storeItemName = null;
        if (productID.IsNullOrEmpty())
            Tessel.LogError("Trying to get store item name by empty productID/sku", LogChannel);
        else
            storeItemName = FindStoreDataByProductId(productID)?.Name;
        return storeItemName != null;
    }
}
