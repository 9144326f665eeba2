using System.Globalization;

namespace Velvetine;

/// <summary>Unix times and the fixed date patterns of settings. A date's kind is not looked at.</summary>
public static class DateTimeExtensions
{
    public static DateTime FromUnixTimeSeconds(this long unixTime) => DateTime.UnixEpoch.AddSeconds(unixTime);

    public static DateTime UnixMillisecondsToUtcDateTime(this long unixTimeMilliseconds) =>
        DateTimeOffset.FromUnixTimeMilliseconds(unixTimeMilliseconds).UtcDateTime;

    public static long ToUnixTimeSeconds(this DateTime dateTime) => (long)Math.Round(SinceEpoch(dateTime).TotalSeconds);

    public static long ToUnixTimeMilliseconds(this DateTime dateTime) =>
        SinceEpoch(dateTime).Ticks / TimeSpan.TicksPerMillisecond;

    public static long TotalMinutes(this DateTime dateTime) => SinceEpoch(dateTime).Ticks / TimeSpan.TicksPerMinute;

    public static DateTime Trim(this DateTime date, long roundTicks) => date.AddTicks(-(date.Ticks % roundTicks));

    public static DateTime GetDayDate(this DateTime dateTime) => new(dateTime.Year, dateTime.Month, dateTime.Day);

    public static DateTime ChangeTime(this DateTime dateTime, int? year = null, int? month = null, int? day = null,
        int? hours = null, int? minutes = null, int? seconds = null, int? milliseconds = null) =>
        new(year ?? dateTime.Year, month ?? dateTime.Month, day ?? dateTime.Day, hours ?? dateTime.Hour,
            minutes ?? dateTime.Minute, seconds ?? dateTime.Second, milliseconds ?? dateTime.Millisecond, dateTime.Kind);

    public static string ToShortDateStringCultureIndependent(this DateTime dateTime) =>
        dateTime.ToString("dd.MM.yyyy", CultureInfo.InvariantCulture);

    public static bool TryParseToDate(this string? stringDate, out DateTime result) =>
        DateTime.TryParseExact(stringDate, "dd.MM.yyyy H:mm", CultureInfo.InvariantCulture, DateTimeStyles.None, out result);

    public static bool IsPositive(this TimeSpan timeSpan) => timeSpan > TimeSpan.Zero;

    public static TimeSpan GetPositiveOrZero(this TimeSpan timeSpan) => timeSpan.IsPositive() ? timeSpan : TimeSpan.Zero;

    static TimeSpan SinceEpoch(DateTime dateTime) => dateTime - DateTime.UnixEpoch;
}
