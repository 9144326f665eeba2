namespace Velvetine;

/// <summary>Small rules that many features share.</summary>
public static partial class General
{
    static readonly string[] PlainUnits = ["d", "h", "m", "s"];

    public static string GetBuildNumber() => BuildNumberData.Load()?.BuildNumberAndroid is { Length: > 0 } number ? number : "0";

    /// <summary>The discount in percent, and the price after it, rounded up to a step but never above the full price.</summary>
    public static (float Percent, int Value) GetDiscount(float normalizedDiscount, int value, float stepSize)
    {
        // Decimals keep 0.1 a tenth; in floats half of 30 comes out just under 15.
        var discount = (decimal)normalizedDiscount;
        var percent = (float)(discount * 100);
        if (discount <= 0 || value <= 0)
            return (percent, value);

        var price = value * (1 - discount);
        if (stepSize > 1)
            price = Math.Ceiling(price / (decimal)stepSize) * (decimal)stepSize;
        return (percent, (int)Math.Clamp(price, 0, value));
    }

    /// <summary>The text of a key with ${time} filled in: hours and minutes, minutes and seconds, or seconds.</summary>
    public static string TimeLeftAsStringWithFormatting(string key, TimeSpan timeSpan)
    {
        var (hours, minutes) = ((int)timeSpan.TotalHours, new LocPair("minutes", timeSpan.Minutes));
        return key.Localize("time", hours != 0 ? "time_left_chat_hours".Localize(new LocPair("hours", hours), minutes)
            : timeSpan.Minutes != 0 ? "time_left_chat_minutes".Localize(minutes, new LocPair("seconds", timeSpan.Seconds))
            : timeSpan.AsTimeLeft());
    }

    public static string GetLocalizedTimer(TimeSpan timeSpan, TimerMode timerMode,
        int minCounters, int maxCounters, bool zerofill = false, bool showZeroValues = true) =>
        GetLocalizedTimer(timeSpan, Timers.GetLocalizedTimerTexts(timerMode), minCounters, maxCounters, zerofill, showZeroValues);

    /// <summary>Days, hours, minutes and seconds with their units. Leading zeros are left out down to the last
    /// <paramref name="minCounters"/>; a hidden zero still takes its blank and its place in the count.</summary>
    public static string GetLocalizedTimer(TimeSpan timeSpan, IReadOnlyList<string>? texts,
        int minCounters, int maxCounters, bool zerofill = false, bool showZeroValues = true)
    {
        int[] values = [timeSpan.Days, timeSpan.Hours, timeSpan.Minutes, timeSpan.Seconds];
        var counters = Enumerable.Range(0, values.Length)
            .SkipWhile(unit => values[unit] <= 0 && unit < values.Length - minCounters)
            .Take(Math.Max(maxCounters, 1));
        return string.Join(' ', counters.Select(Write));

        string Write(int unit) =>
            values[unit] > 0 || showZeroValues ? values[unit].ToString(zerofill ? "D2" : "D") + (texts ?? PlainUnits)[unit] : "";
    }
}
