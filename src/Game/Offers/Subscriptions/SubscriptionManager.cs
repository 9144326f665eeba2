namespace Velvetine;

/// <summary>Records the store subscriptions that the player buys, and turns them into benefits.</summary>
public sealed partial class SubscriptionManager : IBenefitsProvider, IOneTimeGoodsSeller
{
    readonly HashSet<SubscriptionBenefits> _keptUntilRestart = [];
    readonly PurchasedSubscriptionsData _data;
    readonly Storage _storage;
    readonly SubscriptionsConfig _config;
    readonly ITimeManager _clock;
    bool _hasStarted;

    public SubscriptionManager(Storage storage, GameBalance balance, ITimeManager clock)
    {
        _storage = storage;
        _config = balance.SubscriptionsConfig;
        _clock = clock;
        _data = storage.GetOrNew<PurchasedSubscriptionsData>();
        foreach (var record in _data.Subscriptions)
            Stamps.CatchUp(ref record.StartDate, ref record.ExpirationDate);
        Game.BankController.Register(this);
        Game.BenefitsManager.RegisterBenefitsProvider(this);
    }

    public event Action<SubscriptionBenefits>? OnBenefitsChanged;
    public event Action<string>? OnExpirationDateChanged;
    public event Action? OnSubscriptionStatusInitialized;

    public bool IsSubscriptionStatusInitialized { get; private set; }

    /// <summary>Goes by the saved records: the store starts much later, and corrects their dates then.</summary>
    public void InitOnStart()
    {
        _hasStarted = true;
        foreach (var benefits in _data.Subscriptions.Select(BenefitsOf).OfType<SubscriptionBenefits>().Distinct())
            NotifyStatusChanged(benefits);
    }

    /// <summary>The store has reported. Only now can a membership that has begun be told from one that was renewed.</summary>
    public void InitializeSubscriptionStatus()
    {
        if (IsSubscriptionStatusInitialized)
            return;

        IsSubscriptionStatusInitialized = true;
        foreach (var subscription in _data.Subscriptions)
        {
            Game.AnalyticsController.SendEvent(EventNames.SubscriptionCheck,
                (ParameterNames.Sku, subscription.Sku),
                (ParameterNames.Status, subscription.IsPending ? "pending" : "active"),
                (ParameterNames.ExpirationDate, subscription.ExpirationDate));
        }
        OnSubscriptionStatusInitialized.RaiseGuarded();
    }

    /// <summary>Without a benefit, for all of them.</summary>
    public void NotifyStatusChanged(SubscriptionBenefits? benefits = null)
    {
        foreach (var changed in benefits is { } one ? [one] : Enum.GetValues<SubscriptionBenefits>())
            OnBenefitsChanged.RaiseGuarded(changed);
    }

    /// <summary>Nobody loses the VIP or the calendar pass in the middle of playing.</summary>
    public bool IsProvidingBenefits(SubscriptionBenefits benefits)
    {
        var isHeld = _hasStarted && RecordsOf(benefits).Any(IsUsable);
        if (isHeld && benefits is SubscriptionBenefits.VipPass or SubscriptionBenefits.DailyCalendar)
            _keptUntilRestart.Add(benefits);
        return isHeld || _keptUntilRestart.Contains(benefits);
    }

    public PurchasedSubscription? GetSubscription(SubscriptionBenefits benefits) =>
        RecordsOf(benefits).FirstOrDefault(IsUsable)
        ?? (_keptUntilRestart.Contains(benefits) ? RecordsOf(benefits).FirstOrDefault() : null);

    public PurchasedSubscription? GetSubscription(string sku, bool includeExpired = false) =>
        _data.Subscriptions.Find(record => record.Sku == sku && !record.IsPending && (includeExpired || IsUsable(record)));

    /// <summary>When the last subscription to it ends, or has ended. Null without one.</summary>
    public DateTime? GetLastEnd(SubscriptionBenefits benefits) =>
        RecordsOf(benefits).Where(record => !record.IsPending).Max(record => (DateTime?)record.EndAt(_clock.UtcNow));

    public bool HasSubscription(string sku) => GetSubscription(sku) != null;

    public object? GoodsOf(string sku, string? payload) => _config.Subscriptions.Find(entry => entry.Sku == sku)?.Benefits;

    public List<string> GetPurchasedSubscriptionsWithRewards() => [.. _data.SubscriptionsWithRewards];

    /// <summary>Buying a subscription that still runs adds its period to the end.</summary>
    public void AddSubscription(PurchaseData purchase)
    {
        var (sku, running) = (purchase.ProductID, GetSubscription(purchase.ProductID));
        if (_config.GetSubscription(sku) is not { } entry || (purchase.IsPending && running != null))
            return;

        // However long the payment took, the player gets the whole term, and another profile of theirs what is left of it.
        var start = purchase.Purchase.IsRestored ? purchase.PurchaseTime : _clock.UtcNow;
        using var hold = _storage.HoldSaves();
        _data.Subscriptions.RemoveAll(record => record.Sku == sku);
        _data.Subscriptions.Add(new()
        {
            Sku = sku,
            IsPending = purchase.IsPending,
            IsRestored = purchase.Purchase.IsRestored,
            PurchaseToken = purchase.Purchase.PurchaseId,
            StartDate = purchase.Purchase.ExpirationDate is null ? start : default,
            ExpirationDate = purchase.Purchase.ExpirationDate ?? entry.Extend(running?.EndAt(_clock.UtcNow) ?? start),
        });
        NotifyStatusChanged(entry.Benefits);
        OnExpirationDateChanged.RaiseGuarded(sku);

        if (!purchase.IsPending && !_data.SubscriptionsWithRewards.Contains(sku))
        {
            _data.SubscriptionsWithRewards.Add(sku);
            if (!purchase.Purchase.IsRestored)
                SubscriptionsBonusApplyer.TryProcessSubscriptionBonus(sku);
        }
    }

    /// <param name="storeDate">The store's date for a purchase token, if it has one.</param>
    public void RefreshExpirationDates(Func<string, DateTime?> storeDate)
    {
        foreach (var record in _data.Subscriptions)
        {
            if (storeDate(record.PurchaseToken ?? "") is not { } date || date == record.ExpirationDate)
                continue;

            record.ExpirationDate = date;
            record.IsRestored = false;
            _storage.Save();
            NotifyStatusChanged(BenefitsOf(record));
            OnExpirationDateChanged.RaiseGuarded(record.Sku);
        }
    }

    SubscriptionBenefits? BenefitsOf(PurchasedSubscription record) => _config.GetSubscription(record.Sku)?.Benefits;

    IEnumerable<PurchasedSubscription> RecordsOf(SubscriptionBenefits benefits) =>
        _data.Subscriptions.Where(record => BenefitsOf(record) == benefits);

    bool IsUsable(PurchasedSubscription record) => record.IsUsableAt(_clock.UtcNow);
}
