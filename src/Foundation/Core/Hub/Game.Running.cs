namespace Velvetine;

// The one-second tick, focus and saving. Each step is guarded, so that one failure doesn't cost the steps after it.
public abstract partial class Game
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

    void SlowUpdate()
    {
        Tick();
        OnSlowUpdate.RaiseGuarded();
    }

    protected override void OnFocusChanged(bool focus)
    {
        OnApplicationFocusChanged.RaiseGuarded(focus);
        Find<SessionTimeHandler>()?.UpdateFocusTime(focus);
        if (!focus)
            SaveAllToStorage();
    }
}
