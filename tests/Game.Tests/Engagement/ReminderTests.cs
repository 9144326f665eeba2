namespace Velvetine.Tests;

public class ReminderTests
{
    static readonly TestSetup Reminding = new() { Sections = [new RemindersConfig()] };

    [Test]
    public void A_chat_left_in_the_middle_calls_after_fifteen_seconds_and_a_tap_leads_back()
    {
        using var chat = TestChat.Open(setup: Reminding);
        var game = chat.Device;
        chat.Listen().Close();
        chat.Reopen();
        Assert.That(Game.ReminderManager.Waiting, Is.Empty, "opening the chat withdraws its reminder");

        chat.Listen().Close();
        game.Wait(14.5);
        Assert.That(game.All<ReminderPlate>(), Is.Empty);
        game.Expect("reminder_keep_chatting", timeout: 2);
        game.Click<ChatReminderPlate>();

        Assert.That(game.Expect<ChatScreen>().CharacterInfo, Is.EqualTo(chat.Character));
        game.ExpectGone(nameof(ChatReminderPlate), timeout: 1);
        Assert.That(game.ForgottenListeners, Is.Empty);
    }

    [Test]
    public void A_character_who_comes_back_is_announced_once_but_never_over_another_chat()
    {
        using var game = TestGame.Start(Reminding);
        Cast.SendAway("noah", Game.TimeManager.Now.AddMinutes(1));
        Cast.SendAway("mei", Game.TimeManager.Now.AddMinutes(3));

        game.Pass(TimeSpan.FromMinutes(1.1));
        Game.ReminderManager.AddChatInterruptedReminder(Cast.Character("noah"));
        game.Expect("reminder_is_back", timeout: 3);
        Assert.That(Game.ReminderManager.Waiting, Is.Empty);

        TestChat.Open(game, "noah");
        game.ExpectGone(nameof(ChatReminderPlate), timeout: 1);
        game.Pass(TimeSpan.FromMinutes(2));
        Assert.That(Game.ReminderManager.Waiting, Is.Not.Empty);
        game.Wait(2.5);
        Assert.That(Game.ReminderManager.Waiting, Is.Empty);
        Assert.That(game.All<ReminderPlate>(), Is.Empty);
    }

    [Test]
    public void Refused_reminders_are_dropped_and_those_behind_the_shown_one_wait_for_the_pause()
    {
        using var game = TestGame.Start(Reminding);
        Note late = new(ReminderType.ChatInterrupted), refused = new() { IsWanted = false }, first = new(), second = new();
        foreach (var note in new[] { late, refused, first, second })
            Game.ReminderManager.AddReminder(note);

        game.WaitUntil(() => first.ShownAt != null);
        Assert.That(Game.ReminderManager.Waiting, Is.EqualTo(new[] { second, late }));
        refused.IsWanted = true;
        game.WaitUntil(() => late.ShownAt != null, timeout: 40);

        Assert.That(refused.ShownAt, Is.Null);
        Assert.That(new[] { second.ShownAt - first.ShownAt, late.ShownAt - second.ShownAt }, Has.All.InRange(14.9, 16.1));
    }

    [Test]
    public void A_reminder_waits_for_the_player_to_come_back_to_the_window()
    {
        using var game = TestGame.Start(Reminding);
        var note = new Note();
        game.Host.SetFocus(false);
        Game.ReminderManager.AddReminder(note);
        game.Wait(5);
        Assert.That(note.ShownAt, Is.Null);

        game.Host.SetFocus(true);
        game.WaitUntil(() => note.ShownAt != null, timeout: 2);
    }

    [Test]
    public void A_reminder_that_falls_due_during_a_game_is_dropped()
    {
        using var game = TestGame.Start(Reminding);
        var note = new Note();
        game.Open<MatchingPairsScreen>();
        Game.ReminderManager.AddReminder(note);

        game.WaitUntil(() => !Game.ReminderManager.Waiting.Any(), timeout: 40);
        Assert.That(note.ShownAt, Is.Null);
    }

    [Test]
    public void A_toast_comes_over_a_chat_but_waits_for_the_end_of_a_date()
    {
        using var chat = TestChat.Open("dated", gems: 100, Reminding).Answer("On my way");
        var game = chat.Device;
        Note caught = new(), late = new();
        Game.ReminderManager.AddReminder(caught);
        game.Expect<NotePlate>();

        game.Click("cutscene_start_date");
        var date = new TestDate(game).Arrive();
        Game.ReminderManager.AddReminder(late);
        game.Wait(20);
        Assert.That(game.All<NotePlate>(), Is.Empty);
        Assert.That(Game.ReminderManager.Waiting.OfType<Note>(), Is.EqualTo([caught, late]));

        date.Finish();
        game.WaitUntil(() => late.ShownAt != null, timeout: 20);
        Assert.That(late.ShownAt - caught.ShownAt, Is.InRange(14.9, 16.1));
        game.Settle();
        Assert.That(game.TopScreen, Is.InstanceOf<ChatScreen>());
    }

