using static Velvetine.Tests.ChanceSteps;

namespace Velvetine.Tests;

public class WheelTests
{
    static WheelOfFortuneManager Manager => Game.WheelOfFortuneManager;

    /// <summary>Its fields pay 1 to 8 gems, and every spin lands on the same one.</summary>
    public static WheelOfFortuneConfig Paying(int gems) => new()
    {
        isWheelOfFortuneEnabled = true,
        rewards = [.. Enumerable.Range(1, 8).Select(amount => Field(amount, chance: amount == gems ? 1 : 0))],
    };

    static WheelOfFortuneRewardConfig Field(int gems, float chance) => new(CurrencyType.Gems, gems, chance, chance);

    [Test]
    public void A_pull_to_the_right_spins_it_and_it_stops_on_what_was_paid()
    {
        using var game = TestGame.Start(Paying(1));
        var config = Game.GameBalance.WheelOfFortuneConfig;
        HoldGems(1000);
        StoreScreen.OpenStore(StoreTabId.Deals);
        game.Click("WheelOfFortune");
        game.Drag("Wheel", new(-400, 0));
        game.Drag("Wheel", new(300, 0));
        Assert.That(Manager.SpinsCompletedToday, Is.Zero);

        game.Drag("Wheel", new(400, 0));
        game.CollectWheelPrize();
        for (var pull = 0; pull < 5; pull++)
            game.Drag("Wheel", new(400, 0));
        Assert.That(Manager.SpinsCompletedToday, Is.EqualTo(1), "whoever pulls on has yet to read the new price");

        game.Wait(Pointer.ReadingSeconds);
        foreach (var gems in new[] { 4, 8, 8, 6, 2, 3, 7, 5 })
        {
            config.rewards = Paying(gems).rewards;
            game.Drag("Wheel", new(400, 0));
            Assert.That(game.CollectWheelPrize().amount, Is.EqualTo(gems));
        }

        game.Expect("wheel_spin_again");
        game.Settle();
        Assert.That((Game.Player.Gems, GemsOnCounter), Is.EqualTo((1000 + 44 - 8 * 30, Game.Player.Gems)));
        Assert.That(Sent.Named("wheel_of_fortune_spin").Take(2).Select(sent => sent["wheel_of_fortuner_claim_type"]),
            Is.EqualTo(["free", "gems"]));
    }

    [Test]
    public void A_kill_in_mid_spin_keeps_the_prize_and_the_day_ends_at_its_limit()
    {
        var config = Paying(5);
        config.spinDailyLimit = 2;
        using var game = TestGame.Start(config);
        HoldGems(20);
        game.Open<WheelOfFortuneScreen>();
        game.Click("wheel_free_spin");
        game.Wait(1);
        game.Kill();
        Assert.That(Game.Player.Gems, Is.EqualTo(25));

        game.Open<WheelOfFortuneScreen>();
        game.Click("wheel_spin_again");
        game.Click("MinistorePopup/close");
        HoldGems(30);
        game.Click("wheel_spin_again");
        game.CollectWheelPrize();
        game.Expect("wheel_out_of_spins");
        game.Drag("Wheel", new(400, 0));
        Assert.That((Manager.SpinsCompletedToday, Game.Player.Gems), Is.EqualTo((2, 5)));

        game.Pass(TimeSpan.FromDays(1));
        game.Expect("wheel_free_spin");
    }

    [Test]
    public void Whoever_is_back_on_the_button_before_the_prize_has_landed_can_press_on_at_any_pace(
        [Values(0.2, 0.7, 1.1)] double pause)
    {
        using var game = TestGame.Start(Paying(5));
        HoldGems(1000);
        game.Open<WheelOfFortuneScreen>();
        var button = game.Expect("wheel_free_spin").Center;
        game.Click("wheel_free_spin");
        game.Click("reward_collect");
        game.Wait(0.5);
        for (var end = Time.Real + 4; Time.Real < end; game.Wait(pause))
            game.ClickAt(button);
        Assert.That(Manager.SpinsCompletedToday, Is.EqualTo(2));
    }

    [TestCase(AdvertMode.Normal, 1)]
    [TestCase(AdvertMode.Fail, 1)]
    [TestCase(AdvertMode.NoReward, 0)]
    public void The_free_spin_takes_a_video_and_only_cancelling_it_keeps_the_wheel_still(AdvertMode adverts, int spins)
    {
        using var game = TestGame.Start(new TestSetup { Adverts = adverts });
        var screen = game.Open<WheelOfFortuneScreen>();
        game.Click("wheel_video_spin");
        game.WaitUntil(() => game.Sees("reward_collect") || screen.State == WheelScreen.WheelOfFortuneState.ReadyToSpin);

        Assert.That(Manager.SpinsCompletedToday, Is.EqualTo(spins));
    }

