namespace Velvetine;

/// <summary>The lighter VIP status, for so many days: bought with gems or won. It warns of its end, and announces it.</summary>
public sealed class SilverVipMembershipManager : IBenefitsProvider
{
    readonly SilverVipMembershipData _data;
    readonly Storage _storage;
    readonly ITimeManager _clock;
    bool _showReminderInStartupQueue;

    public SilverVipMembershipManager(Storage storage, GameBalance balance, ITimeManager clock)
    {
        Config = balance.SilverVipMembershipConfig;
        _data = storage.GetOrNew<SilverVipMembershipData>();
        _storage = storage;
        _clock = clock;
        ResumeIfEndedTooEarly();
        EndIfOver();
        _showReminderInStartupQueue |= IsReminderDue || _data.isEndUnannounced;
        Game.Instance.OnSlowUpdate += SlowUpdate;
        Game.BenefitsManager.RegisterBenefitsProvider(this);
    }

    public event Action<SubscriptionBenefits>? OnBenefitsChanged;

    public SilverVipMembershipConfig Config { get; }

    public DateTime EndDate => Stamps.End(_data.endDate, _clock.UtcNow, length: _data.endDate - _data.startDate);

    static bool HasStartQueueEnded => Game.Find<StartScreensQueueManager>() is { IsQueueEnded: true };

    static bool MayInterrupt => Game.ScreenManager.Moment == Moment.Free;

    DateTime StartDate => EndDate.AddDays(-_data.totalActiveDays);

    bool IsReminderDue => !Game.BenefitsManager.IsVip && !_data.hasSeenTimeRunnungOutReminder
        && GetTimeLeft().IsPositive() && GetTimeLeft().TotalHours < Config.renewReminderHours;

    public TimeSpan GetTimeLeft() => _data.isActive ? (EndDate - _clock.UtcNow).GetPositiveOrZero() : TimeSpan.Zero;

    public int GetTotalActiveDays() => _data.totalActiveDays;

    public int GetLastPurchasePrice() => _data.lastPurchasePrice;

    public bool IsProvidingBenefits(SubscriptionBenefits benefits) =>
        benefits == SubscriptionBenefits.SilverVipPass && _data.isActive;

    /// <summary>Price and days are saved in one write. Missing gems are offered instead.</summary>
    public bool TryActivating(SilverVipMembershipConfig.PurchaseConfig option, BaseScreen? sourceScreen)
    {
        using var hold = _storage.HoldSaves();
        var source = new PurchaseSourceInfo { Type = "silver_vip" };
        if (!Game.Player.TryPurchaseWithGems(option.price, GemsSpentReason.SilverVip, source, sourceScreen))
            return false;

        _data.lastPurchasePrice = option.price;
        Extend(TimeSpan.FromDays(option.days), (ParameterNames.Period, option.days), celebrates: true);
        return true;
    }

    /// <summary>Starts or prolongs the membership for free, and saves.</summary>
    public void AddOrRefresh(float hours, bool isAllowedToShowReceivedPopup)
    {
        using var hold = _storage.HoldSaves();
        if (!_data.isActive)
            _data.lastPurchasePrice = 0;
        Extend(TimeSpan.FromHours(hours), (ParameterNames.Period, hours / 24), isAllowedToShowReceivedPopup);
    }

    public BaseScreen? ShowReminderInStartupQueueIfNeeded()
    {
        var isOwed = _showReminderInStartupQueue && !Game.BenefitsManager.IsVip;
        _showReminderInStartupQueue = _data.isEndUnannounced = false;
        return isOwed ? ShowEndPopup() : null;
    }

    void Extend(TimeSpan span, EventParameter period, bool celebrates)
    {
        var isRenewal = _data.isActive;
        if (!isRenewal)
            _data.startDate = _data.endDate = _clock.UtcNow;
        _data.endDate += span;
        _data.totalActiveDays = (isRenewal ? _data.totalActiveDays : 0) + span.Days;
        _data.isActive = true;
        _data.hasSeenTimeRunnungOutReminder = _data.isEndUnannounced = false;
        _showReminderInStartupQueue = false;

        if (!isRenewal)
            OnBenefitsChanged.RaiseGuarded(SubscriptionBenefits.SilverVipPass);
        if (celebrates)
            Game.ScreenManager.Show(new SilverVipStatusReceivedPopup(renewedDays: isRenewal ? span.Days : null));
        Game.AnalyticsController.SendEvent(isRenewal ? EventNames.SilverVipProlonged : EventNames.SilverVipStarted,
            period, (ParameterNames.StartedAt, StartDate), (ParameterNames.ValidTill, EndDate));
    }

    // The reminder doesn't queue up behind a chat, where it could turn into the notice and overtake the offer of the pass.
    void SlowUpdate()
    {
        if (IsReminderDue && HasStartQueueEnded && !_showReminderInStartupQueue && MayInterrupt)
            ShowEndPopup();
        EndIfOver();
    }

    /// <summary>By a start with a clock that was ahead.</summary>
    void ResumeIfEndedTooEarly()
    {
        if (_data.isActive || _data.startDate > _clock.UtcNow || _data.endDate <= _clock.UtcNow)
            return;
        _data.isActive = true;
        _data.isEndUnannounced = false;
        _data.totalActiveDays = (_data.endDate - _data.startDate).Days;
    }

    void EndIfOver()
    {
        if (!_data.isActive || EndDate >= _clock.UtcNow)
            return;

        Game.AnalyticsController.SendEvent(EventNames.SilverVipEnded,
            (ParameterNames.Period, _data.totalActiveDays), (ParameterNames.StartedAt, StartDate));
        _data.isActive = false;
        _data.totalActiveDays = 0;
        OnBenefitsChanged.RaiseGuarded(SubscriptionBenefits.SilverVipPass);
        AnnounceEnd(hasOfferStarted: Game.PerpetualSubscriptionOfferManager.TryActivationOnSilverVipEnd());
    }

    void AnnounceEnd(bool hasOfferStarted)
    {
        if (Game.BenefitsManager.IsVip || Game.ScreenManager.HasScreen<SilverVipEndPopup>())
            return;

        _data.isEndUnannounced = true;
        if (!HasStartQueueEnded)
            _showReminderInStartupQueue = true;
        else
            ShowEndPopupAfter(hasOfferStarted ? Game.PerpetualSubscriptionOfferManager.ShowOfferPopup() : null).Forget();
    }

    async Task ShowEndPopupAfter(BaseScreen? offer)
    {
        if (offer != null)
            await offer.ClosedAsync;
        if (!Game.BenefitsManager.IsVip)
            ShowEndPopup();
    }

    // A notice that has to wait for its turn may find the membership renewed.
    SilverVipEndPopup? ShowEndPopup() => Game.ScreenManager.ShowUnasked(
        CreateEndPopup, isStillWanted: () => !Game.BenefitsManager.IsVip && (IsReminderDue || !_data.isActive));

    SilverVipEndPopup CreateEndPopup()
    {
        _data.hasSeenTimeRunnungOutReminder = true;
        _data.isEndUnannounced = false;
        return new SilverVipEndPopup();
    }
}
