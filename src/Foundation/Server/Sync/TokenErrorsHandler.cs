namespace Velvetine;

/// <summary>Mends a refused token: an old one by binding the account again, an unknown one by a fresh install.</summary>
public sealed partial class TokenErrorsHandler(Synchronization sync)
{
    // The requests of a recovery may be refused too, and must not start another one.
    bool _isRecovering;

    public static bool IsTokenError(NetworkException e) =>
        e.code is SynchronizationError.OldToken or SynchronizationError.WrongToken;

    /// <summary>Null when the token was refused and has been dealt with.</summary>
    public async Task<T?> SendOnce<T>(ClientRequestWithToken<T> request) where T : class
    {
        var settlesDeletion = sync.Deletion.IsInDoubt;
        try
        {
            var reply = await sync.Send(request);
            if (settlesDeletion)
                sync.Deletion.NoteProfileExists();
            return reply;
        }
        catch (NetworkException e) when (sync.Deletion.IsProvenBy(e))
        {
            sync.Deletion.Conclude();
            return null;
        }
        catch (NetworkException e) when (IsTokenError(e) && !_isRecovering)
        {
            await Recover(e.code);
            return null;
        }
    }

    public async Task Recover(string? code)
    {
        using var block = sync.Blocker.BlockSynchronizationRequests();
        _isRecovering = true;
        try
        {
            if (code == SynchronizationError.WrongToken)
                await InstallAfterWrongTokenAsync();
            else
                await RebindAccount(sync.Metadata.socialNetworkType);
        }
        finally
        {
            _isRecovering = false;
        }

        if (sync.StateManagement.IsReloadDue)
            sync.ReloadGame();
    }

    async Task InstallAfterWrongTokenAsync()
    {
        var install = await sync.LaunchFlow.RequestInstall();
        var installed = await sync.WithGameUnloaded(async () =>
        {
            // The device's own profile may lack progress that was never sent: there the conflict rules decide.
            if (install.playerState.userId == sync.Metadata.userId || install.playerState.stateId == 0)
                sync.StateManagement.PresentCurrentState();
            else
                sync.StateManagement.AdoptProfile(install.playerState);
            if (!await sync.LaunchFlow.ProcessInstallResultAsync(install))
                return false;
            await RebindAccount(sync.Metadata.socialNetworkType);
            return true;
        });
        if (!installed)
            throw new NetworkException("Something went wrong during wrong token handling");
    }

    async Task RebindAccount(SsaSNType network)
    {
        if (network != SsaSNType.NONE)
            await sync.ProfilesBinding.Rebind(network);
    }
}
