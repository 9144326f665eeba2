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

    [Test]
    public void A_payment_made_while_the_game_was_closed_is_counted_up_only_at_its_turn()
    {
        using var game = TestGame.Start(new TestSetup { ShowsStartPopups = true });
        game.Restart(meanwhile: () => game.Server.AddPayment(Shopping.Payload(gems: 123)), waitsForStart: false);
        game.WaitUntil(() => Game.Instance.LoadIfNeed().IsCompleted);
        Assert.That((Game.Player.Gems, game.TopScreen), Is.EqualTo((123, game.Expect<InitialScreen>())));

        game.ExpectPopup(UniversalPopUpView.SuccessfulTopUpPopup);
        Assert.That(game.Sees("CurrencyCounter/123"), Is.False);
        game.ClickOk();
        game.Expect("CurrencyCounter/123");
    }

    void Enqueue(string name, int priority = 0, bool goesOn = true) => _queue.ShowInstantlyOrInLaunchQueue(done =>
    {
        _happened.Add(name);
        done?.Invoke(goesOn);
    }, priority, name);
}
