namespace Velvetine;

/// <summary>Counts the gems spent during the cashback event. Reaching its goal earns a reward when it is over.</summary>
public sealed class CashbackLiveOpsManager(Storage storage, GameBalance balance)
    : ITimerHandler, IGetUpdaterForShowcase
{
    const string EventId = GameEventIds.CashbackLiveOps;

    readonly CashbackLiveOpsData _data = storage.GetOrNew<CashbackLiveOpsData>();

    public event Action? OnProgress, OnAllRewardCollected;

    public int GemsSpent => _data.gemsSpent;

    /// <summary>From 0 to 1.</summary>
    public float Progress => HasUnclaimedReward() || IsGoalReached() ? 1 : (float)GemsSpent / GetGemsGoal();

    CashbackLiveOpsConfigItem Terms => balance.SolvencyCohortConfig.GetCashbackLiveOpsConfig(_data.cachedCohortId);

    IEnumerable<Reward> Unclaimed => [.. _data.unclaimedReward ?? [], .. _data.unclaimedAdditionalReward ?? []];

    /// <summary>Before the schedule is first read: an event may have ended while the game was closed.</summary>
    public void Init()
    {
        Game.EventManager.OnEventStarted += StartCounting;
        Game.EventManager.OnEventEnded += Settle;
        Game.EventManager.RegisterPopup<CashbackLiveOpsPopup>(EventId);
        Game.Player.OnGemsSpent += Count;
        CashbackLiveOpsPlate.Register(this);
    }

    public int GetGemsGoal() => Terms.gemsGoal;

    public bool IsGoalReached() => GemsSpent >= GetGemsGoal();

    public bool IsEventActive() => Game.EventManager.IsEventActualNow(EventId);

    public bool HasUnclaimedReward() => Unclaimed.Any();

    public bool ShouldDisplayPlate() => IsEventActive() || HasUnclaimedReward();

    /// <summary>Whether the player has a reward, or will have one when the event ends.</summary>
    public bool IsRewardEarned() => HasUnclaimedReward() || (IsEventActive() && IsGoalReached());

    public bool IsCounting() => IsEventActive() && !HasUnclaimedReward();

    public (int Gems, Payout Gift) GetRewardsForUI()
    {
        var (main, additional) = HasUnclaimedReward()
            ? (_data.unclaimedReward, _data.unclaimedAdditionalReward)
            : (Terms.reward, Terms.additionalReward);
        var gems = (main ?? []).Where(reward => reward.currency == CurrencyType.Gems).Sum(reward => reward.amount);
        return (gems, new Payout(additional, BoosterUnits.Hours));
    }

    /// <summary>The gems that are still missing while they can be spent, otherwise the whole goal.</summary>
    public int GetGemsGoalForUI() =>
        HasUnclaimedReward() ? _data.cachedGemsGoal
        : IsEventActive() && !IsGoalReached() ? GetGemsGoal() - GemsSpent
        : GetGemsGoal();

    public TimeSpan GetTimer() => IsCounting() ? Game.EventManager.GetTimeLeft(EventId) : TimeSpan.Zero;

    public int GetUpdater() => Unclaimed.Count();

    public void OpenPopup()
    {
        if (!Game.ScreenManager.HasScreen<CashbackLiveOpsPopup>())
            Game.EventManager.ShowPopupOnRequest(EventId);
    }

    public Payout ClaimReward()
    {
        if (!HasUnclaimedReward())
            return Payout.None;

        var reward = new Payout(Unclaimed, BoosterUnits.Hours)
            .Grant("cashback", mark: () => _data.unclaimedReward = _data.unclaimedAdditionalReward = null);
        OnAllRewardCollected.RaiseGuarded();
        return reward;
    }

    public void TrySendFirstShowAnalytics()
    {
        if (!IsEventActive() || _data.firstShowAnalyticsSent)
            return;

        _data.firstShowAnalyticsSent = true;
        var rewards = new Payout([.. Terms.reward ?? [], .. Terms.additionalReward ?? []], BoosterUnits.Hours);
        Game.AnalyticsController.SendEvent(EventNames.CashbackOffered,
            (ParameterNames.CashbackDurationHours, Game.EventManager.GetTimeLeft(EventId).TotalHours),
            (ParameterNames.CashbackRequiredSum, GetGemsGoal()),
            (ParameterNames.CashbackReward, rewards.AmountOf(CurrencyType.Gems)));
    }

    void StartCounting(string name)
    {
        // The same run starts again when a clock that was ahead comes back.
        if (name != EventId || _data.runEndDate == Game.EventManager.GetEndDate(EventId))
            return;
        _data.runEndDate = Game.EventManager.GetEndDate(EventId);
        _data.cachedCohortId = Game.SolvencyCohortManager.CurrentSolvencyRateId;
        _data.gemsSpent = 0;
    }

    void Count(int amount, GemsSpentReason reason)
    {
        if (!IsEventActive() || amount <= 0 || reason == GemsSpentReason.Deposit)
            return;

        var before = GemsSpent;
        _data.gemsSpent = int.CreateSaturating((long)before + amount);
        OnProgress.RaiseGuarded();
        if (before < GetGemsGoal())
            Remind(before);
    }

    void Remind(int spentBefore)
    {
        Game.ReminderManager.RemoveReminders<CashbackLiveOpsReminder>();
        Game.ReminderManager.AddReminder(IsGoalReached()
            ? new CashbackLiveOpsCompletedReminder()
            : new CashbackLiveOpsProgressReminder(spentBefore, GemsSpent, GetGemsGoal()));
    }

    void Settle(string name)
    {
        if (name != EventId)
            return;

        _data.firstShowAnalyticsSent = false;
        if (!IsGoalReached())
            return;

        (_data.unclaimedReward ??= []).AddRange(Terms.reward ?? []);
        (_data.unclaimedAdditionalReward ??= []).AddRange(Terms.additionalReward ?? []);
        _data.cachedGemsGoal = GetGemsGoal();
        _data.gemsSpent = 0;
    }
}
