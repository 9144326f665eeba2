namespace Velvetine;

/// <summary>What a start of the game may show, in its order. A step runs only when the screen before it has closed.</summary>
public static class StartScreens
{
    static ScreenManager Screens => Game.ScreenManager;

    static Player Player => Game.Player;

    public static IEnumerable<BaseScreen?> Welcome()
    {
        yield break;
    }

    public static IEnumerable<BaseScreen?> Popups()
    {
        // PENDING(RetentionBonusPopup): home wires the returning player's bonus
        // PENDING(NewContentNotificationPopup): if (ShouldShowOnStartup()) yield return the popup, with OnClose += RegisterShowPopupOnStart
        // PENDING(BenefitsManager): home wires the daily VIP booster
        // PENDING(DailyBonusPopup): home wires the daily bonus
        yield return Game.BindRewardManager.ShowRewardPopupsIfNeed();
        // PENDING(BoosterManager): home wires the expired booster
        // PENDING(TopUpNotificationManager): yield each screen of TryShowNotificationPopupForQueue(GameStart)
    }
}
