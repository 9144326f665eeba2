namespace Velvetine.Tests;

[FixtureLifeCycle(LifeCycle.InstancePerTestCase)]
public sealed class LaunchQueueTests
{
    readonly List<string> _happened = [];
    readonly WaitForLaunchManager _queue;

    public LaunchQueueTests() => _queue = new((link, refresh) => _happened.Add(refresh ? $"refresh {link}" : $"release {link}"));

    [Test]
    public async Task Rewards_wait_for_the_queue_and_come_by_priority_then_by_arrival()
    {
        Enqueue("late", WaitForLaunchManager.CanStopQueuePriority);
        Enqueue("first");
        Enqueue("second");
        Assert.That(_happened, Is.Empty);

        Assert.That(await _queue.LaunchQueueAsync());
        Enqueue("instant");
        Assert.That(_happened, Is.EqualTo(
            ["release first", "first", "release second", "second", "release late", "late", "release instant", "instant"]));
    }

    [Test]
    public async Task A_stopped_queue_shows_the_real_amounts_of_what_it_skips()
    {
        Enqueue("stop", goesOn: false);
        Enqueue("skipped");
        Assert.That(await _queue.LaunchQueueAsync(), Is.False);
        Assert.That(_happened, Is.EqualTo(["release stop", "stop", "refresh skipped"]));
    }

    [Test]
    public async Task A_reward_that_fails_to_show_does_not_hold_up_the_rest()
    {
        _queue.ShowInstantlyOrInLaunchQueue(_ => throw new InvalidOperationException());
        Enqueue("next");
        Assert.That(await _queue.LaunchQueueAsync());
        Assert.That(_happened, Does.Contain("next"));
    }

    void Enqueue(string name, int priority = 0, bool goesOn = true) => _queue.ShowInstantlyOrInLaunchQueue(done =>
    {
        _happened.Add(name);
        done?.Invoke(goesOn);
    }, priority, name);
}
