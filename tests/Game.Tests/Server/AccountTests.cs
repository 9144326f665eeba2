using Velvetine.Studio;

namespace Velvetine.Tests;

public sealed class AccountTests
{
    const string Robin = "Robin Vale";

    public enum Wait { SignOut, FirstBind, Deletion }

    [Test]
    public void Moving_to_another_network_is_confirmed_first_and_keeps_the_progress()
    {
        using var game = TestGame.Start();
        game.Progress("Ada");
        Link(game);

        OpenPanel(game);
        Assert.That(game.Sees("sign_in_network#2"), Is.False, "the linked network is not offered");
        game.Click("Google Play");
        game.Click("button_yes".Localize());
        game.ExpectReload(() => game.Click(Robin));
        Assert.That((Game.MetadataStorage.socialNetworkType, Game.Player.Name), Is.EqualTo((SsaSNType.G, "Ada")));
    }

    [Test]
    public void A_sign_in_that_the_server_rejects_is_ended_and_tried_once_more([Values(1, 2)] int rejections)
    {
        using var game = TestGame.Start();
        game.ExpectError("Bind request after logout");
        game.Server.Fails("bindFb", "CANT_LOGIN_USER_USING_SN", rejections);

        var bind = Game.Synchronization.BindSocialNetwork(SsaSNType.F);
        game.Click(Robin);
        game.WaitUntil(() => game.CountRequests("bindFb") == 1);
        game.Click(Robin);
        Assert.That(game.Await(bind), Is.EqualTo(rejections == 1 ? BindResult.Success : BindResult.Failure));
        Assert.That(game.CountRequests("bindFb"), Is.EqualTo(2));
    }

    [Test]
    public void A_bind_that_answers_with_an_empty_state_keeps_the_progress()
    {
        using var game = TestGame.Start();
        game.ProgressAndUpload("Ada");
        OpenPanel(game);
        game.Click("Facebook");
        game.Expect(Robin);
        game.Server.EditState(state => state.Clear());

        game.ExpectReload(() => game.Click(Robin));
        Assert.That((Game.Player.Name, game.PlayerOnServer.Name), Is.EqualTo(("Ada", "Ada")));
    }

    [Test]
    public void A_bind_keeps_what_was_not_saved_yet()
    {
        using var game = TestGame.Start();
        Game.BindRewardManager.ClaimReward();
        OpenPanel(game);
        game.Click("Facebook");
        game.Expect(Robin);
        Game.Storage.GetOrNew<PlayerData>().Name = "Ada";

        game.ExpectReload(() => game.Click(Robin));
        Assert.That((Game.Player.Name, game.PlayerOnServer.Name), Is.EqualTo(("Ada", "Ada")));
    }

    [TestCase("server", "Ada")]
    [TestCase("local", "Grace")]
    public void An_account_that_holds_another_profile_lets_the_player_choose_or_back_out(string card, string name)
    {
        using var game = TestGame.Start();
        game.Progress("Ada");
        Link(game);
        game.MoveToNewDevice();
        game.Progress("Grace");

        OpenPanel(game);
        game.Click("Facebook");
        game.Click(Robin);
        game.Click("ConflictsResolutionPopup/close");
        game.Click("Facebook");
        game.Click(card);
        game.ExpectReload(() => game.Click("btn_continue_upper".Localize()));
        Assert.That((Game.Player.Name, game.PlayerOnServer.Name), Is.EqualTo((name, name)));
        Assert.That(Game.Synchronization.IsLoggedIn());
    }

    [Test]
    public void A_chat_opened_from_the_matches_is_not_replaced_without_asking()
    {
        using var game = TestGame.Start(DeckSteps.StartingWith("mei", "tom"));
        game.Progress("Ada");
        Link(game);
        game.MoveToNewDevice();
        game.Click("card_like");
        game.Expect<MatchScreen>();
        game.Kill();
        game.Click("nav_chats");
        game.Click(nameof(OpenMatchButton));
        game.Expect<ChatScreen>();
        game.CloseTopScreen();

        OpenPanel(game);
        game.Click("Facebook");
        game.Click(Robin);
        game.Expect<ConflictsResolutionPopup>();
    }

    [Test]
    public void A_device_whose_account_went_elsewhere_is_told_so_and_may_sign_in_again([Values] bool signsIn)
    {
        using var game = TestGame.Start();
        game.Progress("Ada");
        Link(game);
        var firstDevice = Directory.GetFiles(game.DataFolder).ToDictionary(path => path, File.ReadAllBytes);
        game.MoveToNewDevice();
        game.Progress("Grace");
        Link(game, then: ["local", "btn_continue_upper".Localize()]);

        game.Restart(waitsForStart: false, meanwhile: () =>
            firstDevice.ToList().ForEach(file => File.WriteAllBytes(file.Key, file.Value)));
        game.Expect<UniversalPopUpView>();
        game.ClickOk();
        game.Click(signsIn ? Robin : "cancel_button");
        if (!signsIn)
        {
            game.ExpectError("cancelled the sign-in");
            game.ClickOk();
        }
        game.WaitForStart();
        Assert.That(Game.Player.Name, Is.EqualTo(signsIn ? "Grace" : "Ada"));
    }

