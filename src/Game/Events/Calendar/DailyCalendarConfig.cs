namespace Velvetine;

[BalanceConfig(FirebaseNames.DailyCalendarConfig)]
public sealed class DailyCalendarConfig : ConfigBase, IValidation
{
    public const int DaysInWeek = 7;

    /// <summary>They repeat in this order, whatever the month.</summary>
    public List<WeekRewards> weeks = [];

    public int calendarPassMultiplier = 3;
    public string calendarPassSku = "";
    public string calendarPassDiscountSku = "";
    public int maxSwipeableCardsPerSession = 2;
    public int maxSwipeableCardsPerDay = 4;
    public int swipesToGemsConversionRate = 3;

    /// <summary>The least distance between two offers of the discounted pass.</summary>
    public int streakOfferDelayWeeks = 2;

    /// <summary>From the install to the first card in the deck.</summary>
    public int hoursBeforeFirstShown;

    public bool IsValid()
    {
        var fault = this switch
        {
            { weeks: null or [] } => "Weeks can't be empty",
            { calendarPassMultiplier: <= 1 } => "calendarPassMultiplier can't be 1 or lower",
            _ => weeks.Select(FaultOf).FirstOrDefault(found => found != null),
        };
        return Passes(fault, "DailyCalendar.ConfigValidation");
    }

    static string? FaultOf(WeekRewards week) => week switch
    {
        not { days.Count: DaysInWeek } => "Every week should contain exactly 7 days",
        { streakMultiplier: <= 1 } => "streakMultiplier can't be 1 or lower",
        _ => week.days.Select(day => FaultOf(day?.rewards, isSunday: day == week.days[^1]))
            .FirstOrDefault(found => found != null),
    };

    static string? FaultOf(List<Reward>? rewards, bool isSunday) => rewards switch
    {
        null or [] => "Day rewards can't be empty",
        _ when rewards.Exists(reward => reward.amount <= 0) => "Reward amount should be a positive number",
        { Count: > 1 } when !isSunday => "Maximum rewards count for a normal day is 1",
        { Count: > 3 } => "Maximum rewards count for a streak day is 3",
        _ when rewards.Sum().Count < rewards.Count => "A day can't have several rewards of the same type",
        _ => null,
    };

    public sealed class WeekRewards
    {
        /// <summary>Monday first.</summary>
        public List<DayRewards> days = [];

        public int streakMultiplier = 2;
    }

    public sealed class DayRewards
    {
        /// <summary>A booster is given in minutes.</summary>
        public List<Reward> rewards = [];
    }
}
