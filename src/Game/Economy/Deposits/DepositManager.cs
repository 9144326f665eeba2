namespace Velvetine;

/// <summary>Locks gems away for some days, and gives them back with interest. One deposit of each kind can run.</summary>
public sealed class DepositManager(Storage storage, GameBalance balance, ITimeManager clock)
    : ITimerHandler, IGetUpdaterForShowcase
{
    const string LogChannel = nameof(DepositManager);
    const string Source = "deposit_popup", AnalyticType = "deposit";

    readonly DepositData _data = storage.GetOrNew<DepositData>();

    public static PurchaseSourceInfo SourceInfo => new(Source) { Type = AnalyticType };

    public DepositConfig Config { get; } = balance.DepositConfig;

    public bool IsDepositAvailableNow =>
        Config.maxDepositCountAvailable > 0 && Game.Player.GetTimeSinceInstall().TotalMinutes > Config.newUserTimeOutMinutes;

    public bool IsMaximumDepositActive => _data.activeDeposits?.Count >= Math.Max(1, Config.maxDepositCountAvailable);

    /// <summary>Those on offer, and those that the settings have dropped while a deposit still runs.</summary>
    public IEnumerable<DepositType> Types =>
        (Config.deposits ?? []).Select(terms => terms.type).Union((_data.activeDeposits ?? []).Keys);

    DateTime Now => clock.UtcNow;

    // Gems that were put by come back even when deposits have been switched off since.
    bool HasPlate => IsDepositAvailableNow || Types.Any(IsActiveDepositType);

    public void Init() => Game.ShowcaseManager.Register(
        new(StoreAndShowcaseItemNames.DepositShowcasePlate, () => HasPlate ? () => new DepositShowcasePlate() : null)
        {
            Timer = this,
            Updater = this,
        });

    public DepositElementConfig? FindTerms(DepositType type) =>
        Config.GetDepositElementConfig(type) ?? Find(type)?.TermsAs(type);

    public bool IsActiveDepositType(DepositType type) => Find(type) != null;

    public bool IsDepositReady(DepositType type) => IsActiveDepositType(type) && GetCompletionTime(type) == TimeSpan.Zero;

    public TimeSpan GetCompletionTime(DepositType type)
    {
        if (Find(type) is not { } deposit)
            return TimeSpan.Zero;

        var period = deposit.endDateDateUTC - deposit.startDateUTC;
        return (period - Stamps.Since(deposit.startDateUTC, Now)).GetPositiveOrZero();
    }

    /// <summary>-1 when none of this kind runs.</summary>
    public int GetDepositValue(DepositType type) => Find(type)?.depositValue ?? -1;

    public (int Watched, int Required) GetDepositAdViewsInfo(DepositType type) => Find(type) is { } deposit
        ? (deposit.adViewsCount, Config.GetDepositElementConfig(type)?.requiredAdViewsCountToReceive ?? 0)
        : default;

    /// <summary>When no video is ready, a deposit is claimed without.</summary>
    public bool IsClaimedByVideo(DepositType type) =>
        GetDepositAdViewsInfo(type).Required > 0 && Game.AdManager.IsPlacementReadyAndAvailable(AdPlacements.Deposit);

    public int GetCompletedDepositCount() => Types.Count(IsDepositReady);

    public int GetUpdater() => GetCompletedDepositCount();

    public TimeSpan GetTimer() => Types.Select(GetCompletionTime).Where(left => left.IsPositive()).DefaultIfEmpty().Min();

    public void OpenDepositPopup(DepositType type)
    {
        if (FindTerms(type) is { } terms && HoneyPot.HasArt(type))
            Game.ScreenManager.Show(new DepositPopup(terms));
        else
            Tessel.LogError($"Deposit {type} has no terms or no picture, so its popup stays closed", LogChannel);
    }

    /// <summary>The gems leave and the deposit begins in one write. Missing gems are offered instead.</summary>
    public bool TryStartDeposit(DepositElementConfig terms, int gems, BaseScreen? sourceScreen)
    {
        if (IsMaximumDepositActive || IsActiveDepositType(terms.type) || !terms.Accepts(gems))
            return false;

        using var hold = storage.HoldSaves();
        if (!Game.Player.TryPurchaseWithGems(gems, GemsSpentReason.Deposit, SourceInfo, sourceScreen))
            return false;

        var now = Now;
        _data.startedDepositsCount++;
        var deposit = new DepositElementData
        {
            startDateUTC = now,
            endDateDateUTC = now.AddDays(terms.depositPeriodDays),
            depositValue = gems,
            serialNumber = _data.startedDepositsCount,
            percent = terms.percent,
        };
        _data.activeDeposits ??= [];
        _data.activeDeposits[terms.type] = deposit;
        Report(EventNames.DepositStarted, (ParameterNames.DepositAmount, gems), terms, deposit);
        return true;
    }

    /// <summary>Empty unless a deposit of this kind has matured.</summary>
    public Payout TryToFinishDeposit(DepositType type)
    {
        if (Find(type) is not { } deposit || FindTerms(type) is not { } terms)
        {
            Tessel.LogError($"Attempt to close a non-existent deposit {type}", LogChannel);
            return Payout.None;
        }
        if (!IsDepositReady(type))
            return Payout.None;

        var gems = terms.ReturnOn(deposit.depositValue);
        var payout = Payout.Gems(gems).Grant(Source, mark: () => _data.activeDeposits?.Remove(type));
        Report(EventNames.DepositProfitReceived, (ParameterNames.DepositReturnAmount, gems), terms, deposit);
        return payout;
    }

    /// <summary>Empty until the last of the required videos has been watched.</summary>
    public async Task<Payout> TryToWatchAdAndFinishDeposit(DepositType type)
    {
        if (!IsDepositReady(type)
            || !await Game.AdManager.TryWatchVideo(AdPlacements.Deposit, shouldShowUnavailableAdsPopup: true)
            || Find(type) is not { } deposit)
            return Payout.None;

        using var hold = storage.HoldSaves();
        deposit.adViewsCount++;
        return deposit.adViewsCount >= GetDepositAdViewsInfo(type).Required ? TryToFinishDeposit(type) : Payout.None;
    }

    static void Report(string name, EventParameter amount, DepositElementConfig terms, DepositElementData deposit) =>
        Game.AnalyticsController.SendEvent(name, amount,
            (ParameterNames.DepositPercent, terms.percent),
            (ParameterNames.DepositPeriod, terms.depositPeriodDays),
            (ParameterNames.DepositNumber, deposit.serialNumber));

    DepositElementData? Find(DepositType type) => _data.activeDeposits?.GetValueOrDefault(type);
}