    [Test]
    public void What_a_tutorial_kept_waiting_comes_after_the_game()
    {
        using var game = TestGame.Start(Reminding);
        var (owed, stale) = (new Note(), new Note());
        var launch = Game.MiniGamesManager.LaunchMiniGame(MiniGamesIds.MatchingPairs, levelIndex: 0);
        Game.ReminderManager.AddReminder(owed);
        game.Wait(3);
        game.Click("minigames_gotit");
        game.Await(launch);
        Game.ReminderManager.AddReminder(stale);
        game.Wait(3);
        Assert.That(Game.ReminderManager.Waiting, Is.EqualTo([owed]));

        game.Click("back");
        game.WaitUntil(() => owed.ShownAt != null, timeout: 10);
    }

    [Test]
    public void A_plate_stands_for_its_time_or_as_long_as_it_is_held_and_can_be_swiped_away()
    {
        using var game = TestGame.Start(Reminding);

        var plate = Show(game);
        game.Wait(2.5);
        Assert.That(plate.IsClosing, Is.False);
        game.Wait(0.4);
        Assert.That(plate.IsClosing);

        foreach (var push in new[] { 0, 60 })
        {
            plate = Show(game);
            game.Wait(Pointer.DoubleClickSeconds);
            game.Hold(plate.Center, new(push, 0));
            game.Wait(5);
            Assert.That(plate.IsClosing, Is.False);
            game.LetGo();
            game.ExpectGone(nameof(NotePlate), timeout: 0.5);
        }

        plate = Show(game);
        game.Hold(Stage.Root.Center, default, seconds: 3);
        Assert.That(plate.IsClosing, "something else is held");
        game.LetGo();

        plate = Show(game);
        game.Drag(plate, new(300, 0), fling: true);
        Assert.That(plate.IsClosing);
    }

    [Test]
    public void A_toast_that_comes_up_during_a_click_does_not_take_it([Values] bool isPressed)
    {
        using var game = TestGame.Start(Reminding);
        game.Show<SlotMachineScreen>();
        game.Host.MovePointer(game.Expect("SlotMachineScreen/back").Center);
        if (isPressed)
            game.Host.PressPointer();
        game.Host.Step();
        Game.ReminderManager.ShowAtOnce(new NotePlate());
        if (!isPressed)
            game.Host.PressPointer();
        game.Host.Step();
        game.LetGo();
        Assert.That(Game.ScreenManager.HasScreen<SlotMachineScreen>(), Is.False);
    }

    [Test]
    public void Once_a_toast_has_faded_by_itself_what_it_covered_takes_clicks_again()
    {
        using var game = TestGame.Start(Reminding);
        game.Show<SlotMachineScreen>();
        var plate = Show(game);
        while (!plate.IsClosing)
            game.ClickAt(Vector2.Zero);
        game.WaitUntil(() => plate.Alpha == 0);
        game.Host.Step();
        game.ClickAt(game.Expect("SlotMachineScreen/back").Center);
        Assert.That(Game.ScreenManager.HasScreen<SlotMachineScreen>(), Is.False);
    }

    [Test]
    public void After_a_week_of_daily_gifts_the_next_one_tells_what_the_pass_would_have_brought()
    {
        using var game = TestGame.Start(Reminding);
        var tally = Game.SubscriptionReminderManager;
        Assert.That((tally.NormalRewardsMax, tally.VipRewardsMax), Is.EqualTo((140, 1400)));
        game.Pass(Game.TimeManager.Now.Date.AddDays(1).AddHours(12) - Game.TimeManager.Now);
        Game.RewardController.ClaimBonus(BonusType.Daily);
        Assert.That(Game.ReminderManager.Waiting, Is.Empty);

        game.Kill(after: TimeSpan.FromDays(7));
        Game.RewardController.ClaimBonus(BonusType.Daily);
        game.Expect("You collected 20 gems");
        Game.BankController.PurchaseProduct(Shopping.SmallPack, new("test"));
        game.ExpectGone(nameof(SubscriptionReminderPlate));
        game.Click("cancel_button");
        game.Expect("You collected 20 gems");
        game.Expect("At the VIP table it's up to 1,400.");
        game.Click("gems_notif_show");

        game.Expect<SubscriptionScreen>();
        game.Settle();
        Assert.That(Game.SubscriptionReminderManager.CollectedRewards, Is.Zero);
    }

    [Test]
    public void The_count_of_a_vip_who_holds_an_older_subscription_survives_a_start()
    {
        using var game = TestGame.Start();
        game.Buy(GemsSubscriptionTests.Basket);
        game.Buy(Shopping.VipMonth);
        Game.SubscriptionReminderManager.IncrementCollectedReward(150, CurrencyType.Gems);
        game.Restart();
        Assert.That(Game.SubscriptionReminderManager.CollectedRewards, Is.EqualTo(150));
    }

    static NotePlate Show(TestGame game)
    {
        game.Wait(15);
        Game.ReminderManager.AddReminder(new Note());
        return game.Expect<NotePlate>();
    }

    sealed class Note(ReminderType type = ReminderType.QuestCompleted) : Reminder(type)
    {
        public bool IsWanted { get; set; } = true;

        public double? ShownAt { get; private set; }

        public override bool CanBeShown() => IsWanted;

        public override ReminderPlate CreatePlate()
        {
            ShownAt = Time.Real;
            return new NotePlate();
        }
    }

    sealed class NotePlate : ReminderPlate;
}
