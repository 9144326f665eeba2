using static Velvetine.Tests.DeckSteps;

namespace Velvetine.Tests;

public sealed class MoreCardsTests
{
    static double MinutesLeft => Deck.RestoreTimer.GetTimeUntilNewSwipe().TotalMinutes;

    [Test]
    public void An_empty_deck_counts_down_and_sells_a_card_that_outlasts_a_kill()
    {
        using var game = TestGame.Start(StartingWith("greta"));
        Game.Player.Gems = 230;
        game.Swipe(-150);
        game.Expect("out_of_profiles_text");
        Assert.That(MinutesLeft, Is.EqualTo(120).Within(0.1));
        game.Expect("out_of_profiles_passers_by");
        Assert.That(game.Sees("out_of_profiles_use_swipe"), Is.False);

        game.Click("out_of_profiles_one");
        game.Kill();
        Assert.That((Game.Player.Gems, Deck.GetCommonCharactersInQueueCount()), Is.EqualTo((200, 1)));

        DislikeAll();
        Game.SwipesCurrencyManager.AddSwipes(1, null);
        game.Restart();
        Assert.That(game.Sees("out_of_profiles_passers_by"), Is.False);
        game.Click("out_of_profiles_use_swipe");
        Assert.That((Game.SwipesCurrencyManager.SwipesCount, Deck.GetCommonCharactersInQueueCount()), Is.EqualTo((0, 1)));

        DislikeAll();
        game.Restart();
        game.Click("out_of_profiles_many");
        Assert.That((Game.Player.Gems, Deck.GetCommonCharactersInQueueCount()), Is.EqualTo((0, 7)));
    }

    [Test]
    public void New_cards_also_come_when_the_last_one_has_gone_without_a_swipe()
    {
        using var game = TestGame.Start(StartingWith());
        Game.Storage.GetOrNew<CharactersStoreData>().charQueue.Add(new() { Id = "CARD_OF_A_FEATURE_THAT_IS_GONE" });
        game.Restart();
        game.Pass(TimeSpan.FromHours(3));
        Assert.That(Deck.IsAnyCharsInQueue());
    }

    [Test]
    public void A_booster_and_all_offers_take_the_room_of_the_word_about_passers_by([Values] bool isBoosted)
    {
        using var game = TestGame.Start();
        Game.SwipesCurrencyManager.AddSwipes(1, null);
        if (isBoosted)
            Game.BoosterManager.AddBoosterTime(1, showTutorialOnFirstBoosterCollected: false, "test");
        DislikeAll();
        game.Restart();
        game.Expect("unlimited_swipes_buy");
        Assert.That(game.Sees("out_of_profiles_passers_by"), Is.EqualTo(!isBoosted));
    }

    [Test]
    public void A_card_is_sold_while_a_disliked_one_can_return_and_no_longer()
    {
        using var game = TestGame.Start();
        Game.Player.Gems = 100;
        Deck.Dealer.FillUp(1000);
        DislikeAll();
        Deck.PurchaseOneProfile();
        Assert.That((Game.Player.Gems, Deck.GetCommonCharactersInQueueCount()), Is.EqualTo((70, 1)));

        Deck.Dealer.FillUp(1000);
        Queue.ForEach(Deck.WithdrawCard);
        Deck.PurchaseOneProfile();
        Assert.That(Game.Player.Gems, Is.EqualTo(70));
        Assert.That(game.Expect("out_of_profiles_one").IsInteractableInHierarchy, Is.False);
    }

    [Test]
    public void No_more_cards_are_sold_once_the_player_has_met_everybody_with_a_free_story()
    {
        using var game = TestGame.Start(new TestSetup { Adverts = AdvertMode.Normal });
        Game.Player.PreferredGender = Gender.Female;
        Game.Player.Gems = 230;
        Game.SwipesCurrencyManager.AddSwipes(1, null);
        DislikeAll();
        var women = MeetEverybody();
        game.Restart();
        game.Expect("out_of_profiles_met_text");
        string[] offers = ["out_of_profiles_use_swipe", "cards_for_video", "out_of_profiles_many", "unlimited_swipes_buy"];
        Assert.That(offers.Where(offer => game.Sees(offer)), Is.Empty);

        Deck.PurchaseFullPack();
        Deck.PurchaseOneProfileForSwipes();
        Assert.That((Game.Player.Gems, Game.SwipesCurrencyManager.SwipesCount), Is.EqualTo((230, 1)));
        Assert.That(Game.UnlimitedSwipesManager.AreUnlimitedSwipesAvailableForPurchase(), Is.False);

        Game.ChatsManager.Unmatch(women[0].Id);
        offers.ToList().ForEach(offer => game.Expect(offer));
    }

