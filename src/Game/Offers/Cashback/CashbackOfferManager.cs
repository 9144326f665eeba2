namespace Velvetine;

/// <summary>
/// A window in which some packs pay their gems back over the following days. It opens when the player leaves the store
/// after a long time without a purchase.
/// </summary>
public sealed partial class CashbackOfferManager(Storage storage, GameBalance balance, ITimeManager clock)
    : ITimerHandler, IGetUpdaterForShowcase, IOfferWithStoreItemProvider, IOneTimeGoodsSeller
{
    public const string PurchaseSource = "store_cashback";
    const string LogChannel = nameof(CashbackOfferManager), PayloadId = "cashback";

    public static readonly Casting Casting = new("cashback_offer_title", "cashback_offer_joke", Stock.Paper,
        "lars", Pose.Smile, Backdrop.Snapshot("storm_at_sea", 0.3f));

    readonly CashbackOfferConfig _config = balance.CashbackOfferConfig;
    readonly CashbackOfferManagerData _data = storage.GetOrNew<CashbackOfferManagerData>();
    bool _isInitialized;

    public bool IsEventActualNow => GetCashbackOfferTimer().IsPositive() && IsFreeToRun;

    bool IsFreeToRun => _isInitialized && !Game.DoubleOfferManager.IsEventActualNow() && !Game.SuperSaleManager.IsEventAvailable;

    List<SkuWithCashbackPeriod> ActualOffers =>
        Game.SolvencyCohortManager.TryGetCashbackOffer(_data.cachedSolvencyRateId, out var list) ? list : [];

    /// <summary>Keeps the promise for a purchase that is begun in the window and confirmed after it.</summary>
    public static string GetPayload() => OfferPayload.Write(PayloadId);

    /// <summary>A run of the game that begins during a double offer has no window at all. Plans are paid in any case.</summary>
    public void Init()
    {
        Game.ShowcaseManager.Register(new(StoreAndShowcaseItemNames.CashbackOfferShowcasePlate,
            () => HasPlans || IsEventActualNow ? CashbackOfferShowcasePlate.Create : null)
        {
            Timer = this,
            Updater = this,
        });
        Game.BankController.Register(this);
        Game.BankController.OnPurchaseSuccessReceived += HandlePurchase;
        if (!_config.isEnabled || Game.DoubleOfferManager.IsEventActualNow())
            return;

        _isInitialized = true;
        if (_data.anyPurchasePeriodEndDate is null)
            StartWait();
        SlowUpdate();
    }

    public void SlowUpdate()
    {
        if (_data.cashbackOfferTimeEndDate is null || GetCashbackOfferTimer().IsPositive())
            return;
        _data.cashbackOfferTimeEndDate = null;
        StartWait();
    }

    /// <summary>The store has closed. Gives the popup if a window has opened and could be shown at once.</summary>
    public BaseScreen? ShowGuaranteedCashbackPopupIfNeed()
    {
        if (!IsWindowDue())
            return null;

        _data.cachedSolvencyRateId = Game.SolvencyCohortManager.CurrentSolvencyRateId;
        if (!ActualOffers.Exists(CanBeSold))
            return null;
        _data.cashbackOfferTimeEndDate = clock.Now.AddHours(_config.cashbackOfferTimeInHours);
        storage.Save();
        return Game.ScreenManager.ShowUnasked(() => new GuaranteedCashbackOfferPopup(), () => IsEventActualNow);
    }

    public bool IsOfferItemAvailable(string sku) => IsEventActualNow && IsUnpaid(sku);

    public object? GoodsOf(string sku, string? payload) =>
        IsUnpaid(sku) && OfferPayload.Names(payload, PayloadId) ? (PayloadId, sku) : null;

    public int GetAvailableOfferItemsCount() => ActualOffers.Count(offer => IsOfferItemAvailable(offer.sku));

    /// <summary>-1 for a product that is not on offer.</summary>
    public int GetCashbackDaysAmountBySku(string sku) => FindOffer(sku) is { } offer ? (int)(offer.durationInHours / 24) : -1;

    /// <summary>What is left of the window.</summary>
    public TimeSpan GetCashbackOfferTimer() => Until(_data.cashbackOfferTimeEndDate, _config.cashbackOfferTimeInHours);

    /// <summary>Until the next part of a plan, or else what is left of the window.</summary>
    public TimeSpan GetTimer() => GetNextReward() is { Amount: > 0 } next ? next.Date - clock.Now : GetCashbackOfferTimer();

    SkuWithCashbackPeriod? FindOffer(string sku) => ActualOffers.Find(offer => offer.sku == sku);

    bool IsUnpaid(string sku) => FindOffer(sku) != null && !HasPlanFor(sku);

    bool CanBeSold(SkuWithCashbackPeriod offer) => !HasPlanFor(offer.sku) && Game.BankController.FindForSale(offer.sku) != null;

    bool IsWindowDue() =>
        IsFreeToRun && Game.SolvencyCohortManager.IsGameEventAvailable(GameEventIds.CashbackOffer)
        && _data.cashbackOfferTimeEndDate is null
        && !Until(_data.anyPurchasePeriodEndDate, _config.anyPurchasePeriodInHours).IsPositive();

    void StartWait() => _data.anyPurchasePeriodEndDate = clock.Now.AddHours(_config.anyPurchasePeriodInHours);

    void HandlePurchase(PurchaseData purchase)
    {
        if (_isInitialized)
            StartWait();
        if (IsOfferItemAvailable(purchase.ProductID) || GoodsOf(purchase.ProductID, purchase.Purchase.DeveloperPayload) != null)
            AddPlan(purchase, GetCashbackDaysAmountBySku(purchase.ProductID));
    }

    TimeSpan Until(DateTime? end, float longestHours) =>
        Stamps.Until(end ?? default, clock.Now, TimeSpan.FromHours(longestHours));
}
