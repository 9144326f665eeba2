namespace Velvetine.Tests;

/// <summary>Random play over a bad line. SYNC_SEEDS names another number of seeds than the few that run by default.</summary>
public sealed class ReliabilityTests
{
    static readonly string[] Paths = ["sync/", "setPartialState", "setStateGzip", "getState", "resolve", "install", "conf"];

    static readonly string[] Codes =
        ["STATE_CONFLICT", "WRONG_STATE_VERSION", "OLD_TOKEN", "UNKNOWN_USER", "INTERNAL_ERROR", "WRONG_TOKEN"];

    static IEnumerable<int> Seeds => int.TryParse(Environment.GetEnvironmentVariable("SYNC_SEEDS"), out var count)
        ? Enumerable.Range(1, count)
        : [1, 2, 3, 26, 827];

    [TestCaseSource(nameof(Seeds))]
    public void Device_and_server_agree_in_the_end_and_nothing_saved_is_lost(int seed)
    {
        var random = new Random(seed);
        var saved = new Dictionary<string, string>();
        using var device = new BareDevice();
        var game = new SmallGame(device);
        var server = device.Server;

        for (var step = 1; step <= 60; step++)
        {
            var path = Paths[random.Next(Paths.Length)];
            switch (random.Next(14))
            {
                case 0: server.Drops(path, random.Next(1, 30)); break;
                case 1: server.Refuses(path, random.Next(1, 30)); break;
                case 2: server.Delays(path, TimeSpan.FromSeconds(random.Next(1, 50))); break;
                case 3: server.Fails(path, Codes[random.Next(Codes.Length)], random.Next(1, 4)); break;
                case 4:
                    game.ClockError = TimeSpan.FromDays(step % 3 - 1);
                    game.Restart();
                    break;
                case 5 when random.Next(4) == 0 && server.Profiles.Count > 0: server.Forget(); break;
                case 6: server.Heal(); break;
                case > 6 when game.IsRunning:
                    var key = game.Save(random.Next(2) == 0, $".{random.Next(5)}", step, random.Next(2) == 0);
                    saved[key] = $$"""{"Step":{{step}}}""";
                    break;
            }
            device.Run(random.Next(3) == 0 ? 0.02 : random.Next(1, 15));
        }

        server.Heal();
        device.Run(120);
        Assert.That(game.IsRunning);
        saved[game.Save(isChat: false, ".last", 0, important: true)] = """{"Step":0}"""; // finds out about a forgotten device
        device.Run(120);

        Assert.That(Items(game.Storage.GetFullState()), Is.EquivalentTo(saved), "on the device");
        Assert.That(Items(server.Profiles.Single().State), Is.EquivalentTo(saved), "on the server");
    }

    static Dictionary<string, string> Items(IEnumerable<KeyValuePair<string, string>> state) =>
        state.Where(item => !StateKeys.IsMetadataKey(item.Key)).ToDictionary();

    class Note
    {
        public int Step;
    }

    sealed class ChatHistoryDataNote : Note;

    /// <summary>As much of a game as synchronization sees. A restart is a kill: nothing is saved on the way out.</summary>
    sealed class SmallGame : ISynchronizationHost, ITimeManager
    {
        readonly BareDevice _device;
        Client? _client;
        Synchronization? _sync;

        public SmallGame(BareDevice device)
        {
            _device = device;
            Time.Every(1, () => _sync?.StateManagement.UploadIfDue());
            Restart();
        }

        public Storage Storage { get; private set; } = new(Game.Platform.DataFolder);
        public bool IsRunning => _sync is { IsGameLoaded: true };
        public TimeSpan ClockError { get; set; }
        public DateTime UtcNow => Time.DeviceUtcNow + ClockError;
        public DateTime Now => UtcNow;

        public void Restart()
        {
            _sync?.Dispose();
            _client?.Dispose();
            Storage = new(Game.Platform.DataFolder);
            var metadata = new MetadataStorage(Game.Platform.DataFolder, this, "device");
            _sync = new(_client = _device.NewClient(), Storage, metadata, this, new(10, idempotenceTimeSeconds: 40));
            StartUp(_sync).Forget();
        }

        public string Save(bool isChat, string suffix, int step, bool important)
        {
            var note = isChat ? Storage.GetOrNew<ChatHistoryDataNote>(suffix) : Storage.GetOrNew<Note>(suffix);
            var key = note.GetType().Name + suffix;
            note.Step = step;
            Storage.Save();
            _sync!.StateManagement.RequireSynchronization(important, isChat ? key : null);
            return key;
        }

        public void UnloadGame() => Storage.Save();

        public void ReloadGame() => Restart();

        public Task<ConflictResolutionResult> ResolveConflictAsync(
            SsaRestLongUserState local, SsaRestLongUserState server, bool bindConflict)
        {
            var result = bindConflict
                ? ConflictResolver.TryToResolveBindConflict(local, server)
                : ConflictResolver.TryToResolveStateConflict(local, server);
            return Task.FromResult(
                result == ConflictResolutionResult.ResolutionNotAvailable ? ConflictResolutionResult.Local : result);
        }

        public Task GameWillReloadAfterErrorPopup() => Task.CompletedTask;

        public Task ShowSignOutMessage() => Task.CompletedTask;

        public Task ShowLocalProfileMessage(SsaSNType network) => Task.CompletedTask;

        public void OnSendBindErrorAnalytics(SsaSNType network, string errorLocation, KORBError? error) => Assert.Fail();

        public void OnCurrentStateBound() => Assert.Fail();

        public void OnProfileDeleted() => Assert.Fail();

        public void OnProfileKept() => Assert.Fail();

        static async Task StartUp(Synchronization sync)
        {
            while (!await sync.LaunchFlow.StartSynchronizationAsync())
                await sync.PauseBeforeRetry();
        }
    }
}
