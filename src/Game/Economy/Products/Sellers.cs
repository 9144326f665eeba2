namespace Velvetine;

/// <summary>
/// A feature that sells for real money. It takes the roles below that fit, and joins with
/// <see cref="BankController.Register"/>.
/// </summary>
public interface ISeller;

/// <summary>Of two providers that list one product, the earlier has it.</summary>
public enum CatalogPlace
{
    SegmentOffers, EpicCharacters, InstantOffer, LuckyChance, LuckyHand, LegendaryConversionOffer,
    SuperSale, RiskFreeLuckyHand, EpicRetentionEvent, DatingPass, AdBonus,
}

/// <summary>Adds a feature's own products to the catalog. The bank grants their rewards.</summary>
public interface IStoreItemsProvider : ISeller
{
    CatalogPlace CatalogPlace { get; }

    IEnumerable<BankController.StoreItem> GetAllStoreItems();
}

public interface IPurchaseResponsible : ISeller
{
    bool IsResponsible(string sku);
}

/// <summary>Has something to record or to give for its products, beyond the catalog's rewards.</summary>
public interface IPurchaseDeliverer : IPurchaseResponsible
{
    /// <summary>
    /// Once for each payment, inside the purchase's one write: don't await. It may come during start-up, with no screen
    /// to show, no popup to follow and the offer long over; the payload is all that is left of the tap on the price.
    /// </summary>
    void Deliver(PurchaseData purchase);
}

/// <summary>
/// Delivers without asking the settings what was sold. So a payment is honoured even if its product has been replaced by
/// another since it was ordered.
/// </summary>
public interface ILastingDeliverer : IPurchaseDeliverer;

/// <summary>Can withdraw its products, because the player already has what they give.</summary>
public interface IProductAvailabilityProvider : IPurchaseResponsible
{
    bool IsProductAvailableForPurchase(string sku);
}

/// <summary>Sells gems under an analytics source of its own.</summary>
public interface IGemSource : ISeller
{
    string Name { get; }

    bool IsSourceForItem(string sku);
}

/// <summary>Sells something that nobody needs twice, perhaps as several products.</summary>
public interface IOneTimeGoodsSeller : ISeller
{
    /// <summary>Equal for all purchases that buy the same thing; null for another seller's product.</summary>
    object? GoodsOf(string sku, string? payload);
}

/// <summary>Sells characters, who can be had in other ways too. An open order keeps them out of those.</summary>
public interface ICharacterSeller : ISeller
{
    /// <summary>Their ids; none for another seller's product.</summary>
    IEnumerable<string> CharactersOf(string sku, string? payload);
}

/// <summary>Sells a product that is owned for good.</summary>
public interface INonConsumablePurchaseHandler : IPurchaseResponsible, IOneTimeGoodsSeller
{
    void Initialize(BankData ownership);

    /// <summary>A product has become owned: it was bought, or the store has restored it.</summary>
    void PurchaseDataUpdated();

    /// <summary>Only after a sale. What is granted here is saved together with the product.</summary>
    void GrantGift(string sku) { }
}

/// <summary>Celebrates its purchases with a popup of its own.</summary>
public interface IPurchaseSuccessPopupHandler : IPurchaseResponsible
{
    void ShowSuccessPurchasePopup(Action onDestroyAction, PurchaseData data);
}
