using Velvetine.Studio;

namespace Velvetine.Tests;

public sealed class SynchronizationTests
{
    sealed class Unchanged;

    sealed class ChatHistoryDataSample;

    [Test]
    public void Start_up_waits_at_the_connection_popup_until_the_server_is_there([Values("conf", "sync/")] string silent)
    {
        using var game = TestGame.Start(new TestSetup { WaitsForStart = false, Before = game => game.Server.Refuses(silent) });
        game.ExpectError("Exception during install process");
        game.Expect<UniversalPopUpView>();
        game.Click("btn_continue".Localize());
        game.Wait(1);
        game.Server.Heal();
        game.Click("btn_continue".Localize());
        game.WaitForStart();
    }

    [Test]
    public void Only_what_changed_is_uploaded_and_a_device_without_saves_gets_it_all_back()
    {
        using var game = TestGame.Start();
        Game.Storage.GetOrNew<Unchanged>();
        game.ProgressAndUpload("Ada");
        var uploads = game.CountRequests("setPartialState");

        Game.BindRewardManager.SetInfoPopupSeen();
        game.Wait(5);
        Assert.That(game.CountRequests("setPartialState"), Is.EqualTo(uploads), "a minor change waits for the interval");
        game.Wait(7);
        var upload = game.Server.Requests.Last(request => request.Path.Contains("setPartialState"));
        Assert.That(Json.Members(upload.Fields["state"]).Keys, Does.Contain("BindRewardData").And.Not.Contain("Unchanged"));

        game.RestartWithoutSaves();
        Assert.That(Game.Player.Name, Is.EqualTo("Ada"));
    }

    [Test]
    public void A_device_that_lost_its_save_but_not_its_token_takes_the_servers_state([Values("rubbish", null)] string? left)
    {
        using var game = TestGame.Start();
        game.ExpectError("Exception while loading");
        game.ProgressAndUpload("Ada");
        string[] files = [Game.Storage.SavePath, Game.Storage.BackupPath];

        game.Restart(meanwhile: () => Array.ForEach(files, left == null ? File.Delete : path => File.WriteAllText(path, left)));
        Assert.That((Game.Player.Name, game.PlayerOnServer.Name), Is.EqualTo(("Ada", "Ada")));
        Assert.That(Directory.GetFiles(game.DataFolder, "*.damaged"), Has.Length.EqualTo(left == null ? 0 : 2));
    }

    [TestCase(true, "Grace")]
    [TestCase(false, "Ada")]
    public void Of_a_backup_and_the_servers_copy_the_newer_one_is_kept(bool wasUploaded, string name)
    {
        using var game = TestGame.Start();
        game.ExpectError("Exception while loading");
        var (save, backup) = (Game.Storage.SavePath, Game.Storage.BackupPath);
        var earlier = Game.Platform.PathOf("earlier");
        if (!wasUploaded)
            game.Server.Refuses("setPartialState");
        Thread.Sleep(20); // file times are coarse
        game.Progress("Ada");
        File.Move(save, earlier);
        if (wasUploaded)
            game.ProgressAndUpload("Grace");

        game.Restart(meanwhile: () =>
        {
            File.Move(earlier, backup, overwrite: true);
            File.WriteAllText(save, "rubbish");
        });
        Assert.That((Game.Player.Name, game.PlayerOnServer.Name), Is.EqualTo((name, name)));
    }

    [Test]
    public void The_player_is_told_once_when_saving_fails()
    {
        using var game = TestGame.Start();
        game.ExpectError("saving done with exception");
        var obstacle = Directory.CreateDirectory(Game.Storage.TempPath);

        game.Progress("Eve");
        obstacle.Delete();
        game.Wait(5);
        Assert.That(game.TopScreen, Is.InstanceOf<MainScreenVN>(), "by then it is saved");

        obstacle.Create();
        game.Progress("Ada");
        game.Expect("title_saving_failed".Localize());
        game.ClickOk();
        game.Progress("Grace");
        game.Wait(1);
        Assert.That(game.TopScreen, Is.InstanceOf<MainScreenVN>());
    }

    [TestCase("local", "Ada")]
    [TestCase("server", "Grace")]
    public void Between_two_installs_the_player_chooses(string card, string name)
    {
        using var game = TestGame.Start();
        game.ProgressAndUpload("Ada");
        game.EditPlayerOnServer(player => (player.Name, player.InstallDate) = ("Grace", new(2020, 1, 1)));

        game.Restart(waitsForStart: false);
        game.Expect("Grace");
        game.Click(card);
        game.WaitForStart();
        Assert.That((Game.Player.Name, game.PlayerOnServer.Name), Is.EqualTo((name, name)));
    }

    [Test]
    public void A_newer_state_from_elsewhere_reloads_the_running_game()
    {
        using var game = TestGame.Start();
        game.ExpectError("[Sync.");
        game.ProgressAndUpload("Ada");
        game.EditPlayerOnServer(player => player.Name = "Grace");
        game.Server.EditState(state => state[StateKeys.LastSaved] = "2040-01-01T00:00:00Z");

        game.Progress("Ada II");
        game.ExpectReload(() => game.ClickOk());
        Assert.That(Game.Player.Name, Is.EqualTo("Grace"));
    }