    [Test]
    public void An_old_token_is_renewed_by_one_bind_that_loses_nothing()
    {
        using var game = TestGame.Start();
        game.ExpectError("SetPartial request result is null");
        Link(game);
        game.Server.Fails("setPartialState", "OLD_TOKEN");

        game.ProgressAndUpload("Ada");
        Assert.That((game.CountRequests("bindFb"), Game.Player.Name, game.PlayerOnServer.Name), Is.EqualTo((2, "Ada", "Ada")));
    }

    [Test]
    public void Signing_out_keeps_the_progress_which_returns_to_the_account_with_the_player()
    {
        using var game = TestGame.Start();
        game.ExpectError("Unbind failed");
        Link(game);
        game.Progress("Ada");
        game.Server.Refuses("unBindSn", times: 1);
        OpenPanel(game);
        SignOut();
        game.Expect("conflict_error2".Localize());
        game.ClickOk();

        SignOut();
        game.ExpectReload(() => game.ClickOk());
        Assert.That((Game.Synchronization.IsLoggedIn(), Game.Player.Name), Is.EqualTo((false, "Ada")));

        game.Progress("Ada II");
        OpenPanel(game);
        Assert.That(game.Sees("link_acc_reward"), Is.False, "it was paid");
        game.Click("Facebook");
        game.ExpectReload(() => game.Click(Robin));
        Assert.That((Game.Synchronization.IsLoggedIn(), game.PlayerOnServer.Name), Is.EqualTo((true, "Ada II")));

        void SignOut()
        {
            game.Click("link_acc_sign_out");
            game.Click("button_yes".Localize());
        }
    }

    [Test]
    public void A_bind_that_cannot_succeed_ends_in_a_message([Values] bool isOffline)
    {
        using var game = TestGame.Start();
        game.Settle(); // the deck is still fetching its cards
        game.ExpectError("[Sync.Binding");
        Game.Platform.FacebookSignIn.Outcome = SignInOutcome.Fail;
        if (isOffline)
            game.Server.Refuses();
        game.Progress("Ada");

        OpenPanel(game);
        game.Click("Facebook");
        game.Expect("conflict_error1".Localize(), timeout: 16);
        game.ClickOk();
        Assert.That(Sent.Named("bind_error"), Has.Count.EqualTo(isOffline ? 0 : 1));
    }

    [Test]
    public void A_cancelled_sign_in_leads_back_without_a_word()
    {
        using var game = TestGame.Start();
        game.ExpectError("cancelled the sign-in");
        Game.Platform.FacebookSignIn.Outcome = SignInOutcome.Cancel;
        OpenPanel(game);
        game.Click("Facebook");
        game.WaitUntil(() => Sent.Named(EventNames.BindResult) is not []);
        game.Settle();
        Assert.That(game.TopScreen, Is.TypeOf<MainScreenVN>());
    }

    [Test]
    public void Deleting_takes_a_tick_and_five_seconds_and_leaves_nothing_behind()
    {
        using var game = TestGame.Start();
        game.ProgressAndUpload("Ada");
        ConfirmDeletion(game);
        game.Expect("delete_acc_popup_title".Localize());

        game.Progress("Ghost");
        game.Wait(30);
        game.ClickOk();
        game.WaitUntil(() => Stage.IsQuitting);
        Assert.That(game.Server.Profiles, Is.Empty);
        Assert.That(Directory.GetFiles(game.DataFolder).Select(Path.GetFileName), Has.None.Match("^(data|local|meta|analytics)"));
    }

    [Test]
    public void A_deletion_that_is_refused_or_tried_offline_keeps_everything([Values] bool isRefused)
    {
        using var game = TestGame.Start();
        game.Settle(); // the deck is still fetching its cards
        if (isRefused)
        {
            game.ExpectError("Exception during data deletion");
            game.Server.Fails("archiveMe", "MAINTENANCE");
        }
        else
        {
            game.Server.Refuses(times: StudioSwitches.Always);
        }
        game.Progress("Ada");
        ConfirmDeletion(game);
        game.Expect("error_desc".Localize(), timeout: 16);
        game.ClickOk();

        game.Kill(meanwhile: game.Server.Heal);
        Assert.That(game.PlayerOnServer.Name, Is.EqualTo("Ada"));
    }

