using static Velvetine.Tests.MiniGameSteps;

namespace Velvetine.Tests;

public class MatchingPairsTests
{
    [Test]
    public void A_first_game_follows_its_tutorial_and_a_cleared_board_pays_and_ticks_the_level()
    {
        using var game = TestGame.Start();
        var gems = Game.Player.Gems;
        game.Click("nav_activities");
        game.Click("matching_pairs/minigames_play");
        game.Expect<MiniGameTutorialPopup>();
        game.Click("minigames_gotit");
        game.Expect<MatchingPairsScreen>();
        game.Wait(60); // the time runs only from the first card

        PairsOn(game).ForEach(pair => Turn(game, pair));
        Assert.That(game.TopScreen, Is.InstanceOf<MiniGameEndScreen>());
        Assert.That(Game.Player.Gems - gems, Is.EqualTo(5));

        game.Expect("matching_pairs/level_1_completed");
        game.Expect($"{gems + 5}");
        game.Click("matching_pairs/btn_continue");
        game.Expect<MatchingPairsScreen>();
        Assert.That(PairsOn(game), Has.Count.EqualTo(6).And.All.Length.EqualTo(2));
    }

    [Test]
    public void A_third_card_is_swallowed_strangers_turn_back_and_a_pair_leaves_its_gaps()
    {
        using var game = TestGame.Start();
        Launch(game, Pairs, level: 3);
        var cards = game.All<MatchingPairsTile>();
        var places = cards.ConvertAll(card => card.Center);
        var pairs = PairsOn(game);

        Turn(game, pairs[0][0], pairs[0][0], pairs[1][0], pairs[0][1]);
        Assert.That(pairs[0][1].State, Is.EqualTo(FlipState.None));
        Assert.That(pairs[1][0].State, Is.EqualTo(FlipState.InProgress), "on its way back");

        Turn(game, pairs[1][0], pairs[2][0], pairs[2][1]);
        game.Wait(2);
        Assert.That(game.Expect<MatchingPairsController>().MatchedPairsAmount, Is.EqualTo(1));
        Assert.That(cards.Where(card => !card.Faces.IsActive), Is.EquivalentTo(pairs[2]));
        Assert.That(cards.Except(pairs[2]).Select(card => card.State), Has.All.EqualTo(FlipState.None));
        Assert.That(cards.Select(card => card.Center), Is.EqualTo(places));
    }

    [Test]
    public void When_the_time_is_up_the_level_has_failed_and_pays_nothing()
    {
        using var game = TestGame.Start();
        var (gems, counters) = (Game.Player.Gems, game.Expect("all_counters").Center);
        Launch(game, Pairs, level: 0);
        Turn(game, PairsOn(game)[0]);
        game.Wait(44);
        Store.ShowThanks(UniversalPopUpView.SuccessfulPurchasePopup, Payout.None, onLanded: null);
        game.Wait(60);
        Assert.That(StateOf(Pairs, 0), Is.EqualTo(LevelState.Started), "it stands still while a late payment covers the board");

        game.ClickOk();
        game.Wait(1);
        Assert.That(game.Sees("minigames_lost"));
        game.WaitUntil(() => game.TopScreen is MainScreenVN, timeout: MiniGameEndScreen.DelayToClose);
        game.ClickAt(counters);
        Assert.That(game.TopScreen, Is.InstanceOf<MainScreenVN>(), "a tap on the result comes too late, and means nothing below");
        Assert.That((StateOf(Pairs, 0), Game.Player.Gems), Is.EqualTo((LevelState.Failed, gems)));
    }

    [Test]
    public void The_largest_board_fits_and_never_runs_out_of_faces([Values(Gender.Male, Gender.Everyone)] Gender likes)
    {
        using var game = TestGame.Start(new TestSetup { Likes = likes });
        Game.SilverVipMembershipManager.AddOrRefresh(hours: 1, false);
        for (var round = 0; round < 4; round++)
        {
            Launch(game, Pairs, level: Manager.GetLevelsCount(Pairs) - 1);
            var board = game.Expect<MatchingPairsController>();
            Assert.That(PairsOn(game), Has.Count.EqualTo(15).And.All.Length.EqualTo(2));
            Assert.That(game.Expect<MatchingPairsTile>().Parent!.Width, Is.LessThanOrEqualTo(board.Width));
            game.CloseTopScreen();
        }
    }
}
