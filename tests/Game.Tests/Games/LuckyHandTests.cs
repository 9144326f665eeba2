using static Velvetine.Tests.CardSteps;

namespace Velvetine.Tests;

public class LuckyHandTests
{
    const string Event = GameEventIds.LuckyHandLiveOps;

    static TestGame Start(LuckyHandConfig? ladder = null, bool showsStartPopups = false) => TestGame.Start(new TestSetup
    {
        Sections = [.. TestEvents.Of(TestEvents.Event(Event, (-1, 2), (48, 50), (96, 98))), ladder ?? LuckyLadder()],
        ShowsStartPopups = showsStartPopups,
    });

    [Test]
    public void The_playbill_leads_to_the_free_pack_and_through_a_whole_game_that_pays_once()
    {
        using var game = Start(showsStartPopups: true);
        var gems = Game.Player.Gems;
        game.Click("metagame_to_table");
        game.Click("btn_got_it");
        game.Click("luckyhand_get_tokens");
        game.Expect("29%");
        game.ClickTwice(LuckyHandManager.FreeStarterPack);
        game.Click("metagame_tab_table");
        game.ClickTwice("luckyhand_start");
        Assert.That(LuckyTokens, Is.EqualTo(15));

        game.Expect("metagame_hint");
        Assert.That(game.Sees("luckyhand_claim_and_leave"), Is.False);
        game.Pick(() => PrizePlace);
        game.Pick(() => EmptyPlace);
        game.ClickTwice("luckyhand_pick_again");
        Assert.That((LuckyTokens, game.Sees("luckyhand_claim_and_leave")), Is.EqualTo((13, false)), "the price of level 1");

        game.Pick(() => PrizePlace);
        game.Expect("Level 2");
        game.Pick(() => PrizePlace);
        game.WaitForDeal();
        Assert.That(Lucky.SavedRound.Select(card => card.reward.amount), Is.EqualTo([30, 30, 30, 30]));

        game.Pick(() => PrizePlace);
        game.ClickTwice("metagame_claim_all");
        game.Click("metagame_play_again");
        game.Expect<LuckyHandGameScreen>();
        Assert.That((Game.Player.Gems - gems, LuckyTokens, Lucky.Pile.IsEmpty), Is.EqualTo((170, 8, true)));
        Assert.That(Sent.Named(EventNames.LuckyHandSessionStart).Count, Is.EqualTo(2));
    }

    [Test]
    public void The_pile_can_be_taken_home_but_not_once_the_empty_card_is_turning()
    {
        using var game = Start();
        var gems = Game.Player.Gems;
        game.SitDown(Lucky);
        game.Pick(() => PrizePlace);
        game.Click("luckyhand_claim_and_leave");
        game.Click("luckyhand_play_on");
        game.Click("luckyhand_claim_and_leave");
        game.Click("luckyhand_take_it");
        game.Expect<LuckyHandLobbyScreen>();
        Assert.That((Game.Player.Gems - gems, Lucky.IsGameInProgress), Is.EqualTo((10, false)));

        game.CloseTopScreen();
        game.SitDown(Lucky);
        game.Pick(() => PrizePlace);
        game.Pick(() => EmptyPlace);
        Assert.That(Lucky.ClaimAndLeave().IsEmpty);
    }

    [Test]
    public void Missing_tokens_are_bought_over_the_waiting_table_and_closing_the_warning_gives_nothing_up()
    {
        using var game = Start();
        Game.Platform.Store.Outcome = PurchaseOutcome.Succeed;
        game.SitDown(Lucky);
        game.Pick(() => PrizePlace);
        game.Pick(() => EmptyPlace);
        game.ClickAt(game.Expect("boxes").Center);
        game.Wait(3);
        game.Click("LuckyHandBonusInfoPopup/close");
        game.Click("luckyhand_give_up");
        game.Click("UniversalPopUpView/close");
        game.Click("luckyhand_pick_again");
        game.Click("LuckyHandStoreScreen/pack");
        game.Click("OK");
        game.Click("LuckyHandStoreScreen/back");
        game.Click("luckyhand_pick_again");
        game.Pick(() => PrizePlace);
        Assert.That((LuckyTokens, Lucky.Pile.AmountOf(CurrencyType.Gems)), Is.EqualTo((8, 20)));
    }

    [Test]
    public void A_free_start_happens_once_and_an_interrupted_game_holds_the_start_popups_until_it_is_left()
    {
        using var game = Start(LuckyLadder(startPrice: 0));
        Lucky.CollectFreePack();
        game.EnterLobby(Lucky);
        game.ClickTwice("luckyhand_start");
        game.Click("card_1");
        Assert.That((Sent.Named(EventNames.LuckyHandSessionStart).Count, LuckyTokens), Is.EqualTo((1, 20)));

        game.Kill();
        game.Click("luckyhand_claim_and_leave");
        game.Click("luckyhand_take_it");
        game.Settle();
        Assert.That(Game.StartScreensQueueManager.IsQueueEnded, Is.False);
        game.Click("LuckyHandLobbyScreen/back");
        game.WaitUntil(() => Game.StartScreensQueueManager.IsQueueEnded);
        Assert.That(Game.EventManager.ShowPopupOnStart(Event), Is.Null);
    }

