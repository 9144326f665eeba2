namespace Velvetine.Play;

public static partial class ScreenSamples
{
    static LuckyHandLiveOpsPopup LuckyPlaybill(TestGame game) =>
        During<LuckyHandLiveOpsPopup>(game, GameEventIds.LuckyHandLiveOps);

    static LuckyHandLobbyScreen LuckyLobby(TestGame game)
    {
        game.StartEvent(GameEventIds.LuckyHandLiveOps);
        Game.LuckyHandManager.IsInfoPopupShowed = true;
        Game.LuckyHandManager.CollectFreePack().Reveal();
        return new();
    }

    static LuckyHandGameScreen LuckyTable(TestGame game) => AfterLuckyRounds<LuckyHandGameScreen>(game, 7);

    static LuckyHandFailPopup EmptyHat(TestGame game) => AfterLuckyRounds<LuckyHandFailPopup>(game, 8);

    static LuckyHandClaimAndLeavePopup QuitWhileAhead(TestGame game) => AfterLuckyRounds<LuckyHandClaimAndLeavePopup>(game, 4);

    static LuckyHandWinPopup ClearedTable(TestGame game) => AfterLuckyRounds<LuckyHandWinPopup>(game, 15);

    static RiskFreeLuckyHandLiveOpsPopup SafePlaybill(TestGame game) =>
        During<RiskFreeLuckyHandLiveOpsPopup>(game, GameEventIds.RiskFreeLuckyHandLiveOps);

    static RiskFreeLuckyHandLobbyScreen SafeLobby(TestGame game)
    {
        Game.RiskFreeLuckyHandManager.IsInfoPopupShowed = true;
        return During<RiskFreeLuckyHandLobbyScreen>(game, GameEventIds.RiskFreeLuckyHandLiveOps);
    }

    static RiskFreeLuckyHandFinalScreen SafeFinale(TestGame game) =>
        During<RiskFreeLuckyHandFinalScreen>(game, GameEventIds.RiskFreeLuckyHandLiveOps);

    static LuckyHandStoreScreen LuckyTill(TestGame game) => During<LuckyHandStoreScreen>(game, GameEventIds.LuckyHandLiveOps);

    static RiskFreeLuckyHandStoreScreen SafeTill(TestGame game) =>
        During<RiskFreeLuckyHandStoreScreen>(game, GameEventIds.RiskFreeLuckyHandLiveOps);

    static RiskFreeLuckyHandGameScreen SafeTable(TestGame game) =>
        AfterSafeRounds(game, 5, () => new RiskFreeLuckyHandGameScreen());

    static FinalLevelPopup SailOn(TestGame game) =>
        AfterSafeRounds(game, 6, () => new FinalLevelPopup(restarted: () => { }));

    static RiskFreeLuckyHandWinPopup SafeInPort(TestGame game) =>
        AfterSafeRounds(game, 15, () => new RiskFreeLuckyHandWinPopup());

    static T AfterLuckyRounds<T>(TestGame game, int rounds) where T : BaseScreen, new()
    {
        var manager = Game.LuckyHandManager;
        manager.StartGame();
        for (var round = 0; round < rounds; round++)
        {
            manager.DealRound();
            manager.OpenCard(manager.SavedRound.ToList().FindIndex(card => card.reward != default));
        }
        return Settled(game, new T());
    }

    static T AfterSafeRounds<T>(TestGame game, int rounds, Func<T> create) where T : BaseScreen
    {
        var manager = Game.RiskFreeLuckyHandManager;
        Game.CurrenciesManager.AddCurrency(CurrencyType.RiskFreeLuckyToken, 40, "sample");
        manager.StartGame();
        for (var round = 0; round < rounds; round++)
        {
            manager.TryContinueGame();
            manager.PlayRound();
            manager.TryPromote();
        }
        return Settled(game, create());
    }

    static T Settled<T>(TestGame game, T screen) where T : BaseScreen
    {
        Game.ScreenManager.Show(screen);
        game.Wait(3);
        return screen;
    }
}
