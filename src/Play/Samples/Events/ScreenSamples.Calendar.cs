namespace Velvetine.Play;

public static partial class ScreenSamples
{
    /// <summary>On the second Thursday, with Monday and Tuesday collected.</summary>
    static DailyCalendarScreen DailyCalendar(TestGame game)
    {
        var calendar = Game.DailyCalendarManager;
        calendar.NoteVisit();
        game.Pass(TimeSpan.FromDays(5));
        calendar.ClaimReward(calendar.Today, withAds: false);
        game.Pass(TimeSpan.FromDays(1));
        calendar.ClaimReward(calendar.Today, withAds: false);
        game.Pass(TimeSpan.FromDays(2));
        return new();
    }

    static DailyCalendarMonthlyPassScreen DailyCalendarMonthlyPass(TestGame _) => new(hasDiscount: true);
}
