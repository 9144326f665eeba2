namespace Velvetine;

/// <summary>Screens that were refused wait here, and try again whenever a screen closes.</summary>
public sealed class DelayedScreensQueueManager(ScreenManager screens)
{
    readonly List<Type> _waiting = [];

    public bool TryAddToQueue(Type screenType)
    {
        if (IsScreenInDelayedQueue(screenType))
            return false;
        _waiting.Add(screenType);
        return true;
    }

    public bool IsScreenInDelayedQueue(Type screenType) => _waiting.Contains(screenType);

    public void TryShowScreensInQueue()
    {
        foreach (var screenType in _waiting.ToArray())
        {
            var id = ScreensRegistry.GetScreenId(screenType);
            if (screens.CanOpenScreen(id) && _waiting.Remove(screenType) && IsScreenRelevant(id))
                screens.CreateScreen(screenType);
        }
    }

    /// <summary>What a screen had to say may no longer be true when its turn comes.</summary>
    static bool IsScreenRelevant(string? id) => id switch
    {
        ScreenIds.BoosterExpiredPopup => !Game.BoosterManager.HasBooster() && Game.BoosterManager.CanShowExpiredPopup(),
        _ => true,
    };
}
