using static Velvetine.Tests.DeckSteps;
using static Velvetine.Tests.Shopping;

namespace Velvetine.Tests;

public class SecondChanceTests
{
    [TestCase("tom", 17, "crystals")]
    [TestCase("amara", 0, "free")]
    public void A_disliked_card_comes_back_on_top(string id, int price, string type)
    {
        using var game = TestGame.Start();
        Deck.AddCharacterToTopQueue(Character(id), isSaveBlindDate: false);
        Game.Player.Gems = 20;
        Assert.That(game.Sees("swipe_back"), Is.False);

        game.Click("card_dislike");
        game.Click("swipe_back");
        game.Click("swipe_back_return");
        game.ExpectGone(nameof(SwipeBackScreen));

        Assert.That((Queue[0], Game.Player.Gems, Sent.Named("swipe_back").Single()["type"]), Is.EqualTo((id, 20 - price, type)));
        Assert.That(game.Sees("swipe_back"), Is.False);
    }

    [Test]
    public void Somebody_who_is_dealt_again_is_not_called_back_not_even_once_matched()
    {
        using var game = TestGame.Start(StartingWith("mei", "tom"));
        game.Click("card_dislike");
        game.Click("swipe_back");
        Deck.AddCharacterToQueue(Character("mei"), isBlindDate: true);
        game.Click("swipe_back_return");
        game.ExpectGone(nameof(SwipeBackScreen));
        Assert.That(game.Sees("swipe_back"), Is.False);

        Deck.AddCharacterToTopQueue(Character("mei"), isSaveBlindDate: true);
        game.Click("card_like");
        game.Click("close");
        Assert.That(game.Sees("swipe_back"), Is.False);
    }

    [Test]
    public void Becoming_a_vip_returns_the_card_by_itself()
    {
        using var game = TestGame.Start();
        var first = Queue[0];
        game.Click("card_dislike");
        game.Click("swipe_back");
        game.Click("swipe_back_subscribe");
        game.Buy(VipDay);

        game.WaitUntil(() => !Game.ScreenManager.HasScreen<SwipeBackScreen>());
        Assert.That(Queue[0], Is.EqualTo(first));
    }

    [Test]
    public void Unlimited_swipes_refill_the_deck_for_good()
    {
        using var game = TestGame.Start();
        while (Queue.Count > 0)
            game.Click("card_dislike");

        game.Click("unlimited_swipes_buy");
        game.Click("store_dialog_pay");
        game.ClickOk();
        Assert.That(Queue, Has.Count.EqualTo(5));
        game.Click("all_counters");
        game.Expect<CurrencyCountersPanel>();
        Assert.That(game.All<CurrencyCounter>().SelectMany(counter => counter.GetAll<Image>()).Where(icon => icon.IsActive)
            .Select(icon => icon.Sprite), Does.Contain(Icons.Infinity));

        game.Kill();
        Assert.That(Game.StoreManager.IsProductAvailableForPurchase(UnlimitedSwipesManager.UnlimitedSwipesSku), Is.False);
    }

    [Test]
    public void Free_swipes_for_newcomers_end_with_the_first_match()
    {
        using var game = TestGame.Start(new UnlimitedSwipesConfig { isFreeSwipesBeforeFirstMatchEnable = true });
        var unlimited = Game.UnlimitedSwipesManager;
        Assert.That((unlimited.HasFreeSwipes(), unlimited.GetMatchedCharactersPercentage()), Is.EqualTo((true, 0)));
        var stories = Game.GameBalance.Characters.AllCharInfos().Count(Deck.IsCharCanBeMatched);

        Deck.LikeCharacter(Character("mei"));
        Assert.That((unlimited.HasFreeSwipes(), unlimited.GetMatchedCharactersPercentage()), Is.EqualTo((false, 100 / stories)));
    }

    [TestCase(9, null)]
    [TestCase(49, "low")]
    [TestCase(50, "high")]
    public void The_discount_is_that_of_the_highest_range_reached(int percentage, string? item)
    {
        var config = new UnlimitedSwipesConfig { rangeConfig = [new("high", 50), new("low", 10)] };
        Assert.That(config.FindStoreItemName(percentage), Is.EqualTo(item));
    }
}
