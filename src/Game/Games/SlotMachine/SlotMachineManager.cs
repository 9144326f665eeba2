namespace Velvetine;

/// <summary>A spin that has been paid for, drawn and paid out.</summary>
public sealed record SlotMachineSpin(int ResultIndex, Payout Win);

/// <summary>A stake of gems wins a multiple of itself, a free spin or nothing, so many times a day.</summary>
public sealed class SlotMachineManager : ITimerHandler
{
    public const string PurchaseSourceInfoType = "slot_machine_for_hard_currency";
    const int StakeStep = 5;

    static readonly Casting Casting =
        new("luckyslots_title", "luckyslots_joke", Stock.Blush, "viktor", Pose.Flirty, Backdrop.Place("theatre"));

    readonly Storage _storage;
    readonly ITimeManager _clock;
    readonly SlotMachineData _data;

    public SlotMachineManager(Storage storage, SlotMachineConfig config, ITimeManager clock)
    {
        Config = config;
        _storage = storage;
        _clock = clock;
        _data = storage.GetOrNew<SlotMachineData>();
        IsActive = config.isEnabled
            && (config.delayAfterInstallHours == 0
                || Game.Player.GetTimeSinceInstall().TotalHours > config.delayAfterInstallHours);
        ResetSpinsIfNeeded();
    }

    public event Action? OnSpinsReset;

    public static PurchaseSourceInfo SourceInfo => new() { Type = PurchaseSourceInfoType };

    public SlotMachineConfig Config { get; }

    /// <summary>Decided once for each run of the game.</summary>
    public bool IsActive { get; }

    public void RegisterPlate() =>
        Game.ShowcaseManager.Register(new(StoreAndShowcaseItemNames.SlotMachineShowcasePlate,
            () => IsActive || HasFreeSpin() ? CreatePlate : null)
        {
            Timer = this,
            KeepsItsPlace = true,
        });

    public bool HasFreeSpin() => _data.hasFreeSpin;

    public int GetFreeSpinStake() => _data.freeSpinStake;

    public int GetPreviousWinGems() => _data.previousWinGems;

    /// <summary>None while the machine is switched off, but a free spin that was won before is played all the same.</summary>
    public int GetPaidSpinsLeft() => IsActive ? Math.Max(0, Config.spinsPerDay - _data.spinsUsedToday) : 0;

    public int GetTotalSpinsLeft() => GetPaidSpinsLeft() + (HasFreeSpin() ? 1 : 0);

    public bool HasSpinsAvailable() => GetTotalSpinsLeft() > 0;

    public TimeSpan GetResetTimer() => (_data.spinsDate.AddDays(1) - _clock.Now).GetPositiveOrZero();

    public TimeSpan GetTimer() => IsActive && !HasSpinsAvailable() ? GetResetTimer() : TimeSpan.Zero;

    public int GetInitialStake()
    {
        var share = AdditionalMath.RoundToMultiplesOf(Config.initialStakePercent * Game.Player.Gems, StakeStep);
        return Game.Player.Gems < StakeStep ? Game.Player.Gems : Math.Min(share, Config.maxInitialStake);
    }

    public bool CanSpin(int stake) => HasFreeSpin() || CanMakePaidSpin(stake);

    public bool CanMakePaidSpin(int stake) => stake > 0 && !HasFreeSpin() && GetPaidSpinsLeft() > 0;

    public void Update() => ResetSpinsIfNeeded();

    /// <summary>Whoever has been there needs no introduction.</summary>
    public void SkipIntroduction() => _data.hasSeenInfoWindow = true;

    public BaseScreen? ShowInfoPopupIfNeeded()
    {
        if (!IsActive || _data.hasSeenInfoWindow || !HasSpinsAvailable())
            return null;
        SkipIntroduction();
        return Game.ScreenManager.ShowUnasked(() => new SlotMachineInfoPopup());
    }

