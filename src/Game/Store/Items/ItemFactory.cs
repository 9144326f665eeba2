using Names = Velvetine.StoreAndShowcaseItemNames;

namespace Velvetine;

/// <summary>Turns the name of an item into its tile. A name that is unknown or not on offer now gives none.</summary>
public static class ItemFactory
{
    static bool AreUnlimitedSwipesOnOffer => Game.UnlimitedSwipesManager.AreUnlimitedSwipesAvailableForPurchase();
    static bool IsWebShopOnOffer => Game.TopUpsManager is { Enabled: true, IsReminderAvailable: true };

    /// <param name="parentScreenId">Chooses among an item's styles.</param>
    public static void Create(string name, IStoreItemsContainer parent, string? parentScreenId = null)
    {
        if (TileOf(name, parent.SourceInfo, parentScreenId) is { } tile)
            parent.InsertItem(tile.Named(name), tile.BackgroundSize);
    }

    static StoreItem? TileOf(string name, PurchaseSourceInfo source, string? screenId) => name switch
    {
        Names.Daily => new StoreDailyRewardItem(BonusType.Daily),
        Names.Night => new StoreDailyRewardItem(BonusType.Night),
        Names.FreeGems => Game.AdManager.GetReward(AdPlacements.Store) > 0 ? new StoreFreeGemsItem() : null,
        Names.Vip => StoreVipPopupItem.IsOnOffer ? new StoreVipPopupItem("vip_showcase_plate") : null,
        Names.TopUpGemsReminderPlate => IsWebShopOnOffer ? new TopUpReminderStoreItem("top_up_gems_plate") : null,
        Names.TopUpContentReminderPlate => IsWebShopOnOffer ? new TopUpReminderStoreItem("top_up_content_plate") : null,
        Names.UnlimitedSwipes or Names.UltraLavishPack => ProductTile(name, source, isOnOffer: () => AreUnlimitedSwipesOnOffer),
        Names.GoldenTicketTier1 or Names.GoldenTicketTier2 or Names.GoldenTicketsBundle => ProductTile(name, new("store")),

        // These are sold by their own offers, never as plain packs.
        Names.UnlimitedSwipesDiscount1 or Names.UnlimitedSwipesDiscount2 or Names.UnlimitedSwipesDiscount3
            or Names.SuperSaleGrand or Names.NoAds or Names.ProlongedOffer => null,

        _ when Game.GameBalance.StoreTicketItemsConfig.TryGetItem(name, out var pack) => new StorePurchaseItemTickets(pack),
        _ => ProductTile(name, source, screenId),
    };

    static StorePurchaseItem? ProductTile(
        string name, PurchaseSourceInfo source, string? screenId = null, Func<bool>? isOnOffer = null) =>
        Game.GameBalance.StoreConfig.TryGetItem(name, out var item) && isOnOffer?.Invoke() != false
        && Game.BankController.GetProduct(item.Sku) is { } product
            ? new(item, product, source, screenId) { IsOnOffer = isOnOffer }
            : null;
}
