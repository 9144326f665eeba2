namespace Velvetine;

/// <summary>The hours of booster that a VIP gets at the first start of each day.</summary>
public static class DailyVipBooster
{
    public static BaseScreen? GrantIfDue()
    {
        if (!Game.Player.TryBeginDay() || !Game.BenefitsManager.IsVip)
            return null;

        var hours = Game.GameBalance.SubscriptionsBonusConfig.EverydayBoostHours;
        Game.BoosterManager.AddBoosterTime(hours, showTutorialOnFirstBoosterCollected: true, "subscription");
        return Game.ScreenManager.ShowUnasked(() => new BoosterInfoPopup(hours, withTutorial: false));
    }
}
