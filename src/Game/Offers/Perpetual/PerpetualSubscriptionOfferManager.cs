namespace Velvetine;

/// <summary>Offers the perpetual VIP pass at a discount for a while: at a start of the game, or when silver VIP ends.</summary>
public sealed class PerpetualSubscriptionOfferManager(Storage storage, GameBalance balance, ITimeManager clock) : ITimerHandler
{
    public const string Sku = PerpetualSubscriptionManager.DiscountedSku;

    public static readonly Casting Casting = new(
        "perpetual_offer_title", "perpetual_offer_joke", Stock.Butter, "priya", Pose.Smile, Backdrop.Place("observatory", 0.14f))
    {
        Stand = 0.4f,
    };

    readonly PerpetualSubscriptionOfferConfig _config = balance.PerpetualSubscriptionOfferConfig;
    readonly PerpetualSubscriptionOfferData _data = storage.GetOrNew<PerpetualSubscriptionOfferData>();
    bool _hasSilverVipEnded;

    public event Action<bool>? OnOfferActiveChanged;

    public bool IsActive => _data.offerIsActive;

    BalanceGeneralVars Settings => balance.GeneralSettings;

    TimeSpan Duration => TimeSpan.FromHours(_config.offerDurationHours);

    public void Init()
    {
        Game.ShowcaseManager.Register(new(StoreAndShowcaseItemNames.PerpetualSubscriptionOfferShowcasePlate, FindPlate)
        {
            Timer = this,
        });
        Game.Instance.OnSlowUpdate += EndActiveOfferIfNeeded;
        Game.BenefitsManager.OnBenefitsStarted += EndActiveOfferIfVip;
        EndActiveOfferIfNeeded();
    }

    /// <summary>Once for each start of the game. A silver VIP may have ended since the last.</summary>
    public void BeginIfDue()
    {
        if (!TryTrigger(_config.delayForSessionStartTriggerDays) && _hasSilverVipEnded)
            TryActivationOnSilverVipEnd();
    }

    public TimeSpan GetTimer() => IsActive ? Stamps.Until(_data.activeOfferEndTime, clock.UtcNow, Duration) : TimeSpan.Zero;

    /// <summary>Whether the offer has started because of it.</summary>
    public bool TryActivationOnSilverVipEnd()
    {
        _hasSilverVipEnded = true; // early in a start the store has yet to say what it sells
        return !IsActive && TryTrigger(_config.delayForSilverVipTriggerDays);
    }

    public BaseScreen? ShowOfferPopupOnStartIfNeeded() =>
        clock.IsToday(_data.dontRemindTodayDate) || Settings.IsTooSoonToRemind(_data.popupLastViewedDate, clock.UtcNow)
            ? null
            : ShowOfferPopup();

    public BaseScreen? ShowOfferPopup() => IsActive && GetProduct() is { } product
        ? Game.ScreenManager.ShowUnasked(() => Greet(product), () => IsActive)
        : null;

    public void DontRemindToday() => _data.dontRemindTodayDate = clock.Now.Date;

    public string GetDiscountText() => $"-{_config.discountPercent.AsPercent()}";

    public BankProduct? GetProduct() => _config.enabled ? Game.BankController.FindForSale(Sku) : null;

    public static void PurchaseOffer() => Game.BankController.PurchaseProduct(Sku, new("perpetual_subscription_offer"));

    PerpetualSubscriptionOfferPopup Greet(BankProduct product)
    {
        _data.popupLastViewedDate = clock.UtcNow;
        return new PerpetualSubscriptionOfferPopup(product, hasRemindToggle: Settings.DaysBetweenReminders == 0);
    }

    // A trigger that finds the wrong player still delays the next one.
    bool TryTrigger(float delayDays)
    {
        if (!IsTriggerReached(delayDays))
            return false;

        _data.previousTriggerTime = clock.UtcNow;
        var starts = IsForThisPlayer();
        if (starts)
        {
            _data.activeOfferEndTime = clock.UtcNow + Duration;
            _data.popupLastViewedDate = default;
            SetActive(true);
        }
        storage.Save();
        return starts;
    }

    bool IsTriggerReached(float delayDays) =>
        GetProduct() != null
        && Game.Player.GetTimeSinceInstall().TotalDays >= _config.minDaysAfterInstall
        && Stamps.Since(_data.previousTriggerTime, clock.UtcNow).TotalDays >= delayDays;

    bool IsForThisPlayer() =>
        !Game.BenefitsManager.IsVip
        && IsAllowed(Game.SolvencyCohortManager.CurrentSolvencyRateId)
        && IsAllowed(Game.SolvencyCohortManager.CalculateSolvencyRateId());

    bool IsAllowed(string? cohortId) => cohortId != null && _config.allowedSolvencyCohorts?.Contains(cohortId) == true;

    void EndActiveOfferIfNeeded()
    {
        if (!_config.enabled || !GetTimer().IsPositive())
            EndActiveOffer();
    }

    void EndActiveOfferIfVip(SubscriptionBenefits benefits)
    {
        if (benefits == SubscriptionBenefits.VipPass)
            EndActiveOffer();
    }

    void EndActiveOffer()
    {
        if (!IsActive)
            return;
        SetActive(false);
        storage.Save();
    }

    void SetActive(bool isActive)
    {
        _data.offerIsActive = isActive;
        OnOfferActiveChanged.RaiseGuarded(isActive);
    }

    Func<Node>? FindPlate()
    {
        if (!IsActive || GetProduct() is not { } product)
            return null;
        return () => new TicketPlate(Casting, null, product.Price, Open).Sealed(GetDiscountText()).Counting(GetTimer);

        void Open() => Game.ScreenManager.Show(new PerpetualSubscriptionOfferPopup(product, hasRemindToggle: false));
    }
}

/// <summary>Class and field names are keys in the save file.</summary>
public sealed class PerpetualSubscriptionOfferData
{
    public DateTime previousTriggerTime;
    public DateTime activeOfferEndTime;

    /// <summary>When the running offer came by itself; empty until it has.</summary>
    public DateTime popupLastViewedDate;

    /// <summary>A local date; the others are UTC.</summary>
    public DateTime dontRemindTodayDate;

    public bool offerIsActive;
}
