using System.Diagnostics.CodeAnalysis;

namespace Velvetine;

/// <summary>Adds a bonus to one pack in each window of the super sale: the first that the player buys.</summary>
public sealed class SuperSaleManager(Storage storage, GameBalance balance, EventManager events, BankController bank)
    : IStoreItemsProvider, IPurchaseDeliverer, IOneTimeGoodsSeller
{
    public const string Source = "super_sale";
    const string EventId = GameEventIds.SuperSaleLiveOps;

    readonly SuperSaleData _data = storage.GetOrNew<SuperSaleData>();
    readonly Dictionary<string, Payout> _bonusesToShow = [];

    public SuperSaleConfig Config { get; } = balance.SuperSaleConfig;

    public CatalogPlace CatalogPlace => CatalogPlace.SuperSale;

    public bool IsEventAvailable => Config.isEnabled && events.IsEventActualNow(EventId) && !IsPaidInCurrentPeriod();

    string CurrentWindow => $"{events.GetStartedWindow(EventId).endDate:s}";

    public static Payout BonusOf(StoreData offer) => new(
        offer.ActualRewards.Select(reward => reward with { amount = (int)((decimal)offer.BonusPercent * reward.amount / 100) }),
        BoosterUnits.Hours);

    public void Init(ItemFactory tiles, ShowcaseManager showcase)
    {
        bank.Register(this);
        bank.OnPurchaseSuccessPopupClosed += ShowBonus;
        events.RegisterPopup<SuperSaleLiveOpsPopup>(EventId, HasPacksToSell);
        tiles.RegisterStandIn(CreateTile);
        showcase.Register(ShowcaseItem.ForEvent(StoreAndShowcaseItemNames.SuperSaleLiveOps, EventId,
            () => EventShowcasePlate.Create(EventId, SuperSaleLiveOpsPopup.Casting), HasPacksToSell));
    }

    public bool IsPaidInCurrentPeriod() =>
        events.IsEventActualNow(EventId) && events.GetStartedWindow(EventId).Contains(_data.lastLiveOpsPurchaseDate);

    public bool TryGetStoreData(string sku, [NotNullWhen(true)] out StoreData? offer)
    {
        offer = Config.offers.Find(candidate => candidate.Sku == sku);
        return offer != null;
    }

    /// <summary>The purchase is marked, so that it gets its bonus however late the payment is confirmed.</summary>
    public void Purchase(StoreData offer, PurchaseSourceInfo source) =>
        bank.PurchaseProduct(offer.Sku, source, IsEventAvailable ? Json.Write(new Payload(CurrentWindow)) : null);

    public IEnumerable<BankController.StoreItem> GetAllStoreItems() =>
        Config.offers.Where(offer => !bank.IsStoreItemRegistered(offer.Sku)).Select(offer => offer.ToStoreItem());

    public bool IsResponsible(string sku) => TryGetStoreData(sku, out _);

    public object? GoodsOf(string sku, string? payload) => IsResponsible(sku) ? MarkOf(payload) : null;

    public void Deliver(PurchaseData purchase)
    {
        var mark = MarkOf(purchase.Purchase.DeveloperPayload);
        if (!TryGetStoreData(purchase.ProductID, out var offer) || (mark is null && !IsEventAvailable))
            return;

        var bonus = BonusOf(offer).Grant(Source);
        if (Game.GameStateHandler.HasSessionStarted)
            _bonusesToShow[purchase.Purchase.PurchaseId] = bonus.HoldBack();

        // A late payment of an earlier window doesn't use up this one.
        if (mark is null || mark.superSaleUntil == CurrentWindow)
            FinishSuperSale();
    }

    static Payload? MarkOf(string? text) =>
        BankExtensions.TryParsePayload(text, out Payload? payload) && payload.superSaleUntil != null ? payload : null;

    bool HasPacksToSell() => IsEventAvailable && Config.offers.Exists(offer => bank.FindForSale(offer.Sku) != null);

    void FinishSuperSale()
    {
        _data.lastLiveOpsPurchaseDate = Game.TimeManager.Now;
        Game.ScreenManager.CloseScreenIfExists<SuperSaleLiveOpsPopup>();
        if (Game.ScreenManager.TryFindLastScreen(out StoreScreen? store))
            store.SelectTab(StoreTabId.Gems);
    }

    void ShowBonus(PurchaseData purchase)
    {
        if (_bonusesToShow.Remove(purchase.Purchase.PurchaseId, out var bonus) && !bonus.IsEmpty)
            Game.ScreenManager.Show(new AnimatedRewardPopup(bonus, "super_sale_bonus".Localize(), () => bonus.Fly()));
    }

    SuperSalePurchaseItem? CreateTile(string name, PurchaseSourceInfo source) =>
        IsEventAvailable && balance.StoreConfig.TryGetItem(name, out var item) && TryGetStoreData(item.Sku, out var offer)
        && bank.GetProduct(offer.Sku) is { } product
            ? new(offer, product, item.BackgroundSize, source)
            : null;

    sealed record Payload(string? superSaleUntil);
}
