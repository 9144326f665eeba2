using System.Globalization;

namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public static partial class DateTimeExtensions
{
    public static DateTime FromUnixTimeSeconds(this long unixTime) => DateTime.UnixEpoch.AddSeconds(unixTime);

    public static long ToUnixTimeSeconds(this DateTime dateTime) => (long)Math.Round(SinceEpoch(dateTime).TotalSeconds);

    public static DateTime GetDayDate(this DateTime dateTime) => new(dateTime.Year, dateTime.Month, dateTime.Day);

    public static DateTime ChangeTime(this DateTime dateTime, int? year = null, int? month = null, int? day = null,
        int? hours = null, int? minutes = null, int? seconds = null, int? milliseconds = null) =>
        new(year ?? dateTime.Year, month ?? dateTime.Month, day ?? dateTime.Day, hours ?? dateTime.Hour,
            minutes ?? dateTime.Minute, seconds ?? dateTime.Second, milliseconds ?? dateTime.Millisecond, dateTime.Kind);

    public static long ToUnixTimeMilliseconds(this DateTime dateTime) =>
        SinceEpoch(dateTime).Ticks / TimeSpan.TicksPerMillisecond;

    public static long TotalMinutes(this DateTime dateTime) => SinceEpoch(dateTime).Ticks / TimeSpan.TicksPerMinute;

    public static string ToShortDateStringCultureIndependent(this DateTime dateTime) =>
        dateTime.ToString("dd.MM.yyyy", CultureInfo.InvariantCulture);

    static TimeSpan SinceEpoch(DateTime dateTime) => dateTime - DateTime.UnixEpoch;
}
