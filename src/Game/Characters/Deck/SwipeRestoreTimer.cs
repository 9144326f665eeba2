namespace Velvetine;

/// <summary>Refills an empty deck one free card at a time, until it is full or the day's allowance is used.</summary>
public sealed partial class SwipeRestoreTimer(SwipesManager deck, CharactersStoreData data, SwipesConfig config)
{
    public bool IsSwipeRestoreLimit => data.addedFreeSwipesTodayCounter >= config.SwipeRestoreMaximum;

    static DateTime Now => Game.TimeManager.Now;

    static DateTime Midnight => Game.TimeManager.NextMidnight;

    /// <summary>After the day's last free card it is midnight.</summary>
    DateTime? Due => data.addSwipeDate is { } due && !IsSwipeRestoreLimit
        ? Stamps.End(due, Now, Period(isBoosted: false))
        : data.addSwipeDate;

    static BoosterManager Booster => Game.BoosterManager;

    static float Acceleration => Booster.NEW_SWIPES_ACCELERATION;

    int MissingCards => config.MaxCharactersInStack - deck.GetCharactersInQueueCount();

    /// <summary>Negative when it is overdue or no timer runs.</summary>
    public TimeSpan GetTimeUntilNewSwipe() => Due - Now ?? TimeSpan.FromTicks(-1);

    /// <summary>When the deck will be full again; null when it is, or no timer runs.</summary>
    public DateTime? CalculateTimeTillFullSwipes() =>
        MissingCards > 0 ? Due?.AddMinutes((MissingCards - 1) * config.RestoreTimeMins) : null;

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
        if (deck.IsSwipesStartDeckLoaded)
            StartIfDeckIsEmpty(); // the last card may have gone with its feature, unswiped
        if (!IsSwipeRestoreLimit)
            DealDueCards();
        if (IsSwipeRestoreLimit)
            data.addSwipeDate = Midnight;
    }

    internal void RollDayOver() => data.freeSwipesOnOtherDays.TurnTo(
        Game.TimeManager.Today, ref data.lastSwipeAddDate, ref data.addedFreeSwipesTodayCounter);

    void DealDueCards()
    {
        while (Due is { } next && next < Now && !IsSwipeRestoreLimit)
        {
            if (MissingCards > 0)
                DealFreeCard();
            data.addSwipeDate = MissingCards > 0 ? next + GetSwipeRestoreTime(next) : null;
        }
    }

    /// <summary>Special characters, blind dates and the cards of features don't use up the day's allowance.</summary>
    void DealFreeCard()
    {
        if (deck.Dealer.AddCharacterToPool() is { IsCommon: true } card && !deck.IsBlindDateByCharId(card.Id))
            data.addedFreeSwipesTodayCounter++;
    }

    TimeSpan GetSwipeRestoreTime(DateTime due) => Period(Booster.HadBoosterAt(due));

    /// <summary>Whole minutes, and never none: catching up would not end.</summary>
    TimeSpan Period(bool isBoosted) =>
        TimeSpan.FromMinutes(Math.Max(1, (int)(config.RestoreTimeMins / (isBoosted ? Acceleration : 1))));

    void StretchWait(double factor)
    {
        var left = GetTimeUntilNewSwipe();
        if (left > TimeSpan.Zero)
            data.addSwipeDate = Now + left * factor;
    }
}
