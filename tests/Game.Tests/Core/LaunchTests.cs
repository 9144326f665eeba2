namespace Velvetine.Tests;

public sealed class LaunchTests
{
    string _folder = "";

    [SetUp]
    public void MakePlatform() => Game.Platform = new(_folder = Directory.CreateTempSubdirectory("velvetine").FullName);

    [TearDown]
    public void DeleteFolder() => Directory.Delete(_folder, recursive: true);

    [TestCase("--fast", "Unknown option '--fast'")]
    [TestCase("--data", "--data needs a value")]
    [TestCase("--data --seed 1", "--data needs a value")]
    [TestCase("--seed x", "--seed needs a whole number")]
    [TestCase("--server file:///x", "--server needs an address")]
    public void A_wrong_command_line_is_answered_in_one_line(string line, string answer) =>
        Assert.That(() => LaunchOptions.Parse(line.Split(' ')), Throws.TypeOf<LaunchException>().With.Message.StartWith(answer));

    [Test]
    public void A_data_folder_serves_one_game_at_a_time()
    {
        using (DataFolderLock.Take(_folder))
            Assert.That(() => DataFolderLock.Take(_folder), Throws.TypeOf<FolderInUseException>().With.Message.Contain("Another"));
        DataFolderLock.Take(_folder).Dispose();
    }

    [Test]
    public void A_second_start_brings_the_running_game_to_the_front_each_time()
    {
        using var folder = DataFolderLock.Take(_folder);
        using var come = new SemaphoreSlim(0);
        using var running = new Summons(_folder + Path.DirectorySeparatorChar);
        running.Heard = () => Task.FromResult(come.Release());
        for (var start = 0; start < 20; start++)
            Assert.That(Start() is null && come.Wait(TimeSpan.FromSeconds(10)));
    }

    [Test]
    public void A_start_waits_for_a_game_that_is_just_closing()
    {
        var closing = DataFolderLock.Take(_folder);
        var window = new Summons(_folder) { Heard = () => new TaskCompletionSource().Task };
        _ = Task.Delay(200).ContinueWith(_ => window.Dispose());
        _ = Task.Delay(400).ContinueWith(_ => closing.Dispose());
        using var launch = Start();
        Assert.That(launch, Is.Not.Null);
    }

    [Test]
    public void An_unusable_file_is_answered_in_one_line([Values("lock", "data", "device-id")] string name)
    {
        File.Delete(Game.Platform.PathOf(name));
        Directory.CreateDirectory(Game.Platform.PathOf(name));
        Assert.That(() => new Launch(LaunchOptions.Parse(["--data", _folder])),
            Throws.TypeOf<LaunchException>().With.Message.Contain($"{_folder} can't be used").And.Message.Contain(name));
    }

    [Test]
    public void A_log_that_cannot_be_replaced_gets_another_name()
    {
        Directory.CreateDirectory(Path.Combine(_folder, "game.log"));
        new Launch(LaunchOptions.Parse(["--data", _folder])).Dispose();
        Assert.That(File.ReadAllText(Path.Combine(_folder, "game.2.log")), Does.Contain("Velvetine"));
    }

    [Test]
    public void A_data_folder_that_the_game_creates_is_closed_to_other_users()
    {
        var folder = Path.Combine(_folder, "new");
        DataFolderLock.Take(Path.Combine(folder, "newer")).Dispose();
        if (!OperatingSystem.IsWindows())
            Assert.That(File.GetUnixFileMode(folder), Is.EqualTo(File.GetUnixFileMode(_folder)).And.EqualTo((UnixFileMode)0b111_000_000));
    }

    [Test]
    public void Preferences_survive_a_restart_with_their_types()
    {
        var date = new DateTime(2027, 3, 3, 12, 0, 0, DateTimeKind.Utc);
        AppPlayerPrefs.ToggleBool("switch");
        AppPlayerPrefs.SetFloat("whole float", 2);
        AppPlayerPrefs.SetString("text", "2027-03-03T12:00:00Z");
        AppPlayerPrefs.SetDate("date", date);

        Game.Platform = new(_folder);
        Assert.That(AppPlayerPrefs.GetInt("switch"), Is.EqualTo(1));
        Assert.That(AppPlayerPrefs.GetFloat("whole float"), Is.EqualTo(2));
        Assert.That(AppPlayerPrefs.GetString("text"), Is.EqualTo("2027-03-03T12:00:00Z"));
        Assert.That(AppPlayerPrefs.GetDate("date", default), Is.EqualTo(date.ToLocalTime()));
        Assert.That(() => AppPlayerPrefs.SetString("switch", "on"), Throws.InvalidOperationException);
    }

    [Test]
    public void Damaged_preferences_are_set_aside()
    {
        File.WriteAllText(Game.Platform.PathOf("preferences.json"), "{ \"half");
        Game.Platform = new(_folder);
        Assert.That(AppPlayerPrefs.GetInt("half", 7), Is.EqualTo(7));
        Assert.That(Game.Platform.PathOf("preferences.json.damaged"), Does.Exist);
    }

    [TestCase("[null]")]
    [TestCase("[{}]")]
    public void Damaged_books_of_the_store_are_set_aside(string books)
    {
        File.WriteAllText(Game.Platform.PathOf("store-orders.json"), books);
        Assert.That(Game.Platform.Store.Orders, Is.Empty);
        Assert.That(Game.Platform.PathOf("store-orders.json.unreadable"), Does.Exist);
    }

    [TestCase("https://velvetine.example/terms", true)]
    [TestCase("mailto:?subject=Hi&body=", true)]
    [TestCase("file:///etc/passwd", false)]
    [TestCase("/bin/sh", false)]
    [TestCase("calc.exe", false)]
    [TestCase(null, false)]
    public void Only_web_and_mail_addresses_are_opened(string? url, bool isOpened)
    {
        Game.Platform.Links.Open(url);
        Assert.That(Game.Platform.Links.Opened, Has.Count.EqualTo(isOpened ? 1 : 0));
    }

    [Test]
    public void A_browser_learns_a_key_from_a_file_that_only_the_player_can_read()
    {
        List<string> targets = [];
        Game.Platform.Links.Opener = targets.Add;
        string[] others = ["https://velvetine.example/?a&b", "mailto:a@localhost"];
        Array.ForEach(["http://127.0.0.1:1/key/terms?a&b", .. others], Game.Platform.Links.Open);

        Assert.That(targets[1..], Is.EqualTo(others));
        Assert.That(File.ReadAllText(targets[0]), Does.Contain("url=http://127.0.0.1:1/key/terms?a&amp;b\""));
        if (!OperatingSystem.IsWindows())
            Assert.That(File.GetUnixFileMode(targets[0]), Is.EqualTo(UnixFileMode.UserRead | UnixFileMode.UserWrite));
        Game.Platform.Links.Dispose();
        Assert.That(targets[0], Does.Not.Exist);
    }

    Launch? Start() => Launch.StartOrSummon(LaunchOptions.Parse(["--data", _folder]));
}
