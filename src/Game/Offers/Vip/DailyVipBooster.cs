namespace Velvetine;

/// <summary>The hours of booster that a VIP gets once a day: at its first start, or with the pass.</summary>
public static class DailyVipBooster
{
    /// <summary>Gives the hours; null when today's have been given, or the player isn't a VIP.</summary>
    public static double? GrantIfDue()
    {
        if (!Game.Player.TryTakeVipBooster(Game.BenefitsManager.IsVip))
            return null;

        var hours = Game.GameBalance.SubscriptionsBonusConfig.EverydayBoostHours;
        Game.BoosterManager.AddBoosterTime(hours, showTutorialOnFirstBoosterCollected: true, "subscription");
        return hours;
    }

    /// <summary>Today's hours come with a pass that begins in the middle of a session.</summary>
    public static void FollowPass(SubscriptionBenefits started)
    {
        if (GrantIfDue() is { } hours)
            ShowPopup(hours);
    }

    public static BaseScreen? ShowPopup(double hours) =>
        Game.ScreenManager.ShowUnasked(() => new BoosterInfoPopup(hours, withTutorial: false));
}
