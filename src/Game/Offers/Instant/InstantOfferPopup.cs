namespace Velvetine;

/// <summary>The second pack, as a postcard. It doesn't come back, so closing asks first.</summary>
public sealed class InstantOfferPopup : PopupScreen
{
    static readonly Casting Casting =
        new("instant_offer_title", "instant_offer_joke", Stock.Paper, "tess", Pose.Portrait, Backdrop.Snapshot("soup"));

    readonly string _sku;

    public InstantOfferPopup(StoreData offer, BankProduct product)
    {
        _sku = offer.Sku;
        var discount = offer.DiscountPercent > 0 ? offer.DiscountPercent.AsPercent() : null;
        Children = [
            Ui.Postcard(Casting, AskBeforeClosing, Ui.Sums(offer.ProcessedRewards), [
                Ui.MainButton("instant_offer_buy", BuyOffer).Priced(product.Price),
            ]).Stating("instant_offer_short_desc").Sealed(discount, "instant_offer_value".Localize()),
        ];
    }

    protected override void OnEnable() => Game.BankController.OnPurchaseSuccessReceived += CloseIfBought;

    protected override void OnDisable() => Game.BankController.OnPurchaseSuccessReceived -= CloseIfBought;

    void BuyOffer() => Game.BankController.PurchaseProduct(_sku, new("instant_offer"));

    void CloseIfBought(PurchaseData purchase)
    {
        if (purchase.ProductID == _sku)
            CloseScreen();
    }

    // Not a yes-or-no question: Escape leads back to the offer.
    void AskBeforeClosing()
    {
        var warning = UniversalPopUpView.Create(UniversalPopUpView.InstantOfferWarningPopup);
        warning.ShowErrorPopupTwoButtons("instant_offer_full_desc".Localize(), "instant_offer_close".Localize(), CloseScreen,
            "instant_offer_back".Localize(), null, "instant_offer_full_title".Localize());
        warning.SetImage(Icons.EnvelopeSimple);
    }
}
