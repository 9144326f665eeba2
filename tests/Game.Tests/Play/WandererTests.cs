namespace Velvetine.Tests;

public class WandererTests
{
    [TestCase(1, TestName = "A_new_player_wanders_without_harm")]
    [TestCase(6, TestName = "A_regular_wanders_in_German_while_the_studio_comes_and_goes")]
    public void Wander(int seed) => Assert.That(Wanderer.Walk(steps: 500, seed), Has.Count.GreaterThan(5));

    [Test]
    public void An_error_line_stops_the_wanderer_and_shows_the_way_there()
    {
        var failure = Assert.Throws<PlayException>(() => Wanderer.Walk(steps: 10, seed: 4, afterStep: _ => Log.Error("Ouch")));

        Assert.That(failure?.Message, Does.Contain("wait ").And.Contain("Seed 4, step 2").And.Contain("Ouch"));
    }
}
