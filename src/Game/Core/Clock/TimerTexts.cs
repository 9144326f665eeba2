namespace Velvetine;

/// <summary>Spans of time as texts. The first two are in the player's language, the rest without translation.</summary>
public static class TimerTexts
{
    /// <summary>How long something lasts: "2 h", "1 h 30 min".</summary>
    public static string AsDuration(this TimeSpan span) =>
        General.GetLocalizedTimer(span, TimerMode.Short, minCounters: 1, maxCounters: 2, showZeroValues: false).Trim();

    /// <summary>How long there is to go: "2 h 0 min", "45 s".</summary>
    public static string AsTimeLeft(this TimeSpan span) =>
        General.GetLocalizedTimer(span, TimerMode.Short, minCounters: 1, maxCounters: 2);

    public static string ConvertToDefaultTimerText(this TimeSpan span) =>
        $"{WholeHours(span):D2} : {span.Minutes:D2} : {span.Seconds:D2}";

    public static string ConvertToShortTimerText(this TimeSpan span) =>
        $"{WholeHours(span):D2}:{span.Minutes:D2}:{span.Seconds:D2}";

    public static string ConvertToExtendedTimerText(this TimeSpan span) =>
        $"{span.Days} d {span.Hours:D2} h {span.Minutes:D2} m {span.Seconds:D2} s";

    public static string ConvertToTimerTextWithDaysAndHoursOnly(this TimeSpan span) => $"{span.Days}d {span.Hours:D2}h";

    public static string ConvertToTestableTimerText(
        this TimeSpan span, IReadOnlyList<string> texts, int minCounters, int maxCounters, bool zerofill) =>
        General.GetLocalizedTimer(span, texts, minCounters, maxCounters, zerofill, showZeroValues: true);

    static long WholeHours(TimeSpan span) => span.Ticks / TimeSpan.TicksPerHour;
}
