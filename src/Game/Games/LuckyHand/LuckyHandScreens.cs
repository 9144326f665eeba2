namespace Velvetine;

public sealed class LuckyHandLobbyScreen()
    : MetaGameLobbyScreen(Game.LuckyHandManager, PrizeRow.WellsOf(Game.LuckyHandManager.PossibleRewards))
{
    protected override void ShowInfoPopup() => Game.ScreenManager.Show(new LuckyHandInfoPopup());
}

public sealed class LuckyHandFinalScreen()
    : MetaGameFinalScreen(Game.LuckyHandManager, Game.LuckyHandManager.GetStartGamePrice())
{
    protected override bool TryStartAgain() => Game.LuckyHandManager.TryStartGame();
}

public sealed class LuckyHandStoreScreen() : MetaGameStoreScreen(Game.LuckyHandManager);
