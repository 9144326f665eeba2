using System.Collections.Concurrent;

namespace Velvetine.Engine;

/// <summary>
/// Brings every await back to the thread that runs the frames. Each scene has its own, so a flow that was
/// still waiting when its scene was unloaded never resumes in the next one.
/// </summary>
sealed class MainThread(Action wake) : SynchronizationContext
{
    readonly ConcurrentQueue<(SendOrPostCallback Call, object? State)> _posted = new();

    /// <summary>Workers and transfers that this scene waits for.</summary>
    public int PendingWork;

    public bool HasPosts => !_posted.IsEmpty;

    public override void Post(SendOrPostCallback call, object? state)
    {
        _posted.Enqueue((call, state));
        wake();
    }

    public override void Send(SendOrPostCallback call, object? state) => throw new NotSupportedException();

    public override SynchronizationContext CreateCopy() => this;

    /// <summary>Runs what has been posted so far; what that posts in turn waits for the next call.</summary>
    public void Pump()
    {
        for (var left = _posted.Count; left > 0 && _posted.TryDequeue(out var post); left--)
        {
            try
            {
                post.Call(post.State);
            }
            catch (Exception exception)
            {
                Log.Error(exception);
            }
        }
    }
}
