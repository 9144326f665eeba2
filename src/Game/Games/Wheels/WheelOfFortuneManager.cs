namespace Velvetine;

/// <summary>The daily wheel: the first spins of a day are free, the others cost gems, up to a limit.</summary>
public sealed class WheelOfFortuneManager(Storage storage, GameBalance balance, ITimeManager clock) : ISwipesCardManager
{
    public const string WheelOfFortuneId = "WHEEL_OF_FORTUNE";
    const string Source = "wheel_of_fortune";

    readonly WheelOfFortuneManagerData _data = storage.GetOrNew<WheelOfFortuneManagerData>();
    readonly WheelOfFortuneConfig _config = balance.WheelOfFortuneConfig;
    int _cardSessionShownCounter;

    public event Action? OnWheelOfFortuneUsed;

    public int SpinsCompletedToday => Today.spinsCompletedToday;

    /// <summary>Each field's prize as this player gets it, with its chance in a paid spin.</summary>
    public List<RewardWithProbability> Fields =>
        [.. Segments.Select(segment => new RewardWithProbability(segment.paidSpinDropChance, RewardOf(segment)))];

    /// <summary>A VIP's free spins need no video, nor do anybody's while none is ready.</summary>
    static bool TakesVideo =>
        !Game.BenefitsManager.IsVip && Game.AdManager.IsPlacementReadyAndAvailable(AdPlacements.WheelOfFortuneSpin);

    IEnumerable<WheelOfFortuneRewardConfig> Segments => _config.rewards.Take(Wheel.WheelRewardsAmount);

    int FreeSpinsLimit => Game.BenefitsManager.IsVip ? _config.freeSpinSubscriptionDailyLimit : _config.freeSpinGeneralDailyLimit;

    WheelOfFortuneManagerData Today
    {
        get
        {
            TurnTo(clock.Today);
            return _data;
        }
    }

    public void RegisterTile() =>
        Game.ItemFactory.Register(
            StoreAndShowcaseItemNames.WheelOfFortune, _ => IsEnabled ? new StoreWheelOfFortuneItem() : null);

    public bool IsEnabled => _config.isWheelOfFortuneEnabled;

    public bool IsSpinAvailable() => SpinsCompletedToday < _config.spinDailyLimit;

    public bool IsFreeSpinAvailable() => SpinsCompletedToday < FreeSpinsLimit;

    public int GetSpinPrice() => _config.spinPrice;

    public SpinType GetSpinType() => !IsFreeSpinAvailable() ? SpinType.Gems : TakesVideo ? SpinType.Ads : SpinType.Free;

    public void OpenScreen()
    {
        Game.ScreenManager.CloseScreenIfExists<WheelOfFortuneScreen>();
        Game.ScreenManager.CreateScreen<WheelOfFortuneScreen>();
        Game.SwipeableMechanicsManager.AddSeenOnboardingTimes(WheelOfFortuneId);
    }

    /// <summary>Takes the price, draws and grants, all in one write. Null when this spin can't be had.</summary>
    /// <param name="day">The day that gives the spin, if another has begun during its video.</param>
    public RewardWithIndex? TrySpin(SpinType type, DateTime? day = null)
    {
        using var together = storage.HoldSaves();
        if (!IsSpinAvailable() || !TryPay(type))
            return null;

        var index = GetRewardIndex(isFree: type != SpinType.Gems);
        var prize = new Payout(RewardOf(_config.rewards[index]), BoosterUnits.Minutes)
            .Grant(Source, mark: () => IncrementOneSpin(day ?? clock.Today));
        Game.Synchronization.RequireSynchronization(important: true);
        Game.AnalyticsController.SendEvent(
            EventNames.WheelOfFortuneSpin, ParameterNames.WheelOfFortunerClaimType, $"{type}".ToLowerInvariant());
        return new(prize, index);
    }

    /// <summary>What the chances leave short of 1 is shared evenly among all fields.</summary>
    public int GetRewardIndex(bool isFree)
    {
        var draw = Rng.Value;
        foreach (var (index, segment) in Segments.Index())
        {
            var chance = isFree ? segment.freeSpinDropChance : segment.paidSpinDropChance;
            if (draw > 0 && draw <= chance)
                return index;
            draw -= chance;
        }
        return Rng.Range(0, Segments.Count());
    }

    public string GetSwipesCardManagerId() => WheelOfFortuneId;

    public bool NeedToAddSwipeableCard() =>
        IsEnabled
        && _cardSessionShownCounter < _config.swipeableCardSessionShownLimit
        && Today.cardShownCounter < _config.swipeableCardDailyShownLimit
        && IsSpinAvailable()
        && Game.Player.GetTimeSinceInstall() >= TimeSpan.FromHours(_config.hoursBeforeFirstShown);

    public bool OnSwipeRightAndKeepOrRemoveCard()
    {
        OpenScreen();
        return false;
    }

    public void SwipeableCardAdded()
    {
        Today.cardShownCounter++;
        _cardSessionShownCounter++;
    }

    bool TryPay(SpinType type) => type == SpinType.Gems
        ? Game.Player.TryPurchaseWithGems(_config.spinPrice, GemsSpentReason.WheelOfFortuneSpin, new(Source))
        : IsFreeSpinAvailable();

    Reward RewardOf(WheelOfFortuneRewardConfig segment) =>
        new Reward(segment.type, segment.amount).ConvertIfNeeded(_config.swipesToGemsConversionRate);

    void IncrementOneSpin(DateTime day)
    {
        TurnTo(day);
        _data.spinsCompletedToday++;
        OnWheelOfFortuneUsed.RaiseGuarded();
    }

    void TurnTo(DateTime day)
    {
        if (_data.spinsOnOtherDays.TurnTo(day, ref _data.resetCounterDate, ref _data.spinsCompletedToday))
            _data.cardShownCounter = 0;
    }

    /// <summary>The counters of one day. Class and field names are keys in the save file.</summary>
    public sealed class WheelOfFortuneManagerData
    {
        public int cardShownCounter;
        public DateTime resetCounterDate;
        public int spinsCompletedToday;
        public DayLog<int> spinsOnOtherDays = [];
    }
}
