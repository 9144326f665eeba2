namespace Velvetine.Tests;

/// <summary>A desktop's hands: they click twice where once would do, and go on clicking without looking.</summary>
public class FastClicksTests
{
    const int ClicksPerSecond = 6, Seconds = 60, Gems = 300;

    [TestCase("card_dislike")]
    [TestCase("card_like")]
    [TestCase("characters_tab_epic")]
    [TestCase("nav_store")]
    [TestCase("ShowcaseIcon")]
    public void A_minute_of_clicking_on_one_spot_of_the_first_evening_spends_nothing(string spot)
    {
        using var game = FirstEvening();
        ClickOn(game, game.Expect(spot));
    }

    [Test]
    public void Clicking_on_through_a_first_chat_buys_no_answer_and_no_kiss([Values(0.2f, 0.5f, 0.8f)] float height)
    {
        using var game = FirstEvening();
        using var chat = TestChat.Open(game, "mei");
        var tray = chat.Listen().Screen.BottomMenu.OptionButtons.CanvasRect;
        ClickOn(game, new Vector2(tray.Center.X, tray.Min.Y + tray.Height * height));
    }

    static TestGame FirstEvening()
    {
        var game = TestGame.Start(new TestSetup { IsQuiet = false });
        Game.Player.Gems = Gems;
        game.Wait(1);
        return game;
    }

    static void ClickOn(TestGame game, Node node) => ClickOn(game, node.Center);

    static void ClickOn(TestGame game, Vector2 spot)
    {
        var spent = new List<string>();
        Game.Player.OnPurchaseWithGems += (currency, price, source) => spent.Add($"{price} {currency} for {source.Source}");
        Game.CurrenciesManager.OnSpendCurrency += (currency, price, source) => spent.Add($"{price} {currency} for {source.Source}");
        Game.BankController.OnAnyPurchaseStarted += () => spent.Add("money");
        for (var click = 0; click < Seconds * ClicksPerSecond; click++)
        {
            game.ClickAt(spot);
            game.Wait(1.0 / ClicksPerSecond - 2 * Time.FrameSeconds);
        }
        Assert.That(spent, Is.Empty);
    }
}
