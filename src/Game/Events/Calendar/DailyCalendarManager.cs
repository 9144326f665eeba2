using static Velvetine.CalendarDays;

namespace Velvetine;

/// <summary>A reward for each day. Today's and yesterday's can be claimed, and a whole week pays its Sunday again.</summary>
public sealed class DailyCalendarManager(Storage storage, DailyCalendarConfig config, ITimeManager clock) : ISwipesCardManager
{
    public const string DailyCalendarId = "DAILY_CALENDAR";
    const string LogChannel = "DailyCalendar", Source = "calendar_daily_bonus";

    readonly DailyCalendarData _data = storage.GetOrNew<DailyCalendarData>();
    int _swipeableCardShownThisSession;

    public enum ClaimType { Free, Ads, Claimed, Missed, NotAvailableYet }

    /// <summary>A day has been claimed.</summary>
    public event Action<DateTime>? OnDayStateChanged;

    public bool IsEnabled { get; } = config.IsValid();

    public DateTime Today => clock.Now.Date;

    public bool HasSeenStreakInfo
    {
        get => _data.hasSeenStreakInfo;
        set
        {
            _data.hasSeenStreakInfo = value;
            storage.Save();
        }
    }

    public static bool HasActivePass() => Game.BenefitsManager.HasBenefits(SubscriptionBenefits.DailyCalendar);

    public bool IsPassForSale(bool discount = false) =>
        Game.BankController.FindForSale(GetSubscriptionSku(discount)) != null;

    public void Init()
    {
        Game.ItemFactory.Register(StoreAndShowcaseItemNames.DailyCalendar, _ => IsEnabled ? new DailyCalendarItem() : null);
        Game.BankController.OnAnyPurchaseEnded += OfferDiscountAgain;
    }

    public int GetPassMultiplier() => config.calendarPassMultiplier;

    public string GetSubscriptionSku(bool discount) => discount ? config.calendarPassDiscountSku : config.calendarPassSku;

    public int GetWeekId(DateTime date) => GetWeekNumber(date) % config.weeks.Count;

    public int GetStreakMultiplier(DateTime day) => config.weeks[GetWeekId(day)].streakMultiplier;

    public ClaimType GetClaimType(DateTime day) => (Today - day.Date).Days switch
    {
        _ when IsDayRewardClaimed(day) => ClaimType.Claimed,
        0 or 1 => HasActivePass() ? ClaimType.Free : ClaimType.Ads,
        < 0 => ClaimType.NotAvailableYet,
        _ => ClaimType.Missed,
    };

    public bool IsDayRewardClaimed(DateTime day) => IsMarked(_data.completedDaysBitMasks, day);

    public void NoteVisit()
    {
        if (_data.firstVisitDay <= Today)
            return;
        _data.firstVisitDay = Today;
        Game.SwipeableMechanicsManager.AddSeenOnboardingTimes(DailyCalendarId); // whoever has been here needs no explanation
    }

    /// <summary>Nobody misses what they have never been shown.</summary>
    public bool IsBeforeFirstVisit(DateTime day) => day < _data.firstVisitDay;

    public bool HasDayToClaim() => !IsDayRewardClaimed(Today) || !IsDayRewardClaimed(Today.AddDays(-1));

    /// <summary>A claimed day remembers how it was claimed.</summary>
    public bool HasPassForDay(DateTime day) =>
        IsDayRewardClaimed(day) ? IsMarked(_data.completedWithPassBitMasks, day) : HasActivePass();

    public bool IsAllWeekRewardsClaimed(DateTime day) => Interval(GetWeek(day)).All(IsDayRewardClaimed);

    public bool IsStreakAvailable(DateTime day) => Interval(GetWeek(day)).All(other => GetClaimType(other) != ClaimType.Missed);

    public Payout GetRewards(DateTime day)
    {
        var rewards = config.weeks[GetWeekId(day)].days[ToMondayFirstDayId(day)].rewards
            .Select(reward => reward.ConvertIfNeeded(config.swipesToGemsConversionRate));
        return new Payout(rewards.Sum(), BoosterUnits.Minutes).Times(HasPassForDay(day) ? GetPassMultiplier() : 1);
    }

