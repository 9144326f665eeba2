/*
 * Decides at launch how the device's state and the server's are reconciled. Without a stored token
 * the device installs, and the reply leads either to a first full upload or to conflict
 * resolution; with a token it uploads its full state straight away. Both paths end in a bool that
 * says whether the sides agree, and only then are partial uploads enabled. Requests, tokens,
 * blocking and conflicts are handled by the shared Synchronization object.
 */
namespace Velvetine;

/// <summary>Brings device and server into agreement once per launch: by an install, or by a full upload.</summary>
public sealed class LaunchFlow(Synchronization sync)
{
    const string LogChannel = "DefaultLogChannel";

    /// <summary>
    /// Holds the start in flight and, after success, the finished one, so later calls get true
    /// without any new request.
    /// </summary>
    Task<bool>? _start;

    MetadataStorage Metadata => sync.Metadata;

    /// <summary>Callers share one start; after a failed one the next call begins again.</summary>
    public async Task<bool> StartSynchronizationAsync()
    {
        var started = await (_start ??= Start());
        if (!started)
            _start = null;
        return started;
    }

    public Task<SsaRestInstallResult> RequestInstall() => sync.Send(new InstallRequest { deviceId = Metadata.deviceId });

    public async Task<bool> ProcessInstallResultAsync(SsaRestInstallResult installResult)
    {
        var server = installResult.playerState;
        // Id and token are stored first, because the steps below make further calls for this
        // profile.
        Metadata.userId = server.userId;
        sync.StoreToken(installResult.token);

        // State id 0 means that the server has no state yet, so the device's is uploaded; with any
        // other id, such as 7, the two are compared as a conflict.
        var agreed = server.stateId == 0
            ? await SendFullStateAsync()
            : await sync.ConflictsResolution.ResolveInstallConflictAsync(DescribeDevice(), server);
        if (agreed)
            await sync.ProfilesBinding.BindGoogleAdvIfNeededAsync();
        return agreed;
    }

    public async Task<bool> SendFullStateAsync(bool forceServerIfConflict = false, bool forceReloadIfResolvedToServer = false)
    {
        // Held until the method returns, so it also covers the conflict resolution below.
        using var block = sync.Blocker.BlockSynchronizationRequests();
        try
        {
            // Comes before the request is built, because the request copies the state together
            // with its metadata.
            Metadata.UpdateLastSavedDate();
            switch (await sync.TokenErrors.SendOnce(BuildFullStateRequest()))
            {
                // No reply object still counts as agreement: everything is marked for resending
                // through StateManagement, and the stored state id stays as it was.
                case null:
                    sync.StateManagement.ResendEverything();
                    return true;
                case { ifBindOk: { } accepted }:
                    // The next full upload sends this id as lastStateId, so it is saved at once.
                    Metadata.stateId = accepted.stateId;
                    Metadata.Save();
                    return true;
                case { ifConflict: { } conflict }:
                    return forceServerIfConflict
                        ? await sync.ConflictsResolution.ForceResolveToServer(conflict)
                        : await sync.ConflictsResolution.ResolveUploadConflictAsync(conflict, forceReloadIfResolvedToServer);
                // A reply with neither field set gives no new state id, so it counts as failure.
                default:
                    return false;
            }
        }
        catch (Exception e) when (e is not OperationCanceledException)
        {
            Tessel.LogError($"Exception during send full state process:\n{e}", LogChannel);
            return false;
        }
    }

    async Task<bool> Start()
    {
        // A stored token means an earlier install, so that step is skipped. If the metadata says
        // the server is ahead, a conflict is settled in its favour without going through
        // ResolveUploadConflictAsync.
        var agreed = Metadata.token.IsNullOrEmpty()
            ? await Install()
            : await SendFullStateAsync(forceServerIfConflict: Metadata.IsServerAhead);
        if (agreed)
        {
            sync.IsGameLoaded = true;
            sync.StateManagement.EnableSendPartialState();
        }
        return agreed;
    }

    async Task<bool> Install()
    {
        // For a profile without server state, SendFullStateAsync takes a second block inside this
        // one, so the blocker must allow nesting.
        using var block = sync.Blocker.BlockSynchronizationRequests();
        try
        {
            return await ProcessInstallResultAsync(await RequestInstall());
        }
        catch (Exception e) when (e is not OperationCanceledException)
        {
            // Failures become false, which lets StartSynchronizationAsync clear its task for
            // another attempt; cancellation passes through.
            Tessel.LogError($"Exception during install process:\n{e}", LogChannel);
            return false;
        }
    }

    /// <summary>
    /// Used as the device's side of an install conflict and as the source of the uploaded state, so
    /// a change here affects both.
    /// </summary>
    SsaRestLongUserState DescribeDevice() => new()
    {
        userId = Metadata.userId,
        stateId = Metadata.stateId,
        playerState = Metadata.GetStateCopyWithMetadata(sync.StateManagement.localState),
    };

    SetStateGzipRequest BuildFullStateRequest() => new()
    {
        lastStateId = Metadata.stateId,
        state = ProtocolUtils.ToBinary(DescribeDevice().playerState),
        korbPushInfo = sync.Settings is { korbUserId: { Length: > 0 } user, korbDeviceToken: { Length: > 0 } token }
            ? new() { userId = user, deviceId = user, deviceToken = token }
            : null,
    };
}
