/*
 * The constructor draws the whole tile from the pack, and a tap buys that pack on the screen that
 * holds the tile.
 */
namespace Velvetine;

/// <summary>Sells a pack of tickets, and perhaps booster hours with them, for gems.</summary>
public sealed class StorePurchaseItemTickets : StoreItem
{
    readonly StoreTicketItem _pack;

    public StorePurchaseItemTickets(StoreTicketItem pack)
        : base(Enum.TryParse(pack.prefabId, out StoreItemBackroundSize size) ? size : StoreItemBackroundSize.Small)
    {
        _pack = pack;
        // An iconId that names no currency falls back to the currency of the first reward.
        Picture.Sprite = Art.Of(
            Enum.TryParse(pack.iconId, out CurrencyType icon) ? icon : pack.rewards.FirstOrDefault().currency);
        Title.Localize(pack.nameLocalizationKey ?? "");
        ShowGoods(pack.Goods);
        ShowLoyaltyBonus(pack.Goods);
        // The old price appears only when it is higher: 500 is crossed out beside 400, but 400
        // beside 400 is not.
        ShowPrice(
            Ui.Amount(Art.Gem, Ui.Heading().Showing(pack.gemsPrice.Grouped())),
            pack.crossedOutGemsPrice > pack.gemsPrice ? pack.crossedOutGemsPrice.Grouped() : null);
        if (Game.StoreTagManager.TryCreateTag(pack.tagId, out var ribbon))
            ShowRibbon(ribbon.Showing($"-{pack.discount.AsPercent()}"));
    }

    protected override bool SpendsAtOnce => true;

    protected override void Activate() => _pack.Buy(GetInParents<BaseScreen>()).Fly();
}
