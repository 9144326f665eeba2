namespace Velvetine.Tests;

public class NotificationTests
{
    const string Sale = GameEventIds.PaidInteractivesLiveOpsSale;

    static readonly TestSetup Notifying = new() { Shipped = [FirebaseNames.NotificationsConfig] };

    static DesktopNotifications Service => Game.Platform.Notifications;

    static DateTime Now => Game.TimeManager.Now;

    [Test]
    public void Leaving_plans_from_an_hour_on_and_names_who_is_back_even_when_the_game_was_still_loading()
    {
        using var game = TestGame.Start(Notifying);
        GoTo(game, hour: 11.5);
        Game.SilverVipMembershipManager.AddOrRefresh(hours: 0.1f, isAllowedToShowReceivedPopup: false);
        Cast.SendAway("noah", Now.AddMinutes(20));
        Cast.SendAway("mei", until: default, ChatState.Completed);
        Cast.SendAway("leo", Now.AddMinutes(10)); // locked again by then
        Cast.SendAway("greta", Now.AddMinutes(10));
        Game.ChatsManager.SetNextSessionPaidFlag(Cast.Character("greta"), true, stateUpdate: false);
        game.Restart(waitsForStart: false);
        Focus(game, false);
        game.WaitForStart();
        game.Settle();

        var first = Service.Pending.MinBy(it => it.FireUtc)!;
        Assert.That(first.FireUtc.ToLocalTime().TimeOfDay.TotalHours, Is.InRange(12.5, 16));
        Assert.That(Planned("CharOnline").Single().Title, Is.EqualTo(first.Title).And.EqualTo("Noah has more to tell"));

        game.Pass(first.FireUtc - Game.TimeManager.UtcNow + TimeSpan.FromSeconds(1));
        Service.Click(Service.Delivered.Single());
        Assert.That(Sent.Named(EventNames.PushRecieved), Has.Count.EqualTo(1));
        Assert.That(Game.NotificationManager.CountClickedNotifications("CharOnline"), Is.EqualTo(1));

        Focus(game, true);
        Assert.That(Service.Pending.Concat(Service.Delivered), Is.Empty);
    }

    [Test]
    public void A_hundred_losses_of_focus_in_a_minute_leave_one_plan_and_send_nothing()
    {
        using var game = TestGame.Start(Notifying with { Sections = WithSale(from: -1, to: 72) });
        GoTo(game, hour: 12);
        Time.DeviceClockError = TimeSpan.FromDays(2);
        Focus(game, false);
        var types = Service.Pending.Select(TypeOf).ToList();

        for (var loss = 0; loss < 100; loss++)
        {
            Focus(game, loss % 2 == 0);
            Focus(game, false);
            game.Pass(TimeSpan.FromSeconds(0.6));
        }

        Assert.That(Service.Pending.Select(TypeOf), Is.EquivalentTo(types).And.Unique.And.Contain($"{Sale}_running"));
        Assert.That(Sent.Named(EventNames.PushRecieved), Is.Empty);
    }

    [Test]
    public void Boosters_and_expiring_matches_keep_out_of_the_night()
    {
        using var game = TestGame.Start(Notifying);
        GoTo(game, hour: 12);
        var today = Now.Date;
        Game.BoosterManager.AddBoosterTime(14.1, showTutorialOnFirstBoosterCollected: false, "test");
        game.Await(Cast.Character("mei").LoadLocalization());
        var deck = Game.Storage.GetOrNew<CharactersStoreData>();
        deck.pendingMatches.Add(new() { Id = "mei", MatchEndTime = today.AddHours(33.5) });

        Focus(game, false);
        Assert.That(Planned("Booster").Select(it => it.FireUtc.ToLocalTime().Hour), Is.EqualTo([20]));
        Assert.That(Planned("Unmatch").Single().FireUtc.ToLocalTime(), Is.EqualTo(today.AddHours(22)));
        Assert.That(Planned("Unmatch").Single().Title, Does.Contain("Mei"));
    }

    [Test]
    public void Two_notifications_with_one_title_never_come_in_one_minute()
    {
        var sections = WithSale(from: -1, to: 72);
        sections.OfType<EventsConfig>().Single().Events[0].NotificationTypes = [$"{Sale}_running", "Event", "Event"];
        using var game = TestGame.Start(Notifying with { Sections = sections });

        Focus(game, false);
        Assert.That((Planned($"{Sale}_running").Count(), Planned("Event").Count()), Is.EqualTo((1, 1)));
    }

    // The sale runs from 48 to 96 hours, and its running notification comes four hours after leaving.
    [TestCase(14, "upcoming", 62)]
    [TestCase(30.2, "upcoming", 57)]
    [TestCase(50, "running", 57)]
    [TestCase(66.7, "running", 70)]
    [TestCase(93, null, 0)]
    public void An_event_is_told_of_by_day_and_never_after_its_end(double leavesAt, string? type, double toldAt)
    {
        var start = HeadlessHost.DefaultStart.ToLocalTime();
        var midnight = start.Date.AddDays(1);
        var offset = (midnight - start).TotalHours;
        using var game = TestGame.Start(Notifying with { Sections = WithSale(offset + 48, offset + 96) });
        game.Pass(midnight.AddHours(leavesAt) - Now);

        Focus(game, false);
        var told = Service.Pending.Where(it => TypeOf(it).StartsWith(Sale)).Select(it => (TypeOf(it), it.FireUtc.ToLocalTime()));
        Assert.That(told, type is null ? Is.Empty : Is.EqualTo([($"{Sale}_{type}", midnight.AddHours(toldAt))]));
    }

