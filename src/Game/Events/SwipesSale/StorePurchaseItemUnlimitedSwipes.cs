namespace Velvetine;

/// <summary>Sells unlimited swipes, and changes its price on the shelf as their sale comes and goes.</summary>
public sealed class StorePurchaseItemUnlimitedSwipes : StoreItem
{
    readonly PurchaseSourceInfo _source;
    readonly Row _ribbons = Ui.Row(12, []);
    string _sku = "";
    Node? _loyaltyBonus;

    public StorePurchaseItemUnlimitedSwipes(StoreItemBackroundSize size, PurchaseSourceInfo source) : base(size)
    {
        _source = source;
        Picture.Sprite = Art.Of(CurrencyType.Swipes);
        ShowRibbon(_ribbons);
        Attach(new EventWatcher(Refresh));
    }

    static UnlimitedSwipesManager Swipes => Game.UnlimitedSwipesManager;

    protected override void Activate() => Game.BankController.PurchaseProduct(_sku, _source);

    protected override void OnUpdate()
    {
        if (!Swipes.AreUnlimitedSwipesAvailableForPurchase())
            Withdraw();
    }

    static Node[] RibbonsOf(StoreData offer)
    {
        if (Swipes.IsDiscountSku(offer.Sku))
        {
            return [
                Ui.Tag(tone: Tone.Butter).Showing($"-{offer.DiscountPercent.AsPercent()}"),
                new TimerTag().Launch(Swipes.GetTimer),
            ];
        }

        var discount = new LocPair("discount", offer.DiscountPercent);
        return Game.StoreTagManager.TryCreateTag(offer.TagId, out var tag, discount) ? [tag] : [];
    }

    void Refresh()
    {
        if (Swipes.FindOffer() is not { } offer || offer.Sku == _sku
            || Game.BankController.GetProduct(offer.Sku) is not { } product)
            return;

        _sku = offer.Sku;
        Title.Localize(offer.SpecialText ?? "");
        Describe(offer.DescriptionKey);
        ShowExtras(offer.ProcessedRewards);
        _loyaltyBonus?.Destroy();
        _loyaltyBonus = ShowLoyaltyBonus(new Payout(offer.ActualRewards, BoosterUnits.Hours));
        Priced(product.Price, Swipes.FormerPriceOf(offer));
        _ribbons.Children = RibbonsOf(offer);
    }
}
