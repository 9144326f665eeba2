namespace Velvetine;

/// <summary>Screens that were refused wait here, one of each class, and open one at a time.</summary>
public sealed class DelayedScreensQueueManager(ScreenManager screens)
{
    readonly List<ScreenRequest> _waiting = [];

    public bool TryAddToQueue(ScreenRequest request)
    {
        if (IsScreenInDelayedQueue(request.ScreenType))
            return false;
        _waiting.Add(request);
        return true;
    }

    public bool IsScreenInDelayedQueue(Type screenType) => _waiting.Exists(request => request.ScreenType == screenType);

    public void TryShowScreensInQueue()
    {
        while (_waiting.Find(screens.MayOpen) is { } request)
        {
            _waiting.Remove(request);
            if (request.IsStillWanted?.Invoke() == false)
                continue;

            screens.Show(request.Create());
            return;
        }
    }
}

/// <summary>A screen that is not built until it may open.</summary>
public sealed record ScreenRequest(Type ScreenType, Func<BaseScreen> Create, bool IsUnasked, Func<bool>? IsStillWanted = null)
{
    public string ScreenId => BaseScreen.GetScreenId(ScreenType);
}
