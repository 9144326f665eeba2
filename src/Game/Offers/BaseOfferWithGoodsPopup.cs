namespace Velvetine;

/// <summary>An offer that puts some of the shelf's own packs on better terms.</summary>
public interface IOfferWithStoreItemProvider
{
    bool IsOfferItemAvailable(string sku);
}

/// <summary>A coupon book with the packs that such an offer still sells.</summary>
public abstract class BaseOfferWithGoodsPopup(IOfferWithStoreItemProvider offer, string purchaseSource) : OfferPopup
{
    /// <summary>In the shelf's order, without those that the store doesn't know; then the way to all the others.</summary>
    /// <param name="terms">The line under a pack's gems.</param>
    protected Node[] Coupons(Func<StoreData, Node> terms, string payload) => [
        .. Game.StoreConfig.Items.Where(item => offer.IsOfferItemAvailable(item.Sku)).DistinctBy(item => item.Sku)
            .Select(item => CouponOf(item, terms(item), payload)).OfType<Coupon>(),
        StoreButton(),
    ];

    Coupon? CouponOf(StoreData item, Node terms, string payload)
    {
        if (Game.BankController.GetProduct(item.Sku) is not { } product)
            return null;
        return new Coupon(StorePurchaseItem.PictureOf(item), [new CurrencyItem(Payout.Gems(item.Gems)), terms], Buy)
            .Priced(product.Price).Named($"{item.Name}Coupon");

        void Buy() => Game.BankController.PurchaseProduct(item.Sku, new(purchaseSource), payload);
    }
}
