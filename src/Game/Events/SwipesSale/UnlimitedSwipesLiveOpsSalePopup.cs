namespace Velvetine;

/// <summary>Sells unlimited swipes at the sale's price.</summary>
public sealed class UnlimitedSwipesLiveOpsSalePopup : BaseEventPopup
{
    public static readonly Casting Casting =
        new("swipes_sale_title", "swipes_sale_joke", Stock.Butter, "sofia", Pose.Happy, Backdrop.Place("tram_stop"))
        {
            Stand = 0.39f,
        };

    public UnlimitedSwipesLiveOpsSalePopup() : base(GameEventIds.UnlimitedSwipesLiveOpsSale, Casting, "extra_value")
    {
        var swipes = Game.UnlimitedSwipesManager;
        if (swipes.FindOffer() is not { } offer || Game.BankController.GetProduct(offer.Sku) is not { } product)
            return;

        var formerPrice = swipes.FormerPriceOf(offer);
        Content = [
            Ui.Goods(offer.ProcessedRewards),
            Ui.MainButton("swipes_sale_button", () => Buy(offer.Sku)).Tall().Priced(product.Price, formerPrice),
        ];
        Bill.Sealed(formerPrice is null ? null : $"-{offer.DiscountPercent.AsPercent()}");
    }

    public override void ShowAsUpcoming()
    {
        base.ShowAsUpcoming();
        Bill.Facts.Localize("sale_upcoming_desc");
    }

    protected override void OnEnable() => Game.BankController.OnAnyPurchaseSuccess += CloseScreen;

    protected override void OnDisable() => Game.BankController.OnAnyPurchaseSuccess -= CloseScreen;

    static void Buy(string sku) => Game.BankController.PurchaseProduct(sku, new(nameof(UnlimitedSwipesLiveOpsSalePopup)));
}
