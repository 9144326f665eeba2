using System.Collections.Concurrent;
using System.Globalization;
using System.IO.Compression;
using Velvetine.Studio;

namespace Velvetine.Play;

/// <summary>How a <see cref="TestGame"/> begins.</summary>
public sealed record TestSetup
{
    /// <summary>Served by the remote configuration in place of the shipped ones.</summary>
    public IReadOnlyList<ConfigBase> Sections { get; init; } = [];

    /// <summary>Nothing opens by itself or changes a price (<see cref="QuietSettings"/>), unless this is off.</summary>
    public bool IsQuiet { get; init; } = true;

    /// <summary>The keys of the sections that stay as they are shipped in a quiet game.</summary>
    public IReadOnlyList<string> Shipped { get; init; } = [];

    public int Seed { get; init; } = 1;

    public DateTime StartUtc { get; init; } = HeadlessHost.DefaultStart;

    /// <summary>The device's language, as a two-letter code.</summary>
    public string Language { get; init; } = "en";

    /// <summary>Whom the player wants to meet. A new player has yet to say so.</summary>
    public Gender Likes { get; init; } = Gender.Everyone;

    /// <summary>A folder of characters and stories that lies over the shipped content.</summary>
    public string? ExtraContent { get; init; }

    /// <summary>A zipped data folder to begin with, the studio's part included.</summary>
    public string? SavedGame { get; init; }

    /// <summary>A new player has yet to consent and to make a profile; anybody else starts on the main screen.</summary>
    public bool IsNewPlayer { get; init; }

    /// <summary>Only a new player sees the popups that are due at a start, unless this is on.</summary>
    public bool ShowsStartPopups { get; init; }

    /// <summary>Unless a test asks for videos there are none, so that every price is one in gems.</summary>
    public AdvertMode Adverts { get; init; } = AdvertMode.NoFill;

    /// <summary>A player who has allowed notifications is never asked for them.</summary>
    public AuthorizationStatus Notifications { get; init; } = AuthorizationStatus.Authorized;

    /// <summary>Off, the test sees start-up from its first frame.</summary>
    public bool WaitsForStart { get; init; } = true;

    /// <summary>In a real window with sound, where the clock also runs by itself: for measuring, not for tests.</summary>
    public bool IsInWindow { get; init; }

    /// <summary>Runs when server and platform exist, before the hub does.</summary>
    public Action<TestGame>? Before { get; init; }
}

/// <summary>
/// The real game without a window: its own data folder, the real studio server, a seeded random source and a clock
/// that only the test moves. An error line that the test did not expect fails it at the end.
/// </summary>
public sealed class TestGame : Driver, IDisposable
{
    readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("velvetine-");
    readonly ConcurrentQueue<string> _errors = [];
    readonly List<string> _expectedErrors = [];
    readonly TestSetup _setup;
    readonly StudioServer _studio;

    TestGame(TestSetup setup) : base(OpenHost(setup, setup.StartUtc))
    {
        _setup = setup;
        Log.Written += NoteError;
        Rng.Seed(setup.Seed);
        if (setup.SavedGame != null)
            ZipFile.ExtractToDirectory(setup.SavedGame, DataFolder);
        _studio = StudioServer.Start(new()
        {
            DataFolder = setup.SavedGame == null ? null : Path.Combine(DataFolder, OwnServer.FolderName),
            WithSwitches = true,
            Clock = () => Time.DeviceUtcNow - Time.DeviceClockError,
            ContentFolders = setup.ExtraContent is { } extra
                ? [ContentCatalog.ShippedFolder, extra]
                : [ContentCatalog.ShippedFolder],
        });
    }

    public StudioSwitches Server => _studio.Switches;

    public string DataFolder => _folder.FullName;

    public BaseScreen? TopScreen => Game.ScreenManager.GetTopScreen();

    public IReadOnlyCollection<string> Errors => _errors;

    public IEnumerable<string> UnexpectedErrors => _errors.Where(error => !_expectedErrors.Any(error.Contains)).Distinct();

    public IReadOnlySet<string> MissingTexts => Game.LocalizationManager.MissingKeys;

    public IEnumerable<string> OverflowingTexts => All<Text>().Where(text => text.IsOverflowing).Select(text => text.PlainText);

    public IEnumerable<string> ForgottenListeners => Listeners.Forgotten();

    public static TestGame Start(params ConfigBase[] sections) => Start(new TestSetup { Sections = sections });

    public static TestGame Start(TestSetup setup)
    {
        var game = new TestGame(setup);
        try
        {
            game.Launch(isFirst: true, setup.WaitsForStart, () => setup.Before?.Invoke(game));
            return game;
        }
        catch
        {
            game.Release();
            throw;
        }
    }

    /// <summary>Lines that contain this text no longer fail the test.</summary>
    public void ExpectError(string part) => _expectedErrors.Add(part);

    /// <summary>Jumps ahead; each timed call that has become due is made once.</summary>
    public void Pass(TimeSpan span)
    {
        if (Host is HeadlessHost headless)
            headless.Jump(span.TotalSeconds);
        else
            SkipBetweenTransfers(span);
        Host.Step();
    }

    /// <summary>Closes the game as a player would and starts it again.</summary>
    public void Restart(TimeSpan after = default, Action? meanwhile = null, bool waitsForStart = true) =>
        Relaunch(Host.Dispose, after, meanwhile, waitsForStart);

