using State = Velvetine.EpicRetentionEventStateId;

namespace Velvetine;

/// <summary>The rules of the streak. An event never ends unfinished: a missed day leads through a hold back to running.</summary>
public sealed class EpicRetentionEventStateMachine(EpicRetentionEventConfig config, EpicRetentionEventData data)
{
    const string EventId = "epic_retention_event", LogChannel = "EpicRetentionEvent";

    public event Action<State>? OnStateChanged;
    public event Action? OnCharacterChanged, OnStreakIncreased, OnDailyProgressIncreased;

    public bool IsActive => data.stateId is State.Running or State.OnHold or State.WaitForMatch or State.Restored;

    public bool IsTodayGoalAchieved => data.questCompleteCount >= data.questTargetCountCached;

    public bool IsLastDay => data.streak + 1 == config.streakTargetCount;

    public TimeSpan HoldTimeLeft =>
        (TimeSpan.FromHours(config.holdDurationHours) - Stamps.Since(data.holdStartTimeStamp, Now)).GetPositiveOrZero();

    bool IsRewardReady => data.streak >= config.streakTargetCount || (IsLastDay && IsTodayGoalAchieved);

    static DateTime Now => Game.TimeManager.Now;

    public void Init()
    {
        ReadSavedState();
        ValidateCharacter();
        if (data.stateId is State.Running or State.OnHold or State.Restored)
            CheckRewardIsReady();
        Tick();
    }

    public void Tick()
    {
        TakeBackVerdictIfTooEarly();
        switch (data.stateId)
        {
            case State.Stopped when IsTimeForNewEvent() && SelectCharacterForEvent() is { } character:
                Launch(character);
                break;
            case State.Running when !Game.TimeManager.IsToday(Stamps.Settle(data.runningStartTimeStamp, Now)):
                JudgeDay();
                break;
            case State.OnHold when HoldTimeLeft == TimeSpan.Zero:
                Reset();
                break;
            case State.Restored when HasRestedEnough():
                BeginDay();
                break;
        }
        if (data.restoresOwed > 0 && data.stateId is State.Running or State.OnHold)
            Restore();
    }

    public void CountQuest()
    {
        if (data.stateId != State.Running)
            return;

        RaiseCountTo(data.questCompleteCount + 1);
        OnDailyProgressIncreased.RaiseGuarded();
        CheckRewardIsReady();
    }

    /// <summary>Gives up the missed day.</summary>
    public void Reset()
    {
        if (data.stateId != State.OnHold)
            return;

        data.streakBeforeReset = data.streak;
        if (config.resetStreakOnFail)
            data.streak = 0;
        CountFromZero();
        BeginDay();
    }

    /// <summary>The character has been handed over.</summary>
    public void Finish()
    {
        data.lastEventFinishedTimeStamp = Now;
        SwitchState(State.Stopped);
    }

    /// <summary>Replaces a character who no longer fits, and pauses the event for as long as nobody does.</summary>
    public void ValidateCharacter()
    {
        if (IsActive && !TryFindCharacterForEvent())
        {
            data.stateToReturnFromPause = data.stateId;
            SwitchState(State.Paused);
        }
        else if (data.stateId == State.Paused && TryFindCharacterForEvent())
        {
            Resume();
        }
    }

    static CharacterInfo? SelectCharacterForEvent() => Game.EpicCharactersManager
        .SelectCanBeMatchedCharacters(filterEligibleToClaim: false).FirstOrDefault(character => character.IsEpic);

    void ReadSavedState()
    {
        if (!Enum.IsDefined(data.stateId))
            Tessel.LogError($"Unknown epic retention state id = {data.stateId}", LogChannel);
        else if (data.stateId == State.None)
            data.stateId = State.Stopped;
        else if (data.stateId == State.Reset)
            BeginDay();
    }

    bool IsTimeForNewEvent() =>
        (config.delayAfterInstallHours == 0 || Game.Player.GetTimeSinceInstall().TotalHours > config.delayAfterInstallHours)
        && Stamps.Since(data.lastEventFinishedTimeStamp, Now).TotalDays >= config.eventTimeoutDays
        && Game.SolvencyCohortManager.IsGameEventAvailable(EventId);

    bool HasRestedEnough() => Stamps.Until(data.continueTimeStamp, Now, Game.TimeManager.TimeToMidnight) == TimeSpan.Zero;