    /// <summary>Also pays a day that has been missed only just now: midnight may have passed during its video.</summary>
    public Payout ClaimReward(DateTime day, bool withAds)
    {
        if ((Today - day.Date).Days is < 0 or > 2)
            return Payout.None;
        if (IsDayRewardClaimed(day))
        {
            Tessel.LogError($"Reward is already claimed for {day:yyyy-MM-dd}", LogChannel);
            return Payout.None;
        }

        using var together = storage.HoldSaves();
        Mark(_data.completedDaysBitMasks, day);
        if (HasActivePass())
            Mark(_data.completedWithPassBitMasks, day);
        var isWeekComplete = IsAllWeekRewardsClaimed(day);
        var goods = (isWeekComplete ? GetRewardsWithStreakBonus(day) : GetRewards(day)).Grant(Source);
        OnDayStateChanged.RaiseGuarded(day);
        Game.AnalyticsController.SendEvent(EventNames.CalendarRewardClaim,
            (ParameterNames.Day, day.Day), (ParameterNames.CalendarClaimType, withAds ? "ads" : "free"));
        if (isWeekComplete)
            OfferDiscountIfDue(GetWeek(day).Sunday);
        return goods;
    }

    public string GetSwipesCardManagerId() => DailyCalendarId;

    public bool NeedToAddSwipeableCard() =>
        IsEnabled
        && Game.Player.GetTimeSinceInstall() >= TimeSpan.FromHours(config.hoursBeforeFirstShown)
        && HasDayToClaim()
        && _swipeableCardShownThisSession < config.maxSwipeableCardsPerSession
        && CountCardsShownToday() < config.maxSwipeableCardsPerDay;

    public void SwipeableCardAdded()
    {
        _swipeableCardShownThisSession++;
        _data.swipeableCardsShownToday = CountCardsShownToday() + 1;
        _data.swipeableCardsShowDay = Today;
        storage.Save();
    }

    public bool OnSwipeRightAndKeepOrRemoveCard()
    {
        if (IsEnabled)
            Game.ScreenManager.CreateScreen<DailyCalendarScreen>();
        return false;
    }

    static void OfferDiscount() =>
        Game.ScreenManager.ShowUnasked(() => new DailyCalendarMonthlyPassScreen(hasDiscount: true), () => !HasActivePass());

    static uint BitOf(DateTime day) => 1u << (day.Day - 1);

    static bool IsMarked(Dictionary<string, uint> months, DateTime day) =>
        (months.GetValueOrDefault(GetMonthId(day)) & BitOf(day)) != 0;

    static void Mark(Dictionary<string, uint> months, DateTime day) =>
        months[GetMonthId(day)] = months.GetValueOrDefault(GetMonthId(day)) | BitOf(day);

    int CountCardsShownToday() => _data.swipeableCardsShowDay == Today ? _data.swipeableCardsShownToday : 0;

    Payout GetRewardsWithStreakBonus(DateTime day)
    {
        var bonus = GetRewards(GetWeek(day).Sunday).Times(GetStreakMultiplier(day) - 1);
        return new(GetRewards(day).Plus(bonus).Rewards.OrderBy(reward => reward.currency), BoosterUnits.Minutes);
    }

    void OfferDiscountIfDue(DateTime sunday)
    {
        var pause = Stamps.Since(_data.lastStreakDiscountOfferDay, sunday);
        if (HasActivePass() || pause.Days < config.streakOfferDelayWeeks * DailyCalendarConfig.DaysInWeek
            || !IsPassForSale(discount: true))
            return;

        _data.lastStreakDiscountOfferDay = sunday;
        Game.Synchronization.RequireSynchronization(important: true);
        OfferDiscount();
    }

    /// <summary>Whoever has earned it doesn't lose it with a payment that comes to nothing.</summary>
    void OfferDiscountAgain(string sku)
    {
        if (sku == config.calendarPassDiscountSku && !HasActivePass() && !Game.BankController.IsProductOrdered(sku))
            OfferDiscount();
    }
}
