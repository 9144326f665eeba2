namespace Velvetine.Tests;

public class RestTests
{
    [Test]
    public void A_screen_that_waits_for_the_player_runs_no_frame_but_the_ticks([Values("deck", "chat")] string screen)
    {
        using var game = TestGame.Start();
        if (screen == "chat")
            TestChat.Open(game).Listen();
        game.Wait(25); // the swipe hint has waved, and the music is not yet due to change

        var before = Time.FrameCount;
        game.Wait(20);
        Assert.That(Time.FrameCount - before, Is.LessThan(20 * 1.5), "one a second, and a few for the ping");
    }
}
