namespace Velvetine;

/// <summary>The game's clock, for those who only read it.</summary>
public interface ITimeManager
{
    DateTime UtcNow { get; }
    DateTime Now { get; }
}

/// <summary>The player's day, which ends at local midnight.</summary>
public static class TimeManagerExtensions
{
    extension(ITimeManager clock)
    {
        /// <summary>Without a kind, so that a saved day stays the same in every time zone.</summary>
        public DateTime Today => DateTime.SpecifyKind(clock.Now.Date, DateTimeKind.Unspecified);

        /// <summary>For what is only shown once a day. What a day gives is counted in a <see cref="DayLog{T}"/>.</summary>
        public bool IsToday(DateTime moment) => moment.Date == clock.Now.Date;

        public DateTime NextMidnight => clock.Now.Date.AddDays(1);

        public TimeSpan TimeToMidnight => TimeSpan.FromDays(1) - clock.Now.TimeOfDay;
    }
}