    [Test]
    public void A_sale_is_not_told_to_who_has_its_goods_and_nothing_is_made_up_for_after_a_sleep()
    {
        const string SwipesSale = GameEventIds.UnlimitedSwipesLiveOpsSale;
        using var game = TestGame.Start(Notifying with { Sections = WithSale(from: -1, to: 72, SwipesSale) });
        Focus(game, false);
        Assert.That(Planned($"{SwipesSale}_running"), Is.Not.Empty);

        Game.Storage.GetOrNew<UnlimitedSwipesData>().HasUnlimitedSwipesPaid = true;
        Focus(game, true);
        Focus(game, false);
        Assert.That(Planned($"{SwipesSale}_running"), Is.Empty);

        game.Pass(TimeSpan.FromDays(10));
        Assert.That(Service.Pending.Concat(Service.Delivered), Is.Empty);
    }

    [Test]
    public void New_faces_are_announced_only_while_somebody_is_left_to_meet()
    {
        using var game = TestGame.Start(Notifying);
        DeckSteps.DislikeAll();
        Focus(game, false);
        Assert.That(Planned("SwipesReady"), Is.Not.Empty);

        DeckSteps.MeetEverybody();
        Focus(game, true);
        Focus(game, false);
        Assert.That(Planned("SwipesReady"), Is.Empty);
    }

    [Test]
    public void Every_shipped_type_has_variants_that_fill_in([Values("en", "de")] string language)
    {
        using var game = TestGame.Start(Notifying with { Language = language });
        var (config, mei) = (Game.GameBalance.NotificationsConfig, Cast.Character("mei"));
        game.Await(mei.LoadLocalization());
        var content = new NotificationContent(config);
        var events = ConfigToolHelper.ReadDefault<EventsConfig>().Events;
        var everyday = typeof(NotificationEventType).GetFields().Select(field => field.Name);

        Assert.That(config.EventNotificationItems!.Select(it => it.eventId), Is.EquivalentTo(events.Select(it => it.EventName)));
        foreach (var type in everyday.Concat(events.SelectMany(it => it.NotificationTypes ?? [])))
        {
            var texts = Enumerable.Range(0, 40).Select(_ => $"{content.Compose(new(type, Now) { RelatedChar = mei })!.Value}");
            Assert.That(texts.Distinct().ToList(), Has.Count.AtLeast(2).And.None.Match("[{}$]"), type);
        }
        Assert.That(content.Compose(new("CharOnline", Now)), Is.Null, "nobody to name");
    }

    [Test]
    public void A_first_start_waits_for_the_answer_and_a_yes_is_kept_and_reported_once()
    {
        using var game = TestGame.Start(new TestSetup { IsNewPlayer = true, Notifications = AuthorizationStatus.NotDetermined });
        game.Click("popup_gdpr_ok");
        game.Expect("notifs_title");
        game.Wait(5);
        Assert.That(Game.Instance.LoadIfNeed().IsCompleted, Is.False);

        game.Click("notifs_continue");
        game.WaitForStart();
        game.Type("Robin");
        game.Kill();
        Focus(game, false);
        Focus(game, true);

        Assert.That(Service.Status, Is.EqualTo(AuthorizationStatus.Authorized));
        Assert.That(Sent.Named(EventNames.PushAllowed), Has.Count.EqualTo(1));
    }

    [Test]
    public void After_a_no_nothing_is_sent_and_a_gift_asks_twice_more_a_week_apart()
    {
        using var game = TestGame.Start(Notifying with { Notifications = AuthorizationStatus.Denied });
        GoTo(game, hour: 12);
        game.Click("nav_store");
        game.Click("StoreDailyRewardItem");
        game.Expect("notifs_reward_title");
        game.Click("PushNotificationsPopup/close");

        Focus(game, false);
        var askedOnDays = Enumerable.Range(1, 20).Where(_ => IsAskedTomorrow(game)).ToList();
        Assert.That(askedOnDays, Is.EqualTo([7]));
        Assert.That(Service.Delivered, Is.Empty);
    }

    [Test]
    public void A_wait_in_the_chat_leads_a_player_who_said_no_to_the_settings()
    {
        using var chat = TestChat.Open(setup: new() { Notifications = AuthorizationStatus.Denied });
        var game = chat.Device;
        new Talker(game).TalkUntil(nameof(BlowKissPopover));

        game.Click("notifs_open_settings");
        game.Click<Switch>();
        game.Click("notifs_settings_done");

        Assert.That(Service.Status, Is.EqualTo(AuthorizationStatus.Authorized));
        game.Expect<BlowKissPopover>();
    }

    static bool IsAskedTomorrow(TestGame game)
    {
        game.Pass(TimeSpan.FromDays(1));
        var question = Game.NotificationManager.ShowPushNotificationsPopupIfNeed(PushPopupSource.Reward);
        if (question.IsCompleted)
            return false;
        game.CloseTopScreen();
        return true;
    }

    static ConfigBase[] WithSale(double from, double to, string name = Sale)
    {
        var sale = TestEvents.Event(name, (from, to));
        sale.NotificationTypes = [$"{name}_running", $"{name}_upcoming"];
        return TestEvents.Of(sale);
    }

    static void GoTo(TestGame game, double hour) => game.Pass(Now.Date.AddDays(1).AddHours(hour) - Now);

    static void Focus(TestGame game, bool hasFocus)
    {
        game.Host.SetFocus(hasFocus);
        game.Host.Step();
    }

    static string TypeOf(LocalNotification notification) => notification.Payload[NotificationManager.TypeKey];

    static IEnumerable<LocalNotification> Planned(string type) => Service.Pending.Where(it => TypeOf(it) == type);
}
