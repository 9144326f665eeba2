namespace Velvetine;

/// <summary>The packs that pay themselves back now, or what that means for one of them.</summary>
public sealed class GuaranteedCashbackOfferPopup : BaseOfferWithGoodsPopup
{
    readonly bool _isInfo;

    public GuaranteedCashbackOfferPopup() : base(Offer, CashbackOfferManager.PurchaseSource) => Children = [
        Ui.CouponBook(CashbackOfferManager.Casting, CloseScreen, Coupons(Terms, CashbackOfferManager.GetPayload()))
            .Stating("cashback_offer_subtitle2").Counting(Offer.GetCashbackOfferTimer),
    ];

    /// <summary>Only explains: for the badge on a pack's tile.</summary>
    public GuaranteedCashbackOfferPopup(int gemsAmount, int totalDays) : base(Offer, CashbackOfferManager.PurchaseSource)
    {
        _isInfo = true;
        Children = [
            Ui.CouponBook(CashbackOfferManager.Casting, CloseScreen, [Ui.Button("popup_OK_button", CloseScreen)])
                .Stating("cashback_offer_subtitle3", new("gemsAmount", gemsAmount.Grouped()), new("daysAmount", totalDays)),
        ];
    }

    protected override bool IsOver => !_isInfo && !Offer.IsEventActualNow;

    static CashbackOfferManager Offer => Game.CashbackOfferManager;

    protected override void OnEnable() => Game.BankController.OnPurchaseSuccessPopupClosed += ShowPlanIfBought;

    protected override void OnDisable() => Game.BankController.OnPurchaseSuccessPopupClosed -= ShowPlanIfBought;

    static Node Terms(StoreData item) => Ui.Label().OneLine().With(words => words.Localize("cashback_offer_terms",
        new LocPair("gems", item.Gems.Grouped()), new LocPair("days", Offer.GetCashbackDaysAmountBySku(item.Sku))));

    void ShowPlanIfBought(PurchaseData purchase)
    {
        if (!Offer.HasPlanFor(purchase.ProductID))
            return;
        CloseImmediately();
        Game.ScreenManager.Show(new ShopWithCashbackOfferPopup());
    }
}
