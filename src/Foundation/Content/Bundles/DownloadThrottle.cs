/*
 * Passes each download through Run, which waits for a turn, transfers, then updates the counters
 * and wakes waiting downloads. In fast mode a new download starts at once; in slow mode it queues
 * when _active has reached _limit. The mode follows from failures and from the speed of a burst,
 * which lasts from the first active download until none is left.
 */
namespace Velvetine;

/// <summary>Measures the download speed and, while the network is slow, lets only a few downloads run at once.</summary>
public sealed class DownloadThrottle(Func<double> realSeconds)
{
    const int MaxSimultaneousSlowModeDownloads = 4;
    const int MinMeasurableBytes = 150_000;
    const int SlowBytesPerSecond = 100_000;

    readonly Queue<TaskCompletionSource> _waiting = [];
    int _limit = MaxSimultaneousSlowModeDownloads;
    int _active;
    long _burstBytes;
    double _burstStart;

    public bool IsSlowInternetMode { get; private set; }

    public async Task<byte[]> Run(Func<Task<byte[]>> transfer)
    {
        var (wasSlow, limitAtStart) = (IsSlowInternetMode, _limit);
        await TakeTurn();
        byte[] bytes = [];
        try
        {
            return bytes = await transfer();
        }
        finally
        {
            Finish(bytes.Length);
            if (bytes.Length == 0)
                SlowDown(wasSlow, limitAtStart);
            ReleaseWaiting();
        }
    }

    Task TakeTurn()
    {
        var turn = new TaskCompletionSource();
        if (IsSlowInternetMode && _active >= _limit)
            _waiting.Enqueue(turn);
        else
            Begin(turn);
        return turn.Task;
    }

    void Begin(TaskCompletionSource turn)
    {
        if (_active++ == 0)
        {
            _burstStart = realSeconds();
            _burstBytes = 0;
        }
        turn.SetResult();
    }

    void Finish(int size)
    {
        _burstBytes += size;
        // For example, 200,000 bytes in 4 seconds are below 400,000 and switch slow mode on; in 1
        // second they exceed 100,000 and switch it off.
        if (--_active == 0 && _burstBytes > MinMeasurableBytes)
            IsSlowInternetMode = _burstBytes < SlowBytesPerSecond * (realSeconds() - _burstStart);
    }

    // Downloads that started together and fail together lower the limit once.
    void SlowDown(bool wasSlow, int limitAtStart)
    {
        // If three downloads start in slow mode at limit 4 and fail, the first lowers it to 3, and
        // the others find 3 below their 4 and leave it.
        if (!wasSlow)
            IsSlowInternetMode = true;
        else if (_limit >= limitAtStart)
            _limit = Math.Max(1, _limit - 1);
    }

    void ReleaseWaiting()
    {
        while (_active < _limit && _waiting.TryDequeue(out var turn))
            Begin(turn);
    }
}
