namespace Velvetine;

/// <summary>The packs that pay twice now. It closes when one of them is bought.</summary>
public sealed class DoubleOfferPopup : BaseOfferWithGoodsPopup
{
    public DoubleOfferPopup() : base(Offer, DoubleOfferManager.PurchaseSource) => Children = [
        Ui.CouponBook(DoubleOfferManager.Casting, CloseScreen, Coupons(SecondPack, DoubleOfferManager.GetPayload()))
            .Stating("double_offer_facts").Sealed("×2").Counting(Offer.GetTimer),
    ];

    protected override bool IsOver => !Offer.IsEventActualNow();

    static DoubleOfferManager Offer => Game.DoubleOfferManager;

    protected override void OnEnable() => Offer.OnDoubleOfferPaid += CloseScreen;

    protected override void OnDisable() => Offer.OnDoubleOfferPaid -= CloseScreen;

    static Node SecondPack(StoreData item) => Ui.Strong("double_offer_bonus").Filling("gems", item.Gems.Grouped()).OneLine();
}
