namespace Velvetine;

/// <summary>A pack of the super sale on a shelf, with the bonus that comes on top and the time that is left.</summary>
public sealed class SuperSalePurchaseItem : StoreItem
{
    readonly StoreData _offer;
    readonly PurchaseSourceInfo _source;

    public SuperSalePurchaseItem(StoreData offer, BankProduct product, StoreItemBackroundSize size, PurchaseSourceInfo source)
        : base(size)
    {
        _offer = offer;
        _source = source;
        var goods = new Payout(offer.ActualRewards, BoosterUnits.Hours);
        var bonusGems = SuperSaleManager.BonusOf(offer).AmountOf(CurrencyType.Gems);
        Picture.Sprite = StorePurchaseItem.PictureOf(offer);
        Title.IsActive = false;
        Description.Localize("super_sale_on_top", "amount", bonusGems.Grouped());
        Description.IsActive = bonusGems > 0;
        SetGradientColor(Look.Butter);
        ShowGoods(goods);
        ShowLoyaltyBonus(goods);
        Priced(product.Price);
        ShowRibbon(Ui.Row(12, [
            Ui.Tag(tone: Tone.Cherry).Showing($"+{((int)offer.BonusPercent).AsPercent()}"),
            new TimerTag().Launch(Game.EventManager.CountdownToEnd(GameEventIds.SuperSaleLiveOps)),
        ]));
    }

    protected override void Activate() => Game.SuperSaleManager.Purchase(_offer, _source);

    // The store restocks its own shelves; no other may go on promising the bonus.
    protected override void OnUpdate()
    {
        if (!Game.SuperSaleManager.IsEventAvailable)
            Withdraw();
    }
}
