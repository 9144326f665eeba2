namespace Velvetine;

/// <summary>The lighter VIP status, for so many days: bought with gems or won. It warns of its end, and announces it.</summary>
public sealed class SilverVipMembershipManager : IBenefitsProvider
{
    readonly SilverVipMembershipData _data;
    readonly Storage _storage;
    readonly ITimeManager _clock;
    bool _waitsForChat;

    public SilverVipMembershipManager(Storage storage, GameBalance balance, ITimeManager clock)
    {
        Config = balance.SilverVipMembershipConfig;
        _data = storage.GetOrNew<SilverVipMembershipData>();
        _storage = storage;
        _clock = clock;
        Stamps.CatchUp(ref _data.startDate, ref _data.endDate);
        ResumeIfEndedTooEarly();
        EndIfOver();
        _waitsForChat = IsNoticeOwed;
        Game.Instance.OnSlowUpdate += SlowUpdate;
        Game.BenefitsManager.RegisterBenefitsProvider(this);
    }

    public event Action<SubscriptionBenefits>? OnBenefitsChanged;

    public SilverVipMembershipConfig Config { get; }

    public DateTime EndDate => Stamps.End(_data.endDate, _clock.UtcNow, length: _data.endDate - _data.startDate);

    static bool HasStartQueueEnded => Game.Find<StartScreensQueueManager>() is { IsQueueEnded: true };

    /// <summary>Older versions kept only the end and the days.</summary>
    DateTime StartDate => _data.startDate == default ? EndDate.AddDays(-_data.totalActiveDays) : _data.startDate;

    /// <summary>Of the end, or of its coming. A gift ends without one.</summary>
    bool IsNoticeOwed => !Game.BenefitsManager.IsVip && _data.lastPurchasePrice > 0
        && (_data.isEndUnannounced || (IsAboutToEnd && !_data.hasSeenTimeRunnungOutReminder));

    /// <summary>A start or a chat after which something else came leaves the notice for the next return from a chat.</summary>
    bool HasWaitedItsTurn => !_waitsForChat || Game.StartScreensQueueManager.HasLateTurn;

    bool IsAboutToEnd => GetTimeLeft().IsPositive() && GetTimeLeft().TotalHours < Config.renewReminderHours;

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

    public BaseScreen? ShowReminderInStartupQueueIfNeeded() => ShowNoticeIfOwed();

    void Extend(TimeSpan span, EventParameter period, bool celebrates)
    {
        var isRenewal = _data.isActive;
        if (!isRenewal)
            _data.startDate = _data.endDate = _clock.UtcNow;
        _data.endDate += span;
        _data.totalActiveDays = (isRenewal ? _data.totalActiveDays : 0) + span.Days;
        _data.isActive = true;
        _data.hasSeenTimeRunnungOutReminder = _data.isEndUnannounced = _waitsForChat = false;

        if (!isRenewal)
            OnBenefitsChanged.RaiseGuarded(SubscriptionBenefits.SilverVipPass);
        if (celebrates)
            Game.ScreenManager.Show(new SilverVipStatusReceivedPopup(renewedDays: isRenewal ? span.Days : null));
        Game.AnalyticsController.SendEvent(isRenewal ? EventNames.SilverVipProlonged : EventNames.SilverVipStarted,
            period, (ParameterNames.StartedAt, StartDate), (ParameterNames.ValidTill, EndDate));
    }

    // The notice doesn't queue up behind a chat, where it could overtake the offer of the pass.
    void SlowUpdate()
    {
        EndIfOver();
        _data.isEndUnannounced &= !Game.BenefitsManager.IsVip;
        _waitsForChat |= IsNoticeOwed && Game.ScreenManager.HasScreen<ChatScreen>();
        if (HasStartQueueEnded && HasWaitedItsTurn && Game.ScreenManager.Moment == Moment.Free)
            ShowNoticeIfOwed();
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
        _waitsForChat = false; // that was the reminder, not this end
        OnBenefitsChanged.RaiseGuarded(SubscriptionBenefits.SilverVipPass);
        AnnounceEnd(hasOfferStarted: Game.PerpetualSubscriptionOfferManager.TryActivationOnSilverVipEnd());
    }

    void AnnounceEnd(bool hasOfferStarted)
    {
        // A reminder that is still open turns into the notice.
        _data.isEndUnannounced = !Game.ScreenManager.HasScreen<SilverVipEndPopup>();
        if (hasOfferStarted && _data.isEndUnannounced && HasStartQueueEnded)
            Game.PerpetualSubscriptionOfferManager.ShowOfferPopup();
    }

    SilverVipEndPopup? ShowNoticeIfOwed() =>
        IsNoticeOwed ? Game.ScreenManager.ShowUnasked(CreateEndPopup, isStillWanted: () => IsNoticeOwed && HasWaitedItsTurn) : null;

    SilverVipEndPopup CreateEndPopup()
    {
        _data.hasSeenTimeRunnungOutReminder = true;
        _data.isEndUnannounced = _waitsForChat = false;
        return new SilverVipEndPopup();
    }
}
