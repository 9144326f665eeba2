using static Velvetine.ConflictResolutionResult;

namespace Velvetine;

public enum ConflictResolutionResult { Local, Server, ResolutionNotAvailable, UpToDate, BindCanceled }

/// <summary>Carries out the decision between the device's save and the server's. True: both now hold the same state.</summary>
public sealed class ConflictsResolution(Synchronization sync)
{
    const string LogChannel = "Sync.Conflicts";

    /// <summary>Decides between the two choices of a conflict.</summary>
    public Task<ConflictResolutionResult> Decide(SsaRestBindConflict conflict, bool bindConflict) =>
        Decide(conflict.conflictChoices[conflict.clientStateId], conflict.conflictChoices[conflict.GetServerKey()], bindConflict);

    /// <summary>The server already knew the device that has just installed.</summary>
    public async Task<bool> ResolveInstallConflictAsync(SsaRestLongUserState local, SsaRestLongUserState server)
    {
        switch (await Decide(local, server, bindConflict: false))
        {
            case Local:
                sync.Metadata.stateId = server.stateId;
                sync.Metadata.Save();
                return await sync.LaunchFlow.SendFullStateAsync();
            case Server:
                sync.StateManagement.ApplyState(server);
                return true;
            case var result:
                return result == UpToDate;
        }
    }

    /// <summary>The server refused a full upload, because its own state has moved on.</summary>
    public async Task<bool> ResolveUploadConflictAsync(SsaRestBindConflict conflict, bool forceReloadIfResolvedToServer)
    {
        if (conflict.conflictChoices.Count == 1)
            return await sync.WithGameUnloaded(() => ResolveSingleChoiceConflict(conflict));

        var result = await Decide(conflict, bindConflict: false);
        if (result is Local or UpToDate)
            return await Choose(conflict.clientStateId, sync.StateManagement.KeepDeviceState);
        if (result != Server)
            return false;

        var resolved = await ForceResolveToServer(conflict);
        if (forceReloadIfResolvedToServer)
        {
            Tessel.LogError(
                $"Forcing a reload after an attempt to resolve to server. Resolution attempt success: {resolved}", LogChannel);
            await ForceReloadGame();
        }
        return resolved;
    }

    public Task<bool> ForceResolveToServer(SsaRestBindConflict conflict) =>
        Choose(conflict.GetServerKey(), sync.StateManagement.ApplyState);

    async Task ForceReloadGame()
    {
        Tessel.LogError("Force reload is called by synchronization", LogChannel);
        await sync.Host.GameWillReloadAfterErrorPopup();
        sync.ReloadGame();
    }

    async Task<ConflictResolutionResult> Decide(SsaRestLongUserState local, SsaRestLongUserState server, bool bindConflict)
    {
        var result = await sync.Host.ResolveConflictAsync(local, server, bindConflict);
        sync.Life.ThrowIfCancellationRequested();
        return result;
    }

    /// <summary>The account moved to another device. Take what the server leaves this one, then sign in again.</summary>
    async Task<bool> ResolveSingleChoiceConflict(SsaRestBindConflict conflict)
    {
        var network = sync.Metadata.socialNetworkType;
        if (!await ForceResolveToServer(conflict))
            return false;

        await sync.Host.ShowSignOutMessage();
        await sync.LaunchFlow.SendFullStateAsync();
        if (network != SsaSNType.NONE
            && await sync.ProfilesBinding.Rebind(network, forceResolutionToServer: true) != BindResult.Success)
            await sync.Host.ShowLocalProfileMessage(network);
        return true;
    }

    async Task<bool> Choose(string key, Action<SsaRestLongUserState> apply)
    {
        try
        {
            var reply = await sync.Send(new ResolveStateConflictWithFullStateRequest { selectedStateId = key });
            sync.StoreToken(reply.token);
            apply(reply.playerState);
            return true;
        }
        catch (Exception e) when (e is not OperationCanceledException)
        {
            Tessel.LogError($"ResolveSendStateConflict-Error:\n{(e is NetworkException refusal ? refusal.code : e)}", LogChannel);
            return false;
        }
    }
}