    [Test]
    public void A_blind_date_is_no_part_of_the_free_cards_of_a_day()
    {
        using var game = TestGame.Start(
            StartingWith("mei"), new SwipesConfig { BlindDateDropChance = 1, SwipeRestoreMaximum = 1 });
        Game.Player.PreferredGender = Gender.Female;
        DislikeAll();
        game.Pass(TimeSpan.FromHours(4.1));
        Assert.That(Queue.Select(Deck.IsBlindDateByCharId), Is.EqualTo([true, false]));
    }

    [Test]
    public void A_video_takes_the_place_of_the_single_card_and_deals_three()
    {
        using var game = TestGame.Start(new TestSetup { Adverts = AdvertMode.Normal, Sections = [StartingWith("greta")] });
        game.Swipe(-150);
        game.Expect("cards_for_video");
        Assert.That(game.Sees("out_of_profiles_one"), Is.False);

        game.Click("cards_for_video");
        Deck.Dealer.AddCharacters(1);
        game.WaitUntil(() => Deck.GetCommonCharactersInQueueCount() > 1);
        game.Kill();
        Assert.That(Deck.GetCommonCharactersInQueueCount(), Is.EqualTo(4), "with the free one");
    }

    [TestCase(1.9, 0)]
    [TestCase(4.1, 2)]
    [TestCase(20, 6)]
    public void Time_away_deals_a_card_for_each_period_until_the_deck_is_full(double hours, int cards)
    {
        using var game = TestGame.Start();
        DislikeAll();
        game.Restart(after: TimeSpan.FromHours(hours));
        Assert.That(Queue, Has.Count.EqualTo(cards));
        Assert.That(Deck.RestoreTimer.CalculateTimeTillFullSwipes(), cards == 6 ? Is.Null : Is.Not.Null);
    }

    [Test]
    public void After_the_free_cards_of_a_day_the_next_comes_at_midnight_also_with_a_period_of_nothing()
    {
        using var game = TestGame.Start(new SwipesConfig { RestoreTimeMins = 0 });
        game.Pass(Game.TimeManager.Now.Date.AddDays(1) - Game.TimeManager.Now + TimeSpan.FromHours(1));
        var commons = 0;
        for (var i = 0; i < 20; i++)
        {
            DislikeAll();
            game.Pass(TimeSpan.FromMinutes(5));
            commons += Deck.GetCharsInQueue().Count(card => card.IsCommon);
        }
        Assert.That(commons, Is.EqualTo(7));
        Assert.That(MinutesLeft, Is.EqualTo(24 * 60 - 160).Within(1));

        game.Pass(TimeSpan.FromMinutes(MinutesLeft + 0.1));
        Assert.That(Queue, Has.Count.EqualTo(1));
    }

    [Test]
    public void A_booster_that_outlasts_the_wait_halves_it_too()
    {
        using var game = TestGame.Start();
        DislikeAll();
        Game.BoosterManager.AddBoosterTime(5, showTutorialOnFirstBoosterCollected: false, "test");
        Assert.That(MinutesLeft, Is.EqualTo(60).Within(0.2));
    }

    [Test]
    public void A_booster_halves_the_wait_and_its_end_stretches_it([Values] bool endsOffline)
    {
        using var game = TestGame.Start();
        DislikeAll();
        game.Pass(TimeSpan.FromMinutes(30));
        Game.BoosterManager.AddBoosterTime(25 / 60.0, showTutorialOnFirstBoosterCollected: false, "test");
        Assert.That(MinutesLeft, Is.EqualTo(45).Within(0.2));

        if (endsOffline)
            game.Restart(after: TimeSpan.FromMinutes(25.02));
        else
            game.Pass(TimeSpan.FromMinutes(25.02));
        game.Restart();
        Assert.That(MinutesLeft, Is.EqualTo(40).Within(0.5));
    }
}
