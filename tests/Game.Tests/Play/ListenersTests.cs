namespace Velvetine.Tests;

public class ListenersTests
{
    [Test]
    public void A_lambda_left_on_a_part_of_a_manager_is_found()
    {
        using var game = TestGame.Start();
        var popup = game.Open<RateUsPopup>();
        Game.EpicCharactersManager.ViewedCharactersManager.OnViewedCharactersChanged += () => popup.CloseScreen();
        Assert.That(game.ForgottenListeners, Is.Empty);

        game.CloseTopScreen();

        Assert.That(game.ForgottenListeners.Single(), Does.StartWith("RateUsPopup still listens to ViewedCharactersManager"));
    }
}
