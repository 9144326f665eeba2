using static Velvetine.Tests.CardSteps;

namespace Velvetine.Tests;

public partial class PurchaseCutTests
{
    public enum Ending { Won, Left, Lost }

    static IEnumerable<Purchase> CardGames =>
    [
        Claim("free tokens", _ => Lucky.CollectFreePack(), () => Lucky.IsStarterPackCollected, () => LuckyTokens / 20f) with
        {
            Setup = CardTables,
        },
        new("lucky tokens", _ => BuyInStore(LuckyPack), _ => StoreOrders, () => LuckyTokens / 10f) { Setup = CardTables },
        new("safe tokens", _ => BuyInStore(SafePack), _ => StoreOrders, () => SafeTokens / 10f) { Setup = CardTables },
    ];

    [TestCase(Ending.Won, 170, 5 + 2 + 7)]
    [TestCase(Ending.Left, 20, 5 + 2)]
    [TestCase(Ending.Lost, 0, 5 + 2)]
    public void Killed_before_every_save_a_lucky_hand_returns_to_its_table_and_pays_once(Ending ending, int gems, int price)
    {
        using var game = TestGame.Start(CardTables());
        Lucky.CollectFreePack();
        PlayWithCuts(game, Lucky, DescribeLuckyTable, () => MakeLuckyMove(game, ending));
        Assert.That((GemsGained, LuckyTokens), Is.EqualTo((gems, 20 - price)));
    }

    [Test]
    public void Killed_before_every_save_a_risk_free_hand_keeps_its_pile_and_round_and_pays_once()
    {
        using var game = TestGame.Start(CardTables());
        Hold(CurrencyType.RiskFreeLuckyToken, 10);
        PlayWithCuts(game, Safe, () => $"{Safe.GetResetGamePrice()}", () => MakeSafeMove(game));
        Assert.That((GemsGained, SafeTokens), Is.EqualTo((60, 10 - 4)));
    }

    static TestSetup CardTables() => new()
    {
        Sections = [
            .. TestEvents.Of(
                TestEvents.Event(GameEventIds.LuckyHandLiveOps, (-1, 24)),
                TestEvents.Event(GameEventIds.RiskFreeLuckyHandLiveOps, (-1, 24))),
            LuckyLadder(),
            SafeLadder(),
        ],
    };

    /// <summary>One game over many lives, each of which gets only as far as its first save that changes something.</summary>
    static void PlayWithCuts(TestGame game, MetaGameManager first, Func<string> describeTable, Action move)
    {
        game.ExpectError("NetworkException");
        first.IsInfoPopupShowed = true;
        FillThePocket();
        var (save, lives) = (1, 0);
        while (!IsOver())
        {
            List<string> seen = [Describe()];
            var cut = Game.Storage.GetOrNew<PowerCut>().Before(save, game);
            for (var step = 0; step < 200 && !cut.HasHappened && !IsOver(); step++)
            {
                move();
                seen.Add(Describe());
                game.Wait(0.1);
                seen.Add(Describe());
            }
            game.Kill(meanwhile: cut.RestoreDisk);

            Assert.That(seen, Does.Contain(Describe()), $"life {lives}, cut before save {save}");
            Assert.That(++lives, Is.LessThan(60), "the game doesn't get on");
            save = Describe() == seen[0] ? save + 1 : 2;
        }

        MetaGameManager Manager() => first is LuckyHandManager ? Lucky : Safe;

        MetaGameData Record() =>
            first is LuckyHandManager ? Game.Storage.GetOrNew<LuckyHandData>() : Game.Storage.GetOrNew<RiskFreeLuckyHandData>();

        bool IsOver() => Record() is { launchCount: > 0, inProgress: false };

        string Describe() => $"{GemsGained} gems, {LuckyTokens + SafeTokens} tokens, game {Record().launchCount}, "
            + $"round {Manager().GetProgress()}, pile {Manager().Pile.AmountOf(CurrencyType.Gems)}, {describeTable()}";
    }

    static string DescribeLuckyTable() => Json.Write(Lucky.SavedRound);

    /// <summary>Finds every empty card. Pays for it, but may end the game in the third round.</summary>
    static void MakeLuckyMove(TestGame game, Ending ending)
    {
        var isThirdRound = Lucky.GetProgress() == 3;
        var place = EmptyPlace >= 0 && !Lucky.SavedRound[EmptyPlace].isOpen ? EmptyPlace : Math.Max(0, PrizePlace);
        switch (game.TopScreen)
        {
            case MainScreenVN when !Lucky.IsGameInProgress:
                Lucky.ShowLobby();
                break;
            case LuckyHandLobbyScreen when !Lucky.IsGameInProgress:
                game.Click("luckyhand_start");
                break;
            case LuckyHandGameScreen when game.CanPick(place):
                game.Click(isThirdRound && ending == Ending.Left ? "luckyhand_claim_and_leave" : $"card_{place + 1}");
                break;
            case LuckyHandFailPopup when Lucky.IsWaitingForPayment:
                game.Click(isThirdRound && ending == Ending.Lost ? "luckyhand_give_up" : "luckyhand_pick_again");
                break;
            case UniversalPopUpView:
                game.Click("UniversalPopUpView/no");
                break;
            case LuckyHandClaimAndLeavePopup:
                game.Click("luckyhand_take_it");
                break;
            case LuckyHandWinPopup:
                game.Click("metagame_claim_all");
                break;
        }
    }

    /// <summary>Starts over once, and then plays to the end.</summary>
    static void MakeSafeMove(TestGame game)
    {
        switch (game.TopScreen)
        {
            case MainScreenVN:
                Safe.ShowLobby();
                break;
            case RiskFreeLuckyHandLobbyScreen { BlocksTouches: true }:
                game.Click(Safe.IsGameInProgress ? "btn_continue" : "riskfree_lucky_start");
                break;
            case RiskFreeLuckyHandWinPopup:
                game.Click("metagame_claim_all");
                break;
            case { } when Safe.IsLocked && game.Sees("LevelChoice"):
                game.Click(Safe.GetResetGamePrice() == 0 ? "riskfree_lucky_restart" : "riskfree_lucky_sail_on");
                break;
            case { } when game.CanPick(1):
                game.Click("card_2");
                break;
        }
    }
}
