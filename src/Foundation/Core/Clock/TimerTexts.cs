namespace Velvetine;

/// <summary>Spans of time as texts in the player's language.</summary>
public static partial class TimerTexts
{
    /// <summary>How long something lasts: "2 h", "1 h 30 min".</summary>
    public static string AsDuration(this TimeSpan span) =>
        General.GetLocalizedTimer(span, TimerMode.Short, minCounters: 1, maxCounters: 2, showZeroValues: false).Trim();

    /// <summary>How long there is to go: "2 h 0 min", "45 s".</summary>
    public static string AsTimeLeft(this TimeSpan span) =>
        General.GetLocalizedTimer(span, TimerMode.Short, minCounters: 1, maxCounters: 2);

    public static string ValidUntil(DateTime utc) =>
        "subscription_v2_validuntil".Localize("date", utc.ToLocalTime().Written("d"));
}
