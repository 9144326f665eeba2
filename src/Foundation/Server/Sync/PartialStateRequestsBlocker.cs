namespace Velvetine;

/// <summary>Keeps partial uploads from starting while another exchange about the state is under way.</summary>
public sealed class PartialStateRequestsBlocker
{
    int _blocks;
    TaskCompletionSource? _released;

    public bool isBlocked => _blocks > 0;

    /// <summary>Blocks until the result is disposed.</summary>
    public IDisposable BlockSynchronizationRequests()
    {
        if (_blocks++ == 0)
            _released = new(TaskCreationOptions.RunContinuationsAsynchronously);
        return new Block(this);
    }

    /// <summary>No lock: somebody else may have blocked again by the time the caller goes on.</summary>
    public Task WaitForSyncronizationRequestsUnblock() => _released?.Task ?? Task.CompletedTask;

    void UnblockSynchronizationRequests()
    {
        if (--_blocks > 0)
            return;
        _released?.SetResult();
        _released = null;
    }

    sealed class Block(PartialStateRequestsBlocker? blocker) : IDisposable
    {
        public void Dispose()
        {
            blocker?.UnblockSynchronizationRequests();
            blocker = null;
        }
    }
}
