namespace Velvetine;

/// <summary>The new player's first gift, with which the first cards are dealt.</summary>
public static class WelcomeBonus
{
    static WelcomeBonusConfig Config => Game.GameBalance.WelcomeBonusConfig;

    public static Payout Gift => Config.TryGetRewards(Game.Player.PreferredGender, out var rewards) && rewards.Count > 0
        ? new(rewards, BoosterUnits.Hours)
        : Payout.Gems(Game.GameBalance.GeneralSettings.WelcomeBonusGems);

    public static Payout MarkAsCollected()
    {
        if (Game.Player.WelcomeBonusCollected)
            return Payout.None;

        var gift = Gift.Grant(Config.isEnabled ? "welcome_bonus_by_gender" : "welcome_bonus", mark: () =>
        {
            Game.Player.WelcomeBonusCollected = true;
            Game.SwipesManager.FirstTimeLoad();
        });
        Game.Synchronization.RequireSynchronization(important: true);
        return gift;
    }
}