    /// <summary>
    /// Plays the free spin if one waits, and otherwise takes the stake; stake and win reach the disk in one write.
    /// Null when there is no spin, or the mini-store has opened for the missing gems.
    /// </summary>
    public SlotMachineSpin? TrySpin(int stake)
    {
        if (!CanSpin(stake))
            return null;

        using var together = _storage.HoldSaves();
        return HasFreeSpin() ? MakeFreeSpin() : MakePaidSpin(stake);
    }

    /// <summary>A new day brings the paid spins back. A free spin waits however long it takes.</summary>
    void ResetSpinsIfNeeded()
    {
        if (!_data.spinsOnOtherDays.TurnTo(_clock.Today, ref _data.spinsDate, ref _data.spinsUsedToday))
            return;
        _storage.Save();
        OnSpinsReset.RaiseGuarded();
    }

    Node CreatePlate()
    {
        var stake = Ui.Strong().Showing(() => (HasFreeSpin() ? 0 : Math.Max(1, GetInitialStake())).Grouped());
        var terms = Ui.Column(0, [
            Ui.Label().Showing(() => DescribeSpinsLeft(GetTotalSpinsLeft())).OneLine(),
            Ui.Row(10, [Ui.Small("luckyslots_stake"), Ui.Amount(Art.Gem, stake)]),
        ]);
        return new PosterPlate(Casting, () => Game.ScreenManager.CreateScreen<SlotMachineScreen>(), terms)
        {
            CanOpen = HasSpinsAvailable,
            ButtonKey = () => "luckyslots_spin_btn",
        }.Counting(GetTimer);
    }

    static string DescribeSpinsLeft(int spins) => spins switch
    {
        0 => "luckyslots_closed".Localize(),
        1 => "luckyslots_one_spin".Localize(),
        _ => "luckyslots_spins_num".Localize("num", spins),
    };

    SlotMachineSpin MakeFreeSpin()
    {
        _data.hasFreeSpin = false;
        return MakeSpinWithStake(_data.freeSpinStake, isFreeSpin: true);
    }

    SlotMachineSpin? MakePaidSpin(int stake)
    {
        if (!Game.Player.TryPurchaseWithGems(stake, GemsSpentReason.SlotMachine, SourceInfo))
            return null;
        _data.spinsUsedToday++;
        return MakeSpinWithStake(stake, isFreeSpin: false);
    }

    SlotMachineSpin MakeSpinWithStake(int stake, bool isFreeSpin)
    {
        var result = Config.GetRandomResult();
        var win = Payout.Gems(stake).Times(Config.MultiplierOf(result)).Grant(PurchaseSourceInfoType);
        var gems = win.AmountOf(CurrencyType.Gems);
        if (gems > 0)
            _data.previousWinGems = gems;
        if (result == SlotMachineConfig.FreeSpinIndex)
        {
            _data.hasFreeSpin = true;
            _data.freeSpinStake = stake;
        }

        Game.AnalyticsController.SendEvent(EventNames.SlotMachineForHardCurrencyResult,
            (ParameterNames.IsFreeSpin, isFreeSpin ? 1 : 0), (ParameterNames.Bet, stake),
            (ParameterNames.Result, Describe(result)), (ParameterNames.Reward, gems));
        return new(result, win);
    }

    string Describe(int result) => result switch
    {
        SlotMachineConfig.LossIndex => "lost",
        SlotMachineConfig.FreeSpinIndex => "free_spin",
        _ => $"x{Config.MultiplierOf(result)}",
    };

    /// <summary>Class and field names are keys in the save file.</summary>
    public sealed class SlotMachineData
    {
        public bool hasSeenInfoWindow;
        public DateTime spinsDate;
        public int spinsUsedToday;
        public DayLog<int> spinsOnOtherDays = [];
        public bool hasFreeSpin;
        public int freeSpinStake;
        public int previousWinGems;
    }
}
