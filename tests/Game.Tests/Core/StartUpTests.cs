using static Velvetine.GameState;

namespace Velvetine.Tests;

public sealed class StartUpTests
{
    static GameState State => Game.GameStateHandler.State;

    [Test]
    public void Only_the_first_start_waits_for_consent_and_then_passes_each_state()
    {
        using var game = TestGame.Start(new TestSetup { IsNewPlayer = true });
        List<GameState> reached = [];
        Game.GameStateHandler.OnCurrentStateChanged += reached.Add;

        game.Wait(10);
        Assert.That(game.Server.Requests, Is.Empty, "nothing is sent before the player agrees");

        game.Click("popup_gdpr_ok");
        game.WaitForStart();
        Assert.That(reached,
            Is.EqualTo([OnFirebaseInited, OnRemoteConfigLoaded, OnAppConfigLoaderPrepared, OnFirebaseLoaded, OnStartSession]));

        game.Restart();
        Assert.That(Sent.Named(EventNames.GdprShown).Count, Is.Zero);
        Game.Platform.PrivacyAgreement.Version++;
        Game.Reload();
        game.Expect<GdprPopup>();
    }

    [Test]
    public void Without_a_server_the_game_asks_again_and_again_and_its_bar_waits()
    {
        using var game = TestGame.Start(new TestSetup { WaitsForStart = false, Before = game => game.Server.Refuses("/conf/") });
        var bar = game.Expect<ProgressLoaderHandler>();
        List<float> completedAt = [];
        bar.OnCompleted += () => completedAt.Add(bar.CurrentProgress);
        game.Expect(ApplicationVersion.Label);

        for (var tries = 0; tries < 3; tries++)
        {
            game.Expect("txt_connection_error".Localize(), timeout: 120);
            game.Wait(30);
            Assert.That(bar.CurrentProgress, Is.InRange(0.55, 0.599));
            game.Click("yes");
            game.Wait(0.5);
        }

        game.Expect("txt_connection_error".Localize(), timeout: 120);
        game.Server.Heal();
        game.Click("yes");
        game.Expect<MainScreenVN>(timeout: 120);
        game.Wait(3);
        Assert.That(completedAt, Is.EqualTo([1f]));
    }

    [Test]
    public void A_failed_step_keeps_its_state_and_offers_a_new_start()
    {
        using var game = TestGame.Start(new TestSetup
        {
            WaitsForStart = false,
            Before = _ => Game.Platform.Analytics.Status = DependencyStatus.UnavailableOther,
        });
        game.ExpectError("Could not resolve all");
        game.Expect("error_retry".Localize());
        Assert.That((State, Game.Instance.LoadIfNeed().IsFaulted, Sent.Named("marker_cancel").Count),
            Is.EqualTo((None, true, 1)));

        Game.Platform.Analytics.Status = DependencyStatus.Available;
        game.Click("yes");
        game.WaitUntil(() => State == OnStartSession);
    }

    [Test]
    public void A_reload_repeats_nothing_that_is_once_per_process_and_lets_the_old_game_go()
    {
        using var game = TestGame.Start();
        var (oldHub, consent) = (WeakHub(), Game.DidomiController);
        Game.Reload();
        game.Wait(0.1);
        game.WaitForStart();

        Assert.That((Sent.Named(EventNames.SessionStart).Count, Sent.Named(EventNames.AppsflyerAtt).Count), Is.EqualTo((2, 1)));
        Assert.That(Game.DidomiController, Is.SameAs(consent));

        game.ExpectError("once only");
        Tessel.LogError("once only", "Test");
        var reports = File.ReadLines(Game.Platform.Analytics.FilePath).Where(line => line.Contains("once only"));
        Assert.That(reports.Select(line => line.Split(' ')[0]), Is.EqualTo(["log", "exception"]));

        game.Wait(5);
        GC.Collect();
        Assert.That(oldHub.IsAlive, Is.False);
    }

    [Test]
    public void A_start_that_changes_nothing_writes_no_save()
    {
        using var game = TestGame.Start(new TestSetup { Shipped = [FirebaseNames.DatingPassConfig] });
        var (storage, written) = (Game.Storage, DateTime.MinValue);
        game.Restart(meanwhile: () => written = storage.WrittenAt);
        Assert.That(Game.Storage.WrittenAt, Is.EqualTo(written));
    }

    static WeakReference WeakHub() => new(Game.Instance);
}
