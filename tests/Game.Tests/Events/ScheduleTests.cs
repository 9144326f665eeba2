using static Velvetine.GameEventIds;

namespace Velvetine.Tests;

public class ScheduleTests
{
    const string Sale = PaidInteractivesLiveOpsSale, Kisses = FreeBlowKissLiveOps;

    static EventManager Events => Game.EventManager;

    [Test]
    public void An_event_starts_once_in_each_window_and_ends_before_it_starts_again()
    {
        using var game = TestGame.Start(TestEvents.Of(TestEvents.Event(Sale, (-9, -8), (1, 2), (3, 4), (5, 6))));
        var heard = Listen();
        Assert.That(Events.IsEventActualNow(Sale), Is.False);

        game.Pass(TimeSpan.FromMinutes(61));
        Assert.That(heard, Is.EqualTo([$"+{Sale}"]));
        Assert.That(Events.GetDiscountByEvent(Sale, 69, 5), Is.EqualTo((30f, 50)));

        game.Kill();
        heard = Listen();
        game.Pass(TimeSpan.FromMinutes(2));
        Assert.That(Events.IsEventActualNow(Sale));
        Assert.That(heard, Is.Empty);

        game.Pass(TimeSpan.FromHours(2));
        Assert.That(heard, Is.EqualTo([$"-{Sale}", $"+{Sale}"]));

        game.Pass(TimeSpan.FromHours(3));
        Assert.That(heard, Has.Count.EqualTo(3));
        Assert.That(Events.IsEventPassed(Sale));
    }

    [Test]
    public void Another_language_hides_an_event_without_ending_it()
    {
        var english = TestEvents.Event(Sale, (-1, 2));
        english.Languages = ["EN"];
        using var game = TestGame.Start(TestEvents.Of(english));
        var heard = Listen();

        foreach (var (language, runs) in new[] { ("DE", false), ("EN", true) })
        {
            Game.LocalizationManager.SetLanguage(language);
            game.Pass(TimeSpan.FromSeconds(1));
            Assert.That(Events.IsEventActualNow(Sale), Is.EqualTo(runs));
        }
        Assert.That(heard, Is.Empty);
    }

    [Test]
    public void A_newcomer_waits_a_day_and_joins_no_event_that_began_before_leaving_the_first_cohort()
    {
        var (early, late) = (TestEvents.Event(Sale, (-1, 99)), TestEvents.Event(Kisses, (24.5, 99)));
        early.AppInstallLaunchDelayHours = late.AppInstallLaunchDelayHours = -1;
        using var game = TestGame.Start(new EventsConfig { Events = [early, late] });
        Assert.That(Events.GetAllActiveEvents(), Is.Empty);

        game.Restart(after: TimeSpan.FromHours(24.1));
        game.Pass(TimeSpan.FromHours(1));
        Assert.That(Events.GetAllActiveEvents().Select(config => config.EventName), Is.EqualTo([Kisses]));
    }

    [Test]
    public void Dates_that_cannot_be_read_cost_only_their_event_or_window()
    {
        var noStart = TestEvents.Event(Sale, (-1, 2));
        noStart.StartDate = "soon";
        var noWindow = TestEvents.Event(Kisses, (-1, 2));
        noWindow.PeriodicityConfigs = [new("soon", "later")];
        var oneBadWindow = TestEvents.Event(CashbackLiveOps, (-1, 2));
        oneBadWindow.PeriodicityConfigs!.Insert(0, new("31.12.2024 9:05", "later"));

        using var game = TestGame.Start(TestEvents.Of(noStart, noWindow, oneBadWindow, TestEvents.Event(Sale, (-1, 2))));
        game.ExpectError("has incorrect");
        Assert.That(Events.GetAllActiveEvents().Select(config => config.EventName), Is.EqualTo([CashbackLiveOps]));
        Assert.That(game.Errors, Has.Count.EqualTo(3));
    }

    [Test]
    public void The_shipped_rota_keeps_its_pace_for_ten_years()
    {
        var schedule = ConfigToolHelper.ReadDefault<EventsConfig>();
        schedule.Initialize();
        var days = Enumerable.Range(0, 3660).Select(day => HeadlessHost.DefaultStart.ToLocalTime().AddDays(day))
            .Select(noon => schedule.Events.Where(it => it.WindowAt(noon).Contains(noon)).Select(it => it.EventName).ToList())
            .ToList();

        Assert.That(days.Max(day => day.Count), Is.EqualTo(2));
        Assert.That(days.Max(day => day.Count(name => name.Contains("sale"))), Is.EqualTo(1));
        Assert.That(days.Max(day => day.Count(name => name.Contains("hand"))), Is.EqualTo(1));
        Assert.That(days.Chunk(7).All(week => week.Any(day => day.Count == 0)));
        Assert.That(days.Zip(days.Skip(1), days.Skip(2)).Any(it => it is ([], [], [])), Is.False, "three dark evenings on end");
        Assert.That(days.Chunk(21).SkipLast(1).Select(cycle => cycle.SelectMany(day => day).Distinct().Count()),
            Is.All.EqualTo(11));
    }

    static List<string> Listen()
    {
        List<string> heard = [];
        Events.OnEventStarted += name => heard.Add($"+{name}");
        Events.OnEventEnded += name => heard.Add($"-{name}");
        return heard;
    }
}