    [Test]
    public void A_deletion_whose_reply_never_comes_still_holds([Values] bool isKilled)
    {
        using var game = TestGame.Start();
        game.ExpectError("Exception during data deletion");
        game.ProgressAndUpload("Ada");
        game.Server.Delays("archiveMe", TimeSpan.FromHours(1), StudioSwitches.Always);
        ConfirmDeletion(game);
        game.WaitUntil(() => game.Server.Profiles.Count == 0);
        game.Expect("delete_acc_unanswered".Localize(), timeout: 30);
        Game.LocalizationManager.SetLanguage("DE");
        if (isKilled)
            game.Kill(waitsForStart: false);

        game.Expect("Profil gelöscht", timeout: 30);
        Assert.That(game.Server.Profiles, Is.Empty);
        Assert.That(Directory.GetFiles(game.DataFolder).Select(Path.GetFileName), Has.None.Match("^(data|local|metadata)"));
    }

    [Test]
    public void Nothing_covers_the_news_that_the_profile_is_deleted()
    {
        using var game = TestGame.Start();
        Game.BankController.PurchaseProduct(Shopping.TinyPack, new("test"));
        game.Expect("store_dialog_pay");
        Game.Synchronization.WipeDeviceAndQuit().Forget();
        game.Click("store_dialog_pay");
        game.WaitUntil(() => Game.ScreenManager.FindScreen<UniversalPopUpView>(it => !it.StaysOnTop) != null, "the thanks");
        game.ClickOk();
        game.WaitUntil(() => Stage.IsQuitting);
    }

    [Test]
    public void A_deletion_that_never_arrived_is_told_of_and_forgotten_once_the_server_answers_again()
    {
        using var game = TestGame.Start();
        game.ExpectError("Exception during data deletion");
        game.Server.Refuses("archiveMe");
        ConfirmDeletion(game);
        game.ClickOk();
        game.Expect("delete_acc_kept".Localize());
        game.ClickOk();
        game.ProgressAndUpload("Ada");

        game.Restart(meanwhile: () => game.Server.Forget());
        Assert.That(Game.Player.Name, Is.EqualTo("Ada"));
    }

    [TestCase("setStateGzip", Wait.SignOut)]
    [TestCase("setStateGzip", Wait.FirstBind)]
    [TestCase("install", Wait.Deletion)]
    public void The_player_waits_half_a_minute_at_most_for_a_server_that_does_not_answer(string silent, Wait wait)
    {
        using var game = TestGame.Start();
        game.ExpectError("[Sync.");
        game.ExpectError("[DefaultLogChannel]");
        if (wait == Wait.SignOut)
            Link(game);
        game.ProgressAndUpload("Ada");
        game.Server.Delays(silent, TimeSpan.FromHours(1), StudioSwitches.Always);

        var (running, start) = (Game.Instance, 0.0);
        switch (wait)
        {
            case Wait.SignOut:
                OpenPanel(game);
                game.Click("link_acc_sign_out");
                game.Click("button_yes".Localize());
                start = Time.Real;
                game.Expect("save_progress_saved".Localize("social_network", "Facebook"), timeout: 600);
                break;
            case Wait.FirstBind:
                OpenPanel(game);
                game.Click("Facebook");
                game.Expect(Robin);
                game.Server.EditState(state => state.Clear());
                game.Click(Robin);
                start = Time.Real;
                game.WaitUntil(() => Game.Instance != running, "the game to reload", 600);
                break;
            case Wait.Deletion:
                game.Server.Forget();
                ConfirmDeletion(game);
                start = Time.Real;
                game.Expect("error_desc".Localize(), timeout: 600);
                break;
        }
        Assert.That(Time.Real - start, Is.LessThan(31));

        game.Server.Heal();
        game.Kill();
        Assert.That((Game.Player.Name, game.PlayerOnServer.Name), Is.EqualTo(("Ada", "Ada")));
    }

    [Test]
    public void A_sign_out_whose_reply_is_lost_shows_on_the_account_page()
    {
        using var game = TestGame.Start();
        game.ExpectError("Unbind failed");
        game.ExpectError("State conflict here");
        Link(game);
        game.ProgressAndUpload("Ada");
        game.Server.Drops("unBindSn");
        OpenPanel(game);
        game.Click("link_acc_sign_out");
        game.Click("button_yes".Localize());
        game.Expect("conflict_error2".Localize());
        game.ClickOk();

        game.Expect("link_acc_explanation");
        Assert.That((Game.Player.Name, game.PlayerOnServer.Name), Is.EqualTo(("Ada", "Ada")));
    }

    static void OpenPanel(TestGame game)
    {
        game.Click("nav_profile");
        game.Click("profile_account");
    }

    static void Link(TestGame game, params string[] then)
    {
        OpenPanel(game);
        game.Click("Facebook");
        game.ExpectReload(() => then.Prepend(Robin).ToList().ForEach(game.Click));
        game.Click("bind_reward_collect");
    }

    static void ConfirmDeletion(TestGame game)
    {
        game.Click("nav_profile");
        game.Click("profile_delete_data");
        Assert.That(game.Expect("proceed").Interactable, Is.False);
        game.Click("confirmation");
        game.Click("delete_acc_proceed");
        game.Wait(4.5);
        Assert.That(game.Expect("confirm").Interactable, Is.False);
        game.Click("delete_btn");
    }
}
