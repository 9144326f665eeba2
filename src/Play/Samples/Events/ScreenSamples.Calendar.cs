namespace Velvetine.Play;

public static partial class ScreenSamples
{
    /// <summary>On the second Thursday, with Monday and Tuesday collected.</summary>
    static DailyCalendarScreen DailyCalendar(TestGame game)
    {
        var calendar = Game.DailyCalendarManager;
        calendar.NoteVisit();
        game.Pass(TimeSpan.FromDays(8));
        calendar.ClaimReward(calendar.Today.AddDays(-3), withAds: false);
        calendar.ClaimReward(calendar.Today.AddDays(-2), withAds: false);
        return new();
    }

    static DailyCalendarMonthlyPassScreen DailyCalendarMonthlyPass(TestGame _) => new(hasDiscount: true);
}
