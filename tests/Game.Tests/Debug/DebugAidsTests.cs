namespace Velvetine.Tests;

public sealed class DebugAidsTests
{
    [Test]
    public void The_chooser_holds_up_the_start_once_and_changes_nothing()
    {
        using var game = TestGame.Start(
            new TestSetup { WaitsForStart = false, Before = _ => Game.Platform.Debug = new(ChoosesEnvironment: true) });
        game.Click("dev");
        game.Wait(2);
        Assert.That(Game.GameStateHandler.State, Is.EqualTo(GameState.None));

        game.Click("Confirm");
        game.WaitForStart();
        game.ExpectReload(Game.Reload);
        Assert.That(game.Sees(nameof(ChooseServerEnv)), Is.False);
    }

    [TestCase(Game.MainSceneName, "should not be used in main scene")]
    [TestCase("DebugScene", "Plain doesn't implement IScreenWithDebugStart")]
    public void The_debug_starter_says_why_it_starts_nothing(string scene, string error)
    {
        using var game = TestGame.Start();
        game.ExpectError(error);
        Stage.Root.Add(new Node().Named(scene).With(new GameDebugStarter(new Node().Named("Plain"))));
        game.Wait(0.1);
        Assert.That(game.Errors, Has.One.Contains(error));
    }

    [Test]
    public void The_testers_log_grows_over_runs_until_it_is_cleared()
    {
        using var game = TestGame.Start();
        game.ExpectError("Dropped");
        using (var earlier = new LogManager(game.DataFolder))
            earlier.InitOnAwake();
        using var log = new LogManager(game.DataFolder);
        log.InitOnAwake();
        Log.Warning("Wobbly");
        Log.Guard(() => throw new InvalidOperationException("Dropped"));

        log.CopyToClipboard();
        Assert.That(Keyboard.Clipboard, Does.Match(
            @"^(===LOG_START_TIME .+===\n){2}Warning - .+ - Wobbly\nException - .+Dropped - stackTrace .+\n +at "));

        log.Clear();
        Keyboard.Clipboard = "kept";
        log.CopyToClipboard();
        Assert.That((log.IsLogExist, Keyboard.Clipboard), Is.EqualTo((false, "kept")));
    }

    [TestCase(6.9f, 32000, ExpectedResult = true)]
    [TestCase(7f, 32000, ExpectedResult = false)]
    [TestCase(6.9f, 33000, ExpectedResult = false)]
    public bool Only_a_short_coarse_clip_is_test_audio(float seconds, int sampleRate) =>
        ChatTestContentController.IsTestClip(seconds, sampleRate);

    [Test]
    public void A_story_wound_on_to_a_session_is_replayed_up_to_there()
    {
        using var chat = TestChat.Open().Listen();
        var screen = chat.Screen;
        Assert.That(ChatCheats.TrySetSessionId(screen.Story, screen.History, 2), Is.EqualTo(SetSessionIdResult.Success));
        var (counted, path) = (screen.History.CurrentMessageIndex, screen.Story.CurrentPath);

        chat.CloseAndReopen().Listen();
        Assert.That(path, Does.StartWith("S02"));
        Assert.That(chat.Screen.History.ChatHistory.Count(message => message.IsCounted), Is.GreaterThan(counted));
        Assert.That(chat.Screen.CurrentSessionNumber, Is.EqualTo(2));
        Assert.That(ChatCheats.TrySetSessionId(chat.Screen.Story, chat.Screen.History, 9),
            Is.EqualTo(SetSessionIdResult.SessionIdNotFound));
    }

    [Test]
    public void A_skipped_level_reward_is_paid_without_its_screen()
    {
        using var chat = TestChat.Open("short").Listen();
        Game.GameBalance.ChatSettings.ApplyDebugChatParams();
        new ChatDialogRewardScreenVisibilityValidator().ValidateChatScreenAndDialogRewardScreenVisibility(chat.Screen, true);

        chat.Screen.Runner.Progress.UpdateProgress(100);
        chat.Device.Wait(3);
        Assert.That(chat.Device.TopScreen, Is.SameAs(chat.Screen));
        Assert.That(Game.Player.Gems, Is.EqualTo(Game.GameBalance.GeneralSettings.DialogRewardGems));
    }

    [Test]
    public void The_managers_hooks_take_back_a_wait_a_view_and_a_subscription()
    {
        using var game = TestGame.Start(new TestSetup { Before = _ => Game.Platform.Store.Outcome = PurchaseOutcome.Succeed });
        Game.BindRewardManager.SetInfoPopupSeen();
        Game.BindRewardManager.CheatResetInfoCooldown();
        Assert.That(Game.BindRewardManager.EnoughTimePassedForInfoPopup(), Is.True);

        var placement = Game.AdManager.GetPlacement(AdPlacements.AdditionalSwipe)!;
        placement.SetViewed();
        Game.AdManager.DebugResetPlacementStates();
        Assert.That((placement.IsReady(), placement.State.ViewedCount), Is.EqualTo((true, 0)));

        var pass = Game.GameBalance.SubscriptionsConfig.Subscriptions.First(it => it.Benefits == SubscriptionBenefits.VipPass);
        Game.BankController.PurchaseProduct(pass.Sku, new("test"));
        game.WaitUntil(() => Game.BenefitsManager.HasBenefits(SubscriptionBenefits.VipPass));
        Game.SubscriptionManager.CheatRemoveSubscriptions(SubscriptionBenefits.VipPass);
        Assert.That(Game.BenefitsManager.HasBenefits(SubscriptionBenefits.VipPass), Is.False);
    }

    [Test]
    public void A_debug_notification_comes_after_ten_seconds()
    {
        using var game = TestGame.Start(new TestSetup { Shipped = [FirebaseNames.NotificationsConfig] });
        game.Await(Cast.Character("mei").LoadLocalization());
        Game.NotificationManager.ScheduleDebugNotification("CharOnline");
        Assert.That(Game.Platform.Notifications.Pending.Select(pending => pending.FireUtc),
            Has.One.EqualTo(Game.TimeManager.UtcNow.AddSeconds(10)).Within(TimeSpan.FromSeconds(1)));
    }
}
