namespace Velvetine;

/// <summary>What synchronization needs of the game: it shows nothing and restarts nothing itself.</summary>
public interface ISynchronizationHost
{
    /// <summary>The save is about to be replaced: keep the player from acting on the old one.</summary>
    void UnloadGame();

    void ReloadGame();

    Task<ConflictResolutionResult> ResolveConflictAsync(
        SsaRestLongUserState local, SsaRestLongUserState server, bool bindConflict);

    Task GameWillReloadAfterErrorPopup();
    Task ShowSignOutMessage();
    Task ShowLocalProfileMessage(SsaSNType network);
    void OnSendBindErrorAnalytics(SsaSNType network, string errorLocation, KORBError? error);
    void OnCurrentStateBound();

    /// <summary>A deletion that was never answered has turned out to have happened.</summary>
    void OnProfileDeleted();

    /// <summary>It has turned out not to have happened.</summary>
    void OnProfileKept();
}

/// <summary>The game's choices for synchronization. Times are in seconds.</summary>
public sealed record SynchronizationSettings(float synchronizationRequestInterval, float idempotenceTimeSeconds)
{
    public HashSet<SsaSNType> enabledNetworkTypes { get; init; } = [];

    /// <summary>Save items whose changes travel only with an upload that has another reason.</summary>
    public HashSet<string> ignoreInNotImportantPartialRequests { get; init; } = [];

    public string? korbUserId { get; init; }
    public string? korbDeviceToken { get; init; }
    public string? advertisementId { get; init; }
}

/// <summary>
/// The flows that keep the device's save and the server's in step, and what they share. Disposing cancels every flow at
/// its next request or pause, so that none of them touches the files of the run that follows.
/// </summary>
public sealed class Synchronization : IDisposable
{
    const float FailedRequestsRepeatDelay = 3;

    readonly INetworkClient _client;
    readonly CancellationTokenSource _life = new();

    public Synchronization(
        INetworkClient client, Storage storage, MetadataStorage metadata, ISynchronizationHost host,
        SynchronizationSettings settings)
    {
        _client = client;
        Metadata = metadata;
        Host = host;
        Settings = settings;
        LaunchFlow = new(this);
        StateManagement = new(this, storage);
        TokenErrors = new(this);
        ConflictsResolution = new(this);
        ProfilesBinding = new(this);
        Deletion = new(this);
    }

    public MetadataStorage Metadata { get; }
    public ISynchronizationHost Host { get; }
    public SynchronizationSettings Settings { get; }
    public PartialStateRequestsBlocker Blocker { get; } = new();
    public LaunchFlow LaunchFlow { get; }
    public StateManagement StateManagement { get; }
    public TokenErrorsHandler TokenErrors { get; }
    public ConflictsResolution ConflictsResolution { get; }
    public ProfilesBinding ProfilesBinding { get; }
    public ProfileDeletion Deletion { get; }

    /// <summary>Whether managers hold objects of the save, so that replacing it takes a reload.</summary>
    public bool IsGameLoaded { get; set; }

    public CancellationToken Life => _life.Token;

    /// <summary>Sends with the stored token, unless the request brings its own. Token errors are not handled.</summary>
    public async Task<T> Send<T>(ClientRequest<T> request) where T : class
    {
        Life.ThrowIfCancellationRequested();
        if (request is ClientRequestWithToken<T> signed)
            signed.ssaToken ??= Metadata.token;
        try
        {
            return await request.SendAsync(_client);
        }
        finally
        {
            Life.ThrowIfCancellationRequested();
        }
    }

    public Task PauseBeforeRetry() => Time.Delay(FailedRequestsRepeatDelay, Life);

    public void StoreToken(string token)
    {
        Metadata.token = token;
        Metadata.Save();
    }

    /// <summary>Runs a flow that may replace the save. A running game waits, and is reloaded however the flow ends.</summary>
    public async Task<bool> WithGameUnloaded(Func<Task<bool>> flow)
    {
        if (!IsGameLoaded)
            return await flow();

        IsGameLoaded = false;
        Host.UnloadGame();
        try
        {
            return await flow();
        }
        finally
        {
            ReloadGame();
        }
    }

    /// <summary>Ends the calling flow as well: the reload disposes this object.</summary>
    public void ReloadGame()
    {
        Life.ThrowIfCancellationRequested();
        Host.ReloadGame();
        Life.ThrowIfCancellationRequested();
    }

    public void Dispose() => _life.Cancel();
}
