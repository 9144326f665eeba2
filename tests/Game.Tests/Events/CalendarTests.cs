using static Velvetine.DailyCalendarManager;

namespace Velvetine.Tests;

/// <summary>Every game here begins on Wednesday, 3 March 2027.</summary>
public class CalendarTests
{
    const string Pass = "com.dunmarch.velvetine.calendar_pass";

    static DailyCalendarManager Calendar => Game.DailyCalendarManager;

    static object? ReportedClaim => Sent.Named(EventNames.CalendarRewardClaim).Single()[ParameterNames.CalendarClaimType];

    [TestCase("2027-03-17", "2027-02-22", "2027-04-04")]
    [TestCase("2027-01-31", "2026-12-28", "2027-01-31")]
    public void A_month_is_shown_in_whole_weeks_and_with_the_day_before_it(DateTime today, DateTime first, DateTime last) =>
        Assert.That(CalendarDays.GetDisplayDays(today), Is.EqualTo((first, last)));

    [Test]
    public void The_weeks_take_turns_whatever_the_month()
    {
        using var game = TestGame.Start();
        int[] days = [22, 28, 29, 35, 36, 43, 50];
        Assert.That(days.Select(day => Calendar.GetWeekId(March(day))), Is.EqualTo([3, 3, 0, 0, 1, 2, 3]));
    }

    [Test]
    public void Today_and_yesterday_are_collected_once_each_for_a_video()
    {
        using var game = TestGame.Start(new TestSetup { Sections = [Plain()], Adverts = AdvertMode.Emulator });
        Assert.That(Enumerable.Range(1, 4).Select(day => Calendar.GetClaimType(March(day))),
            Is.EqualTo([ClaimType.Missed, ClaimType.Ads, ClaimType.Ads, ClaimType.NotAvailableYet]));
        Game.ScreenManager.CreateScreen<DailyCalendarScreen>();
        game.Click("2027-03-03/calendar_collect");
        game.Expect("2027-03-03/calendar_claimed");
        Assert.That(ReportedClaim, Is.EqualTo("ads"));

        game.Kill();
        game.ExpectError("already claimed");
        Assert.That(Calendar.ClaimReward(March(3), withAds: false).IsEmpty);
        Game.ScreenManager.CreateScreen<DailyCalendarScreen>();
        game.Click("2027-03-02/calendar_collect");
        game.Expect("2027-03-02/calendar_claimed");
        Assert.That(Game.Player.Gems, Is.EqualTo(20));
        Assert.That(Game.Storage.GetOrNew<DailyCalendarData>().completedDaysBitMasks["3.2027"], Is.EqualTo(0b110));
    }

    [Test]
    public void The_pass_triples_what_is_still_to_collect_and_unlimited_swipes_turn_swipes_into_gems()
    {
        using var game = TestGame.Start(Plain(CurrencyType.Swipes));
        game.Buy(UnlimitedSwipesManager.UnlimitedSwipesSku);
        game.ClickOk();
        Assert.That(Calendar.ClaimReward(March(3), withAds: false).AmountOf(CurrencyType.Gems), Is.EqualTo(30));

        Game.ScreenManager.CreateScreen<DailyCalendarScreen>();
        game.Click("liveops_learnmore");
        game.Click("activate");
        game.Click("store_dialog_pay");
        game.Click("calendar_bought_ok");
        game.Expect("calendar_pass_active");
        Assert.That(Calendar.GetClaimType(March(2)), Is.EqualTo(ClaimType.Free));
        var before = Game.Player.Gems;
        game.Click("2027-03-02/calendar_collect");
        Assert.That(Game.Player.Gems - before, Is.EqualTo(90));
        Assert.That((Calendar.HasPassForDay(March(2)), Calendar.HasPassForDay(March(3))), Is.EqualTo((true, false)));
        Assert.That(Calendar.GetRewards(March(7)).Rewards[1], Is.EqualTo(new Reward(CurrencyType.Gems, 300)));
    }

    [Test]
    public void A_whole_week_pays_its_Sunday_again_and_every_second_one_offers_the_pass_at_half_price()
    {
        using var game = TestGame.Start(Plain());
        List<bool> offers = [];
        foreach (var monday in new[] { 8, 15, 22 })
        {
            foreach (var day in new[] { 0, 1, 2, 3, 4, 6 })
                ClaimInTime(game, March(monday + day));
            Assert.That(Calendar.ClaimReward(March(monday + 5), withAds: false).Rewards,
                Is.EqualTo([new Reward(CurrencyType.Gems, 110), new Reward(CurrencyType.Booster, 30)]));
            game.Settle();
            offers.Add(game.Sees("-50%"));
            if (offers[^1])
            {
                game.Server.Delays("setPartialState", TimeSpan.FromSeconds(18));
                game.Click("activate");
                game.Click("Continue");
                game.Click("activate");
                game.Click("cancel_button");
                game.Expect("-50%");
            }
            Game.ScreenManager.CloseScreenIfExists<DailyCalendarMonthlyPassScreen>();
        }
        Assert.That(offers, Is.EqualTo([true, false, true]));
    }

