namespace Velvetine.Tests;

[FixtureLifeCycle(LifeCycle.InstancePerTestCase)]
public sealed class DownloadThrottleTests
{
    readonly List<TaskCompletionSource<byte[]>> _running = [];
    double _now;

    [TestCase(150_000, 10, false)]
    [TestCase(150_001, 10, true)]
    [TestCase(199_999, 2, true)]
    [TestCase(200_000, 2, false)]
    public void The_network_is_slow_when_a_large_enough_burst_was(int bytes, int seconds, bool isSlow)
    {
        var throttle = Start(downloads: 1);
        _now += seconds;
        Take().SetResult(new byte[bytes]);
        Assert.That(throttle.IsSlowInternetMode, Is.EqualTo(isSlow));
    }

    [Test]
    public void Each_round_of_failures_lets_fewer_downloads_run_but_always_one()
    {
        var throttle = Start(downloads: 6);
        foreach (var allowed in (int[])[6, 4, 3, 2, 1, 1])
        {
            Assert.That(_running, Has.Count.EqualTo(allowed));
            while (_running.Count > 0)
                Take().SetException(new IOException());
            Start(downloads: 6, throttle);
        }
    }

    DownloadThrottle Start(int downloads, DownloadThrottle? throttle = null)
    {
        SynchronizationContext.SetSynchronizationContext(null);
        throttle ??= new DownloadThrottle(() => _now);
        for (var i = 0; i < downloads; i++)
        {
            _ = throttle.Run(() =>
            {
                _running.Add(new());
                return _running[^1].Task;
            });
        }
        return throttle;
    }

    TaskCompletionSource<byte[]> Take()
    {
        var download = _running[0];
        _running.RemoveAt(0);
        return download;
    }
}