    bool TryFindCharacterForEvent()
    {
        if (SelectCharacterForEvent() is not { } character)
            return false;

        if (character.Id != data.characterId)
        {
            data.characterId = character.Id;
            OnCharacterChanged.RaiseGuarded();
        }
        return true;
    }

    void Launch(CharacterInfo character)
    {
        data.characterId = character.Id;
        data.streak = 0;
        data.streakBeforeReset = 0;
        CountFromZero();
        GreetAnew();
        BeginDay();
    }

    // A quest can be done only once a day. Were those done before now left out, a day begun late could not be won.
    void BeginDay()
    {
        Game.QuestsManager.Update();
        data.runningStartTimeStamp = Now;
        RaiseCountTo(Game.QuestsManager.GetQuestsCount().Completed);
        if (!CheckRewardIsReady())
            SwitchState(State.Running);
    }

    void RaiseCountTo(int quests)
    {
        var wasAchieved = IsTodayGoalAchieved;
        data.questCompleteCount = Math.Max(data.questCompleteCount, quests);
        if (IsTodayGoalAchieved && !wasAchieved)
            SendProgressEvent();
    }

    void JudgeDay()
    {
        data.judgedDay = new(data.runningStartTimeStamp, data.streak, data.questCompleteCount, data.questTargetCountCached);
        if (IsTodayGoalAchieved)
        {
            IncreaseStreak();
            BeginDay();
            return;
        }

        Hold();
        if (data.streak > 0)
            GreetAnew(); // before the days on it are lost
        else if (data.popupLastViewedDate == default)
            Reset(); // whoever has never seen this card, which is still empty, has nothing to make up for
    }

    /// <summary>The clock was ahead, and is back on the day that it had ended.</summary>
    void TakeBackVerdictIfTooEarly()
    {
        if (data.stateId is not (State.Running or State.OnHold) || data.judgedDay is not { } day
            || !Game.TimeManager.IsToday(day.start))
            return;

        (data.runningStartTimeStamp, data.streak) = (day.start, day.streak);
        (data.questCompleteCount, data.questTargetCountCached) = (day.questCompleteCount, day.questTargetCountCached);
        data.judgedDay = null;
        SwitchState(State.Running);
    }

    void Hold()
    {
        data.holdStartTimeStamp = Now;
        SwitchState(State.OnHold);
    }

    /// <summary>A payment that is confirmed only after the reset brings the old streak back as well.</summary>
    void Restore()
    {
        data.restoresOwed--;
        if (data.stateId == State.Running)
            data.streak = Math.Max(data.streak, data.streakBeforeReset);
        data.streakBeforeReset = 0;
        SendProgressEvent();
        IncreaseStreak();
        if (!CheckRewardIsReady())
            RestUntilMidnight();
    }

    void RestUntilMidnight()
    {
        data.continueTimeStamp = Game.TimeManager.NextMidnight;
        SwitchState(State.Restored);
    }

    void Resume()
    {
        switch (data.stateToReturnFromPause)
        {
            case State.OnHold:
                Hold();
                break;
            case State.Restored:
                RestUntilMidnight();
                break;
            case State.WaitForMatch:
                SwitchState(State.WaitForMatch);
                break;
            default:
                BeginDay();
                break;
        }
    }

    void IncreaseStreak()
    {
        data.streak++;
        CountFromZero();
        OnStreakIncreased.RaiseGuarded();
    }

    void CountFromZero() => (data.questCompleteCount, data.questTargetCountCached) = (0, config.questTargetCount);

    /// <summary>The card has news, which the next start tells, however lately it has greeted the player.</summary>
    void GreetAnew() => data.popupLastViewedDate = default;

    bool CheckRewardIsReady()
    {
        if (!IsRewardReady)
            return false;

        data.streak = config.streakTargetCount;
        GreetAnew();
        SwitchState(State.WaitForMatch);
        return true;
    }

    void SwitchState(State state)
    {
        if (data.stateId == state)
            return;

        data.stateId = state;
        OnStateChanged.RaiseGuarded(state);
    }

    void SendProgressEvent() => Game.AnalyticsController.SendEvent(EventNames.EpicCharForRetentionProgress,
        (ParameterNames.Day, data.streak + 1),
        (ParameterNames.DaysNeeded, config.streakTargetCount),
        (ParameterNames.QuestsNeeded, data.questTargetCountCached),
        (ParameterNames.CharacterId, data.characterId ?? ""));
}
