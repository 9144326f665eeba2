namespace Velvetine.Tests;

public class EveryScreenTests
{
    /// <summary>Where Escape does nothing: there is no way back, or the player must answer first.</summary>
    static readonly Type[] Staying =
    [
        typeof(MainScreenVN), typeof(StartGameScreenVN), typeof(InitialScreen), typeof(ChooseServerEnv), typeof(GdprPopup),
        typeof(IosAttPopup), typeof(SetGenderPopup), typeof(ProgressPopup), typeof(UICriticalContentUpdatePanel),
    ];

    [Test]
    public void Opens_with_all_its_texts_heeds_Escape_and_leaves_no_listener_behind(
        [ValueSource(typeof(ScreensRegistry), nameof(ScreensRegistry.Classes))] Type screen,
        [Values("en", "de")] string language)
    {
        using var game = ScreenSamples.StartGameFor(screen, language);

        var opened = game.Open(screen);
        game.Host.TakePicture().Dispose();
        Assert.That(Game.ScreenManager.HasScreen(opened), "Its sample data must keep it open");
        Assert.That(game.MissingTexts, Is.Empty);
        Assert.That(game.OverflowingTexts, Is.Empty);
        Assert.That(opened is PopupScreen ? UnmarkedPrices(game) : [], Is.Empty, "The month's payer overlooks these buttons");

        game.Wait(4); // the button of a ceremony comes late
        game.Press(Key.Escape);
        game.Wait(2);
        Assert.That(game.TopScreen == opened, Is.EqualTo(Staying.Contains(screen)), "Escape leads on");

        Game.ScreenManager.CloseScreen(opened);
        game.Wait(0.1);
        Assert.That(game.ForgottenListeners, Is.Empty);
    }

    static IEnumerable<string> UnmarkedPrices(TestGame game) => game.All<Text>()
        .Where(text => text.PlainText.Contains('$') && text.GetInParents<TapButton>() is { IsForMoney: false })
        .Select(text => text.PlainText);
}
