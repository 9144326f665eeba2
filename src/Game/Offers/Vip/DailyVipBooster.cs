namespace Velvetine;

/// <summary>The hours of booster that a VIP gets at the first start of each day.</summary>
public static class DailyVipBooster
{
    /// <summary>Gives the hours; null when today's have been given, or the player isn't a VIP.</summary>
    public static double? GrantIfDue()
    {
        if (!Game.Player.TryBeginDay() || !Game.BenefitsManager.IsVip)
            return null;

        var hours = Game.GameBalance.SubscriptionsBonusConfig.EverydayBoostHours;
        Game.BoosterManager.AddBoosterTime(hours, showTutorialOnFirstBoosterCollected: true, "subscription");
        return hours;
    }

    public static BaseScreen? ShowPopup(double hours) =>
        Game.ScreenManager.ShowUnasked(() => new BoosterInfoPopup(hours, withTutorial: false));
}
