namespace Velvetine;

/// <summary>
/// An offer that the player's payments call for. It can begin only as the game starts, and ends there too, when its time
/// is up, or when it is bought.
/// </summary>
public abstract class SegmentOfferManagerBase(
    string offerName, SegmentOfferManagerDataBase data, SegmentOfferManagerConfigBase config)
    : ITimerHandler, IPurchaseDeliverer, IOneTimeGoodsSeller
{
    bool _isDeactivationByTimerBlocked;

    /// <summary>Raised while the pack that was paid for is still the one on offer.</summary>
    public event Action? OnOfferPackBought;

    public string OfferName => offerName;

    /// <summary>What the last check found against the offer, or that its time is up.</summary>
    public string? NotActiveReason { get => field ?? (IsTimeUp ? "deactivated by timer" : null); private set; }

    public bool IsActive => data.IsActive && (IsGiftWaiting || (config.isEnabled && !IsTimeUp));

    /// <summary>Bought along with the packs, and still to be collected. Until then nothing ends the offer.</summary>
    public virtual bool IsGiftWaiting => false;

    /// <summary>By itself, at a start of the game.</summary>
    public bool MayGreet => IsActive && !GetAutoShowPromoTimer().IsPositive();

    public bool OfferHasNeverStarted => data.ActivationDateTicks == 0;

    public abstract Casting Casting { get; }

    /// <summary>The product on offer now; empty when there is none.</summary>
    public abstract string Sku { get; }

    public abstract Payout Goods { get; }

    /// <summary>Names the pack on offer to analytics.</summary>
    public abstract string AnalyticsId { get; }

    /// <summary>Of what was activated last: how long it runs, and the pause that follows.</summary>
    protected abstract (float Activity, float Cooldown) Hours { get; }

    // Never written down, so that an offer comes back with a clock that was ahead.
    bool IsTimeUp => !_isDeactivationByTimerBlocked && !GetTimer().IsPositive();

    public abstract IEnumerable<BankController.StoreItem> GetAllStoreItems();

    /// <summary>Null when the store doesn't know what is on offer.</summary>
    public abstract SegmentOfferPopupBase? CreatePopup(SegmentOfferPopupBase.AnalyticsSource source);

    /// <summary>What makes its plate in the showcase; null while there is nothing to buy.</summary>
    public abstract Func<Node>? FindPlate();

    public void RefreshActivation()
    {
        if (IsActive && !CanBeActive())
            data.IsActive = false;
        if (IsActive || !CanBeActive())
            return;

        if (!TryActivateCandidate())
        {
            NotActiveReason = "there is no pack for this player";
            return;
        }

        // Also while switched off, which lets the offer that waits for this one follow.
        data.ActivationDateTicks = Game.TimeManager.UtcNow.Ticks;
        data.LastPromoAutoShowDateTicks = 0;
        data.IsActive = true;
    }

    public void DeactivateByPurchase()
    {
        NotActiveReason = "offer has already bought";
        data.IsActive = false;
    }

    public void BlockDeactivationByTimer() => _isDeactivationByTimerBlocked = true;

    public void UnblockDeactivationByTimer() => _isDeactivationByTimerBlocked = false;

    public TimeSpan GetTimer() => data.IsActive ? LeftSince(data.ActivationDateTicks, Hours.Activity) : TimeSpan.Zero;

    /// <summary>Counts from the activation, however early the offer has ended.</summary>
    public TimeSpan GetCooldownTimer() =>
        CooldownCanBeInProgress() ? LeftSince(data.ActivationDateTicks, Hours.Activity + Hours.Cooldown) : TimeSpan.Zero;

    public bool CooldownIsInProgress() => GetCooldownTimer().IsPositive();

    public TimeSpan GetAutoShowPromoTimer() =>
        LeftSince(data.LastPromoAutoShowDateTicks, config.minIntervalBetweenPromoAutoShowHours);

    public BaseScreen? ShowPromoIfNeed()
    {
        if (!MayGreet || CreatePopup(SegmentOfferPopupBase.AnalyticsSource.autolaunch) is not { } popup)
            return null;
        return Game.ScreenManager.ShowUnasked(Greet, () => IsActive);

        SegmentOfferPopupBase Greet()
        {
            data.LastPromoAutoShowDateTicks = Game.TimeManager.UtcNow.Ticks;
            return popup;
        }
    }

    public void PurchaseOffer(PurchaseSourceInfo sourceInfo) => Game.BankController.PurchaseProduct(Sku, sourceInfo);

    public void SendAnalyticsEvent(string eventName, string source) => Game.AnalyticsController.SendEvent(eventName,
        (ParameterNames.Offer, OfferName), (ParameterNames.Id, AnalyticsId), (ParameterNames.Sku, Sku),
        (ParameterNames.Source, source));

    public bool IsResponsible(string sku) => sku == Sku;

    public object? GoodsOf(string sku, string? payload) => GetAllStoreItems().Any(item => item.Sku == sku) ? sku : null;

    public void Deliver(PurchaseData purchase)
    {
        OnOfferPackBought.RaiseGuarded();
        MoveOnAfterPurchase();
    }

    public virtual IEnumerable<string> GetCheatMenuAdditionalLines() => CooldownIsInProgress()
        ? [$"Cooldown: {General.GetLocalizedTimer(GetCooldownTimer(), texts: null, minCounters: 1, maxCounters: 4)}"]
        : [];

    /// <summary>Why the offer can't be or stay active now; null when nothing speaks against it.</summary>
    protected abstract string? TryToFindNotActiveReason();

    /// <summary>Chooses and records what an activation offers. False when nothing fits, or the store doesn't sell it.</summary>
    protected abstract bool TryActivateCandidate();

    /// <summary>An offer that is switched off sells nothing, but takes its turn all the same.</summary>
    protected bool CanBeSold(string? sku) => !config.isEnabled || Game.BankController.FindForSale(sku) != null;

    protected virtual void MoveOnAfterPurchase() => DeactivateByPurchase();

    protected virtual bool CooldownCanBeInProgress() => !OfferHasNeverStarted && !IsActive;

    /// <summary>For an offer that comes only when another has run and cooled down.</summary>
    protected static string? TryToFindReasonToWaitFor(SegmentOfferManagerBase earlier, string name) =>
        earlier.OfferHasNeverStarted || earlier.IsActive ? $"blocked by {name}"
        : earlier.CooldownIsInProgress() ? $"{name} cooldown is in progress"
        : null;

    static TimeSpan LeftSince(long ticks, float hours)
    {
        var passed = Stamps.Since(new(ticks, DateTimeKind.Utc), Game.TimeManager.UtcNow);
        return (TimeSpan.FromHours(hours) - passed).GetPositiveOrZero();
    }

    bool CanBeActive()
    {
        var reason = TryToFindNotActiveReason();
        NotActiveReason = reason;
        return reason is null;
    }
}

/// <summary>What every segment offer saves. Field names are keys in the save file.</summary>
public abstract class SegmentOfferManagerDataBase
{
    public bool IsActive;

    // Both in UTC, and 0 for never.
    public long ActivationDateTicks;
    public long LastPromoAutoShowDateTicks;
}

public abstract class SegmentOfferManagerConfigBase : ConfigBase
{
    public bool isEnabled = true;
    public float minIntervalBetweenPromoAutoShowHours = 0.083f;
}