    [Test]
    public void An_unreadable_item_on_the_server_is_set_aside_and_the_devices_copy_serves()
    {
        using var game = TestGame.Start();
        game.ExpectError("can't be read, setting it aside");
        Game.BindRewardManager.SetInfoPopupSeen();
        game.ProgressAndUpload("Ada");
        game.EditPlayerOnServer(player => player.Name = "Grace");
        game.Server.EditState(state =>
        {
            state["BindRewardData"] = state["Unknown"] = "{torn";
            state[StateKeys.LastSaved] = "2040-01-01T00:00:00Z";
        });

        game.Restart();
        game.Wait(11);
        Assert.That(Game.Player.Name, Is.EqualTo("Grace"));
        Assert.That(game.Server.Profiles.Single().State["BindRewardData"], Does.Contain("\"SeenPopupTimes\":1"));
        Assert.That(File.ReadAllLines(Game.Storage.UnreadablePath), Has.Exactly(2).Contains("{torn"));
    }

    [Test]
    public void An_unreadable_player_on_the_server_leaves_the_choice_to_the_player([Values("local", "server")] string card)
    {
        using var game = TestGame.Start();
        game.ExpectError("can't be read");
        game.ProgressAndUpload("Ada");
        game.Server.EditState(state => state[nameof(PlayerData)] = "{torn");

        game.Restart(waitsForStart: false);
        game.Click(card);
        game.WaitForStart();
        game.Wait(11);
        Assert.That((Game.Player.Name, game.PlayerOnServer.Name), Is.EqualTo(("Ada", "Ada")));
    }

    [Test]
    public void A_token_that_is_refused_after_a_lost_reply_costs_no_progress()
    {
        using var game = TestGame.Start();
        game.ProgressAndUpload("Ada");
        game.Server.Drops("setPartialState");
        game.Server.Fails("setPartialState", "WRONG_TOKEN");
        game.Progress("Ada II");
        game.Wait(1);

        game.ExpectReload(() => game.Progress("Ada III"));
        Assert.That((Game.Player.Name, game.PlayerOnServer.Name), Is.EqualTo(("Ada III", "Ada III")));
    }

    [Test]
    public void Two_uploads_at_one_instant_are_dated_one_after_the_other()
    {
        using var game = TestGame.Start();
        var first = NextDate();
        Assert.That(NextDate(), Is.GreaterThan(first));

        static DateTime NextDate()
        {
            Game.MetadataStorage.UpdateLastSavedDate();
            return Game.MetadataStorage.GetStateCopyWithMetadata([]).GetLastSaveDate();
        }
    }

    [Test]
    public void Before_its_start_synchronization_takes_wishes_and_can_be_disposed()
    {
        using var game = TestGame.Start();
        using var unstarted = new SynchronizationWrapper(Game.Client, Game.Storage, Game.MetadataStorage, Game.RemoteConfig);
        Assert.That(() => unstarted.RequireSynchronization(important: true), Throws.Nothing);
    }

    [Test]
    public void A_check_of_the_connection_shows_its_popup_only_when_it_fails()
    {
        using var game = TestGame.Start();
        Assert.That(game.Await(Game.Connection.CheckInternetWithPopup()) && game.TopScreen is MainScreenVN);

        game.Server.Refuses("ping");
        Assert.That(game.Await(Game.Connection.CheckInternetWithPopup()), Is.False);
        game.Expect("txt_connection_error".Localize());
    }

    [Test]
    public void A_token_that_the_server_does_not_know_costs_no_progress([Values] bool profileIsGone)
    {
        using var game = TestGame.Start();
        game.ProgressAndUpload("Ada");
        if (profileIsGone)
            game.Server.Forget();
        else
            game.Server.Fails("setPartialState", "WRONG_TOKEN");

        game.ExpectReload(() => game.Progress("Ada II"));
        Assert.That((Game.Player.Name, game.PlayerOnServer.Name), Is.EqualTo(("Ada II", "Ada II")));
    }

    [Test]
    public void A_reinstall_that_is_refused_as_well_is_not_repeated_and_still_ends_in_a_reload()
    {
        using var game = TestGame.Start();
        game.ExpectError("Exception during send full state process");
        game.ProgressAndUpload("Ada");
        game.Server.Forget();
        game.Server.Fails("setStateGzip", "WRONG_TOKEN");

        game.ExpectReload(() => game.Progress("Ada II"));
        Assert.That(game.CountRequests("sync/install"), Is.EqualTo(2));
        Assert.That(game.PlayerOnServer.Name, Is.EqualTo("Ada II"));
    }

    [Test]
    public void A_chat_history_is_not_forgotten_when_its_upload_meets_an_unexpected_error()
    {
        using var game = TestGame.Start();
        game.ExpectError("Unexpected exception in synchronization");
        var token = Game.MetadataStorage.token;
        Game.MetadataStorage.token = null;
        Game.Storage.GetOrNew<ChatHistoryDataSample>();
        Game.Synchronization.RequireSynchronization(important: true, nameof(ChatHistoryDataSample));
        game.Wait(1);

        Game.MetadataStorage.token = token;
        game.Wait(11);
        Assert.That(game.Server.Profiles.Single().State.Keys, Does.Contain(nameof(ChatHistoryDataSample)));
    }

    [Test]
    public void An_old_token_is_reported_as_a_failure_and_tried_afresh_every_three_seconds()
    {
        using var game = TestGame.Start();
        game.ExpectError("SetPartial request result is null");
        game.ProgressAndUpload("Ada");
        var before = game.CountRequests("setPartialState");
        game.Server.Fails("setPartialState", "OLD_TOKEN", StudioSwitches.Always);

        game.Progress("Ada II");
        var sent = Game.Synchronization.SendPartialStateImmediatelyAsync();
        game.Wait(20);
        Assert.That(game.Await(sent), Is.False);
        Assert.That(game.CountRequests("setPartialState") - before, Is.InRange(6, 7));

        game.Server.Heal();
        game.Wait(4);
        Assert.That(game.PlayerOnServer.Name, Is.EqualTo("Ada II"));
    }
}
