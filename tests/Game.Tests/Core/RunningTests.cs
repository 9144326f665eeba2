namespace Velvetine.Tests;

public sealed class RunningTests
{
    [Test]
    public void A_listener_that_fails_costs_neither_the_tick_nor_the_save()
    {
        using var game = TestGame.Start();
        var ticks = 0;
        game.ExpectError("broken");
        Game.Instance.OnSlowUpdate += Break;
        Game.Instance.OnSlowUpdate += () => ticks++;
        Game.Instance.ApplicationWillSave += Break;
        Game.Instance.ApplicationWillSave += () => Game.Player.Name = "Saved";

        game.Wait(10);
        Assert.That(ticks, Is.InRange(9, 10));

        Leave(game, TimeSpan.Zero);
        game.Kill();
        Assert.That(Game.Player.Name, Is.EqualTo("Saved"));

        static void Break() => throw new InvalidOperationException("broken");
    }

    [Test]
    public void A_manager_that_fails_does_not_silence_the_rest_of_the_tick()
    {
        using var game = TestGame.Start();
        var ticks = 0;
        game.ExpectError(nameof(SwipesManager.UpdateTimers));
        Game.Instance.OnSlowUpdate += () => ticks++;
        var pendingMatches = Game.Storage.GetOrNew<CharactersStoreData>().pendingMatches;

        pendingMatches.Add(null!);
        game.Wait(3);
        pendingMatches.Clear();
        Assert.That(game.Errors, Has.Count.EqualTo(ticks).And.Not.Empty);
    }

    [Test]
    public void The_clock_is_the_servers_whatever_the_device_says_and_announces_each_new_day()
    {
        var serverNow = DateTime.MinValue;
        using var game = TestGame.Start(new TestSetup
        {
            Before = _ => (serverNow, Time.DeviceClockError) = (Time.DeviceUtcNow, TimeSpan.FromDays(400)),
        });
        var days = 0;
        Game.TimeManager.OnDayInRuntimeChanged += () => days++;

        Time.DeviceClockError = TimeSpan.FromDays(-3);
        game.Pass(TimeSpan.FromDays(1));
        game.Wait(3);
        Assert.That(Game.TimeManager.UtcNow, Is.EqualTo(serverNow.AddDays(1)).Within(1).Minutes);
        Assert.That(days, Is.EqualTo(1));
    }

    [Test]
    public void Played_time_counts_only_with_focus_and_only_once_across_a_reload()
    {
        using var game = TestGame.Start(new InactivityTrackerConfig { inactivityTimeMinutes = 30 });
        var (hub, atStart) = (Game.Instance, Game.Player.TotalPlayedSeconds);
        game.Pass(TimeSpan.FromMinutes(10));

        Leave(game, TimeSpan.FromMinutes(29.9));
        ComeBack(game);
        ComeBack(game);
        Assert.That(Game.Instance, Is.SameAs(hub));

        Leave(game, TimeSpan.FromMinutes(30));
        ComeBack(game);
        game.WaitForStart();
        game.Pass(TimeSpan.FromMinutes(5));
        Assert.That(Game.Instance, Is.Not.SameAs(hub));
        Assert.That(Game.Player.TotalPlayedSeconds - atStart, Is.EqualTo(15 * 60).Within(10));
    }

    [Test]
    public void Days_away_from_an_open_window_are_rewarded_like_days_without_one(
        [Values("return", "end", "idle")] string way)
    {
        using var game = TestGame.Start(new InactivityTrackerConfig { inactivityTimeMinutes = 30 });
        var away = TimeSpan.FromHours(50);
        if (way == "idle")
            ((HeadlessHost)game.Host).Idle(away.TotalSeconds);
        else
            Leave(game, away);
        if (way == "end")
        {
            Game.Instance.SaveAllToStorage();
            game.Kill();
        }
        else
        {
            ComeBack(game);
            game.WaitForStart();
        }
        Assert.That(Game.RetentionBonusManager.Claim().IsEmpty, Is.False);
    }

    [TestCase(0, false)]
    [TestCase(-1, false)]
    [TestCase(1, true)]
    public void The_game_does_not_restart_when_that_is_off_or_a_purchase_runs(float minutes, bool isPurchasing)
    {
        using var game = TestGame.Start(new InactivityTrackerConfig { inactivityTimeMinutes = minutes });
        var hub = Game.Instance;
        if (isPurchasing)
        {
            Game.BankController.PurchaseProduct(Shopping.SmallPack, new("test"));
            game.Expect("store_dialog_pay");
        }

        Leave(game, TimeSpan.FromHours(1));
        ComeBack(game);
        Assert.That(Game.Instance, Is.SameAs(hub));
    }

    [Test]
    public void A_player_is_away_once_the_pointer_has_rested_long_enough()
    {
        using var host = new HeadlessHost();
        using var watcher = new AFKHandler(60);
        var reports = 0;
        watcher.OnUserBecameAfk += () => reports++;

        host.Run(50);
        host.MovePointer(Pointer.Position + Vector2.One);
        host.Run(50);
        Assert.That(reports, Is.Zero);
        host.Run(90);
        Assert.That(reports, Is.EqualTo(2));

        host.PressKey(Key.Left);
        host.Run(50);
        host.SetFocus(false);
        host.Run(200);
        Assert.That(reports, Is.EqualTo(2), "a key is input too, and a window without focus is not idle");
    }

    static void Leave(TestGame game, TimeSpan span)
    {
        game.Host.SetFocus(false);
        game.Host.Step();
        game.Pass(span);
    }

    static void ComeBack(TestGame game)
    {
        game.Host.SetFocus(true);
        game.Wait(0.1);
    }
}
