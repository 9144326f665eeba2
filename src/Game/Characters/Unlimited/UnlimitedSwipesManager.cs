namespace Velvetine;

/// <summary>Class and field names are keys in the save file.</summary>
public sealed class UnlimitedSwipesData
{
    public bool HasUnlimitedSwipesPaid;
}

/// <summary>Sells the deck that never runs out.</summary>
public sealed class UnlimitedSwipesManager(Storage storage, GameBalance balance)
    : IProductAvailabilityProvider, IOneTimeGoodsSeller
{
    public const string StoreItemName = "UnlimitedSwipes", UltraLavishPackName = "UltraLavishPack";
    public const string UnlimitedSwipesSku = "com.dunmarch.velvetine.unlimited_swipes_offer";
    public const string UnlimitedSwipesDiscount1Sku = "com.dunmarch.velvetine.unlimited_swipes_discount1";
    public const string UnlimitedSwipesDiscount2Sku = "com.dunmarch.velvetine.unlimited_swipes_discount2";
    public const string UnlimitedSwipesDiscount3Sku = "com.dunmarch.velvetine.unlimited_swipes_discount3";

    /// <summary>A pack that includes unlimited swipes.</summary>
    public const string UltraLavishPackSku = "com.dunmarch.velvetine.lavish_pack";

    readonly UnlimitedSwipesData _data = storage.GetOrNew<UnlimitedSwipesData>();

    public event Action? OnUnlimitedSwipesPurchased;

    public UnlimitedSwipesConfig Config => field ??= balance.UnlimitedSwipesConfig;

    public bool HasUnlimitedSwipesBeenPaid => _data.HasUnlimitedSwipesPaid;

    static SwipesManager Deck => Game.SwipesManager;

    public void Initialize()
    {
        Game.BankController.OnPurchaseSuccessReceived += Grant;
        Game.BankController.Register(this);
        Game.ItemFactory.Register(StoreItemName, CreateTile);
        Game.ItemFactory.Register(UltraLavishPackName, source =>
            ItemFactory.ProductTile(UltraLavishPackName, source, isOnOffer: AreUnlimitedSwipesAvailableForPurchase));
    }

    public bool HasFreeSwipes() => HasUnlimitedSwipesBeenPaid
        || (Config.isFreeSwipesBeforeFirstMatchEnable && Deck.GetMatchesData() is [] && !Deck.IsAnyActiveMatches());

    public bool AreUnlimitedSwipesAvailableForPurchase() => !HasUnlimitedSwipesBeenPaid && Deck.IsAnybodyLeftToMeet();

    public bool IsResponsible(string sku) => sku == UnlimitedSwipesSku || IsDiscountSku(sku);

    public bool IsDiscountSku(string sku) =>
        sku is UnlimitedSwipesDiscount1Sku or UnlimitedSwipesDiscount2Sku or UnlimitedSwipesDiscount3Sku;

    public bool IsProductAvailableForPurchase(string sku) => IsResponsible(sku) && AreUnlimitedSwipesAvailableForPurchase();

    public object? GoodsOf(string sku, string? payload) => Unlocks(sku) ? this : null;

    /// <summary>Whether their sale would have a price for this player.</summary>
    public bool TakesPartInSales() => AreUnlimitedSwipesAvailableForPurchase() && FindSaleItemName() is { } name
        && balance.StoreConfig.TryGetItem(name, out var item) && Game.BankController.FindForSale(item.Sku) != null;

    /// <summary>During their sale, the cheaper item that the player's matches have earned.</summary>
    public string GetStoreItemName() =>
        Game.EventManager.IsEventActualNow(GameEventIds.UnlimitedSwipesLiveOpsSale) && FindSaleItemName() is { } name
            ? name : StoreItemName;

    /// <summary>Null while there is nothing to sell.</summary>
    public StoreData? FindOffer() =>
        AreUnlimitedSwipesAvailableForPurchase() && balance.StoreConfig.TryGetItem(GetStoreItemName(), out var item)
        && item.Sku != "" ? item : null;

    /// <summary>The regular price, to strike through beside an item of the sale.</summary>
    public string? FormerPriceOf(StoreData offer) =>
        IsDiscountSku(offer.Sku) ? Game.BankController.GetProduct(UnlimitedSwipesSku)?.Price : null;

    public TimeSpan GetTimer() => FindOffer() is { } offer && IsDiscountSku(offer.Sku)
        ? Game.EventManager.GetTimeLeft(GameEventIds.UnlimitedSwipesLiveOpsSale)
        : TimeSpan.Zero;

    /// <summary>The share of all stories that the player has found, rounded down.</summary>
    public int GetMatchedCharactersPercentage()
    {
        var matched = Deck.GetCharacters(CharacterState.PendingMatch, CharacterState.Matched).Count(match => !match.IsDummy);
        var total = matched + balance.Characters.AllCharInfos().Count(Deck.IsCharCanBeMatched);
        return total == 0 ? 0 : matched * 100 / total;
    }

    string? FindSaleItemName() => Config.FindStoreItemName(GetMatchedCharactersPercentage());

    StorePurchaseItemUnlimitedSwipes? CreateTile(PurchaseSourceInfo source) =>
        FindOffer() is { } offer && Game.BankController.GetProduct(offer.Sku) != null ? new(offer.BackgroundSize, source) : null;

    bool Unlocks(string sku) => IsResponsible(sku) || sku == UltraLavishPackSku;

    void Grant(PurchaseData purchase)
    {
        if (!Unlocks(purchase.ProductID))
            return;
        _data.HasUnlimitedSwipesPaid = true;
        OnUnlimitedSwipesPurchased.RaiseGuarded();
    }
}
