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
        public DateTime NextMidnight => clock.Now.Date.AddDays(1);

        public TimeSpan TimeToMidnight => TimeSpan.FromDays(1) - clock.Now.TimeOfDay;
    }
}
