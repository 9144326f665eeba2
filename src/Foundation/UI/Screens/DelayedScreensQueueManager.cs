namespace Velvetine;

/// <summary>Screens that were refused wait here, one of each class, and open one at a time.</summary>
public sealed class DelayedScreensQueueManager(ScreenManager screens)
{
    readonly List<ScreenRequest> _waiting = [];
    bool _hasFollowedStory;

    public bool TryAddToQueue(ScreenRequest request)
    {
        if (IsScreenInDelayedQueue(request.ScreenType))
            return false;
        _waiting.Add(request);
        return true;
    }

    /// <summary>It opens now, and must not come once more for the earlier request.</summary>
    public void Drop(BaseScreen screen) => _waiting.RemoveAll(request => request.ScreenType.IsInstanceOfType(screen));

    public bool IsScreenInDelayedQueue(Type screenType) => _waiting.Exists(request => request.ScreenType == screenType);

    /// <summary>
    /// One of the popups that have waited for it may come now, unless something else has come already; the others wait for the end
    /// of the next story.
    /// </summary>
    public void NoteEndOfStory(bool isFollowed) => _hasFollowedStory = isFollowed;

    public void TryShowScreensInQueue()
    {
        while (_waiting.Find(MayOpen) is { } request)
        {
            _waiting.Remove(request);
            if (request.IsStillWanted?.Invoke() == false)
                continue;

            _hasFollowedStory |= request.FollowsStory;
            screens.Show(request.Create());
            return;
        }
    }

    bool MayOpen(ScreenRequest request) => !(_hasFollowedStory && request.FollowsStory) && screens.MayOpen(request);
}

/// <summary>A screen that is not built until it may open.</summary>
public sealed record ScreenRequest(Type ScreenType, Func<BaseScreen> Create, bool IsUnasked, Func<bool>? IsStillWanted = null)
{
    public string ScreenId => BaseScreen.GetScreenId(ScreenType);

    /// <summary>Nobody asked for it, and a story was in its way.</summary>
    public bool FollowsStory { get; init; }
}