    [Test]
    public void An_open_calendar_follows_the_days_into_a_new_month()
    {
        using var game = TestGame.Start();
        Game.ScreenManager.CreateScreen<DailyCalendarScreen>();
        game.Pass(TimeSpan.FromDays(1));
        game.Expect("2027-03-04/calendar_collect");
        game.Expect("2027-03-02/calendar_past");
        game.Click("2027-03-07/StreakGift");
        game.Click("calendar_streak_ok");

        game.Pass(TimeSpan.FromDays(28));
        game.Expect("APRIL 2027");
        game.Expect("2027-03-30/calendar_skipped");
        game.Click("2027-03-31/calendar_collect");
        Assert.That(ReportedClaim, Is.EqualTo("free"), "no video was ready");
        Assert.That((Calendar.IsDayRewardClaimed(March(31)), Calendar.HasSeenStreakInfo), Is.EqualTo((true, true)));
    }

    [Test]
    public void Days_from_before_the_first_visit_are_not_called_missed()
    {
        using var game = TestGame.Start();
        game.Pass(TimeSpan.FromDays(8));
        Game.ScreenManager.CreateScreen<DailyCalendarScreen>();
        game.Expect("2027-03-08/calendar_past");
        game.CloseTopScreen();

        game.Restart(after: TimeSpan.FromDays(3));
        Game.ScreenManager.CreateScreen<DailyCalendarScreen>();
        game.Expect("2027-03-09/calendar_past");
        game.Expect("2027-03-12/calendar_skipped");
    }

    [Test]
    public void The_card_comes_twice_a_run_and_four_times_a_day_while_there_is_something_to_collect()
    {
        using var game = TestGame.Start(Plain());
        Assert.That(CountCards(), Is.Zero, "too soon after the install");
        game.Pass(TimeSpan.FromHours(2));
        foreach (var expected in new[] { 2, 2, 0 })
        {
            Assert.That(CountCards(), Is.EqualTo(expected));
            game.Restart();
        }

        game.Pass(TimeSpan.FromDays(1));
        Calendar.ClaimReward(March(4), withAds: false);
        Assert.That(Calendar.NeedToAddSwipeableCard());
        Calendar.ClaimReward(March(3), withAds: false);
        Assert.That(Calendar.NeedToAddSwipeableCard(), Is.False);
    }

    [Test]
    public void Missing_weeks_switch_the_calendar_off_and_an_unknown_product_is_not_offered()
    {
        var config = Plain();
        config.calendarPassDiscountSku = "gone";
        using var game = TestGame.Start(config);
        game.ExpectError("gone");
        game.ExpectError("Weeks can't be empty");
        for (var day = 8; day < 15; day++)
            ClaimInTime(game, March(day));
        Assert.That(Game.ScreenManager.HasScreen<DailyCalendarMonthlyPassScreen>(), Is.False);

        Game.ScreenManager.Show(new DailyCalendarMonthlyPassScreen(hasDiscount: true));
        game.Settle();
        Assert.That(game.Sees("activate"), Is.False);
        Assert.That(new DailyCalendarManager(Game.Storage, new(), Game.TimeManager).NeedToAddSwipeableCard(), Is.False);
    }

    static DateTime March(int day) => new DateTime(2027, 3, 1).AddDays(day - 1);

    static void ClaimInTime(TestGame game, DateTime day)
    {
        game.Pass(day - Calendar.Today);
        Assert.That(Calendar.ClaimReward(day, withAds: false).IsEmpty, Is.False);
    }

    static int CountCards()
    {
        var cards = 0;
        for (; Calendar.NeedToAddSwipeableCard(); cards++)
            Calendar.SwipeableCardAdded();
        return cards;
    }

    /// <summary>Ten of something on a weekday; half an hour of booster and 100 gems on Sunday.</summary>
    internal static DailyCalendarConfig Plain(CurrencyType weekday = CurrencyType.Gems) => new()
    {
        calendarPassSku = Pass,
        calendarPassDiscountSku = $"{Pass}_with_discount",
        hoursBeforeFirstShown = 1,
        weeks = [
            new()
            {
                days = [
                    .. Enumerable.Range(0, 6).Select(_ => new DailyCalendarConfig.DayRewards { rewards = [new(weekday, 10)] }),
                    new() { rewards = [new(CurrencyType.Booster, 30), new(CurrencyType.Gems, 100)] },
                ],
            },
        ],
    };
}
