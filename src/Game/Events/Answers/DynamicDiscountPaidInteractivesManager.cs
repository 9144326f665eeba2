namespace Velvetine;

/// <summary>Makes paid answers cheaper for an hour, from the moment that it can tell the player so.</summary>
public sealed class DynamicDiscountPaidInteractivesManager(Storage storage, GameBalance balance, ITimeManager clock)
    : ITimerHandler
{
    readonly DynamicDiscountPaidInteractivesConfig _config = balance.DynamicDiscountPaidInteractivesConfig;
    readonly DynamicDiscountPaidInteractivesManagerData _data = storage.GetOrNew<DynamicDiscountPaidInteractivesManagerData>();

    /// <summary>True when a discount begins; false once, when somebody next looks after it has run out.</summary>
    public event Action<bool>? OnDiscountAvailabilityChanged;

    /// <summary>The answers' sale takes its place.</summary>
    public bool IsActive => _config.isEnabled && !IsSaleRunning && DiscountEndDate > clock.Now;

    public float DiscountSize => _config.discount;
    public DateTime DiscountStartDate => Stamps.Settle(_data.discountStartDate, clock.Now);
    public DateTime DiscountEndDate => Stamps.End(_data.discountEndDate, clock.Now, Duration);
    public bool IsNeedNotifyToday { get => _data.isNeedNotifyToday; set => _data.isNeedNotifyToday = value; }

    /// <summary>From 1 down to 0.</summary>
    public float ShareLeft => IsActive ? (float)((DiscountEndDate - clock.Now) / (DiscountEndDate - DiscountStartDate)) : 0;

    TimeSpan Duration => TimeSpan.FromMinutes(_config.discountDurationInMinutes);
    TimeSpan NoPurchasePeriod => TimeSpan.FromHours(_config.anyPurchasePeriodInHours);

    bool IsSaleRunning => Game.EventManager.IsEventActualNow(GameEventIds.PaidInteractivesLiveOpsSale);
    bool WasViewedToday => clock.IsToday(_data.lastViewedDate);

    bool IsDue => !IsSaleRunning && DiscountEndDate == default
        && Stamps.Until(_data.anyPurchasePeriodEndDate, clock.Now, NoPurchasePeriod) == TimeSpan.Zero
        && Game.ChatsManager.HasStoriesLeft();

    public void Init()
    {
        if (!_config.isEnabled)
            return;

        if (_data.anyPurchasePeriodEndDate == default)
            StartNoPurchasePeriod();
        ClearEndedWindow();
        IsNeedNotifyToday |= !WasViewedToday;
        Game.BankController.OnAnyPurchaseSuccess += StartNoPurchasePeriod;
        Game.ShowcaseManager.Register(new(StoreAndShowcaseItemNames.DynamicDiscountPaidInteractivesPlate,
            () => IsActive ? CreatePlate : null)
        {
            Timer = this,
        });
    }

    public void Update()
    {
        if (CanBegin())
            Game.ScreenManager.ShowUnasked(StartWindow, isStillWanted: CanBegin);
    }

    /// <summary>Its step among the start popups: a reminder of a discount that is still running.</summary>
    public BaseScreen? ShowPopupOnStartIfNeed() =>
        IsActive && IsNeedNotifyToday ? Game.ScreenManager.ShowUnasked(Greet, () => IsActive) : null;

    public void ShowPopupOnRequest()
    {
        if (IsActive)
            Game.ScreenManager.Show(new DynamicDiscountPopup()).HideRemindToggle();
    }

    public TimeSpan GetTimer()
    {
        ClearEndedWindow();
        return (DiscountEndDate - clock.Now).GetPositiveOrZero();
    }

    bool CanBegin()
    {
        if (!_config.isEnabled)
            return false;

        ClearEndedWindow();

        // The hour must not run out in a window that nobody is looking at.
        return Stage.IsAttended && !WasViewedToday && !Game.AdManager.IsAtPeace && Game.StartScreensQueueManager.HasLateTurn
            && IsDue;
    }

    DynamicDiscountPopup StartWindow()
    {
        _data.discountStartDate = clock.Now;
        _data.discountEndDate = clock.Now + Duration;
        OnDiscountAvailabilityChanged.RaiseGuarded(true);
        return Greet().With(popup => popup.OnClose += Game.AdManager.KeepPeace);
    }

    DynamicDiscountPopup Greet()
    {
        _data.lastViewedDate = clock.Now;
        return new DynamicDiscountPopup();
    }

    void ClearEndedWindow()
    {
        if (DiscountEndDate == default || DiscountEndDate > clock.Now)
            return;

        StartNoPurchasePeriod();
        _data.discountStartDate = _data.discountEndDate = default;
        OnDiscountAvailabilityChanged.RaiseGuarded(false);
    }

    void StartNoPurchasePeriod() => _data.anyPurchasePeriodEndDate = clock.Now + NoPurchasePeriod;

    PosterPlate CreatePlate() => new PosterPlate(DynamicDiscountPopup.Casting, ShowPopupOnRequest).Counting(GetTimer)
        .Saying(() => "personal_discount_plate".Localize("discount", PaidInteractivesDiscount.Words(DiscountSize)));
}
