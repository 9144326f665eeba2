using System.Diagnostics.CodeAnalysis;

namespace Velvetine;

/// <summary>Adds a bonus to one pack in each window of the super sale: the first that the player buys.</summary>
public sealed class SuperSaleManager(Storage storage, GameBalance balance, ITimeManager clock)
    : IStoreItemsProvider, IPurchaseDeliverer, IOneTimeGoodsSeller
{
    public const string Source = "super_sale";
    const string EventId = GameEventIds.SuperSaleLiveOps;

    readonly SuperSaleData _data = storage.GetOrNew<SuperSaleData>();
    readonly Dictionary<string, Payout> _bonusesToShow = [];

    public SuperSaleConfig Config { get; } = balance.SuperSaleConfig;

    public CatalogPlace CatalogPlace => CatalogPlace.SuperSale;

    public bool IsEventAvailable => Config.isEnabled && Game.EventManager.IsEventActualNow(EventId) && !IsPaidInCurrentPeriod();

    string CurrentWindow => $"{Game.EventManager.GetStartedWindow(EventId).endDate:s}";

    public static Payout BonusOf(StoreData offer) => new(
        offer.ActualRewards.Select(reward => reward with { amount = (int)((decimal)offer.BonusPercent * reward.amount / 100) }),
        BoosterUnits.Hours);

    public void Init()
    {
        Game.BankController.Register(this);
        Game.BankController.OnPurchaseSuccessPopupClosed += ShowBonus;
        Game.EventManager.RegisterPopup<SuperSaleLiveOpsPopup>(EventId, HasPacksToSell);
        Game.ItemFactory.RegisterStandIn(CreateTile);
        Game.ShowcaseManager.Register(ShowcaseItem.ForEvent(StoreAndShowcaseItemNames.SuperSaleLiveOps, EventId,
            () => EventShowcasePlate.Create(EventId, SuperSaleLiveOpsPopup.Casting), HasPacksToSell));
    }

    public bool IsPaidInCurrentPeriod() =>
        Game.EventManager.IsEventActualNow(EventId)
        && Game.EventManager.GetStartedWindow(EventId).Contains(_data.lastLiveOpsPurchaseDate);

    public bool TryGetStoreData(string sku, [NotNullWhen(true)] out StoreData? offer)
    {
        offer = Config.offers.Find(candidate => candidate.Sku == sku);
        return offer != null;
    }

    /// <summary>The purchase is marked, so that it gets its bonus however late the payment is confirmed.</summary>
    public void Purchase(StoreData offer, PurchaseSourceInfo source) =>
        Game.BankController.PurchaseProduct(offer.Sku, source, IsEventAvailable ? Json.Write(new Payload(CurrentWindow)) : null);

    public IEnumerable<BankController.StoreItem> GetAllStoreItems() =>
        Config.offers.Where(offer => !Game.BankController.IsStoreItemRegistered(offer.Sku)).Select(offer => offer.ToStoreItem());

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

    bool HasPacksToSell() =>
        IsEventAvailable && Config.offers.Exists(offer => Game.BankController.FindForSale(offer.Sku) != null);

    void FinishSuperSale()
    {
        _data.lastLiveOpsPurchaseDate = clock.Now;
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
        && Game.BankController.GetProduct(offer.Sku) is { } product
            ? new(offer, product, item.BackgroundSize, source)
            : null;

    sealed record Payload(string? superSaleUntil);
}
