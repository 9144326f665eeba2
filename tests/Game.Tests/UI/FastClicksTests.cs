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
        [Values(0.2f, 0.5f, 0.8f)] float height, [Values(0.17, 1.1, 1.6)] double pause, [Values(0, 40)] float slip,
        [Values] bool waitsForAnswers)
    {
        using var game = FirstEvening();
        using var chat = TestChat.Open(game, "mei");
        var tray = chat.Listen().Screen.BottomMenu.OptionButtons.CanvasRect;
        ClickOn(game, new Vector2(tray.Center.X, tray.Min.Y + tray.Height * height), pause, slip, waitsForAnswers ? chat : null);
    }

    [Test]
    public void Whoever_has_read_a_paid_answer_for_two_seconds_gets_it_with_one_press_wherever_the_pointer_was()
    {
        using var game = FirstEvening();
        using var chat = TestChat.Open(game, "mei");
        var place = chat.Listen().Answers[^1].Center;
        for (var isPaid = false; !isPaid;)
        {
            game.WaitUntil(() => chat.Answers is [_, ..], "the next answers", timeout: 60);
            isPaid = chat.Answers[^1].IsPaid;
            game.Wait(2);
            game.ClickAt(place);
        }
        Assert.That(Game.Player.Gems, Is.LessThan(Gems));
    }

    [Test]
    public void Clicking_on_opens_no_till_from_an_offer_that_comes_up()
    {
        using var game = TestGame.Start(new TestSetup { Shipped = [FirebaseNames.StarterOfferConfig] });
        game.Restart();
        var popup = Game.SegmentOfferManagers.StarterOfferManager.ShowPromoIfNeed()!;
        game.Settle();
        ClickOnAt(game, popup.GetAll<Button>().Single(button => button.NeedsAim), pause: 1.6);
        Assert.That(game.Sees("store_dialog_pay"), Is.False);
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

        game.Wait(0.1);
        game.ClickAt(spot);
        Assert.That(judged, Is.EqualTo(2));
    }

    /// <summary>The screen on which something earned or begun can be thrown away, and the clicks that do it.</summary>
    static readonly (Type Screen, string[] Clicks)[] Losses =
    [
        (typeof(LuckyHandFailPopup), ["luckyhand_give_up", "no"]),
        (typeof(LuckyHandClaimAndLeavePopup), ["luckyhand_take_it"]),
        (typeof(FinalLevelPopup), ["riskfree_lucky_restart"]),
        (typeof(MatchingPairsScreen), ["MatchingPairsScreen/back"]),
        (typeof(SlidePuzzleScreen), ["SlidePuzzleScreen/close"]),
        (typeof(UnmatchConfirmPopup), ["unmatch_confirm"]),
        (typeof(ResetStoryConfirmPopup), ["reset_story_confirm"]),
        (typeof(ConflictsResolutionPopup), ["server", "yes"]),
        (typeof(ProgressPopup), ["conflict_server"]),
        (typeof(DeleteDataSecondPopup), ["delete_btn"]),
    ];

    [Test]
    public void Clicking_on_throws_nothing_away(
        [ValueSource(nameof(Losses))] (Type Screen, string[] Clicks) loss, [Values(0.17, 0.7)] double pause)
    {
        using var game = ScreenSamples.StartGameFor(loss.Screen, "en");
        game.Open(loss.Screen);
        foreach (var click in loss.Clicks[..^1])
            game.Click(click);
        game.Settle();
        var button = game.Expect(loss.Clicks[^1]);

        ClickOnAt(game, button, pause);
        Assert.That(game.Expect(loss.Clicks[^1]), Is.SameAs(button));
        game.Click(button);
        game.WaitUntil(() => !button.Exists());
    }

    [TestCase(typeof(LuckyHandFailPopup), "luckyhand_pick_again")]
    [TestCase(typeof(FinalLevelPopup), "riskfree_lucky_sail_on")]
    [TestCase(typeof(FinalLevelPopup), "riskfree_lucky_restart")]
    public void Clicking_on_slowly_over_the_cards_neither_pays_nor_starts_over(Type popup, string key)
    {
        using var game = ScreenSamples.StartGameFor(popup, "en");
        game.Open(popup);
        var (button, clicks) = (game.Expect(key).GetInParents<Button>()!, 0);
        button.Clicked += () => clicks++;
        ClickOnAt(game, button, pause: 1.6);
        Assert.That(clicks, Is.Zero);
    }

    /// <summary>Clicks that are meant for something else, which has been there before the button.</summary>
    internal static void ClickOnAt(TestGame game, Node button, double pause = 0.5)
    {
        var earlier = Stage.Root.Add(new Button().Fill());
        game.ClickAt(button.Center);
        earlier.Destroy();
        for (var click = 0; click < 20; click++)
        {
            game.ClickAt(button.Center);
            game.Wait(pause);
        }
    }

    static TestGame FirstEvening()
    {
        var game = TestGame.Start(new TestSetup { IsQuiet = false, Adverts = AdvertMode.Emulator });
        Game.Player.Gems = Gems;
        game.Wait(1);
        return game;
    }

    static void ClickOn(TestGame game, Vector2 spot, double pause, float slip = 0, TestChat? answering = null)
    {
        var taken = new List<string>();
        void Note(CurrencyType currency, int price, PurchaseSourceInfo source) =>
            taken.Add($"{price} {currency} for {source.Source}");
        Game.Player.OnPurchaseWithGems += Note;
        Game.CurrenciesManager.OnSpendCurrency += Note;
        Game.BankController.OnAnyPurchaseStarted += () => taken.Add("money");
        var hand = new Random(1);
        float Slip() => slip * (2 * hand.NextSingle() - 1);
        for (var end = Time.Real + Seconds; Time.Real < end;)
        {
            while (answering?.Answers is [] && Time.Real < end)
                game.Wait(0.1);
            game.Wait(pause - 2 * Time.FrameSeconds);
            game.ClickAt(spot + new Vector2(Slip(), Slip()));
        }
        taken.AddRange(Sent.Named(EventNames.RewardedVideoShowRequested)
            .Select(video => $"a video for {video[ParameterNames.Placement]}"));
        Assert.That(taken, Is.Empty);
    }
}
