namespace Velvetine;

public sealed class RiskFreeLuckyHandLobbyScreen() : MetaGameLobbyScreen(Manager, Prizes, Multipliers)
{
    static RiskFreeLuckyHandManager Manager => Game.RiskFreeLuckyHandManager;

    static PrizeWell[] Prizes => PrizeRow.WellsOf(Manager.PossibleRewards, isLow: true);

    static PrizeWell[] Multipliers => [.. Manager.Multipliers.Select(factor =>
        new PrizeWell(CardFaces.PipOf(factor), "riskfree_lucky_times_pile".Localize(), isLow: true))];

    protected override void ShowInfoPopup() => Game.ScreenManager.Show(new RiskFreeLuckyHandInfoPopup());
}

/// <summary>Whoever has won plays again for nothing.</summary>
public sealed class RiskFreeLuckyHandFinalScreen() : MetaGameFinalScreen(Game.RiskFreeLuckyHandManager, price: 0)
{
    protected override bool TryStartAgain()
    {
        Game.RiskFreeLuckyHandManager.StartGame();
        return true;
    }
}

public sealed class RiskFreeLuckyHandStoreScreen() : MetaGameStoreScreen(Game.RiskFreeLuckyHandManager);

public sealed class RiskFreeLuckyHandLiveOpsPopup() : MetaGamePlaybill(Game.RiskFreeLuckyHandManager);

public sealed class RiskFreeLuckyHandInfoPopup() : MetaGameInfoPopup(Game.RiskFreeLuckyHandManager, CardFaces.Multiplier(2));

public sealed class RiskFreeLuckyHandWinPopup() : MetaGameWinPopup(Game.RiskFreeLuckyHandManager);
