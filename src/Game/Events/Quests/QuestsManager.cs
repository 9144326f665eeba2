namespace Velvetine;

/// <summary>Runs the daily quests: a new set after every local midnight, and a final reward for completing them all.</summary>
public sealed class QuestsManager(Storage storage, GameBalance balance, ITimeManager clock)
{
    const string RewardSource = "quest_reward", CrossPromoSource = "velvetine_cross_promo";

    readonly QuestManagerData _data = storage.GetOrNew<QuestManagerData>();
    readonly List<Quest> _quests = [];

    /// <summary>A quest has been completed or claimed, the final reward has been claimed, or the set has changed.</summary>
    public event Action? OnNumOfCompletedQuestsChanged;

    /// <summary>Once for each quest, at the moment that the player completes it.</summary>
    public event Action? OnDailyCompleted;

    public event Action? OnFreeGemsCollected;

    public QuestsConfig Config { get; } = balance.QuestsConfig;

    public IReadOnlyList<Quest> RegularQuests => _quests;

    public QuestsFinalRewardData FinalRewardData => _data.finalRewardData ??= new();

    public Payout FinalReward => new(FinalRewardData.reward, BoosterUnits.Minutes);

    /// <summary>The local midnight at which today's set ends.</summary>
    public DateTime ExpirationTimeForDaily => clock.NextMidnight;

    /// <summary>Reminders wait until the player has seen the main screen.</summary>
    public bool CanShowNotifications { get => _data.canShowNotifications; set => _data.canShowNotifications = value; }

    public bool CanClaimFinalReward => !FinalRewardData.isClaimed && _quests.TrueForAll(quest => quest.IsCompleted);

    public void Init()
    {
        foreach (var kind in QuestKinds.All)
            kind.Listen(() => IncreaseCounter(kind.Id));
        TurnDay();
        ActualizeQuests();
        Game.MainNavigationBar.Badges.Add(NavigationState.Activities, CountCompletedNotClaimedQuests);
    }

    public void Update()
    {
        if (TurnDay())
            ActualizeQuests();
    }

    public Quest? FindQuest(string id) => _quests.Find(quest => quest.Id == id);

    public (int Completed, int Claimed, int Total) GetQuestsCount() =>
        (_quests.Count(quest => quest.IsCompleted), _quests.Count(quest => quest.IsClaimed), _quests.Count);

    public int CountCompletedNotClaimedQuests() => _quests.Count(quest => quest.CanBeClaimed);

    public void NotifyOnFreeGemsCollected() => OnFreeGemsCollected.RaiseGuarded();

    /// <summary>Counts one action for today's quest of that kind, if there is one and it is still open.</summary>
    public void IncreaseCounter(string id)
    {
        if (FindQuest(id) is not { IsCompleted: false } quest)
            return;

        quest.Data.counter++;
        if (quest.Counter >= quest.TargetCount)
            Complete(quest);
    }

    /// <summary>Pays a completed quest of today, once.</summary>
    public Payout ClaimQuestReward(Quest quest, string? source = null)
    {
        if (!quest.CanBeClaimed || !_quests.Contains(quest))
            return Payout.None;

        source ??= quest.IsCrossPromo ? CrossPromoSource : RewardSource;
        var paid = quest.Reward.Grant(source, mark: () => quest.Data.isClaimed = true);
        Game.AnalyticsController.SendEvent(EventNames.DailyquestRewardClaim, quest.GetQuestNameParameter());
        OnNumOfCompletedQuestsChanged.RaiseGuarded();
        return paid;
    }

    public Payout ClaimFinalReward()
    {
        if (!CanClaimFinalReward)
            return Payout.None;

        var paid = FinalReward.Grant(RewardSource, mark: () => FinalRewardData.isClaimed = true);
        OnNumOfCompletedQuestsChanged.RaiseGuarded();
        return paid;
    }

    void Complete(Quest quest)
    {
        // The streak and the passes count it and save: a crash between the two must not cost one its point.
        using var together = storage.HoldSaves();
        quest.Data.isCompleted = true;
        OnNumOfCompletedQuestsChanged.RaiseGuarded();
        Game.AnalyticsController.SendEvent(EventNames.DailyquestComplete, quest.GetQuestNameParameter());
        OnDailyCompleted.RaiseGuarded();
        if (CanShowNotifications)
            Game.ReminderManager.AddQuestCompletedReminder(quest);
    }

    /// <summary>A new day brings a new set.</summary>
    bool TurnDay()
    {
        var set = new QuestsOfDay { questsData = _data.questsData, finalRewardData = _data.finalRewardData };
        if (!_data.otherDays.TurnTo(clock.Today, ref _data.expirationTimeForDaily, ref set))
            return false;
        (_data.questsData, _data.finalRewardData) = (set.questsData, set.finalRewardData);
        return true;
    }

    void RestoreQuests()
    {
        _quests.Clear();
        foreach (var saved in _data.questsData ?? [])
        {
            if (CreateQuest(saved) is not { } quest)
                continue;

            // Today's target may have been lowered since. What is done stays, even if it could not be done again.
            saved.isCompleted |= saved.isClaimed || quest.Counter >= quest.TargetCount;
            if (quest.IsCompleted || quest.Kind.IsPlayable?.Invoke() != false)
                _quests.Add(quest);
        }
    }

    void ActualizeQuests()
    {
        RestoreQuests();
        FinalRewardData.reward = Config.FinalRewardFor(clock.Now.DayOfWeek);
        var isFull = _quests.Count > 0 && _quests.TrueForAll(quest => quest.IsCompleted);
        if (!isFull && !FinalRewardData.isClaimed)
            ChooseDailyQuests();
        _data.questsData = _quests.ConvertAll(quest => quest.Data);
        OnNumOfCompletedQuestsChanged.RaiseGuarded();
    }

    void ChooseDailyQuests()
    {
        foreach (var config in Config.quests ?? [])
        {
            if (CreateQuest(new() { questTypeId = config.id }) is { Kind: var kind } quest
                && kind.IsPlayable?.Invoke() != false && kind.IsOffered?.Invoke() != false)
            {
                _quests.Add(quest);
            }
        }
    }

    /// <summary>Null for an unknown kind, for one that doesn't come today, and for one that today's set already holds.</summary>
    Quest? CreateQuest(Quest.QuestData data)
    {
        var config = Config.quests?.Find(entry => entry.id == data.questTypeId);
        if (config?.GetQuestCondition(clock.Now.DayOfWeek) is not { actionsCountToComplete: > 0, reward.amount: > 0 } condition)
            return null;

        return FindQuest(config.id) is null && QuestKinds.Find(config.id) is { } kind ? new(kind, config, condition, data) : null;
    }
}