    [Test]
    public void Tokens_and_the_free_pack_belong_to_one_run_of_the_event()
    {
        using var game = Start();
        Lucky.CollectFreePack();
        game.Restart();
        Assert.That((LuckyTokens, Lucky.IsStarterPackCollected), Is.EqualTo((20, true)));

        game.Pass(TimeSpan.FromHours(3));
        Assert.That((LuckyTokens, Sent.Named(EventNames.LuckyTokenBurned).Count), Is.EqualTo((0, 1)), "burned at the end");

        game.Restart(after: TimeSpan.FromHours(46));
        Lucky.CollectFreePack();
        game.Restart();
        Assert.That(LuckyTokens, Is.EqualTo(20), "a run begun with empty pockets keeps its own tokens");

        game.Restart(after: TimeSpan.FromHours(48));
        Assert.That((LuckyTokens, Lucky.IsStarterPackCollected), Is.EqualTo((0, false)), "the next run doesn't");
    }

    [Test]
    public void A_free_pack_taken_in_a_lobby_that_outlasted_its_event_is_not_the_next_runs()
    {
        using var game = Start();
        game.EnterLobby(Lucky);
        game.Pass(TimeSpan.FromHours(3));
        Lucky.CollectFreePack();

        game.Restart(after: TimeSpan.FromHours(46));
        Assert.That((LuckyTokens, Lucky.IsStarterPackCollected), Is.EqualTo((0, false)));
    }

    [Test]
    public void Whoever_stays_from_one_run_into_the_next_buys_tokens_only_while_they_last([Values] bool isPlaying)
    {
        using var game = Start();
        Lucky.CollectFreePack();
        if (isPlaying)
            game.SitDown(Lucky);
        else
            game.EnterLobby(Lucky);
        game.Pass(TimeSpan.FromHours(3));
        Assert.That(Lucky.CreateOfferTiles().Any(), Is.EqualTo(isPlaying), "a game in progress may need some");

        game.Pass(TimeSpan.FromHours(46));
        Game.Platform.Store.Outcome = PurchaseOutcome.Succeed;
        Game.BankController.PurchaseProduct(LuckyPack, new("test"));
        game.WaitUntil(() => LuckyTokens == 30);
        game.Restart();
        Assert.That((LuckyTokens, Lucky.IsGameInProgress), Is.EqualTo((30, isPlaying)));
    }

    [Test]
    public void Tokens_whose_payment_arrives_after_the_event_belong_to_its_next_run([Values] bool isClosed)
    {
        using var game = Start();
        Game.Platform.Store.Outcome = PurchaseOutcome.Pending;
        game.Pass(TimeSpan.FromHours(2) - DesktopStore.PendingTime / 2);
        Game.BankController.PurchaseProduct(LuckyPack, new("test"));
        game.Wait(1);
        if (isClosed)
            game.Kill(after: DesktopStore.PendingTime);
        else
            game.Pass(DesktopStore.PendingTime);
        game.WaitUntil(() => LuckyTokens == 10);

        game.Restart();
        game.Restart(after: TimeSpan.FromHours(46.5));
        game.Restart();
        Assert.That((LuckyTokens, Lucky.AreTokensOnSale), Is.EqualTo((10, true)));
        game.Restart(after: TimeSpan.FromHours(4));
        Assert.That(LuckyTokens, Is.Zero);
    }

    [Test]
    public void A_game_in_progress_outlives_its_event_with_its_tokens()
    {
        using var game = Start();
        Lucky.CollectFreePack();
        game.SitDown(Lucky);
        game.Pass(TimeSpan.FromHours(3));
        game.Restart();
        game.Expect<LuckyHandGameScreen>();
        Assert.That((LuckyTokens, Lucky.IsStarterPackCollected), Is.EqualTo((20, true)));

        Game.Platform.Store.Outcome = PurchaseOutcome.Succeed;
        Game.BankController.PurchaseProduct(LuckyPack, new("test"));
        game.Click("OK");
        game.Pick(() => PrizePlace);
        Lucky.ClaimAndLeave();
        game.Restart();
        Assert.That(LuckyTokens, Is.EqualTo(10), "what was bought for it is kept for the next run");
    }

    [Test]
    public void Without_levels_the_game_is_off_but_its_packs_are_still_delivered()
    {
        var ladder = LuckyLadder();
        ladder.levels = [];
        using var game = Start(ladder);
        Assert.That(Game.EventManager.CreateEventPopup(Event), Is.Null);

        Game.Platform.Store.Outcome = PurchaseOutcome.Succeed;
        Game.BankController.PurchaseProduct(LuckyPack, new("test"));
        game.WaitUntil(() => LuckyTokens == 10);
    }
}
