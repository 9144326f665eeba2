using Names = Velvetine.StoreAndShowcaseItemNames;

namespace Velvetine;

/// <summary>Two ladders of rewards, climbed by daily quests. Whoever buys a pass may claim from it for one period.</summary>
public sealed partial class DatingPassManager : ITimerHandler, IGetUpdaterForShowcase
{
    public static readonly PassType[] Passes = Enum.GetValues<PassType>();

    const string LogChannel = nameof(DatingPassManager);

    readonly DatingPassConfig _config;
    readonly DatingPassData _data;
    readonly Storage _storage;
    readonly GameBalance _balance;
    readonly ITimeManager _clock;
    readonly bool _isConfigValid;

    public DatingPassManager(Storage storage, GameBalance balance, ITimeManager clock)
    {
        _config = balance.DatingPassConfig;
        _storage = storage;
        _balance = balance;
        _clock = clock;
        _data = storage.GetOrNew<DatingPassData>();
        _isConfigValid = _config.IsValid();
    }

    public enum PassType { CrushPass, LovePass }

    public enum RewardState { Locked, Available, Claimed }

    public event Action<PassType, int>? OnRewardStateChanged;
    public event Action<PassType>? OnPassProgressChanged, OnPassPurchased, OnPassReset;

    public bool IsEnabled => _isConfigValid && _config.isEnabled;

    public void Init()
    {
        Game.BankController.Register(this);
        Game.ShowcaseManager.Register(new(Names.DatingPassShowcasePlate,
            () => IsEnabled ? () => new DatingPassShowcasePlate() : null)
        {
            Timer = this,
            Updater = this,
            KeepsItsPlace = true,
        });
        if (_data.owedCharacters is not [])
            Game.WaitForLaunchManager.ShowInstantlyOrInLaunchQueue(done => HandOverOwedCharacters(done).Forget());
        Array.ForEach(Passes, pass => Saved(pass)?.CatchUp());
        if (_isConfigValid)
            Array.ForEach(Passes, ResetIfNeeded);
        if (!IsEnabled)
            return;

        Game.QuestsManager.OnDailyCompleted += AddPassesProgress;
        FollowCharacters();
    }

    public void SlowUpdate()
    {
        if (IsEnabled)
            Array.ForEach(Passes, ResetIfNeeded);
    }

    public PassLevel GetLevel(PassType pass) => Running(pass) is { } period ? LevelOf(period) : PassLevel.None;

    public int GetTotalProgressRequirementForLevel(PassType pass, int index) =>
        Running(pass)?.config.pointsRequirements.ElementAtOrDefault(index) ?? 0;

    public TimeSpan GetTimeLeft(PassType pass) => Running(pass) is { } period ? TimeLeftOf(period) : TimeSpan.Zero;

    public TimeSpan GetTimer() => Passes.Min(GetTimeLeft);

    public int GetUpdater() => Passes.Sum(CountRewardsThatCanBeClaimed);

    /// <summary>Whoever has been there needs no introduction.</summary>
    public void SkipIntroduction() => _data.hasSeenInfoWindow = true;

    public BaseScreen? ShowInfoPopupIfNeeded()
    {
        if (!IsEnabled || Game.Player.IsFirstSession || _data.hasSeenInfoWindow)
            return null;
        SkipIntroduction();
        return Game.ScreenManager.ShowUnasked(() => new DatingPassInfoPopup());
    }

    static PassLevel LevelOf(SingleDatingPassData period) => PassLevel.For(period.passProgress, period.config.pointsRequirements);

    /// <summary>Ordinary rewards trade places among themselves; featured ones stay.</summary>
    static List<int> ShuffleRewards(List<DatingPassReward> rewards)
    {
        var places = Enumerable.Range(0, rewards.Count);
        var ordinary = new Queue<int>(places.Where(place => rewards[place].qualityLevel == 0).ToList().Shuffle());
        return [.. places.Select(place => rewards[place].qualityLevel == 0 ? ordinary.Dequeue() : place)];
    }

    static void Report(string eventName, PassType pass, SingleDatingPassData period, params EventParameter[] more) =>
        Game.AnalyticsController.SendEvent(eventName, [
            (ParameterNames.DatingPassType, $"{pass}"),
            (ParameterNames.DatingPassLength, period.config.durationDays),
            .. more,
            (ParameterNames.StartDate, period.activationDate),
        ]);

