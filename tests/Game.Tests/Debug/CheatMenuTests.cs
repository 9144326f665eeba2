namespace Velvetine.Tests;

public sealed class CheatMenuTests
{
    static readonly TestSetup Tester = new() { Before = _ => Game.Platform.Debug = new(HasCheats: true) };

    [Test]
    public void A_player_has_no_cheats_no_second_log_and_no_payments_that_fail_at_will()
    {
        using var game = TestGame.Start(new TestSetup { Before = _ => Game.Platform.Debug = default });

        Assert.That(game.Sees("cheatButton"), Is.False);
        Assert.That(Game.CheatsManager, Is.Null);
        Assert.That(Path.Combine(game.DataFolder, "logs"), Does.Not.Exist);

        Game.BankController.PurchaseProduct(Shopping.SmallPack, new("test"));
        game.Expect("store_dialog_pay");
        Assert.That(game.Sees("store_dialog_fail") || game.Sees("store_dialog_pending"), Is.False);
    }

    [Test]
    public void Every_menu_opens_during_start_up_and_after_it()
    {
        using var game = TestGame.Start(Tester with { IsNewPlayer = true });
        OpenEveryMenu(game);
        Open(game, "Characters");
        game.Expect("Game has not been initialized yet");

        game.Click("cheatMenu/close");
        game.Click("popup_gdpr_ok");
        game.WaitForStart();
        OpenEveryMenu(game);
        Assert.That(Game.RemoteConfig.InstallationID, Is.EqualTo(Game.Platform.Device.UniqueId));
    }

    [Test]
    public void Currency_is_saved_nonsense_is_ignored_and_the_clock_stays()
    {
        using var game = TestGame.Start(Tester);
        var gems = Game.Player.Gems;
        Open(game, "Currency");
        foreach (var amount in (string[])["many", "-5", "500"])
        {
            game.Expect<Field>().Value = amount;
            game.Click("Add");
        }

        Open(game, "Version and log");
        game.Click("Copy user id");
        Assert.That(Keyboard.Clipboard, Is.Not.Empty.And.EqualTo(Game.MetadataStorage.userId));

        var before = Game.TimeManager.UtcNow;
        Open(game, "Time");
        game.Click("+24 h");
        game.Click("+1 h#2");
        Assert.That(Game.TimeManager.NextSessionDebugOffset, Is.EqualTo(TimeSpan.FromHours(1)));

        game.Kill();
        Assert.That(Game.Player.Gems, Is.EqualTo(gems + 500));
        Assert.That(Game.TimeManager.UtcNow, Is.EqualTo(before).Within(TimeSpan.FromMinutes(1)));
    }

    [Test]
    public void Queuing_everybody_leaves_the_matches_alone_and_liking_all_empties_the_deck()
    {
        using var game = TestGame.Start(Tester);
        var (deck, mei) = (Game.SwipesManager, Cast.Character("mei"));
        deck.CompleteMatch(mei);
        deck.WithdrawCard("mei");
        Game.Player.FirstChatStarted = true;
        Open(game, "Characters");
        game.Click("Queue all");
        Assert.That(deck.IsMatchCompleted(mei), Is.True);
        Assert.That(deck.GetCharsInQueue(), Is.SupersetOf(Game.GameBalance.Characters.AllCharInfos().Except([mei])));

        game.Click("Like all");
        game.Expect("Queue: 0");
        Assert.That(deck.IsMatchCompleted(Cast.Character("vera")), Is.True);
    }

    [Test]
    public void The_reminder_menu_says_what_it_lacks_and_the_test_quest_is_dropped()
    {
        using var game = TestGame.Start(Tester with { Shipped = [FirebaseNames.RemindersConfig] });
        Open(game, "Reminders");
        game.Click("Add character-online reminder");
        game.Expect("Character is not selected for reminder");
        game.Click("Add quest reminder");
        game.Expect("reward is unable to parse");

        game.Expect<Field>().Value = "25";
        game.Click("Add quest reminder");
        Assert.That(Game.ReminderManager.Waiting, Has.One.Items);
        game.Wait(3);
        Assert.That(Game.ReminderManager.Waiting, Is.Empty);
        Assert.That(game.All<ReminderPlate>(), Is.Empty);
    }

    static void Open(TestGame game, string menu)
    {
        game.Click(game.Sees("cheatButton") ? "cheatButton" : "cheatMenu/back");
        game.Click($"cheatMenu/{menu}");
    }

    static void OpenEveryMenu(TestGame game)
    {
        game.Click("cheatButton");
        var titles = Elements.Named("page/PlateButton").Cast<PlateButton>().Select(button => button.Label.Value).ToList();
        game.Click("cheatMenu/close");
        foreach (var title in titles.Except(["Frame rate and memory"]))
        {
            Open(game, title);
            Assert.That(game.OverflowingTexts, Is.Empty, title);
        }
    }
}
