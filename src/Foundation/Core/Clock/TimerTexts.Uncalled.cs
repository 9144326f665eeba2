namespace Velvetine;

// Not called by the game itself, but part of what this class promises. None of these texts is translated.
public static partial class TimerTexts
{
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
