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
        RaiseGuarded(ApplicationWillSave, listener => listener());
        Log.Guard(() => Player.LastActivityDate = TimeManager.Now);
        Log.Guard(() => Storage.Save());
        Log.Guard(() => LocalStorage.Save());
    }

    void Tick()
    {
        Log.Guard(SessionTimeHandler.UpdatePlayedTime);
        Log.Guard(SwipesManager.UpdateTimers);
        Log.Guard(ChatsManager.SlowUpdate);
        Log.Guard(BoosterManager.CheckBoosterTime);
        Log.Guard(RewardController.RefreshBonusesStatus);
        // PENDING(TopUpsManager): Log.Guard(TopUpsManager.SlowUpdate);
        RaiseGuarded(OnSlowUpdate, listener => listener());
    }

    protected override void OnFocusChanged(bool focus)
    {
        RaiseGuarded(OnApplicationFocusChanged, listener => listener(focus));
        Find<SessionTimeHandler>()?.UpdateFocusTime(focus);
        if (!focus)
            SaveAllToStorage();
    }

    static void RaiseGuarded<T>(T? listeners, Action<T> call) where T : Delegate
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            Log.Guard(() => call(listener));
    }
}
