namespace Velvetine.Tests;

public class NotificationPlanTests
{
    static readonly DateTime Monday = new(2027, 3, 1);

    [TestCase(12.5, 12.5, 16)]
    [TestCase(16.2, 17, 21.84)]
    [TestCase(22, 33, 36)]
    public void The_first_notification_falls_into_what_is_left_of_the_next_window(double start, double from, double to)
    {
        var firsts = Enumerable.Range(0, 50).Select(_ => Hours(Plan(start, [News("A")], Type("A", 1))[0]));
        Assert.That(firsts, Has.All.InRange(from, to));
    }

    [Test]
    public void Windows_go_by_priority_and_no_type_comes_twice_a_day()
    {
        var plan = Plan(9, [News("Low"), News("High"), News("High"), News("Once")],
            Type("High", 1), Type("Once", 2, onlyOnce: true), Type("Low", 3));

        var days = plan.GroupBy(news => news.FireTime.Date).Select(day => string.Join(' ', day.Select(news => news.Type)));
        Assert.That(days, Is.EqualTo(Enumerable.Repeat("High Low", 6).Prepend("High Once Low")));
    }

    [Test]
    public void News_waits_for_its_time_and_shortens_the_window_in_which_it_goes_stale()
    {
        NotificationEventData[] news = [News("Bonus", 12.1) with { WontBeRelevant = Monday.AddHours(13) }, News("Back", 14)];

        for (var run = 0; run < 50; run++)
        {
            var plan = Plan(9, news, Type("Bonus", 1), Type("Back", 2, onlyOnce: true));
            Assert.That(plan.Select(it => it.Type), Is.EqualTo(["Bonus", "Back"]));
            Assert.That(Hours(plan[0]), Is.InRange(12.1, 13));
            Assert.That(Hours(plan[1]), Is.InRange(14, 16));
        }
    }

    [Test]
    public void After_the_first_week_only_a_weekly_call_is_left()
    {
        var config = new NotificationsConfig { Notifications = [Type("A", 1), Type(NotificationEventType.Spam, 2)] };
        var plan = new NotificationPlan(config, [News("A"), News(NotificationEventType.Spam)]).Make(Monday, days: 25);

        var later = plan.Where(news => Hours(news) > 7 * 24).Select(news => (news.Type, Day: (news.FireTime - Monday).Days));
        Assert.That(later, Is.EqualTo([("Spam", 7), ("Spam", 14), ("Spam", 21)]));
    }

    static List<NotificationEventData> Plan(double startHour, NotificationEventData[] news, params NotificationConfig[] types) =>
        new NotificationPlan(new() { Notifications = [.. types] }, news).Make(Monday.AddHours(startHour), days: 7);

    static NotificationEventData News(string type, double fromHour = 0) => new(type, Monday.AddHours(fromHour));

    static NotificationConfig Type(string type, int priority, bool onlyOnce = false) =>
        new() { Type = type, Priority = priority, OnlyOnce = onlyOnce };

    static double Hours(NotificationEventData news) => (news.FireTime - Monday).TotalHours;
}