    ref SingleDatingPassData? Saved(PassType pass) =>
        ref pass == PassType.CrushPass ? ref _data.crushPassData : ref _data.lovePassData;

    ref SingleDatingPassData? Earlier(PassType pass) =>
        ref pass == PassType.CrushPass ? ref _data.earlierCrushPassData : ref _data.earlierLovePassData;

    /// <summary>Null while the passes are switched off, which gives every question its neutral answer.</summary>
    SingleDatingPassData? Running(PassType pass) => IsEnabled ? Saved(pass) : null;

    DatingPassConfig.Pass? Configured(PassType pass) => pass == PassType.CrushPass ? _config.crushPass : _config.lovePass;

    TimeSpan TimeLeftOf(SingleDatingPassData period)
    {
        var left = TimeSpan.FromDays(period.config.durationDays) - Stamps.Since(period.activationDate, _clock.UtcNow);
        return left.GetPositiveOrZero();
    }

    void AddPassesProgress()
    {
        using var together = _storage.HoldSaves();
        foreach (var pass in Passes)
        {
            // A quest that is completed just after a period's end counts for the new one.
            ResetIfNeeded(pass);
            AddPoint(pass, Saved(pass)!);
        }
    }

    void AddPoint(PassType pass, SingleDatingPassData period)
    {
        var before = LevelOf(period).Index;
        period.passProgress++;
        if (LevelOf(period).Index > before)
            AnnounceLevel(pass, period, LevelOf(period).Index);
        OnPassProgressChanged.RaiseGuarded(pass);
    }

    void AnnounceLevel(PassType pass, SingleDatingPassData period, int level)
    {
        OnRewardStateChanged.RaiseGuarded(pass, level);
        Game.ReminderManager.AddDatingPassReminder(pass, level);

        var (_, type, goods) = RewardOf(period, level);
        var isCurrency = type == DatingPassRewardType.Currency;
        Report(EventNames.DatingPassSectorCompleted, pass, period,
            (ParameterNames.SectorId, level + 1),
            (ParameterNames.RewardType, isCurrency ? $"{goods.currency}" : $"{type}"),
            (ParameterNames.Amount, isCurrency ? goods.amount : 1));
    }

    void ResetIfNeeded(PassType pass)
    {
        var period = Saved(pass);
        var isEarlierBack = period != null && IsEarlierBack(pass, period);
        if (period != null && TimeLeftOf(period).IsPositive() && !isEarlierBack)
            return;

        using var together = _storage.HoldSaves();
        var leftOver = period is { isPurchased: true } && AvailableOf(period) is not [] ? ClaimUnclaimedRewards(period) : null;
        if (isEarlierBack)
            TakeUpEarlier(pass);
        else
            ResetPassData(pass);

        // What a start with a wrong clock began, and nobody used, doesn't push out the period that it ended.
        if (period is { HasBeenUsed: true })
            Earlier(pass) = period;
        if (leftOver != null)
            ShowLeftOver(leftOver);
    }

    /// <summary>Whether the clock is back in the period before, which is not complete, and nothing was bought since.</summary>
    bool IsEarlierBack(PassType pass, SingleDatingPassData period)
    {
        var now = _clock.UtcNow;
        var isInUse = period.isPurchased ? TimeLeftOf(period).IsPositive() : period.HasBeenUsed && period.Covers(now);
        return !isInUse && Earlier(pass) is { } earlier && earlier.Covers(now) && earlier.claimedRewards.Contains(false);
    }

    void TakeUpEarlier(PassType pass)
    {
        (Saved(pass), Earlier(pass)) = (Earlier(pass), null);
        OnPassReset.RaiseGuarded(pass);
        OnPassProgressChanged.RaiseGuarded(pass);
    }

    void ResetPassData(PassType pass)
    {
        var config = Configured(pass)!;
        var period = new SingleDatingPassData
        {
            config = config,
            activationDate = _clock.UtcNow,
            rewardsOrder = ShuffleRewards(config.rewards),
            claimedRewards = config.rewards.ConvertAll(_ => false),
        };
        Saved(pass) = period;
        SetInitialPassCharacters(pass, period);
        OnPassReset.RaiseGuarded(pass);
        OnPassProgressChanged.RaiseGuarded(pass);
    }
}
