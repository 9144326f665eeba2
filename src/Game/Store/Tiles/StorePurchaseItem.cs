using Names = Velvetine.StoreAndShowcaseItemNames;

namespace Velvetine;

/// <summary>Sells one product for real money. All that follows the tap is the bank's.</summary>
public class StorePurchaseItem : StoreItem
{
    readonly string _sku;
    readonly PurchaseSourceInfo _source;

    public StorePurchaseItem(StoreData item, BankProduct product, PurchaseSourceInfo source, string? parentScreenId = null)
        : base(item.GetStyle(parentScreenId).BackgroundSize)
    {
        _sku = item.Sku;
        _source = source;
        var style = item.GetStyle(parentScreenId);
        Picture.Sprite = PictureOf(item);
        Title.Localize(style.SpecialTextKey ?? "");
        Describe(style.DescriptionKey);
        SetGradientColor(Color.TryParse(style.GradientColor, out var color) ? color : null);
        var goods = new Payout(item.ProcessedRewards, BoosterUnits.Hours);
        if (item.Name == Names.UnlimitedSwipes)
            ShowExtras(item.ProcessedRewards);
        else
            ShowGoods(goods);
        ShowLoyaltyBonus(goods);
        ShowPrice(Ui.Heading().Showing(product.Price).OneLine(), OldPrice(product, item.Discount));
        if (Game.StoreTagManager.TryCreateTag(item.TagId, out var ribbon, new LocPair("discount", $"{item.Discount}")))
            ShowRibbon(ribbon);
    }

    /// <summary>For goods that can be had only once: the tile goes when this turns false.</summary>
    public Func<bool>? IsOnOffer { get; init; }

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

    protected override void Activate() => Game.BankController.PurchaseProduct(_sku, _source);

    protected override void OnUpdate()
    {
        if (IsOnOffer?.Invoke() == false)
            Withdraw();
    }
}