    [Test]
    public void A_video_that_runs_past_midnight_spins_and_leaves_the_new_day_its_own()
    {
        using var game = TestGame.Start(new TestSetup { Sections = [Paying(5)], Adverts = AdvertMode.Emulator });
        game.Open<WheelOfFortuneScreen>();
        game.Pass(Game.TimeManager.TimeToMidnight - TimeSpan.FromSeconds(1));
        game.Click("wheel_video_spin");
        game.CollectWheelPrize();
        game.Expect("wheel_free_spin");
        Assert.That((Manager.SpinsCompletedToday, Game.Player.Gems), Is.EqualTo((0, 5)));
    }

    [Test]
    public void A_vip_spins_twice_for_nothing_and_unlimited_swipes_turn_a_field_into_gems()
    {
        var config = Paying(3);
        config.rewards[2] = config.rewards[2] with { type = CurrencyType.Swipes };
        using var game = TestGame.Start(new TestSetup { Sections = [config], Adverts = AdvertMode.Normal });
        game.Buy(Shopping.VipMonth);
        game.Restart();

        var wheel = game.Open<WheelOfFortuneScreen>();
        game.Click(game.All<WheelRewardElement>()[2].Children[0]);
        game.Expect("WheelOfFortuneInfoPopup/currency_swipes_use");
        game.Buy(UnlimitedSwipesManager.UnlimitedSwipesSku);
        while (game.TopScreen != wheel)
            game.CloseTopScreen();

        for (var spin = 0; spin < 2; spin++)
        {
            game.Expect("wheel_free_spin");
            game.Settle();
            game.Drag(game.All<WheelRewardElement>()[0].Icon, new(400, 0));
            Assert.That(game.CollectWheelPrize(), Is.EqualTo(new Reward(CurrencyType.Gems, 9)));
        }
        game.Expect("wheel_spin_again");
    }

    [Test]
    public void Its_card_comes_into_the_deck_on_the_second_day_and_opens_it()
    {
        using var game = TestGame.Start(new TestSetup { Shipped = [FirebaseNames.WheelOfFortuneConfig] });
        Assert.That(Manager.NeedToAddSwipeableCard(), Is.False);

        game.Restart(after: TimeSpan.FromHours(24));
        for (var cards = 0; DeckSteps.Queue.FirstOrDefault() != WheelOfFortuneManager.WheelOfFortuneId; cards++)
        {
            Assert.That(cards, Is.LessThan(40), "the card never came");
            if (DeckSteps.Queue is [])
                game.Pass(TimeSpan.FromHours(1));
            else
                DeckSteps.Deck.DislikeCharacter(DeckSteps.Deck.GetCharsInQueue()[0]);
        }
        Assert.That(Manager.NeedToAddSwipeableCard(), Is.False);

        game.Restart();
        game.Swipe(600);
        game.Expect<WheelOfFortuneScreen>();
    }

    [Test]
    public void The_card_is_called_back_by_its_title_and_leaves_the_deck_when_the_wheel_is_switched_off()
    {
        using var game = TestGame.Start();
        var card = DeckSteps.Deck.GetSwipeableInfoById(WheelOfFortuneManager.WheelOfFortuneId)!;
        DeckSteps.Deck.AddCharacterToTopQueue(card, isSaveBlindDate: false);
        game.Click("card_hint_ok");
        game.Click("card_dislike");
        game.Click("swipe_back");
        game.Expect("SwipeBackCard/wheel_title");
        game.Click("swipe_back_return");
        game.ExpectGone(nameof(SwipeBackScreen));
        Assert.That(DeckSteps.Queue[0], Is.EqualTo(card.Id));

        var off = ConfigToolHelper.ReadDefault<WheelOfFortuneConfig>();
        off.isWheelOfFortuneEnabled = false;
        game.Restart(meanwhile: () => Game.Platform.RemoteConfig.Publish(off));
        Assert.That(DeckSteps.Queue, Is.Not.Empty.And.No.Member(card.Id));
    }

    [Test]
    public void A_wheel_that_lacks_fields_closes_again()
    {
        var config = Paying(1);
        config.rewards.RemoveAt(7);
        using var game = TestGame.Start(config);
        game.ExpectError("Incorrect 7 element config");

        Assert.That(game.Open<WheelOfFortuneScreen>().IsDestroyed);
    }
}
