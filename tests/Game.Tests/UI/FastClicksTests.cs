namespace Velvetine.Tests;

/// <summary>A desktop's hands: they click twice where once would do, and go on clicking without looking.</summary>
public class FastClicksTests
{
    const int Seconds = 60, Gems = 300;

    [Test]
    public void A_minute_of_clicking_on_one_spot_of_the_first_evening_takes_nothing(
        [Values("card_dislike", "card_like", "characters_tab_epic", "nav_store", "ShowcaseIcon")] string spot,
        [Values(0.17, 1.1, 1.6)] double pause)
    {
        using var game = FirstEvening();
        ClickOn(game, game.Expect(spot).Center, pause);
    }

    [Test]
    public void Clicking_on_through_a_first_chat_buys_no_answer_and_no_kiss(
        [Values(0.2f, 0.5f, 0.8f)] float height, [Values(0.17, 1.1, 1.6)] double pause)
    {
        using var game = FirstEvening();
        using var chat = TestChat.Open(game, "mei");
        var tray = chat.Listen().Screen.BottomMenu.OptionButtons.CanvasRect;
        ClickOn(game, new Vector2(tray.Center.X, tray.Min.Y + tray.Height * height), pause);
    }

    [TestCase("card_dislike")]
    [TestCase("card_like")]
    public void A_double_click_judges_one_card_and_a_quick_hand_the_next(string button)
    {
        using var game = FirstEvening();
        game.Click("card_dislike");
        game.Wait(1);
        var judged = 0;
        game.Expect<CharacterChooserTab>().OnCardSwiped += () => judged++;
        var spot = game.Expect(button).Center;
        game.ClickAt(spot);
        game.Wait(0.15);
        game.ClickAt(spot);
        Assert.That(judged, Is.EqualTo(1));

        game.Wait(0.2);
        game.ClickAt(spot);
        Assert.That(judged, Is.EqualTo(2));
    }

    static TestGame FirstEvening()
    {
        var game = TestGame.Start(new TestSetup { IsQuiet = false, Adverts = AdvertMode.Emulator });
        Game.Player.Gems = Gems;
        game.Wait(1);
        return game;
    }

    static void ClickOn(TestGame game, Vector2 spot, double pause)
    {
        var taken = new List<string>();
        void Note(CurrencyType currency, int price, PurchaseSourceInfo source) =>
            taken.Add($"{price} {currency} for {source.Source}");
        Game.Player.OnPurchaseWithGems += Note;
        Game.CurrenciesManager.OnSpendCurrency += Note;
        Game.BankController.OnAnyPurchaseStarted += () => taken.Add("money");
        for (var end = Time.Real + Seconds; Time.Real < end;)
        {
            game.ClickAt(spot);
            game.Wait(pause - 2 * Time.FrameSeconds);
        }
        taken.AddRange(Sent.Named(EventNames.RewardedVideoShowRequested)
            .Select(video => $"a video for {video[ParameterNames.Placement]}"));
        Assert.That(taken, Is.Empty);
    }
}
