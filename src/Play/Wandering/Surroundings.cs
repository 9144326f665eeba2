using Velvetine.Studio;

namespace Velvetine.Play;

/// <summary>What a seed decides besides the steps: who plays on which settings, and what the studio does meanwhile.</summary>
sealed class Surroundings
{
    /// <summary>What the game rightly logs when a stand-in's dialog is cancelled or told to fail.</summary>
    static readonly string[] DialogErrors = ["error logging in", "binder.IsAvailableAsync returned false"];

    /// <summary>The same for a studio that doesn't answer.</summary>
    static readonly string[] OutageErrors = [
        nameof(NetworkException), NetworkException.NoInternetDescription, "No internet", nameof(MissingContentException),
        "bundles_loading_error", "Didn't have connection", "Partial state before synchronization failed",
    ];

    readonly StudioSwitches _server;
    readonly Random _random;
    readonly bool _hasOutages;
    bool _isDown, _hasPublished;

    public Surroundings(TestGame game, Random random, int seed)
    {
        (_server, _random, _hasOutages) = (game.Server, random, seed % 4 >= 2);
        foreach (var error in DialogErrors.Concat(_hasOutages ? OutageErrors : []))
            game.ExpectError(error);
    }

    public static TestSetup SetupFor(int seed) => new()
    {
        IsQuiet = false,
        Seed = seed,
        IsNewPlayer = seed % 2 == 1,
        Language = seed % 3 == 0 ? "de" : "en",
        Adverts = seed % 5 == 0 ? AdvertMode.NoFill : AdvertMode.Normal,
        Notifications = AuthorizationStatus.NotDetermined,
        ShowsStartPopups = true,
        Sections = seed % 7 < 2 ? MoreStartPopups() : [],
    };

    /// <summary>Mostly null; else a step of a script and what it does.</summary>
    public (string Step, Action Change)? NextChange() => _random.Next(1000) switch
    {
        < 50 when _isDown => ("server heal", () => SetDown(false)),
        < 3 when _hasOutages => ("server refuses", () => SetDown(true)),
        < 6 when _hasOutages => ("server drops path=", () => _server.Drops("")),
        999 when !_hasPublished => ($"server publishFolder folder={TestChat.Content}", Publish),
        _ => null,
    };

    static ConfigBase[] MoreStartPopups() => [
        new DailyBonusConfig { shouldBeShownPopupAtStartup = true, Configs = [new() { SegmentId = "Default" }] },
        new BoosterSettings { shouldBeShownPopupAtStartup = true },
    ];

    void SetDown(bool isDown)
    {
        _isDown = isDown;
        if (isDown)
            _server.Refuses();
        else
            _server.Heal();
    }

    void Publish()
    {
        _hasPublished = true;
        _server.PublishFolder(TestChat.Content);
    }
}
