namespace Velvetine;

/// <summary>Sells the packs of the super sale.</summary>
public sealed class SuperSaleLiveOpsPopup : BaseEventPopup
{
    public static readonly Casting Casting =
        new("super_sale_title", "super_sale_joke", Stock.Butter, "zoe", Pose.Happy, Backdrop.Place("beach")) { Stand = 0.45f };

    public SuperSaleLiveOpsPopup() : base(GameEventIds.SuperSaleLiveOps, Casting, "super_sale_desc") => Content = [
        .. Game.SuperSaleManager.Config.offers.Select(CouponOf).OfType<Node>(),
        Ui.MainButton("ministore_more_gems", OpenStore).Medium(),
    ];

    static Coupon? CouponOf(StoreData offer)
    {
        if (Game.BankController.GetProduct(offer.Sku) is not { } product)
            return null;

        var bonusGems = SuperSaleManager.BonusOf(offer).AmountOf(CurrencyType.Gems);
        Node[] goods = [
            Ui.Row(16, [.. offer.ProcessedRewards.Select(AmountOf)]),
            Ui.Label("super_sale_on_top").Filling("amount", bonusGems.Grouped()).Soft().OneLine().ShownIf(bonusGems > 0),
        ];
        return new Coupon(StorePurchaseItem.PictureOf(offer), goods, () => Buy(offer))
            .Priced(product.Price).WithRibbon($"+{((int)offer.BonusPercent).AsPercent()}", Tone.Ink).Named(offer.Name);
    }

    static CurrencyItem AmountOf(Reward reward, int place) =>
        new(reward, BoosterUnits.Hours, place == 0 ? Ui.Heading() : Ui.Tiny());

    static void Buy(StoreData offer) => Game.SuperSaleManager.Purchase(offer, new(SuperSaleManager.Source));

    void OpenStore()
    {
        StoreScreen.OpenStore(StoreTabId.Gems);
        CloseScreen();
    }
}
