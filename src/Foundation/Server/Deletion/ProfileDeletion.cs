namespace Velvetine;

/// <summary>
/// Archives the profile on the server. The reply may get lost, so the request is noted on the disk first: from then on
/// an unknown token means that the profile is gone, until the server has shown that it still has it.
/// </summary>
public sealed class ProfileDeletion(Synchronization sync)
{
    const string LogChannel = "Sync.State";

    public bool IsInDoubt => sync.Metadata.isArchiveRequested;

    /// <summary>After a true nothing is uploaded any more; the caller deletes the files.</summary>
    public async Task<bool> DeleteUserDataAsync()
    {
        var patience = new Patience(sync.Life);
        if (!await sync.StateManagement.WaitForTurnWhileThePlayerWaits())
            return false;

        using var block = sync.Blocker.BlockSynchronizationRequests();
        if (!await patience.Await(TryArchive(patience)))
            return false;
        sync.Dispose();
        return true;
    }

    public bool IsProvenBy(NetworkException refusal) => IsInDoubt && refusal.code == SynchronizationError.WrongToken;

    /// <summary>Ends the calling flow, like all others.</summary>
    public void Conclude()
    {
        sync.Dispose();
        sync.Host.OnProfileDeleted();
        sync.Life.ThrowIfCancellationRequested();
    }

    public void NoteProfileExists()
    {
        NoteRequest(false);
        sync.Host.OnProfileKept();
    }

    async Task<bool> TryArchive(Patience patience)
    {
        using var block = sync.Blocker.BlockSynchronizationRequests();
        try
        {
            await ArchiveWithValidToken(patience);
            return true;
        }
        catch (Exception e) when (e is not OperationCanceledException)
        {
            Tessel.LogError($"Exception during data deletion:\n{e}", LogChannel);
            if (e is NetworkException { code: not null }) // an answer: nothing was deleted
                NoteRequest(false);
            return false;
        }
    }

    async Task ArchiveWithValidToken(Patience patience)
    {
        var wasInDoubt = IsInDoubt;
        try
        {
            await Archive();
        }
        catch (NetworkException e) when (wasInDoubt && IsProvenBy(e))
        {
            // The earlier request did arrive.
        }
        catch (NetworkException e) when (TokenErrorsHandler.IsTokenError(e))
        {
            NoteRequest(false);
            await sync.TokenErrors.Recover(e.code);
            if (patience.IsExhausted)
                throw new NetworkException("The player has been told that nothing was deleted");
            await Archive();
        }
    }

    async Task Archive()
    {
        NoteRequest(true);
        await sync.Send(new ArchiveMeRequest());
    }

    void NoteRequest(bool isOpen)
    {
        sync.Metadata.isArchiveRequested = isOpen;
        sync.Metadata.Save();
    }
}
