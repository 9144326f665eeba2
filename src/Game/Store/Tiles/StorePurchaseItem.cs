/*
 * Picture, title, description and gradient are set once in the constructor, while Show draws
 * whatever depends on the offer that is running. OnUpdate compares that offer with the terms drawn
 * last and calls Show again only when they differ. A tap passes the SKU to the bank with the
 * payload of the terms on display.
 */
using Names = Velvetine.StoreAndShowcaseItemNames;

namespace Velvetine;

/// <summary>Sells one product for real money. All that follows the tap is the bank's.</summary>
public class StorePurchaseItem : StoreItem
{
    readonly StoreData _item;
    readonly BankProduct _product;
    readonly PurchaseSourceInfo _source;
    readonly Node _loyaltyBonus;
    /// <summary>
    /// The terms drawn last, written only by Show. Activate reads this and not PresentTerms, so the
    /// payload matches what the tile displays even if an offer has changed since the last update.
    /// </summary>
    Terms _terms;

    public StorePurchaseItem(StoreData item, BankProduct product, PurchaseSourceInfo source, string? parentScreenId = null)
        : base(item.GetStyle(parentScreenId).BackgroundSize)
    {
        _item = item;
        _product = product;
        _source = source;
        var style = item.GetStyle(parentScreenId);
        Picture.Sprite = PictureOf(item);
        Title.Localize(style.SpecialTextKey ?? "");
        Describe(style.DescriptionKey);
        SetGradientColor(Color.TryParse(style.GradientColor, out var color) ? color : null);
        // This has to come before Show, which switches the bonus on and off through the field.
        _loyaltyBonus = ShowLoyaltyBonus(Goods);
        Show(PresentTerms);
    }

    enum Terms { Plain, Double, Cashback }

    /// <summary>For goods that can be had only once: the tile goes when this turns false.</summary>
    public Func<bool>? IsOnOffer { get; init; }

    Payout Goods => new(_item.ProcessedRewards, BoosterUnits.Hours);

    /// <summary>
    /// Cashback is asked first, so it wins when both offers cover the same SKU.
    /// </summary>
    Terms PresentTerms =>
        Game.CashbackOfferManager.IsOfferItemAvailable(_item.Sku) ? Terms.Cashback
        : Game.DoubleOfferManager.IsOfferItemAvailable(_item.Sku) ? Terms.Double
        : Terms.Plain;

    /// <summary>What the product would cost without a discount in percent, as a price that ends in .99.</summary>
    public static string? OldPrice(BankProduct product, float discount) => discount is > 0 and < 100
        ? product.PriceWith(MathF.Ceiling(product.PriceMicros / (100 - discount) * 100 / 1_000_000) - 0.01)
        : null;

    public static Sprite PictureOf(StoreData item) => item.Name switch
    {
        Names.Tiny => Art.GemPack(1),
        Names.Small => Art.GemPack(2),
        Names.Medium or Names.SuperSaleGrand => Art.GemPack(3),
        Names.Big or Names.Deluxe => Art.GemPack(4),
        Names.Huge or Names.Mega or Names.UltraLavishPack => Art.GemPack(5),
        _ => Art.Of(item.ActualRewards.FirstOrDefault().currency),
    };

    protected override void Activate() => Game.BankController.PurchaseProduct(_item.Sku, _source, _terms switch
    {
        Terms.Double => DoubleOfferManager.GetPayload(),
        Terms.Cashback => CashbackOfferManager.GetPayload(),
        _ => null,
    });

    protected override void OnUpdate()
    {
        // Without an IsOnOffer the comparison is null == false, which does not hold, so such a
        // tile is never withdrawn here.
        if (IsOnOffer?.Invoke() == false)
            Withdraw();
        else if (PresentTerms != _terms)
            Show(PresentTerms);
    }

    void Show(Terms terms)
    {
        _terms = terms;
        _loyaltyBonus.IsActive = terms != Terms.Double;
        // Under either offer the tile lists the gems alone instead of the processed rewards, and
        // the double offer adds the same amount again as "+N".
        if (terms == Terms.Plain)
            ShowGoods(Goods);
        else
            ShowGoods(Payout.Gems(_item.Gems), terms == Terms.Double ? SecondPack() : null);
        // A price of 4.99 with a discount of 50 gives 4,990,000 / 50 * 100 / 1,000,000 = 9.98,
        // which rounds up to 10 and becomes 9.99. A discount of 0, or of 100 and more, gives no
        // old price.
        var oldPrice = terms == Terms.Double ? null : OldPrice(_product, _item.DiscountPercent);
        Priced(_product.Price, oldPrice);
        ShowRibbon(terms switch
        {
            Terms.Double => Ui.Tag("double_offer_tag", Tone.Butter, Icons.Copy),
            Terms.Cashback => CashbackBadge(),
            _ => OwnTag(),
        });
    }

    Tag? OwnTag() =>
        Game.StoreTagManager.TryCreateTag(_item.TagId, out var tag, new LocPair("discount", _item.DiscountPercent)) ? tag : null;

    TextLocalizer SecondPack() => Ui.Strong().Showing($"+{_item.Gems.Grouped()}").Colored(Look.Cherry2);

    TapButton CashbackBadge()
    {
        var days = Game.CashbackOfferManager.GetCashbackDaysAmountBySku(_item.Sku);
        var badge = Ui.Tap(Explain, Ui.Tag("cashback_offer_tag", Tone.Butter, Icons.Info));
        badge.TouchMargin = Look.Gap;
        return badge;

        void Explain() => Game.ScreenManager.Show(new GuaranteedCashbackOfferPopup(_item.Gems, days));
    }
}
