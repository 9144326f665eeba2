namespace Velvetine;

/// <summary>Shows a popup or a reward. When it is handed a callback, it calls it once done: false stops the queue.</summary>
public delegate void ShowFunction(Action<bool>? onCompleted);

/// <summary>Holds back the popups of rewards granted during start-up until the start screens are through.</summary>
/// <param name="releaseCounters">Ends the counters' hold under a link; with true they show the real amount at once.</param>
public sealed class WaitForLaunchManager(Action<object, bool> releaseCounters)
{
    public const int WillNotStopQueuePriority = 0;
    public const int CanStopQueuePriority = 1000;
    const string LogChannel = nameof(WaitForLaunchManager);

    readonly List<Entry> _queue = [];
    bool _hasInitialQueueEnded;

    public void ShowInstantlyOrInLaunchQueue(
        ShowFunction showFunction, int priority = WillNotStopQueuePriority, object? currencyModifierLink = null)
    {
        var entry = new Entry(showFunction, priority, currencyModifierLink);
        if (!_hasInitialQueueEnded)
        {
            _queue.Add(entry);
            return;
        }
        ReleaseCounters(entry, refresh: false);
        showFunction(null);
    }

    /// <summary>Shows the entries one by one, lowest priority first. False when one of them stopped the queue.</summary>
    public async Task<bool> LaunchQueueAsync()
    {
        var goesOn = true;
        while (goesOn && _queue.MinBy(entry => entry.Priority) is { } next)
        {
            _queue.Remove(next);
            goesOn = await Show(next);
        }

        _hasInitialQueueEnded = true;
        _queue.ForEach(skipped => ReleaseCounters(skipped, refresh: true));
        _queue.Clear();
        return goesOn;
    }

    Task<bool> Show(Entry entry)
    {
        var completed = new TaskCompletionSource<bool>();
        try
        {
            ReleaseCounters(entry, refresh: false);
            entry.Show(goesOn => completed.TrySetResult(goesOn));
        }
        catch (Exception e)
        {
            Tessel.LogError($"A queued reward can't be shown, going on with the next: {e}", LogChannel);
            ReleaseCounters(entry, refresh: true);
            completed.TrySetResult(true);
        }
        return completed.Task;
    }

    void ReleaseCounters(Entry entry, bool refresh)
    {
        if (entry.CountersLink is { } link)
            releaseCounters(link, refresh);
    }

    sealed record Entry(ShowFunction Show, int Priority, object? CountersLink);
}
