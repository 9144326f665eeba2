namespace Velvetine;

// The one-second tick, focus and saving. Each step is guarded, so that one failure doesn't cost the steps after it.
public abstract partial class Game
{
    bool HasStarted => _startUp.Task.IsCompletedSuccessfully;

    /// <summary>When the player left the window, which runs on without them. Null while they are there.</summary>
    public DateTime? AwaySince { get; private set; }

    /// <summary>In UTC. A game that has kept the focus may have been left for hours, too.</summary>
    public DateTime LastActivity => AwaySince ?? TimeManager.UtcNow.AddSeconds(-(Stage.Host?.AbsenceSeconds ?? 0));

    /// <summary>Writes the synced and the local save. Does nothing before start-up has succeeded.</summary>
    public void SaveAllToStorage()
    {
        if (!HasStarted)
            return;
        ApplicationWillSave.RaiseGuarded();
        Log.Guard(() => Player.LastActivityDate = LastActivity.ToLocalTime());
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
        if (!focus && HasStarted)
            AwaySince ??= LastActivity;
        OnApplicationFocusChanged.RaiseGuarded(focus);
        Find<SessionTimeHandler>()?.UpdateFocusTime(focus);
        if (!focus)
            SaveAllToStorage();
        else if (!_cancellation.IsCancellationRequested) // a game that starts anew has yet to learn of the absence
            AwaySince = null;
    }
}
