using State = Velvetine.EpicRetentionEventStateId;

namespace Velvetine;

/// <summary>The streak event: whoever does the daily quests for some days in a row wins an epic character.</summary>
public sealed class EpicRetentionEventManager : IStoreItemsProvider, ILastingDeliverer, IOneTimeGoodsSeller
{
    const string Source = "epic_retention_event";

    readonly Storage _storage;
    readonly GameBalance _balance;
    readonly ITimeManager _clock;
    readonly EpicRetentionEventStateMachine _machine;
    bool _hasStarted;

    public EpicRetentionEventManager(Storage storage, GameBalance balance, ITimeManager clock)
    {
        (_storage, _balance, _clock) = (storage, balance, clock);
        Config = balance.EpicRetentionEventConfig;
        Data = storage.GetOrNew<EpicRetentionEventData>();
        _machine = new(Config, Data);
        _machine.OnStateChanged += state => OnStateChanged.RaiseGuarded(state);
        _machine.OnCharacterChanged += () => OnCharacterChanged.RaiseGuarded();
        _machine.OnStreakIncreased += () => OnStreakIncreased.RaiseGuarded();
        _machine.OnDailyProgressIncreased += () => OnDailyProgressIncreased.RaiseGuarded();
        Game.BankController.Register(this);
    }

    public event Action<State>? OnStateChanged;
    public event Action? OnCharacterChanged, OnStreakIncreased, OnDailyProgressIncreased;

    public EpicRetentionEventConfig Config { get; }
    public EpicRetentionEventData Data { get; }

    public CatalogPlace CatalogPlace => CatalogPlace.EpicRetentionEvent;

    public State StateId => Data.stateId;

    public CharacterInfo? Character => _balance.Characters.GetCharInfoById(Data.characterId);

    public bool IsTodayGoalAchieved => _machine.IsTodayGoalAchieved;

    public bool IsLastDay => _machine.IsLastDay;

    public bool IsEventJustStarted => Data is { streak: 0, questCompleteCount: 0 };

    /// <summary>Today counts as soon as its quests are done.</summary>
    public int PunchedDays => Data.streak + (StateId == State.Running && IsTodayGoalAchieved ? 1 : 0);

    public int DaysLeft => Config.streakTargetCount - PunchedDays;

    public TimeSpan HoldTimeLeft => _machine.HoldTimeLeft;

    public TimeSpan DayTimeLeft => _clock.TimeToMidnight;

    /// <summary>Until the streak would be complete, if no day were missed.</summary>
    public TimeSpan EventTimeLeft => Today.AddDays(Config.streakTargetCount - Data.streak) - _clock.Now;

    /// <summary>Null while the store doesn't know the product.</summary>
    public string? RestorePrice => Game.BankController.FindProduct(Config.sku)?.Price;

    DateTime Today => _clock.Now.Date;

    /// <summary>Call it once the quests have started.</summary>
    public void Init()
    {
        Data.isNeedNotifyToday |= !_clock.IsToday(Data.popupLastViewedDate);
        Game.QuestsManager.OnDailyCompleted += _machine.CountQuest;
        _ = new PreferenceChangeTracker(_machine.ValidateCharacter);
        _hasStarted = true;
        _machine.Init();
    }

    public void SlowUpdate()
    {
        if (_hasStarted)
            _machine.Tick();
    }

    public bool IsActiveState() => _machine.IsActive;

    public void OpenEventPopup() => Game.ScreenManager.Show(new EpicRetentionEventPopup(hasRemindToggle: false));

    public BaseScreen? ShowInfoPopupIfNeeded()
    {
        var general = _balance.GeneralSettings;
        if (Game.Player.IsFirstSession || !Data.isNeedNotifyToday || !IsActiveState()
            || general.IsTooSoonToRemind(Data.popupLastViewedDate, _clock.Now))
            return null;
        return Game.ScreenManager.ShowUnasked(
            () => new EpicRetentionEventPopup(hasRemindToggle: general.DaysBetweenReminders == 0), IsActiveState);
    }

    public void SetDontRemindToday(bool isDeclined) => Data.isNeedNotifyToday = !isDeclined;

    public void TrackPopupViewed() => Data.popupLastViewedDate = _clock.Now;

    public void PurchaseRestore()
    {
        if (StateId == State.OnHold && Character is { } character)
            Game.BankController.PurchaseProduct(Config.sku, PurchaseSourceInfo.For(Source, character));
    }

    public void Reset()
    {
        if (Pointer.MayTake())
            _machine.Reset();
    }

    public bool NeedToShowNotification() => StateId == State.Running && !IsTodayGoalAchieved;

    public DateTime GetNotificationFireTime() => Today.AddDays(1).AddHours(-Config.notifyBeforeDayEndsHours);

    public bool IsCharacterEligibleToClaim(string characterId) =>
        StateId == State.WaitForMatch && characterId == Data.characterId;

    /// <summary>Only this ends the event: a prize whom the player gets in another way is replaced by the next one.</summary>
    public void TryClaimReward(string characterId)
    {
        if (!IsCharacterEligibleToClaim(characterId) || Character is not { } character)
            return;

        using var hold = _storage.HoldSaves();
        _machine.Finish();
        Game.EpicCharactersManager.SetCharacterPurchased(characterId, isSkuWithDiamonds: false);
        Game.SwipesManager.SendMatchCharacterEvent(character, (ParameterNames.MatchType, Source));
    }

    public IEnumerable<BankController.StoreItem> GetAllStoreItems() => [new StoreData { Sku = Config.sku }.ToStoreItem()];

    public bool IsResponsible(string sku) => sku == Config.sku;

    public object? GoodsOf(string sku, string? payload) => IsResponsible(sku) ? sku : null;

    public void Deliver(PurchaseData purchase)
    {
        Data.restoresOwed++;
        SlowUpdate();
    }
}
