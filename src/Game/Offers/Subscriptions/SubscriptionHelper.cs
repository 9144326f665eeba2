namespace Velvetine;

/// <summary>Says how long a subscription still runs.</summary>
public static class SubscriptionHelper
{
    public static int DaysInCurrentMonth => DateTime.DaysInMonth(Game.TimeManager.UtcNow.Year, Game.TimeManager.UtcNow.Month);

    /// <summary>A date while more than a month is left, then a countdown; false once it has run out.</summary>
    public static bool TryGetExpirationLabelForGoldenSubscription(PurchasedSubscription? subscription, out string label)
    {
        label = "";
        var now = Game.TimeManager.UtcNow;
        if (subscription?.EndAt(now) is not { } end || end <= now)
            return false;

        var left = end - now;
        label = left.TotalDays > DaysInCurrentMonth
            ? TimerTexts.ValidUntil(end)
            : "time_left".Localize("time", left.AsTimeLeft());
        return true;
    }

    /// <summary>A date while more than a month is left, then days, and on the last day a countdown.</summary>
    public static string GetSilverSubscriptionExpirationLabel() =>
        Game.SilverVipMembershipManager.GetTimeLeft().TotalDays > DaysInCurrentMonth
            ? TimerTexts.ValidUntil(Game.SilverVipMembershipManager.EndDate)
            : GetSilverTimeLeftLabel();

    public static string GetSilverTimeLeftLabel()
    {
        var left = Game.SilverVipMembershipManager.GetTimeLeft();
        return left.Days >= 1
            ? $"{"days_left".Localize()} {left.Days}"
            : $"{"silver_vip_timer".Localize()} {InTwoUnits(left)}";
    }

    public static string InTwoUnits(TimeSpan span) =>
        General.GetLocalizedTimer(span, TimerMode.Canonical, minCounters: 1, maxCounters: 2);
}
