namespace Velvetine;

/// <summary>Refills an empty deck one free card at a time, until it is full or the day's allowance is used.</summary>
public sealed class SwipeRestoreTimer(SwipesManager deck, CharactersStoreData data, SwipesConfig config)
{
    public bool IsSwipeRestoreLimit => data.addedFreeSwipesTodayCounter >= config.SwipeRestoreMaximum;

    /// <summary>Negative when it is overdue or no timer runs.</summary>
    public TimeSpan TimeUntilNewSwipe => data.addSwipeDate - Now ?? TimeSpan.FromTicks(-1);

    static DateTime Now => Game.TimeManager.Now;

    static DateTime Midnight => Now.Date.AddDays(1);

    static BoosterManager Booster => Game.BoosterManager;

    static float Acceleration => Booster.NEW_SWIPES_ACCELERATION;

    int MissingCards => config.MaxCharactersInStack - deck.GetCharactersInQueueCount();

    /// <summary>When the deck will be full again; null when it is, or no timer runs.</summary>
    public DateTime? CalculateTimeTillFullSwipes() =>
        MissingCards > 0 ? data.addSwipeDate?.AddMinutes((MissingCards - 1) * config.RestoreTimeMins) : null;

    public void ResetFreeCardLimitAndTimer() => (data.addedFreeSwipesTodayCounter, data.addSwipeDate) = (0, Now);

    internal void InitOnStart()
    {
        RollDayOver();
        Booster.OnActivateBooster += () => StretchWait(1 / Acceleration);
        Booster.OnBoosterEnds += () => StretchWait(Acceleration);
        if (Booster.BoosterEndedOffline())
            StretchWait(Acceleration);
    }

    internal void StartIfDeckIsEmpty()
    {
        if (!deck.IsAnyCharsInQueue())
            data.addSwipeDate ??= Now + Period(Booster.HasBooster());
    }

    internal void Update()
    {
        RollDayOver();
        if (!IsSwipeRestoreLimit)
            DealDueCards();
        if (IsSwipeRestoreLimit)
            data.addSwipeDate = Midnight;
    }

    internal void RollDayOver()
    {
        var stamp = data.lastSwipeAddDate;
        if (Now.Date > (stamp.Kind == DateTimeKind.Local ? stamp : stamp.ToLocalTime()).Date)
            StartNewDay();
    }

    internal void StartNewDay() => (data.addedFreeSwipesTodayCounter, data.lastSwipeAddDate) = (0, Game.TimeManager.UtcNow);

    void DealDueCards()
    {
        if (data.addSwipeDate is not { } due)
            return;
        if (due > Now + PeriodAt(due))
            data.addSwipeDate = Now + PeriodAt(due);

        for (; due < Now && !IsSwipeRestoreLimit && data.addSwipeDate != null; due += PeriodAt(due))
        {
            if (MissingCards > 0 && deck.Dealer.AddCharacterToPool().IsCommon)
                data.addedFreeSwipesTodayCounter++;
            data.addSwipeDate = MissingCards > 0 ? due + PeriodAt(due) : null;
        }
    }

    TimeSpan PeriodAt(DateTime due) => Period(Booster.HadBoosterAt(due));

    /// <summary>Whole minutes, and never none: catching up would not end.</summary>
    TimeSpan Period(bool isBoosted) =>
        TimeSpan.FromMinutes(Math.Max(1, (int)(config.RestoreTimeMins / (isBoosted ? Acceleration : 1))));

    void StretchWait(double factor)
    {
        if (TimeUntilNewSwipe > TimeSpan.Zero)
            data.addSwipeDate = Now + TimeUntilNewSwipe * factor;
    }
}
