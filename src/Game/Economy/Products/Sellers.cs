namespace Velvetine;

// What a feature implements to sell something for real money.

/// <summary>Adds a feature's own products to the catalog.</summary>
public interface IStoreItemsProvider
{
    IEnumerable<BankController.StoreItem> GetAllStoreItems();
}

/// <summary>Sells gems under an analytics source of its own.</summary>
public interface IGemSource
{
    string Name { get; }

    bool IsSourceForItem(string sku);
}

public interface IPurchaseResponsible
{
    bool IsResponsible(string sku);
}

/// <summary>Sells something that nobody needs twice, perhaps as several products.</summary>
public interface IOneTimeGoodsSeller
{
    /// <summary>Equal for all purchases that buy the same thing; null for another seller's product.</summary>
    object? GoodsOf(string sku, string? payload);
}

/// <summary>Sells a product that is owned for good.</summary>
public interface INonConsumablePurchaseHandler : IPurchaseResponsible, IOneTimeGoodsSeller
{
    void Initialize(BankData ownership);

    /// <summary>The product has become owned. What is granted here is saved together with it.</summary>
    void PurchaseDataUpdated(string sku);
}

/// <summary>A seller that celebrates its purchase with a popup of its own.</summary>
public interface IPurchaseSuccessPopupHandler
{
    void ShowSuccessPurchasePopup(Action onDestroyAction, PurchaseData data);
}
