namespace Velvetine;

// The one-second tick, focus and saving. Each step is guarded, so that one failure doesn't cost the steps after it.
public sealed partial class Game
{
    bool HasStarted => _startUp.Task.IsCompletedSuccessfully;

    /// <summary>Writes the synced and the local save. Does nothing before start-up has succeeded.</summary>
    public void SaveAllToStorage()
    {
        if (!HasStarted)
            return;
        ApplicationWillSave.RaiseGuarded();
        Log.Guard(() => Player.LastActivityDate = TimeManager.Now);
        Log.Guard(() => Storage.Save());
        Log.Guard(() => LocalStorage.Save());
    }

    void Tick()
    {
        // The day and its waits, then the reminders that come of them
        Log.Guard(SessionTimeHandler.UpdatePlayedTime);
        Log.Guard(QuestsManager.Update);
        Log.Guard(SwipesManager.UpdateTimers);
        Log.Guard(ChatsManager.SlowUpdate);
        Log.Guard(BoosterManager.CheckBoosterTime);
        Log.Guard(ScreenManager.SlowUpdate);
        Log.Guard(ReminderManager.Update);

        // What comes and goes with the clock; the schedule of events goes before those who ask it
        Log.Guard(RewardController.RefreshBonusesStatus);
        Log.Guard(LuckyChanceManager.OnSecondPassed);
        Log.Guard(EventManager.SlowUpdate);
        Log.Guard(CashbackOfferManager.SlowUpdate);
        Log.Guard(DynamicDiscountPaidInteractivesManager.Update);
        Log.Guard(SlotMachineManager.Update);
        Log.Guard(EpicRetentionEventManager.SlowUpdate);
        Log.Guard(CharactersCardsPackManager.SlowUpdate);
        Log.Guard(DatingPassManager.SlowUpdate);
        Log.Guard(TopUpsManager.SlowUpdate);
        Log.Guard(GemsSubscriptionManager.SlowUpdate);

        // The showcase notices what the steps above have changed
        Log.Guard(ShowcaseManager.SlowUpdate);
        OnSlowUpdate.RaiseGuarded();
    }

    protected override void OnFocusChanged(bool focus)
    {
        OnApplicationFocusChanged.RaiseGuarded(focus);
        Find<SessionTimeHandler>()?.UpdateFocusTime(focus);
        if (focus)
            return;
        Log.Guard(() => Find<NotificationManager>()?.OnClose());
        SaveAllToStorage();
    }
}
