namespace Velvetine;

/// <summary>Pays a subscriber's gems: a heap for each period that the store charges, and a handful each day.</summary>
public sealed class GemsSubscriptionManager(Storage storage, GameBalance balance, ITimeManager clock)
{
    const string LogChannel = "Gems subscription";
    const SubscriptionBenefits Benefit = SubscriptionBenefits.GemsSubscription;

    readonly GemsSubscriptionData _data = storage.GetOrNew<GemsSubscriptionData>();

    public GemsSubscriptionConfig Config { get; } = balance.GemsSubscriptionConfig;

    /// <summary>A subscriber keeps the tile when the offer is withdrawn.</summary>
    public bool Enabled => IsOnOffer || _data.hasActiveSubscription;

    /// <summary>The store's record of the plan, while it runs.</summary>
    public PurchasedSubscription? Subscription =>
        _data.hasActiveSubscription ? Game.SubscriptionManager.GetSubscription(_data.sku ?? "") : null;

    bool IsOnOffer =>
        Config.enabled && Config.subscriptionPlans.Exists(plan => Game.BankController.FindForSale(plan.sku) != null);

    /// <summary>How many monthly periods lie between two expiration dates.</summary>
    public static int GetSubscriptionPeriodsAmount(TimeSpan moved) => moved.TotalDays switch
    {
        < 27 => 0,
        < 32 => 1,
        var days => (int)(days / 28),
    };

    /// <summary>A subscription that looks over is not ended yet: the store starts later, and may have renewed it.</summary>
    public void Init()
    {
        _data.plan = GetActiveSubscriptionConfig();
        if (_data.hasActiveSubscription)
            PayRenewals();
        else if (Game.SubscriptionManager.GetSubscription(Benefit) is { } record)
            Start(record);

        Game.BenefitsManager.OnBenefitsStarted += OnBenefitsStarted;
        Game.BenefitsManager.OnBenefitsEnded += OnBenefitsEnded;
        Game.SubscriptionManager.OnExpirationDateChanged += OnExpirationDateChanged;
        Game.ItemFactory.Register(StoreAndShowcaseItemNames.GemsSubscription,
            _ => Enabled ? new GemsSubscriptionItem() : null, isWaiting: CanClaimDailyBonus);
    }

    /// <summary>When the period is over, the store says whether another has begun.</summary>
    public void SlowUpdate()
    {
        if (!_data.hasActiveSubscription || Subscription != null)
            return;

        Game.BankController.RefreshSubscriptions();
        if (Subscription != null)
            return;

        End();
        Game.SubscriptionManager.NotifyStatusChanged(Benefit);
    }

    public bool CanClaimDailyBonus() =>
        Subscription != null && !_data.earlierDailyRewards.Includes(clock.Today, ref _data.lastDailyRewardDate);

    public Payout ClaimDailyBonus()
    {
        if (!CanClaimDailyBonus())
            return Payout.None;
        if (GetActiveSubscriptionConfig() is not { } plan)
        {
            Tessel.LogError($"Couldn't claim daily reward because config for sku is missing: {_data.sku}", LogChannel);
            return Payout.None;
        }

        return Payout.Gems(plan.gemsPerDay).Grant(
            "gems_sub_daily", mark: () => _data.earlierDailyRewards.TryAdd(clock.Today, ref _data.lastDailyRewardDate));
    }

    public TimeSpan TimeToNextDailyReward() => clock.TimeToMidnight;

    /// <summary>As it was bought, if it has been withdrawn since.</summary>
    public GemsSubscriptionConfig.SubscriptionPlan? GetActiveSubscriptionConfig() =>
        Config.subscriptionPlans.Find(plan => plan.sku == _data.sku) ?? _data.plan;

    public int GetMaxDailyReward() => Config.subscriptionPlans.Select(plan => plan.gemsPerDay).DefaultIfEmpty().Max();

    /// <summary>Whoever has been there needs no introduction.</summary>
    public void SkipIntroduction() => _data.hasSeenInfoWindow = true;

    public BaseScreen? ShowInfoPopupIfNeeded()
    {
        if (!IsOnOffer || Game.Player.IsFirstSession || _data.hasSeenInfoWindow)
            return null;

        SkipIntroduction();
        return Game.ScreenManager.ShowUnasked(() => new GemsSubscriptionInfoPopup());
    }

    void Start(PurchasedSubscription record)
    {
        using var hold = storage.HoldSaves();
        _data.hasActiveSubscription = true;
        if (record.Sku == _data.sku && record.ExpirationDate <= _data.expirationDate)
            return; // ended by a clock that was ahead, and paid already

        _data.sku = record.Sku;
        _data.plan = GetActiveSubscriptionConfig();
        _data.expirationDate = record.ExpirationDate;
        _data.lastDailyRewardDate = DateTime.MinValue;
        _data.hasSeenInfoWindow = true;
        PayPeriods(1, record);
    }

    void PayRenewals()
    {
        if (Game.SubscriptionManager.GetSubscription(_data.sku ?? "", includeExpired: true) is not { } record)
            return;

        var periods = GetSubscriptionPeriodsAmount(record.ExpirationDate - _data.expirationDate);
        if (periods == 0)
            return;

        using var hold = storage.HoldSaves();
        _data.expirationDate = record.ExpirationDate;
        PayPeriods(periods, record);
    }

    void PayPeriods(int periods, PurchasedSubscription record)
    {
        if (record.IsRestored)
            return;
        if (GetActiveSubscriptionConfig() is not { } plan)
        {
            Tessel.LogError($"Couldn't find config for gems subscription with sku: {_data.sku}", LogChannel);
            return;
        }

        var gems = Payout.Gems(plan.gemsPerMonth).Times(periods).Grant("gems_sub_monthly").HoldBack();
        Game.LoyaltySystemManager.SaveLoyaltyBonusIfNeed(gems.Rewards);
        Game.WaitForLaunchManager.ShowInstantlyOrInLaunchQueue(
            done => gems.Fly(then: () => done?.Invoke(true)), currencyModifierLink: gems);
    }

    void End()
    {
        _data.hasActiveSubscription = false;
        storage.Save();
    }

    void OnBenefitsStarted(SubscriptionBenefits started)
    {
        if (started != Benefit)
            return;

        if (Game.SubscriptionManager.GetSubscription(Benefit) is not { } record)
            Tessel.LogError("Gem subscription benefits were added, but there's no active subscription", LogChannel);
        else if (!_data.hasActiveSubscription)
            Start(record);
        else if (record.Sku != _data.sku)
            Tessel.LogError($"Subscription skus do not match. Existing: {_data.sku}, added: {record.Sku}", LogChannel);
    }

    void OnBenefitsEnded(SubscriptionBenefits ended)
    {
        if (ended == Benefit && _data.hasActiveSubscription)
            End();
    }

    void OnExpirationDateChanged(string sku)
    {
        if (_data.hasActiveSubscription && sku == _data.sku)
            PayRenewals();
    }
}
