namespace Velvetine.Tests;

/// <summary>Small ladders whose outcome is known, and the moves at their tables.</summary>
static class CardSteps
{
    public const string LuckyPack = "com.dunmarch.velvetine.lucky_tokens_small";
    public const string SafePack = "com.dunmarch.velvetine.safe_tokens_small";

    public static LuckyHandManager Lucky => Game.LuckyHandManager;

    public static RiskFreeLuckyHandManager Safe => Game.RiskFreeLuckyHandManager;

    public static int LuckyTokens => Game.CurrenciesManager.GetAmount(CurrencyType.LuckyToken);

    public static int SafeTokens => Game.CurrenciesManager.GetAmount(CurrencyType.RiskFreeLuckyToken);

    public static int EmptyPlace => Lucky.SavedRound.ToList().FindIndex(card => card.reward == default);

    public static int PrizePlace => Lucky.SavedRound.ToList().FindIndex(card => card.reward != default);

    /// <summary>Four rounds in three levels pay 10, 10, 20 and 30 gems and a box of 100. Rounds 2 and 3 are unsafe.</summary>
    public static LuckyHandConfig LuckyLadder(int startPrice = 5) => new()
    {
        isEnabled = true,
        isTokensNeedToBeClearedAfterEvent = true,
        sessionStartPrice = startPrice,
        freeOffer = new() { Rewards = [new(CurrencyType.LuckyToken, 20)] },
        offers = [new() { Name = "pack", Sku = LuckyPack, Discount = 0.29f, Rewards = [new(CurrencyType.LuckyToken, 10)] }],
        availableRewards = [new(CurrencyType.Gems, 10)],
        lootBoxesCount = 1,
        lootBoxRewards = [new(CurrencyType.Gems, 100)],
        levels = [
            new() { levelNumber = 1, roundsCount = 2, firstUnsafeRound = 2, failurePrice = 2 },
            new() { levelNumber = 2, roundsCount = 1, firstUnsafeRound = 1, failurePrice = 7 },
            new() { levelNumber = 3, roundsCount = 1, firstUnsafeRound = 2, failurePrice = 50 },
        ],
    };

    /// <summary>Two levels of two rounds: 10 gems, doubled, 10 more, doubled. The pile ends at 60.</summary>
    public static RiskFreeLuckyHandConfig SafeLadder(int levelPrice = 4) => new()
    {
        isEnabled = true,
        isTokensNeedToBeClearedAfterEvent = true,
        freeResetLimit = 1,
        paidResetPrice = 3,
        offers = [new() { Name = "pack", Sku = SafePack, Rewards = [new(CurrencyType.RiskFreeLuckyToken, 10)] }],
        levels = [SafeLevel(1, price: 0), SafeLevel(2, levelPrice)],
    };

    public static void Hold(CurrencyType tokens, int amount) =>
        new Payout(new Reward(tokens, amount), BoosterUnits.Minutes).Grant("test").Reveal();

    extension(TestGame game)
    {
        public bool CanPick(int place) => game.TopScreen is MetaGameTableScreen
            && game.All<CardTable>() is [{ Cards: [_, ..] cards }] && cards[place].IsInteractableInHierarchy;

        public void WaitForDeal() => game.WaitUntil(() => game.CanPick(0) || game.CanPick(3), "the deal");

        /// <summary>The place is asked for once the cards lie on the table.</summary>
        public void Pick(Func<int> place)
        {
            game.WaitForDeal();
            game.Click($"card_{place() + 1}");
        }

        public void EnterLobby(MetaGameManager manager)
        {
            manager.IsInfoPopupShowed = true;
            manager.ShowLobby();
        }

        public void SitDown(MetaGameManager manager)
        {
            manager.IsInfoPopupShowed = true;
            manager.StartGame();
            manager.ContinueGame();
        }

        /// <summary>Two clicks on one spot, faster than any animation.</summary>
        public void ClickTwice(string name)
        {
            game.Expect(name);
            game.Settle();
            var spot = game.Expect(name).Center;
            game.ClickAt(spot);
            game.ClickAt(spot);
        }
    }

    static RiskFreeLuckyHandLevelConfig SafeLevel(int number, int price) => new()
    {
        levelNumber = number,
        roundsCount = 2,
        levelStartPrice = price,
        multiplierAllowedRound = 2,
        rewards = [new(0, false, 0, new(CurrencyType.Gems, 10)), new(1, true, 2, default)],
    };
}