    /// <summary>Ends the game without warning, so that only what was on disk remains, and starts it again.</summary>
    public void Kill(TimeSpan after = default, Action? meanwhile = null, bool waitsForStart = true)
    {
        var onDisk = _folder.GetFiles().ToDictionary(file => file.FullName, file => File.ReadAllBytes(file.FullName));
        Relaunch(Host.Abandon, after, () =>
        {
            foreach (var file in _folder.GetFiles())
                file.Delete();
            foreach (var (path, bytes) in onDisk)
                File.WriteAllBytes(path, bytes);
            meanwhile?.Invoke();
        }, waitsForStart);
    }

    /// <summary>Waits until start-up has run through, also after a reload, and skips the end of the loading bar.</summary>
    public void WaitForStart()
    {
        WaitUntil(() => Game.Instance.LoadIfNeed().IsCompleted, "start-up to end", timeout: 120);
        if (!Game.Instance.LoadIfNeed().IsCompletedSuccessfully)
            throw Failure("Start-up failed");

        Game.Player.OnPurchaseWithGems += (currency, price, _) => CheckAim($"{price} {currency}");
        Game.CurrenciesManager.OnSpendCurrency += (currency, price, _) => CheckAim($"{price} {currency}");
        Game.BankController.OnAnyPurchaseStarted += () => CheckAim("money");
        if (!_setup.IsNewPlayer && !_setup.ShowsStartPopups)
            Game.StartScreensQueueManager.DropPopups();
        if (Game.ScreenManager.HasScreen<InitialScreen>())
            InitialScreen.ShowNextScreen();
        Host.Step();
    }

    /// <summary>Opens any screen alone, with sample data if it needs some.</summary>
    public BaseScreen Open(Type screen)
    {
        var opened = ScreenSamples.Open(screen, this);
        Settle(atMost: 3);
        return opened;
    }

    public T Open<T>() where T : BaseScreen => (T)Open(typeof(T));

    /// <summary>Opens a screen on the game as it stands, without its sample data.</summary>
    public T Show<T>() where T : BaseScreen, new()
    {
        var opened = Game.ScreenManager.Show(new T());
        Settle(atMost: 3);
        return opened;
    }

    public void CloseTopScreen()
    {
        var screen = TopScreen ?? throw Failure("There is no screen to close");
        screen.CloseScreen();
        Await(screen.ClosedAsync);
        Host.Step();
    }

    public void Dispose()
    {
        Release();
        if (TakeUnexpectedErrors() is [_, ..] errors)
            throw new PlayException($"The game logged errors:\n{string.Join('\n', errors)}");
    }

    protected internal override PlayException Failure(string message) =>
        base.Failure(string.Join("\nLogged: ", TakeUnexpectedErrors().Prepend(message)));

    static Host OpenHost(TestSetup setup, DateTime utcNow)
    {
        if (!setup.IsInWindow)
            return new HeadlessHost(startUtc: utcNow);

        var window = Velvetine.Launch.OpenWindow();
        Time.Skip((utcNow - Time.DeviceUtcNow).TotalSeconds);
        return window;
    }

    void SkipBetweenTransfers(TimeSpan span)
    {
        WaitUntil(() => Work.Pending == 0, "the transfers to end");
        Time.Skip(span.TotalSeconds);
    }

    void Relaunch(Action end, TimeSpan after, Action? meanwhile, bool waitsForStart)
    {
        var now = Time.DeviceUtcNow - Time.DeviceClockError;
        end();
        Host = OpenHost(_setup, now + after);
        Launch(isFirst: false, waitsForStart, meanwhile);
    }

    void Launch(bool isFirst, bool waitsForStart, Action? before)
    {
        (Host as HeadlessHost)?.ExcusedWork = () => Server.DelayedReplies;
        if (!isFirst)
            before?.Invoke();

        Game.Platform = new PlatformServices(DataFolder)
        {
            ServerUrl = _studio.Address,
            Debug = new(ChoosesOutcomes: true),
            Adverts = { Mode = _setup.Adverts },
        };
        Game.Platform.Device = Game.Platform.Device with { SystemLanguage = CultureInfo.GetCultureInfo(_setup.Language) };
        if (isFirst)
            Prepare(before);

        Stage.Load(DatingGame.CreateScene);
        if (isFirst && !_setup.IsNewPlayer)
            Game.GameStateHandler.OnCurrentStateChanged += state => RegularPlayer.MoveIn(state, _setup.Likes);
        if (waitsForStart && !(isFirst && _setup.IsNewPlayer))
            WaitForStart();
    }

    void Prepare(Action? before)
    {
        if (_setup.IsQuiet)
            QuietSettings.Publish(Game.Platform.RemoteConfig, _setup.Shipped);
        foreach (var section in _setup.Sections)
            Game.Platform.RemoteConfig.Publish(section);
        if (!_setup.IsNewPlayer)
            Game.Platform.PrivacyAgreement.Accept(false);
        Game.Platform.Notifications.Status = _setup.Notifications;
        before?.Invoke();
    }

    /// <summary>Whoever merely clicks on must not pay.</summary>
    static void CheckAim(string price)
    {
        if (Pointer.Clicked is { NeedsAim: false } clicked)
            Tessel.LogError($"A click that needed no aim has taken {price}: {(clicked as Node)?.Name} of {clicked}", nameof(Pointer));
    }

    void NoteError(LogLevel level, string text, string stackTrace)
    {
        if (level == LogLevel.Error)
            _errors.Enqueue($"{text}\n{stackTrace}".TrimEnd());
    }

    List<string> TakeUnexpectedErrors()
    {
        var unexpected = UnexpectedErrors.ToList();
        _errors.Clear();
        return unexpected;
    }

    void Release()
    {
        Host.Dispose();
        Log.Written -= NoteError;
        _studio.Dispose();
        _folder.Delete(recursive: true);
    }
}
