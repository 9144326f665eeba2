namespace Velvetine;

/// <summary>
/// Short periods in which some packs pay twice. One begins when the store is opened after a long wait, and every purchase
/// starts that wait anew.
/// </summary>
public sealed class DoubleOfferManager(Storage storage, GameBalance balance, ITimeManager clock)
    : ITimerHandler, IOfferWithStoreItemProvider, IOneTimeGoodsSeller, IPurchaseSuccessPopupHandler
{
    public const string PurchaseSource = "store_x2";
    const string LogChannel = nameof(DoubleOfferManager), PayloadId = "x2";

    public static readonly Casting Casting = new("double_offer_title", "double_offer_joke", Stock.Butter,
        "ines", Pose.Surprised, Backdrop.Snapshot("painting_half_cleaned", 0.36f));

    readonly DoubleOfferConfig _config = balance.DoubleOfferConfig;
    readonly DoubleOfferManagerData _data = storage.GetOrNew<DoubleOfferManagerData>();
    List<string> _actualOffersSku = [];
    PurchaseData? _lastDoubled;

    public event Action? OnDoubleOfferPaid;

    public bool IsEnabled => _config.isEnabled && !Game.SuperSaleManager.IsEventAvailable
        && (IsInProgress || Game.SolvencyCohortManager.IsGameEventAvailable(GameEventIds.DoubleOffer));

    bool IsInProgress => _data.state == DoubleOfferState.OfferInProgress;

    TimeSpan PeriodLeft =>
        TimeSpan.FromMinutes(_data.currentPurchasePeriodMinutes) - Stamps.Since(_data.purchasePeriodStartUtc, clock.UtcNow);

    /// <summary>Only a purchase that carries this is paid twice.</summary>
    public static string GetPayload() => OfferPayload.Write(PayloadId);

    public void Init()
    {
        Game.ShowcaseManager.Register(new(StoreAndShowcaseItemNames.DoubleOfferShowcasePlate,
            () => IsEventActualNow() ? CreatePlate : null)
        {
            Timer = this,
        });
        if (_config.promotionItemsSku is null or [])
        {
            if (_config.isEnabled)
                Tessel.LogError("X2 offer store items are not configured", LogChannel);
            return;
        }

        ActualizeOffers();
        if (_data.purchasePeriodStartUtc == default)
            StartPeriod(DoubleOfferState.WaitFirstPurchase, _config.firstPurchasePeriodMinutes);
        EndIfTimeIsUp();
        Game.Instance.OnSlowUpdate += EndIfTimeIsUp;
        Game.BankController.Register(this);
        Game.BankController.OnPurchaseSuccessReceived += HandlePurchase;
    }

    public bool IsEventActualNow() => IsInProgress && IsEnabled && PeriodLeft.IsPositive();

    public bool IsOfferItemAvailable(string sku) => IsEventActualNow() && IsUnpaid(sku);

    public TimeSpan GetTimer() => IsEventActualNow() ? PeriodLeft : TimeSpan.Zero;

    /// <summary>The store has opened.</summary>
    public void StartIfReady()
    {
        if (!IsOfferReadyToStart() || !PacksOf(Game.SolvencyCohortManager.CurrentSolvencyRateId).Exists(CanBeBought))
            return;

        _data.paidPromotionOffers.Clear();
        _data.cashedSolvencyRateId = Game.SolvencyCohortManager.CurrentSolvencyRateId;
        ActualizeOffers();
        StartPeriod(DoubleOfferState.OfferInProgress, _config.offerTimeMinutes);
        storage.Save();
        Game.ScreenManager.ShowUnasked(() => new DoubleOfferPopup(), IsEventActualNow);
    }

    public object? GoodsOf(string sku, string? payload) => PaysTwice(sku, payload) ? (PayloadId, sku) : null;

    public bool IsResponsible(string sku) => sku == _lastDoubled?.ProductID;

    /// <summary>Lets both halves fly to the counters.</summary>
    public void ShowSuccessPurchasePopup(Action onDestroyAction, PurchaseData data) =>
        Store.ShowSuccessfulPurchasePopup(onDestroyAction, data with { Rewards = [.. data.Goods.Times(2).Rewards] });

    static bool CanBeBought(string sku) => Game.BankController.FindForSale(sku) != null;

    bool PaysTwice(string sku, string? payload) => IsUnpaid(sku) && OfferPayload.Names(payload, PayloadId);

    bool IsOfferReadyToStart() =>
        _actualOffersSku is not [] && IsEnabled && !IsInProgress && !PeriodLeft.IsPositive()
        && !Game.CashbackOfferManager.IsEventActualNow;

    bool IsUnpaid(string sku) => _actualOffersSku.Contains(sku) && !_data.paidPromotionOffers.Contains(sku);

    /// <summary>The cohort of the last start holds until the next.</summary>
    void ActualizeOffers() => _actualOffersSku =
        PacksOf(_data.cashedSolvencyRateId.IsNullOrEmpty()
            ? Game.SolvencyCohortManager.CurrentSolvencyRateId : _data.cashedSolvencyRateId);

    List<string> PacksOf(string? cohortId) =>
        Game.SolvencyCohortManager.TryGetDoubleOffers(cohortId, out var own) && own is [_, ..]
            ? own : _config.promotionItemsSku ?? [];

    void EndIfTimeIsUp()
    {
        if (IsInProgress && !PeriodLeft.IsPositive())
            StartWait();
    }

    // The payload counts, not the clock: a purchase that was begun in the period pays twice whenever it arrives.
    void HandlePurchase(PurchaseData purchase)
    {
        _lastDoubled = null;
        if (PaysTwice(purchase.ProductID, purchase.Purchase.DeveloperPayload))
            PayOnceMore(purchase);
        if (!IsInProgress || !_actualOffersSku.Exists(IsUnpaid))
            StartWait();
    }

    void PayOnceMore(PurchaseData purchase)
    {
        if (purchase.Goods.IsEmpty)
            Tessel.LogError($"Can't find any rewards for product {purchase.ProductID}, so nothing is doubled", LogChannel);
        purchase.Goods.Grant(PurchaseSource, mark: () => _data.paidPromotionOffers.Add(purchase.ProductID));
        _lastDoubled = purchase;
        OnDoubleOfferPaid.RaiseGuarded();
    }

    void StartWait() => StartPeriod(DoubleOfferState.WaitRegularPurchase, _config.anyPurchasePeriodHours * 60);

    void StartPeriod(DoubleOfferState state, int minutes)
    {
        _data.state = state;
        _data.purchasePeriodStartUtc = clock.UtcNow;
        _data.currentPurchasePeriodMinutes = minutes;
    }

    TicketPlate CreatePlate() =>
        new TicketPlate(Casting, null, "liveops_learnmore".Localize(), Open).Sealed("×2").Counting(GetTimer);

    static void Open() => Game.ScreenManager.Show(new DoubleOfferPopup());
}
