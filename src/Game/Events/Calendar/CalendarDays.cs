namespace Velvetine;

/// <summary>The arithmetic of a calendar whose weeks run from Monday to Sunday.</summary>
public static class CalendarDays
{
    const int Week = DailyCalendarConfig.DaysInWeek;

    public static string GetMonthId(DateTime date) => $"{date.Month}.{date.Year}";

    public static int ToMondayFirstDayId(DateTime date) => ((int)date.DayOfWeek + Week - 1) % Week;

    /// <summary>Counted from the first day of year 1, which was a Monday.</summary>
    public static int GetWeekNumber(DateTime date) => (date - DateTime.MinValue).Days / Week;

    public static (DateTime Monday, DateTime Sunday) GetWeek(DateTime day)
    {
        var monday = day.Date.AddDays(-ToMondayFirstDayId(day));
        return (monday, monday.AddDays(Week - 1));
    }

    /// <summary>The whole weeks of a month. They begin with the month before, so that the first has its yesterday.</summary>
    public static (DateTime First, DateTime Last) GetDisplayDays(DateTime today)
    {
        var first = today.Date.AddDays(1 - today.Day);
        return (GetWeek(first.AddDays(-1)).Monday, GetWeek(first.AddMonths(1).AddDays(-1)).Sunday);
    }

    /// <summary>Both ends included.</summary>
    public static IEnumerable<DateTime> Interval((DateTime From, DateTime To) days) =>
        Enumerable.Range(0, (days.To.Date - days.From.Date).Days + 1).Select(offset => days.From.Date.AddDays(offset));
}
