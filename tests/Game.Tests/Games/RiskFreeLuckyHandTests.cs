using static Velvetine.Tests.CardSteps;

namespace Velvetine.Tests;

public class RiskFreeLuckyHandTests
{
    const string Event = GameEventIds.RiskFreeLuckyHandLiveOps;

    static int PileGems => Safe.Pile.AmountOf(CurrencyType.Gems);

    static TestGame Start(RiskFreeLuckyHandConfig? ladder = null) =>
        TestGame.Start([.. TestEvents.Of(TestEvents.Event(Event, (-1, 2), (48, 50))), ladder ?? SafeLadder()]);

    static void PlayFirstLevel(TestGame game)
    {
        game.Pick(() => 0);
        game.Pick(() => 2);
    }

    [Test]
    public void The_pile_doubles_and_waits_in_the_lobby_behind_a_lock_that_survives_a_kill()
    {
        using var game = Start();
        var gems = Game.Player.Gems;
        game.EnterLobby(Safe);
        game.Click("riskfree_lucky_start");
        PlayFirstLevel(game);
        game.Expect("card_3/metagame_pile");
        game.Expect("PileView/20");

        game.Kill();
        var showcase = game.Show<ShowcaseScreen>();
        game.Expect("RiskFreeLuckyHand/2/4");
        game.Click("RiskFreeLuckyHand/btn_continue");
        game.Expect("2/4 rounds");
        game.CloseTopScreen();
        showcase.CloseScreen();

        Hold(CurrencyType.RiskFreeLuckyToken, 10);
        game.EnterLobby(Safe);
        game.Expect("2/4 rounds");
        game.Click("btn_continue");
        game.Expect("Level 2 lies ahead");
        Assert.That(game.Sees("card_1"), Is.False);

        game.ClickTwice("riskfree_lucky_sail_on");
        game.Click("RiskFreeLuckyHandGameScreen/close");
        game.Click("btn_continue");
        game.Pick(() => 3);
        game.Pick(() => 1);
        game.ClickTwice("metagame_claim_all");
        game.Click("metagame_play_again");
        game.Expect("1/4");
        Assert.That((Game.Player.Gems - gems, SafeTokens), Is.EqualTo((60, 6)));

        game.Click("RiskFreeLuckyHandGameScreen/close");
        game.Expect("riskfree_lucky_start");
    }

    [Test]
    public void Starting_over_is_free_at_first_and_a_level_without_a_price_opens_no_store()
    {
        using var game = Start(SafeLadder(levelPrice: 0));
        game.SitDown(Safe);
        PlayFirstLevel(game);
        game.Click("FinalLevelPopup/riskfree_lucky_restart");
        Assert.That((PileGems, Safe.Level), Is.EqualTo((0, 1)));

        PlayFirstLevel(game);
        game.Click("FinalLevelPopup/close");
        game.ExpectGone("FinalLevelPopup");
        game.Click("riskfree_lucky_restart");
        game.Click("RiskFreeLuckyHandStoreScreen/back");
        game.Click("riskfree_lucky_sail_on");
        game.Pick(() => 0);
        Assert.That(PileGems, Is.EqualTo(30));
    }

    [TestCase(3, 10)]
    [TestCase(49, 0)]
    public void A_game_from_an_ended_run_is_dropped_and_the_free_restarts_return(int hoursLater, int tokensLeft)
    {
        using var game = Start();
        Hold(CurrencyType.RiskFreeLuckyToken, 10);
        game.SitDown(Safe);
        PlayFirstLevel(game);
        game.Click("FinalLevelPopup/riskfree_lucky_restart");

        game.Restart(after: TimeSpan.FromHours(hoursLater));
        Assert.That((Safe.IsGameInProgress, Safe.GetResetGamePrice(), SafeTokens), Is.EqualTo((false, 0, tokensLeft)));
    }

    [Test]
    public void No_tokens_are_sold_for_a_game_that_ends_with_its_event()
    {
        using var game = Start();
        game.SitDown(Safe);
        PlayFirstLevel(game);
        game.Expect<FinalLevelPopup>();
        game.Pass(TimeSpan.FromHours(3));
        game.Click("FinalLevelPopup/riskfree_lucky_sail_on");
        game.Expect("RiskFreeLuckyHandStoreScreen/metagame_no_packs");
    }

    [Test]
    public void A_win_that_was_not_claimed_before_the_events_end_waits_in_the_showcase([Values(3, 49)] int hoursLater)
    {
        using var game = Start(SafeLadder(levelPrice: 0));
        var gems = Game.Player.Gems;
        game.SitDown(Safe);
        PlayFirstLevel(game);
        game.Click("FinalLevelPopup/riskfree_lucky_sail_on");
        game.Pick(() => 1);
        game.Pick(() => 3);

        game.Kill(after: TimeSpan.FromHours(hoursLater));
        game.Show<ShowcaseScreen>();
        game.Click("RiskFreeLuckyHand/btn_continue");
        game.Click("RiskFreeLuckyHandLobbyScreen/btn_continue");
        game.Click("metagame_claim_all");
        game.Expect("leave_btn");
        Assert.That((Game.Player.Gems - gems, game.Sees("metagame_play_again")), Is.EqualTo((60, hoursLater == 49)));
    }

    [Test]
    public void Each_allowed_round_has_exactly_one_multiplier_and_the_player_gets_it_only_by_its_weight()
    {
        var level = ConfigToolHelper.ReadDefault<RiskFreeLuckyHandConfig>().levels[^1];
        level.rewards.Add(new(50, false, 0, new(CurrencyType.Swipes, 1)));
        Rng.Seed(1);
        var rounds = Enumerable.Range(0, 5000)
            .Select(_ => level.Deal(level.multiplierAllowedRound, includeSwipes: false)).ToList();

        Assert.That(rounds.Select(cards => (cards.Count, cards.Count(card => card.isMultiplier))), Has.All.EqualTo((4, 1)));
        Assert.That(rounds.Count(cards => cards[0].isMultiplier) / 5000.0, Is.EqualTo(0.12).Within(0.02));
        Assert.That(rounds.SelectMany(cards => cards).Any(card => card.reward.currency == CurrencyType.Swipes), Is.False);
        Assert.That(level.Deal(level.multiplierAllowedRound - 1, includeSwipes: true).Any(card => card.isMultiplier), Is.False);
    }
}
