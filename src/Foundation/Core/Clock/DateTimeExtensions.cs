using System.Globalization;

namespace Velvetine;

/// <summary>Unix times and the fixed date patterns of settings. A date's kind is not looked at.</summary>
public static partial class DateTimeExtensions
{
    public static DateTime UnixMillisecondsToUtcDateTime(this long unixTimeMilliseconds) =>
        DateTimeOffset.FromUnixTimeMilliseconds(unixTimeMilliseconds).UtcDateTime;

    public static DateTime Trim(this DateTime date, long roundTicks) => date.AddTicks(-(date.Ticks % roundTicks));

    public static bool TryParseToDate(this string? stringDate, out DateTime result) =>
        DateTime.TryParseExact(stringDate, "dd.MM.yyyy H:mm", CultureInfo.InvariantCulture, DateTimeStyles.None, out result);

    public static bool IsPositive(this TimeSpan timeSpan) => timeSpan > TimeSpan.Zero;

    public static TimeSpan GetPositiveOrZero(this TimeSpan timeSpan) => timeSpan.IsPositive() ? timeSpan : TimeSpan.Zero;
}
